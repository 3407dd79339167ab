/*
 * Shows a back icon that calls the navigation's `goBack` when tapped. `useNavigation` needs a
 * surrounding navigator, and since the touch handler takes taps only, a remote control or keyboard
 * can't focus this button.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useLocalizedTexts } from '../../shared/localized-texts';
import { KsIcon, useTheme } from '../../theme';
import { KsTouchableHandler } from '../KsTouchableHandler';

/** Goes back one screen of the navigation stack that shows it. */
export function KsBackButton() {
  const { getString } = useLocalizedTexts();
  const { scale, sizes } = useTheme();
  const navigation = useNavigation();
  return (
    <View style={{ paddingRight: sizes.xxs, paddingVertical: sizes.xxs }}>
      <KsTouchableHandler accessibilityLabel={getString('names', 'back')} onPress={navigation.goBack}>
        <KsIcon iconName="back" size={scale(15)} />
      </KsTouchableHandler>
    </View>
  );
}

import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { type ColorToken, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { segmentAnalyticsHelper } from '../../../overrides';
import { device } from '../../../platform/device';
import { PlayerSDKInstance } from '../../../player';
import { useAppSelector } from '../../../store';
import { HeaderButton, useHeaderButtonSide } from './HeaderButton';

const GAP = 'xxs';

/** The room that the buttons take: cast and search. */
export const useHeaderActionsWidth = () => 2 * useHeaderButtonSide() + (useTheme().spacings[GAP] ?? 0);

interface Props {
  showAirPlay: boolean;
  backgroundColor?: ColorToken;
}

/** The buttons at the end of a top bar. */
export function HeaderActions({ showAirPlay, backgroundColor }: Props) {
  const text = useText();
  const { colors } = useTheme();
  const styles = useStyles(useHeaderButtonSide(), backgroundColor);
  const navigation = useNavigation<{ navigate: (route: string) => void }>();
  const isAirPlayEnabled = useAppSelector(({ appConfig }) => appConfig.configs?.enableAirPlay !== false);
  const { AirplayButton, CastButton } = PlayerSDKInstance.getWidgets();
  const search = () => {
    segmentAnalyticsHelper().onNavigationLinkClick('search', 'Search');
    navigation.navigate('Search');
  };
  return (
    <View style={styles.actions}>
      {AirplayButton && showAirPlay && isAirPlayEnabled && device.system === 'ios' && (
        <AirplayButton style={styles.button} tintColor={colors.highlight4} prioritizesVideoDevices />
      )}
      {CastButton && <CastButton style={styles.button} backgroundStyle={styles.background} shouldHideButton={false} />}
      <HeaderButton
        iconName="search"
        label={text('home.search')}
        testID="search-button"
        backgroundColor={backgroundColor}
        onPress={search}
      />
    </View>
  );
}

const useStyles = themedStyles(({ colors, radius, spacings }, side: number, backgroundColor?: ColorToken) => {
  const background = { backgroundColor: backgroundColor && colors[backgroundColor], borderRadius: radius.full };
  return {
    actions: { flexDirection: 'row', alignItems: 'center', gap: spacings[GAP] },
    button: { width: side, height: side },
    background: { ...background, position: 'absolute', width: side, height: side },
  };
});

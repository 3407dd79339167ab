import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text, useTheme } from '../../components';
import { useText } from '../../localization';
import { device } from '../../platform/device';

const SPACE_ABOVE = 60;

/** Which version of the application this is. */
export function AppVersion({ style }: { style?: StyleProp<ViewStyle> }) {
  const text = useText();
  const { scale, selectDeviceType } = useTheme();
  const version = [device.appVersion, device.buildNumber].filter(Boolean).join('.');
  if (!version) return null;
  return (
    <View style={[{ width: '100%', alignItems: 'center', marginTop: scale(SPACE_ABOVE) }, style]}>
      <Text
        typographyToken="headline.large"
        textColorToken="text4"
        textSizeToken={selectDeviceType({ Small: 'sm' }, 'xxs')}
      >
        {`${text('settings.wexa.appVersion')} - ${version}`}
      </Text>
    </View>
  );
}

import { ActivityIndicator, View } from 'react-native';
import { KsIcon, KsTag, Text, themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { Pressable } from '../../platform/focus';
import { type AccountDevice, resolveDeviceIcon } from './account-device';

interface Props {
  device: AccountDevice;
  isRemoving: boolean;
  onSignOut: (device: AccountDevice) => void;
}

/** One device, with the way to sign it out unless it's the one in hand. */
export function DeviceRow({ device, isRemoving, onSignOut }: Props) {
  const text = useText();
  const { atoms, colors } = useTheme();
  const styles = useStyles();
  const signOut = text('logout.title');
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <KsIcon icon={resolveDeviceIcon(device.deviceType)} size="lg" color="highlight4" />
      </View>
      <View style={styles.name}>
        <Text typographyToken="body.medium" textColorToken="highlight4" numberOfLines={1} style={styles.shrinking}>
          {device.deviceName}
        </Text>
        {device.isSessionDevice && atoms.tags?.deviceTagStyle ? (
          <KsTag styleKey="deviceTagStyle" text={text('deviceManagement.thisDevice')} />
        ) : null}
      </View>
      {device.isSessionDevice ? null : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${signOut}: ${device.deviceName ?? ''}`}
          style={[styles.signOut, isRemoving && styles.busy]}
          disabled={isRemoving}
          onPress={() => onSignOut(device)}
        >
          {isRemoving ? (
            <ActivityIndicator size="small" color={colors.highlight4} />
          ) : (
            <Text typographyToken="title.small" textColorToken="highlight4">
              {signOut}
            </Text>
          )}
        </Pressable>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors, radius, scale, spacings }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.sm, paddingVertical: spacings.sm },
  icon: { width: scale(44), height: scale(44), alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacings.xxs },
  shrinking: { flexShrink: 1 },
  signOut: {
    minWidth: scale(96),
    height: scale(40),
    paddingHorizontal: spacings.sm,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colors.selection2,
  },
  busy: { opacity: 0.5 },
}));

import { View } from 'react-native';
import { type SpacingToken, themedStyles, useIcons, useKsSafeAreaInsets, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { device } from '../../../platform/device';
import { PlayerWidgets, useAdsStore, usePlayerStore } from '../../../player';
import { useAppSelector } from '../../../store';
import { hasNothingToControl } from '../playback-phase';
import type { PlaybackSource } from '../player-rules';
import { CurrentPlayingMetadata } from './CurrentPlayingMetadata';

interface Props {
  onBackPress: () => void;
  /** The player is part of an upright screen and not full screen. */
  isPortrait?: boolean;
  enableAdControls: boolean;
  playbackSource?: PlaybackSource;
}

const allSides = (token: SpacingToken): SpacingToken[] => [token, token, token, token];

/** The way back, what is playing, and where else it could play. */
export function TopPlayerControlsContainer({
  onBackPress,
  isPortrait = false,
  enableAdControls,
  playbackSource,
}: Props) {
  const text = useText();
  const { colors, selectDeviceType } = useTheme();
  const icons = useIcons();
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles(isPortrait, insets.top);
  const hasButtons = usePlayerStore((state) => !hasNothingToControl(state.playbackState));
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  const isAirPlayEnabled = useAppSelector(({ appConfig }) => appConfig.configs?.enableAirPlay !== false);
  const { AirplayButton, BackButton, CastButton, PlayerControlsHorizontalSectionWrapper: Section } = PlayerWidgets;

  const lockSize = isPortrait
    ? selectDeviceType({ Small: 'xs' } as const, 'xxxs')
    : selectDeviceType({ Small: 'sm' } as const, 'xxs');
  return (
    <Section style={styles.bar}>
      <View style={styles.left}>
        {!isPortrait && (
          <BackButton
            defaultIcon={icons.back}
            buttonStyle="playerControlIconButton"
            iconSize={selectDeviceType({ Small: 'sm' }, 'xs')}
            padding={allSides('sm')}
            accessibilityLabel={text('names.back')}
            onPress={onBackPress}
          />
        )}
        <CurrentPlayingMetadata
          playbackSource={playbackSource}
          style={isAdPlaying && enableAdControls && styles.hidden}
        />
      </View>
      {hasButtons && (
        <View style={styles.right}>
          <PlayerWidgets.PlayerLockButton
            defaultIcon={icons.ic_lock_player}
            buttonStyle="playerControlIconButton"
            iconSize={lockSize}
            padding={allSides(lockSize)}
            accessibilityLabel={text('names.lock')}
          />
          {device.system === 'ios' && isAirPlayEnabled && (
            <AirplayButton tintColor={colors.highlight4} prioritizesVideoDevices style={styles.airPlay} />
          )}
          <CastButton showPickerOnPress style={styles.cast} />
        </View>
      )}
    </Section>
  );
}

const useStyles = themedStyles(({ iconSizes, selectDeviceType, spacings }, isPortrait: boolean, topInset: number) => {
  const side = iconSizes[selectDeviceType({ Small: 'lg' } as const, 'sm')];
  return {
    bar: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: spacings.msm,
      paddingTop: isPortrait ? 0 : topInset + (spacings.sm ?? 0),
      paddingHorizontal: spacings.sm,
    },
    left: { flex: 1, flexDirection: 'row' },
    right: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacings.msm,
      paddingRight: spacings.sm,
    },
    hidden: { display: 'none' },
    airPlay: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
    cast: { paddingHorizontal: spacings.md },
  };
});

import { StyleSheet, View } from 'react-native';
import { type SpacingToken, Text, themedStyles, useIcons, useTheme } from '../../components';
import { useText } from '../../localization';
import { segmentAnalyticsPlayerHelper } from '../../overrides';
import { PlayerWidgets, usePlayerStore } from '../../player';
import { CurrentPlayingChannelLogo } from './CurrentPlayingChannelLogo';
import { SubtitlesSelector } from './pickers/SubtitlesSelector';
import type { PlaybackSource } from './player-rules';

interface Props {
  onFullscreenToggle: () => void;
  playbackSource?: PlaybackSource;
}

const PADDING: SpacingToken[] = ['xs', 'xs', 'xs', 'xs'];
const BUTTON = { iconSize: 'sm', padding: PADDING } as const;

/** All that a live picture inside an upright screen needs. */
export function LivePortraitControls({ onFullscreenToggle }: Props) {
  const text = useText();
  const icons = useIcons();
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  const resourceId = usePlayerStore((state) => state.resource?.id ?? '');
  const program = usePlayerStore((state) => state.programResource ?? state.resource);
  const isPaused = usePlayerStore((state) => state.playbackState === 'PAUSED');
  const { FullscreenToggleButton, PlayPauseButton, SubtitlesButton, ToggleAudioButton } = PlayerWidgets;
  return (
    <View style={styles.container}>
      <View style={styles.top}>
        <CurrentPlayingChannelLogo width={scale(selectDeviceType({ Large: 78, 'Extra-Large': 78 }, 72))} />
      </View>
      {isPaused && (
        <View style={styles.middle}>
          <PlayPauseButton
            {...BUTTON}
            iconSize="lg"
            defaultIcon={icons.ic_adPlay}
            onPlayPauseCallback={segmentAnalyticsPlayerHelper().onVideoPlayPause}
            accessibilityLabel={text('names.play')}
          />
        </View>
      )}
      <View style={styles.bottom}>
        <Text
          textColorToken="highlight4"
          textSizeToken="msm"
          typographyToken="headline.xLarge"
          numberOfLines={1}
          style={styles.title}
        >
          {program?.programInfo?.getTitle() ?? ''}
        </Text>
        <View style={styles.buttons}>
          <SubtitlesButton
            {...BUTTON}
            defaultIcon={icons.ic_subtitles}
            SubtitleSelectorUI={SubtitlesSelector}
            accessibilityLabel={text('player.subtitles')}
          />
          <ToggleAudioButton
            {...BUTTON}
            resourceId={resourceId}
            defaultIcon={icons.ic_sound_off}
            activeIcon={icons.ic_audio}
            accessibilityLabel={text('names.sound')}
          />
          <FullscreenToggleButton
            {...BUTTON}
            defaultIcon={icons.ic_maximize}
            onPress={onFullscreenToggle}
            accessibilityLabel={text('names.fullScreen')}
          />
        </View>
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  container: { flex: 1, justifyContent: 'space-between', alignItems: 'center' },
  top: { flexDirection: 'row', width: '100%', paddingHorizontal: spacings.sm, paddingVertical: spacings.xs },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacings.md,
    width: '100%',
    paddingHorizontal: spacings.sm,
    paddingBottom: spacings.sm,
  },
  title: { flex: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacings.xs },
}));

import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '../../application';
import { type IconSizeToken, type SpacingToken, useIcons, useTheme } from '../../components';
import { useText } from '../../localization';
import { segmentAnalyticsPlayerHelper } from '../../overrides';
import { device } from '../../platform/device';
import { PlayerWidgets, useAdsStore, usePlayerStore } from '../../player';
import { isAiringContent, useCustomWindowDimensions } from '../../utils';
import { hasNothingToControl } from './playback-phase';
import { doNeedToShowSeekFeatureOnPlayer, PlaybackSource } from './player-rules';

const LOADER_SIZE = 54;

/** A padding that doesn't name its sides leaves a button's own at left and right. */
const ALL_SIDES: SpacingToken[] = ['md', 'md', 'md', 'md'];

/** The part of a window that lies between two buttons at most: in a narrow one the brightness stands beside them. */
const LARGEST_GAP = 0.1;

/** At the live edge the way forward is closed. */
const SeekButtonStyle = (isClosed: boolean): ViewStyle => ({
  opacity: isClosed ? 0.3 : 1,
  pointerEvents: isClosed ? 'none' : 'auto',
});

interface Props {
  iconSize: IconSizeToken;
  playbackSource?: PlaybackSource;
}

/** The buttons in the middle of the picture: back, play or pause, and forward. */
export function CenterPlayerControlsContainer({ iconSize, playbackSource }: Props) {
  const text = useText();
  const { width } = useCustomWindowDimensions();
  const { spacings } = useTheme();
  const icons = useIcons();
  const contentType = usePlayerStore((state) => state.resource?.contentType);
  const playbackState = usePlayerStore((state) => state.playbackState);
  const isAtLiveEdge = usePlayerStore((state) => state.isLive && !state.enableLiveSeek);
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  if (hasNothingToControl(playbackState)) return null;

  const {
    ForwardButton,
    PlayerControlsHorizontalSectionWrapper: Section,
    PlayPauseButton,
    RewindButton,
  } = PlayerWidgets;
  // A programme is only seen as it comes, but headsets, lock screens and the page itself can pause it.
  const isPaused = playbackState === 'PAUSED';
  const canPause = isPaused || !isAiringContent(contentType) || playbackSource === PlaybackSource.FromSeries;
  const canSeek = !isAdPlaying && doNeedToShowSeekFeatureOnPlayer(contentType, playbackSource);
  const gap = device.fillsWindow ? Math.min(spacings.xxxxl ?? 0, width * LARGEST_GAP) : spacings.xxxxl;
  const look = { buttonStyle: 'playerControlIconButton', iconSize, padding: ALL_SIDES };
  return (
    <Section padding={['zero', 'ml']} style={styles.band}>
      <View style={[styles.row, { gap }]}>
        {canSeek && <RewindButton {...look} pageKey="ArrowLeft" defaultIcon={icons.ic_step_back} />}
        {canPause && (
          <PlayPauseButton
            {...look}
            pageKey=" "
            defaultIcon={icons.ic_adPlay}
            activeIcon={icons.pause}
            accessibilityLabel={text(playbackState === 'STARTED' ? 'names.pause' : 'names.play')}
            LoaderComponent={Loader}
            onPlayPauseCallback={segmentAnalyticsPlayerHelper().onVideoPlayPause}
          />
        )}
        {canSeek && (
          <View style={SeekButtonStyle(isAtLiveEdge && !!contentType)}>
            <ForwardButton {...look} pageKey="ArrowRight" defaultIcon={icons.ic_step_forward} />
          </View>
        )}
      </View>
    </Section>
  );
}

function Loader() {
  return <Spinner size={useTheme().scale(LOADER_SIZE)} />;
}

const styles = StyleSheet.create({
  // On a low screen the buttons are higher than their band.
  band: {
    position: 'absolute',
    top: '45%',
    height: '10%',
    width: '100%',
    zIndex: 1,
    flexDirection: 'row',
    overflow: 'visible',
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});

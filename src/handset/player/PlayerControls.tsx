import { useIcons, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { segmentAnalyticsPlayerHelper } from '../../overrides';
import { usePlayerStore } from '../../player';
import { CenterPlayerControlsContainer } from './CenterPlayerControlsContainer';
import { LivePortraitControls } from './LivePortraitControls';
import {
  BottomControlsWrapper,
  BrightnessContainer,
  HANDSET_FORWARD_ZONE,
  HANDSET_REWIND_ZONE,
  RootContainer,
  TABLET_FORWARD_ZONE,
  TABLET_REWIND_ZONE,
} from './layout';
import { PlayerUnlockComponent } from './PlayerUnlockComponent';
import { hasNothingToControl } from './playback-phase';
import type { PlaybackSource } from './player-rules';
import { SeekAnimationOverlay } from './seek-animation/SeekAnimationOverlay';
import { TopPlayerControlsContainer } from './top/TopPlayerControlsContainer';

const HANDSET_ZONES = { forwardZone: HANDSET_FORWARD_ZONE, rewindZone: HANDSET_REWIND_ZONE };
const TABLET_ZONES = { forwardZone: TABLET_FORWARD_ZONE, rewindZone: TABLET_REWIND_ZONE };

interface Props {
  onBackPress: () => void;
  /** Into full screen from an upright screen. */
  onEnterFullscreen: () => void;
  /** Out of it. A computer's film also goes into it. */
  onToggleFullscreen: () => void;
  playbackSource?: PlaybackSource;
  enableAdControls: boolean;
  /** The player is part of an upright screen and not full screen. */
  isInline: boolean;
  /** What plays is live by nature. */
  isLiveType: boolean;
  canSeek: boolean;
}

/** All controls over the picture. They come with a tap and leave after a while. */
export function PlayerControls(props: Props) {
  const { isInline, isLiveType, canSeek } = props;
  const { selectDeviceType } = useTheme();
  const isLocked = usePlayerStore((state) => state.playerControlLockState);
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  // Its animations load a player of their own, which must not hold up the film.
  const hasPicture = usePlayerStore((state) => !hasNothingToControl(state.playbackState));
  const isLivePortrait = isInline && isLiveType;
  const gradient = isLocked ? 'playerLockGradient' : 'playerBackgroundGradient';
  return (
    <RootContainer
      backgroundGradient={isLivePortrait ? 'livePortraitBackgroundGradient' : gradient}
      isInPIPMode={isInPipMode}
      renderAnimation={() => hasPicture && <SeekAnimationOverlay />}
      {...selectDeviceType({ Small: HANDSET_ZONES }, TABLET_ZONES)}
      disableDoubleTap={!canSeek}
      // What covers a film that has ended keeps taps to itself; else they show the ways back and to its beginning.
      hidePlayerControlsOnEnd={false}
      onDoubleTapCallback={segmentAnalyticsPlayerHelper().onScrubDoubleTap}
    >
      {isLivePortrait ? (
        <LivePortraitControls onFullscreenToggle={props.onEnterFullscreen} playbackSource={props.playbackSource} />
      ) : (
        <>
          <Brightness canSeek={canSeek} />
          {isLocked ? <PlayerUnlockComponent /> : <Bars {...props} />}
        </>
      )}
    </RootContainer>
  );
}

function Bars({ onBackPress, onToggleFullscreen, playbackSource, enableAdControls, isInline }: Props) {
  const { selectDeviceType } = useTheme();
  const isScrubbing = usePlayerStore((state) => state.centerPlayerControlsVisible);
  return (
    <>
      <TopPlayerControlsContainer
        onBackPress={onBackPress}
        isPortrait={isInline}
        enableAdControls={enableAdControls}
        playbackSource={playbackSource}
      />
      {!isScrubbing && (
        <CenterPlayerControlsContainer
          iconSize={selectDeviceType({ Large: 'xl', Medium: 'xl' }, 'lg')}
          playbackSource={playbackSource}
        />
      )}
      <BottomControlsWrapper
        isPortrait={isInline}
        onFullscreenToggle={onToggleFullscreen}
        playbackSource={playbackSource}
      />
    </>
  );
}

function Brightness({ canSeek }: { canSeek: boolean }) {
  const text = useText();
  const { colors, selectDeviceType } = useTheme();
  const icons = useIcons();
  const { insets } = useKsSafeAreaInsets();
  const isShown = usePlayerStore(
    (state) =>
      !state.centerPlayerControlsVisible &&
      !state.sidePanelVisible &&
      !state.playerControlLockState &&
      !(state.isAdPlaying && canSeek) &&
      !hasNothingToControl(state.playbackState),
  );
  return isShown ? (
    <BrightnessContainer
      insets={insets}
      defaultIcon={icons.ic_brightness}
      accessibilityLabel={text('names.brightness')}
      buttonStyle="playerControlIconButton"
      iconSize={selectDeviceType({ Large: 'xxs', Medium: 'xxs' }, 'msm')}
      activeTrackTintColor={colors.highlight4 ?? colors.onPrimary}
      inactiveTrackTintColor={colors.surfaceTint}
      brightnessContainerHeight={selectDeviceType({ Small: 160 }, 306)}
    />
  ) : null;
}

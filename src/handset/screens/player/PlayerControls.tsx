import { useIcons, useKsSafeAreaInsets, useTheme } from '../../../components';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import { usePlayerStore } from '../../../player';
import { CenterPlayerControlsContainer } from './CenterPlayerControlsContainer';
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
import { enableAdControlsForResourceType, type PlaybackSource } from './player-rules';
import { SeekAnimationOverlay } from './seek-animation/SeekAnimationOverlay';
import { TopPlayerControlsContainer } from './top/TopPlayerControlsContainer';

const STEP_SECONDS = 15;
const HANDSET_ZONES = { forwardZone: HANDSET_FORWARD_ZONE, rewindZone: HANDSET_REWIND_ZONE };
const TABLET_ZONES = { forwardZone: TABLET_FORWARD_ZONE, rewindZone: TABLET_REWIND_ZONE };

interface Props {
  onBackPress: () => void;
  playbackSource?: PlaybackSource;
}

/** All controls over the picture. They come with a tap and leave after a while. */
export function PlayerControls({ onBackPress, playbackSource }: Props) {
  const { selectDeviceType } = useTheme();
  const isLocked = usePlayerStore((state) => state.playerControlLockState);
  const isScrubbing = usePlayerStore((state) => state.centerPlayerControlsVisible);
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  // Its animations load a player of their own, which must not hold up the film.
  const hasPicture = usePlayerStore((state) => !hasNothingToControl(state.playbackState));
  const contentType = usePlayerStore((state) => state.resource?.contentType);
  return (
    <RootContainer
      backgroundGradient={isLocked ? 'playerLockGradient' : 'playerBackgroundGradient'}
      isInPIPMode={isInPipMode}
      renderAnimation={() => hasPicture && <SeekAnimationOverlay />}
      {...selectDeviceType({ Small: HANDSET_ZONES }, TABLET_ZONES)}
      rewindForwardInterval={STEP_SECONDS}
      // Nothing else covers a film that has ended: the ways back and to its beginning stay open.
      hidePlayerControlsOnEnd={false}
      onDoubleTapCallback={segmentAnalyticsPlayerHelper().onScrubDoubleTap}
    >
      <Brightness />
      {isLocked ? (
        <PlayerUnlockComponent />
      ) : (
        <>
          <TopPlayerControlsContainer
            onBackPress={onBackPress}
            enableAdControls={enableAdControlsForResourceType(contentType, playbackSource)}
            playbackSource={playbackSource}
          />
          {!isScrubbing && (
            <CenterPlayerControlsContainer
              iconSize={selectDeviceType({ Large: 'xl', Medium: 'xl' }, 'lg')}
              playbackSource={playbackSource}
            />
          )}
          <BottomControlsWrapper playbackSource={playbackSource} />
        </>
      )}
    </RootContainer>
  );
}

function Brightness() {
  const { colors, selectDeviceType } = useTheme();
  const icons = useIcons();
  const { insets } = useKsSafeAreaInsets();
  const isShown = usePlayerStore(
    (state) =>
      !state.centerPlayerControlsVisible &&
      !state.sidePanelVisible &&
      !state.playerControlLockState &&
      !state.isAdPlaying &&
      !hasNothingToControl(state.playbackState),
  );
  return isShown ? (
    <BrightnessContainer
      insets={insets}
      defaultIcon={icons.ic_brightness}
      buttonStyle="playerControlIconButton"
      iconSize={selectDeviceType({ Large: 'xxs', Medium: 'xxs' }, 'msm')}
      activeTrackTintColor={colors.highlight4}
      inactiveTrackTintColor={colors.surfaceTint}
      brightnessContainerHeight={selectDeviceType({ Small: 160 }, 306)}
    />
  ) : null;
}

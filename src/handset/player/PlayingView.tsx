/*
 * Stacks the player, its controls and its overlays in one container and decides when the player
 * itself is mounted. HandsetPlayer needs the native number of that container, known only after the
 * first layout, and the screen's turn, which comes with focus. Until both are there, the controls
 * and several overlays render without it. The frame passed in supplies the fullscreen state and
 * the way back, while the player store tells what plays and whether it's in picture-in-picture.
 */
import { type RefObject, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useKsSafeAreaInsets } from '../../components';
import { useFocusEffect } from '../../navigation';
import { device } from '../../platform/device';
import { keepAwake } from '../../platform/keep-awake';
import { viewNumber } from '../../platform/native';
import {
  HandsetPlayer,
  type HandsetPlayerHandle,
  type HandsetPlayerProps,
  QueueTypes,
  usePlayerStore,
} from '../../player';
import { useAppSelector } from '../../store';
import { ResourceType } from '../../types';
import { isLive } from '../../utils';
import { EpisodesOverlay } from './episodes/EpisodesOverlay';
import { PlaybackErrorHandler } from './errors/PlaybackErrorHandler';
import { getSeekSettings } from './hooks/seek-settings';
import { RootWrapper } from './layout';
import { AnimatedRatingComponent } from './overlays/AnimatedRatingComponent';
import { GeneralInitialPlayerOverlay } from './overlays/GeneralInitialPlayerOverlay';
import { PlayerControls } from './PlayerControls';
import { PlayerLoader } from './PlayerLoader';
import { canSeekIn, enableAdControlsForResourceType, type PlaybackSource } from './player-rules';
import { PostPlayOverlay } from './post-play/PostPlayOverlay';
import { useNowPlayingArtwork } from './template/use-now-playing-artwork';
import { hasPlayerInFront, type usePlayerFrame } from './template/use-player-frame';
import { WaitingSign } from './WaitingSign';

const { NewsClip, WebEpisode, TVEpisode, TVSeries, WebSeries } = ResourceType;
/**
 * Says from which queue a content type takes what follows: a NewsClip from the playlist, the
 * episodes and series from up next. The flat list below is derived from this, so a type added here
 * is at once among those that auto play supports, five as it stands.
 */
const queueTypeByContentTypes = {
  [QueueTypes.FETCH_FROM_PLAYLIST]: [NewsClip],
  [QueueTypes.FETCH_FROM_UP_NEXT]: [WebEpisode, TVEpisode, TVSeries, WebSeries],
};
const autoPlaySupportedContentTypes = Object.values(queueTypeByContentTypes).flat();
const AUTO_PLAY_COUNTDOWN_SECONDS = 15;
const LIVE_SEEK_OFFSET_SECONDS = 20;

/** Nobody touches the screen while a film runs. */
function KeepAwake() {
  // Passed as the effect itself, so a function that it returns runs as the cleanup on unmount.
  // Being a component lets the parent mount it on Android alone, where a hook couldn't stand
  // behind a condition.
  useEffect(keepAwake, []);
  return null;
}

/** Only one player can play. One that another has covered begins anew when the viewer returns to it. */
function useHasTurn(): boolean {
  const [hasTurn, setHasTurn] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setHasTurn(true);
      return () => {
        // Asked at the moment the focus is lost. If no other player is in front by then, the turn
        // is kept and HandsetPlayer stays mounted, so a plain screen on top doesn't make playback
        // begin anew.
        if (hasPlayerInFront()) setHasTurn(false);
      };
    }, []),
  );
  return hasTurn;
}

interface Props
  extends Pick<
    HandsetPlayerProps,
    'resource' | 'resourceId' | 'resourceType' | 'livePlaybackMode' | 'shouldForceRestart' | 'autoPreview' | 'isMuted'
  > {
  /**
   * Null as long as HandsetPlayer isn't mounted: before the container's number and the turn are
   * there, and again after the turn is lost.
   */
  playerRef: RefObject<HandsetPlayerHandle | null>;
  playbackSource?: PlaybackSource;
  frame: ReturnType<typeof usePlayerFrame>;
  /** Ends the playback, while the screen stays. */
  disposePlayer: () => void;
}

/** The picture, and everything that can lie over it. */
export function PlayingView({ playerRef, playbackSource, frame, disposePlayer, ...playback }: Props) {
  const { resource } = playback;
  // The resource's own type wins. The one passed beside it serves where there is no resource, or
  // one without a type.
  const resourceType = resource?.contentType ?? playback.resourceType;
  const { isInline, isFullscreen, back } = frame;
  const { insets } = useKsSafeAreaInsets();
  // What the player store holds, which needn't be the `resource` prop. The seek settings go by
  // this one, while `canSeek` goes by the prop.
  const playing = usePlayerStore((state) => state.resource);
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  // Converted with Number() below, where `|| undefined` turns both NaN and 0 into undefined. A
  // configured "95" reaches the player as 95, and a missing value as no threshold at all.
  const postPlayThreshold = useAppSelector((state) => state.appConfig.configs?.upNextPercentageThreshold);
  const getInitialNowPlayingArtworkUrl = useNowPlayingArtwork();
  const container = useRef<View>(null);
  const [containerId, setContainerId] = useState<number>();
  // The number can't be read while rendering, as the view doesn't exist yet. A layout effect reads
  // it before the first paint, and setting the state renders once more, now with the player if the
  // turn is there.
  useLayoutEffect(() => setContainerId(viewNumber(container.current)), []);
  const hasTurn = useHasTurn();
  const canSeek = canSeekIn(resource, playbackSource);
  const enableAdControls = enableAdControlsForResourceType(resourceType, playbackSource);

  return (
    <RootWrapper ref={container}>
      {device.system === 'android' && <KeepAwake />}
      {hasTurn && containerId !== undefined && (
        <HandsetPlayer
          {...playback}
          {...getSeekSettings(playing, playbackSource)}
          ref={playerRef}
          resourceType={resourceType}
          playerContainerViewId={containerId}
          LoaderComponent={PlayerLoader}
          enableAutoPipSwitch
          disablePIP={!isFullscreen}
          pipSeekEnabled={canSeek}
          enableLiveSeekOffsetInSeconds={LIVE_SEEK_OFFSET_SECONDS}
          queueTypeByContentTypes={queueTypeByContentTypes}
          autoPlaySupportedContentTypes={autoPlaySupportedContentTypes}
          autoPlayCountDownInSeconds={AUTO_PLAY_COUNTDOWN_SECONDS}
          postPlayThresholdInPercent={Number(postPlayThreshold) || undefined}
          getInitialNowPlayingArtworkUrl={getInitialNowPlayingArtworkUrl}
        />
      )}
      <WaitingSign />
      <AnimatedRatingComponent isInPipMode={isInPipMode} />
      <GeneralInitialPlayerOverlay isInPipMode={isInPipMode} insets={insets} enableAdControls={enableAdControls} />
      {hasTurn && <EpisodesOverlay />}
      <PlayerControls
        onBackPress={() => void back()}
        onEnterFullscreen={frame.enterFullscreen}
        onToggleFullscreen={frame.toggleFullscreen}
        playbackSource={playbackSource}
        enableAdControls={enableAdControls}
        isInline={isInline}
        isLiveType={isLive(resourceType)}
        canSeek={canSeek}
      />
      <PlaybackErrorHandler onBackPress={() => void back()} showActions={!isInline} />
      {hasTurn && <PostPlayOverlay onBackPress={back} playbackSource={playbackSource} disposePlayer={disposePlayer} />}
    </RootWrapper>
  );
}

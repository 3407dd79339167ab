import { useEffect, useState } from 'react';
import { useLatest } from '../../components';
import { useAppSelector } from '../../store';
import { useChromeCasting } from '../cast/use-chrome-casting';
import { playerContext } from '../context';
import { PlayerGlobalEventsType } from '../events';
import { type PipOptions, usePIPMode } from '../pip/use-pip-mode';
import { useBrightnessControl } from '../playback/use-brightness-control';
import { usePlayback } from '../playback/use-playback';
import type { BookmarkFetchSource } from '../resume/types';
import { useEnrichResourceWithBookmark } from '../resume/use-enrich-resource-with-bookmark';
import { updateInternalErrors, usePlayerStore } from '../store/player-store';
import type { PostPlayOptions } from '../up-next/post-play';
import { useConfigurePostPlay } from '../up-next/use-configure-post-play';
import { PlaybackStarter, type StarterSurroundings } from './playback-starter';
import { useLiveEdgeInPause } from './use-live-edge-in-pause';
import { useResumeOnReturn } from './use-resume-on-return';

type FromScreen = Pick<
  StarterSurroundings,
  | 'resource'
  | 'livePlaybackMode'
  | 'playerContainerViewId'
  | 'repeatPlaybackOnStreamEnd'
  | 'getInitialNowPlayingArtworkUrl'
  | 'isMuted'
>;

export interface PlayerHelperOptions extends FromScreen, PipOptions, PostPlayOptions {
  /** Stand in for a record that isn't at hand. */
  resourceId?: string;
  resourceType?: string;
  showControlsOnLoad?: boolean;
  bookmarkFetchSource?: BookmarkFetchSource;
}

const SHOWN_STATES: readonly string[] = ['LOADED', 'STARTED', 'PAUSED'];

/** Runs one playback from the request for a record to its end. */
export function usePlayerHelper(options: PlayerHelperOptions) {
  const { resource: own, resourceId, resourceType, showControlsOnLoad, bookmarkFetchSource } = options;
  const userType = useAppSelector((state) => state.user.userType);
  const { enrichedResource, isLoading, errors, refreshEnrichedResource } = useEnrichResourceWithBookmark({
    resource: own,
    resourceId,
    resourceType,
    userType,
    bookmarkFetchSource,
  });
  const { restoreBrightness } = useBrightnessControl();
  usePIPMode(options);
  const postPlay = useConfigurePostPlay(options);
  const resource = usePlayerStore((state) => state.resource);
  const playerState = usePlayerStore((state) => state.playerState);
  const playbackState = usePlayerStore((state) => state.playbackState);
  const isOver = usePlayerStore((state) =>
    Boolean(state.playerError || state.internalErrors?.length || state.isPlaybackEnded),
  );
  const { player } = usePlayback(resource?.id);
  useResumeOnReturn(player);
  useLiveEdgeInPause(player);

  const surroundings = useLatest<StarterSurroundings>({
    ...options,
    ...postPlay,
    enrichedResource,
    isEnriching: isLoading,
    enrich: (other) => void refreshEnrichedResource({ resource: other }),
  });
  const [starter] = useState(() => new PlaybackStarter(surroundings));
  useChromeCasting(starter.playHere);

  useEffect(() => {
    const unmount = starter.mount();
    const stopListening = playerContext.config?.eventEmitter?.on(
      PlayerGlobalEventsType.SetPlayerResource,
      starter.initializePlayer,
    );
    return () => {
      stopListening?.();
      restoreBrightness();
      starter.disposePlayerAndState();
      unmount();
    };
  }, [starter, restoreBrightness]);

  useEffect(() => starter.forgetOthers(own?.id), [starter, own?.id]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may be what a start has waited for
  useEffect(() => starter.proceed(), [starter, enrichedResource, isLoading, playerState]);

  useEffect(() => {
    if (errors.length > 0 && !enrichedResource) updateInternalErrors(errors.map((errorCode) => ({ errorCode })));
  }, [errors, enrichedResource]);

  const foundResource = own ? undefined : enrichedResource;
  useEffect(() => starter.playFound(foundResource), [starter, foundResource]);

  useEffect(() => {
    if (playbackState === 'LOADED' && showControlsOnLoad) usePlayerStore.getState().setPlayerControlsVisibility(true);
  }, [playbackState, showControlsOnLoad]);

  // Browsers start no film with sound unasked, and a picture that rests can't say so by itself.
  useEffect(
    () =>
      usePlayerStore.subscribe((now, before) => {
        if (before.playbackState === 'LOADED' && now.playbackState === 'PAUSED') now.setPlayerControlsVisibility(true);
      }),
    [],
  );

  return {
    resource,
    player,
    showOverallLoading: !isOver && (isLoading || !player || !SHOWN_STATES.includes(playbackState)),
    initializePlayer: starter.initializePlayer,
    disposePlayerAndState: starter.disposePlayerAndState,
  };
}

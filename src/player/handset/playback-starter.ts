import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { createError, type LivePlaybackMode } from '../../platform/player';
import { resetNowPlayingResource, store } from '../../store';
import { getSeriesResourceId, isLive, isPlayableResourceType, isSeries } from '../../utils';
import { configureAgain } from '../configuration/configuring';
import { playerContext } from '../context';
import type { PlayerResourceChangePayload } from '../events';
import { getPlaybackMode, startAnalyticsSession } from '../playback/analytics-session';
import { getLivePlaybackMode } from '../playback/live-mode';
import { livePlayers } from '../playback/player-instances';
import { playerLifecycle } from '../playback/player-lifecycle';
import { UseEnrichResourceWithBookmarkError } from '../resume/types';
import { resetAdsState } from '../store/ads-store';
import {
  playerStore,
  resetPlayerState,
  resetPreviousPlayerResourceState,
  updateInternalErrors,
  updateIsLive,
  updateLivePlaybackMode,
  updatePlaybackResourceDependenciesReady,
  updatePlayerError,
} from '../store/player-store';
import type { PlayerCreationRequest } from '../types';
import { resetNextItem } from '../up-next/post-play-store';

/** What a starter knows of the component that it works for, as of its latest drawing. */
export interface StarterSurroundings
  extends Pick<
    PlayerCreationRequest,
    'livePlaybackMode' | 'playerContainerViewId' | 'repeatPlaybackOnStreamEnd' | 'getInitialNowPlayingArtworkUrl'
  > {
  resource?: ResourceRecord;
  isMuted?: boolean;
  /** The record with the place where the viewer stopped; for a series, the episode to go on with. */
  enrichedResource?: ResourceRecord;
  isEnriching: boolean;
  enrich: (resource: ResourceRecord) => void;
  resetCurrentPostPlayState: () => void;
  resetCompleteQueueState: () => void;
}

interface PendingStart extends PlayerResourceChangePayload {
  /** Waits for the place where the viewer stopped. */
  needsPlace: boolean;
}

const isSameRecord = (one?: ResourceRecord, other?: ResourceRecord) =>
  Boolean(one && other) &&
  one?.id === other?.id &&
  one?.progressOffset === other?.progressOffset &&
  one?.contentType === other?.contentType;

/** Whether an enriched record answers for the one that was asked for. A series may go on with an episode on the air. */
const answersFor = (enriched: ResourceRecord | undefined, requested: ResourceRecord): enriched is ResourceRecord =>
  enriched !== undefined &&
  (enriched.id === requested.id ||
    (isSeries(requested) && (isLive(enriched) || getSeriesResourceId(enriched) === requested.id)));

/** Mounted players, the newest last. */
const starters: PlaybackStarter[] = [];

/** Brings the requested record to its player: with its place, in its live mode, and once the services are there. */
export class PlaybackStarter {
  private pending?: PendingStart;
  private started?: ResourceRecord;
  /** What it has put into the store last, be it that it plays or that it can't. */
  private shown?: ResourceRecord;
  private foundId?: string;
  /** Plays on this device, though a receiver is connected. */
  private hereId?: string;
  /** Counts the requests: only the latest is played. */
  private latestRequest = 0;

  constructor(private readonly latest: { readonly current: StarterSurroundings }) {}

  private get surroundings() {
    return this.latest.current;
  }

  /** Of several mounted players the newest answers requests. */
  readonly mount = () => {
    starters.push(this);
    return () => void starters.splice(starters.indexOf(this), 1);
  };
  private get isNewest() {
    return starters.at(-1) === this;
  }

  readonly initializePlayer = async (request: PlayerResourceChangePayload): Promise<void> => {
    const { resource, forceRestart } = request;
    if (!resource || !this.isNewest) return;
    const thisRequest = ++this.latestRequest;
    this.pending = undefined;
    updateInternalErrors([]);
    updatePlaybackResourceDependenciesReady(false);
    const livePlaybackMode = this.chooseLiveMode(request);
    const playbackMode = getPlaybackMode(resource, livePlaybackMode);
    await startAnalyticsSession({ resource, playbackMode, livePlaybackMode });
    if (thisRequest !== this.latestRequest) return;
    configureAgain();

    const isPlayable = isPlayableResourceType(resource);
    const keepsPlace = playerContext.config?.bookmarkSupportedContentTypes.includes(resource.contentType);
    const needsPlace = !isPlayable || (!forceRestart && Boolean(keepsPlace) && !resource.progressOffset);
    this.pending = { ...request, livePlaybackMode, needsPlace };

    const { resource: own, enrichedResource, isEnriching, enrich } = this.surroundings;
    const isOnItsWay =
      answersFor(enrichedResource, resource) || (isEnriching && !this.started && own?.id === resource.id);
    if (needsPlace && !isOnItsWay && !isSameRecord(this.started, resource)) enrich(resource);
    else this.proceed();
  };

  /** Starts what waits, as soon as nothing is missing any more. */
  readonly proceed = (): void => {
    const { pending } = this;
    if (!pending) return;
    const { playerState } = playerStore.getState();
    if (playerState === 'ERROR') return this.refuse(pending);
    const { enrichedResource, isEnriching } = this.surroundings;
    if (playerState !== 'CONFIGURED' || (pending.needsPlace && isEnriching)) return;
    if (pending.needsPlace && answersFor(enrichedResource, pending.resource)) this.start(enrichedResource, pending);
    else if (isPlayableResourceType(pending.resource)) this.start(pending.resource, pending);
    // It stays pending: the episode may still be found once the service is back.
    else updateInternalErrors([{ errorCode: UseEnrichResourceWithBookmarkError.EpisodeNotFound }]);
  };

  /** A record that the component knows by its identifier alone plays as soon as it has been found. */
  readonly playFound = (resource: ResourceRecord | undefined): void => {
    if (!resource || resource.id === this.foundId) return;
    this.foundId = resource.id;
    void this.initializePlayer({ resource });
  };

  /** Goes on with what a receiver won't have, or has let go of. */
  readonly playHere = (resource: ResourceRecord): void => {
    const { resource: current, livePlaybackMode } = playerStore.getState();
    // The viewer may have left, or gone on to something else.
    if (!this.isNewest || current?.id !== resource.id) return;
    this.hereId = resource.id;
    const player = livePlayers.entries.get(resource.id)?.player;
    if (player) player.play().catch(() => undefined);
    else void this.initializePlayer({ resource, livePlaybackMode, forceRestart: true });
  };

  /** The component draws another record: what waits for the former one is dropped. */
  readonly forgetOthers = (id: string | undefined): void => {
    if (id && this.pending && this.pending.resource.id !== id) this.pending = undefined;
  };

  private chooseLiveMode({ resource, livePlaybackMode }: PlayerResourceChangePayload): LivePlaybackMode | undefined {
    const { resource: own, livePlaybackMode: ownMode } = this.surroundings;
    return livePlaybackMode ?? (own?.id === resource.id ? ownMode : undefined) ?? getLivePlaybackMode(resource);
  }

  /** The services can't be reached. The viewer may try again. */
  private refuse({ resource }: PendingStart) {
    this.shown = resource;
    playerStore.getState().setResource(resource);
    updatePlayerError(createError(0, 'The player could not be configured'));
  }

  private start(resource: ResourceRecord, { forceRestart, mutedOnStart, livePlaybackMode }: PendingStart) {
    const { surroundings } = this;
    this.pending = undefined;
    const isSame = isSameRecord(resource, this.started);
    if (isSame && !forceRestart) {
      // it was paused when the request was announced
      livePlayers.entries
        .get(resource.id)
        ?.player.play()
        .catch(() => undefined);
      updatePlaybackResourceDependenciesReady(true);
      return;
    }
    if (!isSame) resetNextItem();
    resetAdsState();
    resetPreviousPlayerResourceState();
    updateInternalErrors([]);
    surroundings.resetCurrentPostPlayState();
    const { setResource } = playerStore.getState();
    setResource(resource);
    void KsAnalyticsInstance.setAttributesGroup('resource', resource);
    this.started = resource;
    this.shown = resource;

    const isAtLiveEdge = isLive(resource) && livePlaybackMode === 'LIVE';
    // Whoever tries again before the first picture goes on from here, and not from the start.
    if (!isAtLiveEdge) playerStore.setState({ currentPosition: resource.progressOffset ?? 0 });
    updateIsLive(isLive(resource) && livePlaybackMode !== 'CATCHUP');
    updateLivePlaybackMode(livePlaybackMode);
    updatePlaybackResourceDependenciesReady(true);
    if (playerStore.getState().isCastSessionActive && resource.id !== this.hereId) {
      void playerLifecycle.disposePlayer(); // it plays there
      return;
    }
    void playerLifecycle.createPlayer({
      resource,
      livePlaybackMode,
      repeatPlaybackOnStreamEnd: surroundings.repeatPlaybackOnStreamEnd,
      playerContainerViewId: surroundings.playerContainerViewId,
      getInitialNowPlayingArtworkUrl: surroundings.getInitialNowPlayingArtworkUrl,
      startMuted: mutedOnStart ?? Boolean(surroundings.isMuted),
    });
  }

  /** Ends the playback. What another player has begun meanwhile goes on. */
  readonly disposePlayerAndState = (): void => {
    const { playbackState, resource } = playerStore.getState();
    const isOwn = !resource || resource === this.shown;
    this.latestRequest++;
    this.pending = undefined;
    this.started = undefined;
    this.shown = undefined;
    if (!isOwn) return;
    if (resource && playbackState === 'STARTED') {
      livePlayers.entries
        .get(resource.id)
        ?.player.pause()
        .catch(() => undefined);
    }
    if (this.isNewest) this.surroundings.resetCompleteQueueState();
    void playerLifecycle.disposePlayer({ resourceId: resource?.id });
    resetPlayerState();
    updateInternalErrors([]);
    resetAdsState();
    if (this.isNewest) store.dispatch(resetNowPlayingResource());
  };
}

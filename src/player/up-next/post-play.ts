import type { ResourceRecord } from '../../api';
import { QueueTypes } from '../enums';
import { livePlayers } from '../playback/player-instances';
import type { PlayerStoreState } from '../store/player-state';
import { playerStore } from '../store/player-store';
import { announceNextEpisode } from './announce-next-episode';
import { UpNextCountdown } from './countdown';
import { fetchUpNext } from './fetch-up-next';
import { playNextItem } from './play-next';
import {
  resetPreviousState,
  resetQueueState,
  setNextItem,
  updatePostPlayDismissed,
  updatePostPlayThresholdReached,
  updateShouldAutoPlay,
  usePostPlayStore,
} from './post-play-store';
import { getPostPlayPosition } from './threshold';

export interface PostPlayOptions {
  /** Where the next item comes from, by the kinds of content. */
  queueTypeByContentTypes?: Partial<Record<QueueTypes, readonly string[]>>;
  autoPlayCountDownInSeconds?: number;
  autoPlaySupportedContentTypes?: readonly string[];
  /** Percent of the film, or a fraction up to 1. */
  postPlayThresholdInPercent?: number;
}

/** Follows a playback to its end, and goes on with what comes next. */
export class PostPlay {
  private options: PostPlayOptions = {};
  private readonly countdown = new UpNextCountdown();
  private startedId?: string;
  private fetchingFor?: string;

  readonly configure = (options: PostPlayOptions): void => {
    this.options = options;
  };

  readonly follow = (now: PlayerStoreState, before: PlayerStoreState): void => {
    const { resource } = now;
    if (!this.options.queueTypeByContentTypes || !resource?.id || !resource.contentType) return;
    if (before.playbackState === 'LOADED' && now.playbackState === 'STARTED') this.startItem(resource);
    // What is on now has no end to come near to: its newest picture always stands at the end of what can be seen.
    if (!now.isLive) this.checkThreshold(resource, now);
  };

  readonly cancel = (): void => this.countdown.stop('cancelled');

  readonly resetCompleteQueueState = (): void => {
    this.countdown.stop('completed');
    resetQueueState();
  };

  readonly resetCurrentPostPlayState = (): void => {
    this.countdown.stop('none');
    resetPreviousState();
  };

  readonly dispose = (): void => this.countdown.stopSilently('none');

  private startItem(resource: ResourceRecord) {
    if (resource.id === this.startedId && usePostPlayStore.getState().nextItem) return;
    this.startedId = resource.id;
    const source = Object.entries(this.options.queueTypeByContentTypes ?? {}).find(([, contentTypes]) =>
      contentTypes.includes(resource.contentType),
    )?.[0];
    if (source === QueueTypes.FETCH_FROM_UP_NEXT) void this.fetchNextItem(resource);
    if (source === QueueTypes.FETCH_FROM_PLAYLIST) setNextItem();
    this.resetCurrentPostPlayState();
  }

  private async fetchNextItem(resource: ResourceRecord) {
    if (this.fetchingFor === resource.id || usePostPlayStore.getState().nextItem) return;
    this.fetchingFor = resource.id;
    const next = await fetchUpNext(resource).catch(() => undefined);
    if (this.fetchingFor === resource.id) this.fetchingFor = undefined;
    // The viewer may have gone on to something else, which has a next item of its own.
    if (!next || playerStore.getState().resource?.id !== resource.id) return;
    announceNextEpisode(livePlayers.entries.get(resource.id)?.player, next);
    setNextItem(next);
    // The film may have ended meanwhile, and then reports nothing more.
    this.checkThreshold(resource, playerStore.getState());
  }

  private checkThreshold(resource: ResourceRecord, state: PlayerStoreState) {
    const { playbackState, isPlaybackEnded, currentPosition, duration } = state;
    const { postPlayThresholdInPercent: threshold = 0 } = this.options;
    const isRunning = (playbackState === 'STARTED' || playbackState === 'PAUSED') && duration > 0;
    if (!(isRunning || isPlaybackEnded) || !(threshold > 0)) return;

    const isReached = isPlaybackEnded || currentPosition >= getPostPlayPosition(resource.markers, threshold, duration);
    updatePostPlayThresholdReached(isReached);
    if (!isReached) updatePostPlayDismissed(false);
    if (isReached && this.canAutoPlay(resource)) this.startCountdown();
    else if (this.countdown.state !== 'none') this.countdown.stopSilently('none');
  }

  private canAutoPlay({ contentType }: ResourceRecord): boolean {
    const { autoPlaySupportedContentTypes, autoPlayCountDownInSeconds } = this.options;
    const isSupported = autoPlaySupportedContentTypes?.includes(contentType);
    return !!isSupported && !!autoPlayCountDownInSeconds && !!usePostPlayStore.getState().nextItem;
  }

  private startCountdown() {
    if (this.countdown.state !== 'none') return;
    const { nextItem } = usePostPlayStore.getState();
    updateShouldAutoPlay(true);
    this.countdown.start(this.options.autoPlayCountDownInSeconds ?? 0, () => playNextItem(false, nextItem));
  }
}

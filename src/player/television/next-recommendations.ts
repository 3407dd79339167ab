import { createStore } from 'zustand';
import type { ResourceRecord } from '../../api';
import { convertSecondsToMilliseconds, isExtraContent } from '../../utils';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { getPostPlayPosition } from '../up-next/threshold';

const DEFAULT_COUNTDOWN_SECONDS = 30;
const DEFAULT_THRESHOLD_PERCENT = 99;
const TICK_MS = 1000;

export interface OverlayProps {
  /** How long the next episode waits. */
  autoPlayCountDownInSeconds?: number;
  /** Percent of the film, or a fraction up to 1. */
  postPlayThresholdInPercent?: number;
  playListTitle?: string;
}

export interface WhatComesNext {
  resource: ResourceRecord;
  overlayProps?: OverlayProps;
  recommendations?: readonly ResourceRecord[];
  upNextItem?: ResourceRecord;
}

/** Whether the next item continues the series. Two films of no series follow each other as two episodes of one do. */
export const isUpNextContent = ({ resource, upNextItem }: WhatComesNext): boolean =>
  !!upNextItem && upNextItem.seriesInfo?.seriesId === resource.seriesInfo?.seriesId;

/** Nothing while it can't be told. */
const isNearEnd = ({ resource, overlayProps, recommendations, upNextItem }: WhatComesNext): boolean | undefined => {
  const { duration, currentPosition, isPlaybackEnded, isLive } = playerStore.getState();
  if (isExtraContent(resource) || !(upNextItem || recommendations?.length)) return undefined;
  if (isPlaybackEnded) return true;
  if (!duration || isLive) return undefined; // its newest picture always stands at the end of what can be seen
  const threshold = overlayProps?.postPlayThresholdInPercent ?? DEFAULT_THRESHOLD_PERCENT;
  const lastSeconds = Math.floor((duration - getPostPlayPosition(resource.markers, threshold, duration)) / 1000);
  return duration - currentPosition <= convertSecondsToMilliseconds(lastSeconds);
};

/** Knows when the end is near enough to offer what comes next, and counts down to the next episode. */
export class NextRecommendations {
  readonly state = createStore(() => ({ showOverlay: false, countdown: DEFAULT_COUNTDOWN_SECONDS }));
  private next?: WhatComesNext;
  private duration = 0;
  private isReached = false;
  private isOffered = false;
  private isCounting = false;
  private isAdPlaying = false;
  private isCalledOff = false;
  private ticking?: ReturnType<typeof setInterval>;

  readonly configure = (next: WhatComesNext): void => {
    const { resource, overlayProps } = this.next ?? {};
    this.next = next;
    if (resource !== next.resource || overlayProps !== next.overlayProps) this.rewind();
    this.check();
  };

  readonly mount = (): (() => void) => {
    const ends = [playerStore.subscribe(this.check), playerAdsStore.subscribe(this.check), this.rest];
    return () => {
      for (const end of ends) end();
    };
  };

  /** The viewer sees what comes next: the seconds run from now on. */
  readonly offer = (): void => {
    this.isOffered = true;
    this.check();
  };

  private readonly rest = (): void => clearInterval(this.ticking);

  /** It stands where it is, also for a viewer who goes back and comes to the end once more. */
  readonly stopCountdown = (): void => {
    this.isCalledOff = true;
    this.rest();
  };

  private rewind() {
    const { autoPlayCountDownInSeconds = DEFAULT_COUNTDOWN_SECONDS } = this.next?.overlayProps ?? {};
    this.state.setState({ countdown: autoPlayCountDownInSeconds });
  }

  private readonly check = (): void => {
    const { resource, duration, isPlaybackEnded, updateIsPostPlayThresholdReached } = playerStore.getState();
    // The store may belong to another film by now, on a page above this one's.
    if (!this.next || (resource && resource.id !== this.next.resource.id)) return;
    if (duration !== this.duration) {
      this.duration = duration;
      this.rewind();
    }
    const isReached = isNearEnd(this.next) ?? this.isReached;
    const { isAdPlaying } = playerAdsStore.getState();
    const isTurn = isReached !== this.isReached;
    const hasChanged = isTurn || isAdPlaying !== this.isAdPlaying;
    Object.assign(this, { isReached, isAdPlaying });
    if (!isPlaybackEnded && isTurn) updateIsPostPlayThresholdReached(isReached);
    this.count(isReached && this.isOffered && isUpNextContent(this.next));
    if (!isReached || !hasChanged) return;
    this.state.setState({ showOverlay: !isAdPlaying });
    if (!isAdPlaying) return;
    this.isOffered = false; // until the overlay comes back
    this.count(false);
    this.rewind();
  };

  private count(isCounting: boolean) {
    if (isCounting === this.isCounting) return;
    this.isCounting = isCounting;
    this.rest();
    if (isCounting && !this.isCalledOff) this.ticking = setInterval(this.tick, TICK_MS);
  }

  private readonly tick = (): void => {
    const countdown = this.state.getState().countdown - 1;
    if (countdown <= 0) this.rest();
    this.state.setState({ countdown: Math.max(0, countdown) });
  };
}

import { createStore } from 'zustand';
import { PlayerEvents } from '../../types';
import { playerAdsStore } from '../store/ads-store';
import { playerStore } from '../store/player-store';
import { isUpNextContent, NextRecommendations, type WhatComesNext } from './next-recommendations';
import { sendToShell } from './shell-events';

const OVERLAY_DELAY_MS = 300;
const REFRESH_MS = 50;

type Ending = (() => void) | undefined;

/** Runs again when a value has changed; what a run answers ends it before the next. */
const reaction = <Values extends readonly unknown[]>(run: (...values: Values) => Ending) => {
  let last: Values | undefined;
  let end: Ending;
  return {
    check: (...values: Values) => {
      if (last?.every((value, index) => value === values[index])) return;
      last = values;
      end?.();
      end = run(...values);
    },
    stop: () => end?.(),
  };
};

const after = (milliseconds: number, act: () => void) => {
  const timer = setTimeout(act, milliseconds);
  return () => clearTimeout(timer);
};

/** What lies over a film: what is said about it, what comes after it, and the offer to see it again. */
export class PlayerOverlays {
  readonly next = new NextRecommendations();
  readonly state = createStore(() => ({
    isReplayShown: false,
    /** Once shown it stays; the views inside may hide themselves. */
    isPostPlayShown: false,
    isMetadataShown: false,
  }));
  private hasNext = false;
  private isLoaded = false;
  private isDismissed = false;
  /** An advertisement has taken the overlay away, and not the viewer: it comes back. */
  private isInterrupted = false;

  private readonly showPostPlay = () => this.state.setState({ isPostPlayShown: true });
  private readonly showMetadata = () => this.state.setState({ isMetadataShown: true });

  private readonly end = reaction(
    (isLoaded: boolean, isEnded: boolean, isDismissed: boolean, hasNext: boolean, isAdPlaying: boolean) => {
      if (!isLoaded) return undefined;
      if (isEnded && (isDismissed || !hasNext)) {
        this.state.setState({ isReplayShown: false });
        return after(OVERLAY_DELAY_MS, () => this.state.setState({ isReplayShown: true }));
      }
      if (isEnded && !isAdPlaying) this.showPostPlay();
      if (isEnded || !isDismissed) return undefined;
      this.state.setState({ isMetadataShown: false });
      return after(REFRESH_MS, this.showMetadata);
    },
  );

  private readonly threshold = reaction((isDue: boolean, isAdPlaying: boolean) => {
    if (!isDue) sendToShell(PlayerEvents.DISMISS_OVERLAY);
    if (isAdPlaying && this.state.getState().isPostPlayShown && !this.isDismissed) {
      this.isInterrupted = true;
      this.state.setState({ isPostPlayShown: false });
    }
    return isDue && !isAdPlaying ? after(OVERLAY_DELAY_MS, this.showPostPlay) : undefined;
  });

  readonly configure = (next: WhatComesNext): void => {
    this.hasNext = isUpNextContent(next) || !!next.recommendations?.length;
    this.next.configure(next);
    this.check();
  };

  readonly load = (): void => {
    this.isLoaded = true;
    this.isDismissed = false;
    this.showMetadata();
    this.check();
  };

  /** The shell shows the overlay. */
  readonly show = (): void => {
    this.isInterrupted = false;
    this.next.offer();
  };

  /** The shell has taken the overlay away. */
  readonly dismiss = (isDismissed: boolean): void => {
    if (this.isInterrupted) return;
    this.isDismissed = isDismissed;
    this.check();
  };

  readonly mount = (): (() => void) => {
    const ends = [
      this.next.mount(),
      ...[playerStore, playerAdsStore, this.next.state].map((store) => store.subscribe(this.check)),
      this.end.stop,
      this.threshold.stop,
    ];
    return () => {
      for (const end of ends) end();
    };
  };

  private readonly check = (): void => {
    const { isPlaybackEnded } = playerStore.getState();
    const { isAdPlaying } = playerAdsStore.getState();
    this.end.check(this.isLoaded, isPlaybackEnded, this.isDismissed, this.hasNext, isAdPlaying);
    this.threshold.check(this.next.state.getState().showOverlay, isAdPlaying);
  };
}

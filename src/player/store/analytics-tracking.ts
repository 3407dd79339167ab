import { KsAnalyticsInstance } from '../../analytics';
import type { PlayerStoreState } from './player-state';
import { playerStore } from './player-store';

const STATES = ['playbackState', 'bufferingState', 'seekingState'] as const;

const reportChange = (state: PlayerStoreState, last: PlayerStoreState) => {
  if (STATES.every((name) => state[name] === last[name])) return;
  try {
    KsAnalyticsInstance.recordPlayerStateChange();
  } catch {
    // playback goes on unmeasured
  }
};

let stopTracking: (() => void) | undefined;

export const stopPlayerAnalyticsTracking = (): void => {
  stopTracking?.();
  stopTracking = undefined;
};

/** Tells analytics of every change of the player's state, which counts as activity of the viewer. */
export const initializePlayerAnalyticsTracking = (): void => {
  stopPlayerAnalyticsTracking();
  stopTracking = playerStore.subscribe(reportChange);
};

import { create } from 'zustand';
import type { ResourceRecord } from '../api';

export type LivePlaybackMode = 'LIVE' | 'RESTART' | 'CATCHUP';

/** The current playback, for everybody who wants to know about it. */
export interface PlayerStoreState {
  resource?: ResourceRecord;
  clientStreamId?: string;
  /** Milliseconds. */
  currentPosition?: number;
  /** Content was sent to a cast receiver. */
  hasOngoingCastPlayback?: boolean;
  /** Absent for content on demand. */
  livePlaybackMode?: LivePlaybackMode;
}

export const usePlayerStore = create<PlayerStoreState>(() => ({}));
/** The same store for code outside components. */
export const playerStore = usePlayerStore;

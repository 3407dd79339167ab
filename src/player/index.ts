export { PlayerSDK, PlayerSDKInstance } from './player-sdk';
export { type LivePlaybackMode, type PlayerStoreState, playerStore, usePlayerStore } from './player-store';
export type * from './types';

export type { LivePlaybackMode } from '../platform/player';
export * from './enums';
export * from './events';
export {
  applyPlayerMutedOutput,
  PLAYER_OUTPUT_VOLUME_FULL,
  PLAYER_OUTPUT_VOLUME_SILENT,
} from './playback/muted-output';
export { type Playback, usePlayback } from './playback/use-playback';
export { PlayerSDK, PlayerSDKInstance } from './player-sdk';
export { playerAdsStore, resetAdsState, useAdsStore } from './store/ads-store';
export type { PlayerStoreState, SeekRange, VideoQuality } from './store/player-state';
export * from './store/player-store';
export type * from './types';
export { PlayerWidgets } from './widget-table';

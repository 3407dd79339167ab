export type { LivePlaybackMode } from '../platform/player';
export { constructCastImageUrl } from './cast/cast-image';
export { initChromeCastSession } from './cast/cast-session';
export { triggerCastMedia } from './cast/trigger-cast-media';
export { resourceToCastConfig } from './configuration/cast-config';
export { usePlayerConfig } from './configuration/use-player-config';
export * from './enums';
export * from './events';
export { HandsetPlayer, type HandsetPlayerHandle, type HandsetPlayerProps } from './handset/HandsetPlayer';
export { getErrorCode } from './native-player/error-data';
export {
  applyPlayerMutedOutput,
  PLAYER_OUTPUT_VOLUME_FULL,
  PLAYER_OUTPUT_VOLUME_SILENT,
} from './playback/muted-output';
export { PauseWhileCovered } from './playback/PauseWhileCovered';
export { type Playback, usePlayback } from './playback/use-playback';
export { watchFromStart } from './playback/watch-from-start';
export { PlayerSDK, PlayerSDKInstance } from './player-sdk';
export { BookmarkFetchSource, UseEnrichResourceWithBookmarkError } from './resume/types';
export { useEnrichResourceWithBookmark } from './resume/use-enrich-resource-with-bookmark';
export { NON_DISPLAY_MARKERS_TYPES, SkipMarkerOptionType } from './skip/skip-markers';
export { useShowSkipMarker } from './skip/use-show-skip-marker';
export { playerAdsStore, resetAdsState, useAdsStore } from './store/ads-store';
export type { PlayerStoreState, SeekRange, VideoQuality } from './store/player-state';
export * from './store/player-store';
export type { PlayerEvent, SuggestedNextProps, TvOSPlayerProps, UpNextProps } from './television';
export { TvOSPlayer, TvOSPreviewPlayer } from './television';
export { STORAGE_KEY_AUDIO_TRACK, STORAGE_KEY_TEXT_TRACK } from './tracks/kept-tracks';
export { getSelectedTextTrack } from './tracks/tracks';
export { useHandleEpisodeOverlay } from './tracks/use-handle-episode-overlay';
export { usePlaybackQualitySelection } from './tracks/use-playback-quality-selection';
export { usePlayerTrackSelection } from './tracks/use-player-track-selection';
export { useVolumeControl } from './tracks/use-volume-control';
export {
  PlayerQualityId,
  VIDEO_QUALITY_AUTO_MAX_BITRATE,
  VIDEO_QUALITY_AUTO_MIN_BITRATE,
} from './tracks/video-quality';
export type * from './types';
export { setNextItem, updatePlaylist, updatePostPlayDismissed } from './up-next/post-play-store';
export { usePostPlayHelper } from './up-next/use-post-play-helper';
export { useUpNext } from './up-next/use-up-next';
export { loadPlayerControls, PlayerWidgets } from './widget-table';
export { PlayerControlButton } from './widgets/buttons/PlayerControlButton';
export { RestartMethod } from './widgets/buttons/RestartButton';
export { ModalOverlay } from './widgets/ModalOverlay';
export { getRailSides, PLAYER_SIDE } from './widgets/television/rail-sides';

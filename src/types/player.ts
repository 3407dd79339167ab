/**
 * Fixes the texts for player events, preview events and error severities, and the seek steps in
 * seconds. Each table of texts has a union type of the same name derived from it, so a new entry
 * widens the type by itself. Keys and texts can differ in word order: `PLAYER_DISMISSED` is
 * 'dismissedPlayer', while `PLAYER_DISMISS` is 'dismissPlayer'.
 */
export const PlayerEvents = Object.freeze({
  PLAYER_INSTANCE_CHANGED: 'onPlayerInstanceChanged',
  PLAYBACK_STARTED: 'playbackStarted',
  PLAYBACK_ENDED: 'playbackEnded',
  PLAYBACK_ERROR: 'playbackError',
  PLAYER_DISMISSED: 'dismissedPlayer',
  DISMISSED_OVERLAY: 'dismissedOverlay',
  OVERLAY_SHOWN: 'overlayShown',
  PLAYER_DISMISS: 'dismissPlayer',
  REMOTE_BACK_PRESS: 'remoteBackPress',
  FINISH_AD_PRESENT: 'didFinishPresentAd',
  DISMISS_OVERLAY: 'dismissOverlay',
  PLAYER_CONTROLS_VISIBLE: 'playerControlsVisible',
  TV_REMOTE_NAVIGATION_EVENT: 'tvRemoteNavigationEvent',
  SKIP_ACTION: 'skipAction',
} as const);
export type PlayerEvents = (typeof PlayerEvents)[keyof typeof PlayerEvents];

export const PlayerPreviewEvents = Object.freeze({
  ENABLE_VIDEO_PREVIEW: 'enableVideoPreview',
  PAUSE_VIDEO_PREVIEW: 'pauseVideoPreview',
  DETAIL_REPLACED: 'detailReplaced',
} as const);
export type PlayerPreviewEvents = (typeof PlayerPreviewEvents)[keyof typeof PlayerPreviewEvents];

export const PlaybackErrorSeverityEnum = Object.freeze({
  CRITICAL: 'CRITICAL',
  WARNING: 'WARNING',
} as const);
/**
 * Keys and texts coincide here, so a plain 'WARNING' also fits the type.
 */
export type PlaybackErrorSeverityEnum = (typeof PlaybackErrorSeverityEnum)[keyof typeof PlaybackErrorSeverityEnum];

/** How far a film is wound at a time, in seconds: by a touch, whose step is drawn on the controls, and by a key. */
export const SEEK_STEP_SECONDS = Object.freeze({ touch: 15, key: 10 } as const);

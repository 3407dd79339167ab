import type { Keyframe, PlatformClient } from './authorization';

export type EpisodeMode = 'EPISODE';

/** Where the player keeps the viewer's place, and when it counts the film as seen. */
export interface BookmarkConfig {
  bookmarkAssetID: string;
  bookmarkSyncIntervalMs: number;
  /** Percent of the film, as the launch configuration has it. */
  bookmarkDeleteThreshold?: unknown;
  bookmarkServiceEndpoint?: string;
  /** The film begins at its start for want of the viewer's place, which its first minutes mustn't overwrite. */
  isPlaceUnknown?: boolean;
  /** Where the credits begin. */
  thresholdPlaybackPositionMs?: number;
  seasonId?: string;
  episodeId?: string;
  mode?: EpisodeMode;
}

export interface HeartbeatConfig {
  heartbeatServiceEndpoint?: string;
  /** For signed-in viewers. */
  streamConcurrencyServiceEndpoint?: string;
  heartbeatSyncIntervalMs?: number;
  contentId: string;
  heartbeatToken: string;
  liveEventType?: string;
  pgmStartTime?: string;
  pgmEndTime?: string;
  liveStartTime?: string;
  liveEndTime?: string;
  platformClient: PlatformClient;
}

/** Buffer and network preferences. Of these only the start position has an effect in the browser. */
export interface PlaybackProperties {
  /** Seconds on iOS, milliseconds elsewhere; absent for the live edge. */
  initialStartTimeMillis?: number;
  asyncCodecProcessing?: boolean;
  handleAudioFocus?: boolean;
  monitorLiveStream?: unknown;
  preferredDRMSessionKeepAliveMs?: number;
  preferredInitialForwardBufferDuration?: number;
  preferredInitialBufferDurationMs?: number;
  preferredMinBufferDurationMs?: number;
  preferredMaxBufferDurationMs?: number;
  preferredConnectTimeoutMs?: number;
  preferredReadTimeoutMs?: number;
  preferredMinLoadableRetryCountMs?: number;
  preferredInitialNetworkBandwidth?: number;
  preferredMinDurationForQualityIncreaseMs?: number;
  preferredMaxDurationForQualityDecreaseMs?: number;
  preferredBandwidthFraction?: number;
  preferredMaxPlaybackRecoveryRetryCount?: number;
  preferredMinDurationToRetainAfterDiscardMs?: number;
  preferredBufferDurationAfterRebufferMs?: number;
}

export interface PreferredAudioLanguage {
  languageCode: string;
  roles?: readonly string[];
  mimeType?: string;
}

export interface MediaTailorSessionConfiguration {
  logMode?: string;
  playerParams?: Record<string, unknown>;
  reportingMode?: { mode?: string; configID?: string; playerViewID?: number };
}

export const ImaAdUiOption = Object.freeze({ NONE: 'NONE' } as const);
export type ImaAdUiOption = (typeof ImaAdUiOption)[keyof typeof ImaAdUiOption];

/** One native playback. A preview needs no more than the address and the kind of its stream. */
export interface NativePlayerConfig {
  mediaURL: string;
  /** "DASH", "HLS" or "OTHER". */
  mediaType?: string;
  playbackProperties?: PlaybackProperties;
  bookmarkConfig?: BookmarkConfig;
  contentID?: string;
  drmLicenseURL?: string;
  drmLicenseRefreshToken?: string;
  drmType?: string;
  fairplayCertificate?: string;
  skd?: string;
  streamId?: string;
  isSSAIEnabled?: boolean;
  ssaiAdProvider?: string;
  assetKey?: string;
  contentSourceID?: string;
  videoID?: string;
  adType?: string;
  mediaTailorSessionURL?: string;
  mtSessionConfiguration?: MediaTailorSessionConfiguration;
  adTagParameters?: Record<string, string>;
  imaAdUiOption?: ImaAdUiOption;
  /** Seconds. */
  loadMediaTimeout?: number;
  languageTag?: string;
  keyframe?: Keyframe;
  contentType?: 'LIVE' | 'VOD';
  enableHeartbeatService?: boolean;
  heartbeatConfig?: HeartbeatConfig;
  isConvivaEnabled?: boolean;
  convivaOptions?: Record<string, unknown>;
  useCustomPlayerControls?: boolean;
  repeatPlaybackOnStreamEnd?: boolean;
  shouldSupportPIP?: boolean;
  fastForwardRule?: string;
  rewindRule?: string;
  repeatRule?: string;
  interruptRule?: string;
  autoSeekRule?: string;
  preferredAudioLanguage?: PreferredAudioLanguage;
  /** A language code, or "OFF". */
  preferredSubtitleLanguage?: string;
  networkStack?: string;
}

export interface PlayerPreference {
  /** Seconds on iOS, milliseconds elsewhere; absent for the live edge. */
  initialPlaybackTime?: number;
  preferredInitialForwardBufferDuration?: number;
  /** Bits a second; 0 for no limit. */
  preferredPeakBitRate?: number;
  shouldAutoResumeAfterInterruption?: boolean;
  shouldHandleAudioInterruption?: boolean;
  assignRemoteActions?: boolean;
  skipInterval?: string;
  addInterstitialMarkers?: unknown;
}

import type { PlatformError } from './platform-error';

export type PlaybackState = 'NONE' | 'IDLE' | 'LOADING' | 'LOADED' | 'STARTED' | 'PAUSED' | 'STOPPING';
export type ActivityState = 'ACTIVE' | 'INACTIVE';

export interface StreamInfo {
  totalPlayTimeMs?: number;
  programWatchedDurationMs?: number;
  videoResolution?: { width: number; height: number };
}
export interface NetworkInfo {
  /** Bits a second. */
  bandwidth?: number;
}
/** Names of the events that come while a live channel or event is on. */
export type ProgramEventName =
  'liveProgramStart' | 'liveProgramEnd' | 'liveEventEnd' | 'overflowEventEnd' | 'liveEventProgressEnd';
export interface ProgramEvent {
  pgmId?: string;
}

/*
 * Times of advertisements and cue points are seconds on iOS and milliseconds elsewhere. `progress` is the time played on
 * iOS and the time left elsewhere.
 */
export interface AdRecord {
  duration?: number;
  vastProperties?: { videoClickThroughURL?: string };
}
export interface AdBreakRecord {
  duration?: number;
  totalAds?: number;
}
export interface AdProgressRecord {
  progress?: number;
}
export interface AdCuePoints {
  cuepoints: readonly number[];
}
export interface AdTrackRecord {
  /** "impression", "start", "firstQuartile" … */
  event?: string;
}

export interface PlayerAdListener {
  onAdProvide?(cuePoints: AdCuePoints): void;
  onAdBreakStart?(adBreak: AdBreakRecord): void;
  onAdStart?(ad: AdRecord): void;
  onAdTrack?(report: AdTrackRecord): void;
  onAdProgress?(progress: AdProgressRecord): void;
  onAdEnd?(ad: AdRecord): void;
  onAdBreakEnd?(adBreak?: AdBreakRecord): void;
  onAdFail?(error: PlatformError): void;
}

/** Sent on iOS only; elsewhere the module `KsZorPip` reports the small window. */
export interface PictureInPictureListener {
  onPictureInPictureStarted?(): void;
  onPictureInPictureEnded?(): void;
  onPictureInPictureFailed?(error?: unknown): void;
  onPictureInPictureStopped?(): void;
}

/** What a player reports. Positions and durations are milliseconds of the content, without inserted advertisements. */
export interface PlayerListener extends PlayerAdListener, PictureInPictureListener {
  onStateChanged?(playback: PlaybackState, buffering: ActivityState, seeking: ActivityState): void;
  /** Each second while the film runs. */
  onProgressUpdate?(position: number, duration: number, playerContext?: unknown): void;
  onTrackAvailabilityChanged?(): void;
  onTrackVariantChanged?(): void;
  onError?(error: PlatformError): void;
  onStreamEnd?(): void;
  onStreamInfoChanged?(info: StreamInfo): void;
  onNetworkInfoChanged?(info: NetworkInfo): void;
  onEventReceived?(name: ProgramEventName | (string & {}), value?: unknown, payload?: ProgramEvent): void;
  onAirplayConnected?(connected?: boolean): void;
  onAudiorouteChanged?(...values: unknown[]): void;
}

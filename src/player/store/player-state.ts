import type { ComponentType } from 'react';
import type { ResourceRecord } from '../../api';
import type {
  ActivityState,
  LivePlaybackMode,
  NetworkInfo,
  PlatformError,
  PlaybackState,
  TrackVariant,
} from '../../platform/player';
import type { PlayerStateType, SeekType, TimerType } from '../enums';

/** Milliseconds of playback position. */
export interface SeekRange {
  min: number;
  max: number;
}

/** A choice of picture quality, as a band of bit rates. */
export interface VideoQuality {
  id: string;
  /** What the viewer reads. */
  displayTitle?: string;
  minValue: number;
  maxValue: number;
}

/** What a new playback begins with. Times are milliseconds unless the name says otherwise. */
interface PlaybackFields {
  resource?: ResourceRecord;
  playbackState: PlaybackState;
  bufferingState: ActivityState;
  seekingState: ActivityState;
  isLiveSeeked: boolean;
  currentPosition: number;
  duration: number;
  playerContext?: unknown;
  playerControlsVisible: boolean;
  networkInfo?: NetworkInfo;
  isFreePreview?: boolean;
  playbackDurationSec: number;
  /** Watched of the live programme. */
  programPlaybackDurationSec?: number;
  /** The live programme that's on now. */
  programResource?: ResourceRecord;
  /** "1280x720" */
  videoResolution?: string;
  videoTracks: TrackVariant[];
  audioTracks: TrackVariant[];
  /** Begins with the choice of none. */
  textTracks: TrackVariant[];
  /** Begins with the choice of none. */
  closedCaptionTracks: TrackVariant[];
  currentCCTrack?: TrackVariant;
  currentAudioTrack?: TrackVariant;
  currentTextTrack?: TrackVariant;
  isPlaybackEnded: boolean;
  /** Running timers, with the times at which they started. */
  timerStartMap: Partial<Record<TimerType, number>>;
  elapsedTime: Partial<Record<TimerType, number>>;
  playbackSessionId?: string;
  playerError?: PlatformError;
  playerAdditionalInfo?: unknown;
  /** Live, and not watched after its end. */
  isLive: boolean;
  playerControlLockState: boolean;
  centerPlayerControlsVisible: boolean;
  sidePanelVisible: boolean;
  activeVideoQuality?: VideoQuality;
  playerControlsDisabled: boolean;
  /** Changes with every event of the remote control. */
  remoteNavigationEventState: boolean;
  remoteNavigationEvent?: unknown;
  isEpisodeListVisible: boolean;
  isInPipMode: boolean;
  ratingShownForFullTimeOnStart: boolean;
  isLiveEventEnded?: boolean;
  isAdPlaying: boolean;
  aopUrl?: string;
  /** How far behind the live edge seeking forward is offered. */
  enableLiveSeekOffsetInSeconds: number;
  enableLiveSeek: boolean;
  isAopActive: boolean;
  isPostPlayThresholdReached: boolean;
  /** Of the authorisation; empty when it gave none. */
  clientStreamId?: string;
  /** A seek was asked for, and no progress has come since. */
  isSeeking: boolean;
  /** Where the last seek went, then the last reported position. */
  seekedPosition?: number;
  keyframeAvailableFromPlayer: boolean;
  /** Players that were asked for and aren't disposed of yet. */
  activePlayerIdentifiers: string[];
  /** The event's channel has closed: it now plays from its recording. */
  liveEventChannelClosed: boolean;
}

/** What outlasts a single playback. */
interface LastingFields {
  /** The component that the configuration brings for the controls. */
  PlayerControls?: ComponentType;
  muted: boolean;
  isCastSessionActive: boolean;
  playerState?: PlayerStateType;
  castId?: string;
  /** The cast receiver has registered this device. */
  isCastDevRegSuccess?: boolean;
  isCastSessionEnded?: boolean;
  /** Content was sent to a cast receiver. */
  hasOngoingCastPlayback?: boolean;
  /** Epoch time at which the part that can be restarted begins. */
  seekStartEpochTimeMs?: number;
  seekType?: SeekType;
  /** The chosen subtitles, as they're shown. */
  captionActiveTrack?: string;
  /** Absent for content on demand. */
  livePlaybackMode?: LivePlaybackMode;
  /** What the seek bar offers. */
  seekRange?: SeekRange;
  /** What the player itself can reach of a live stream. */
  liveSeekableRange?: SeekRange;
  /** Where that begins within `seekRange`. */
  liveSeekableStartPosition?: number;
  /** Failures found before playback. */
  internalErrors?: { errorCode: string }[];
  /** Mounted views that can show a player. */
  activePlayerViewIds?: number[];
  customInfoTabData?: unknown;
  /** False while another record is being prepared. */
  isPlaybackResourceDependenciesReady?: boolean;
}

export interface PlayerStoreState extends PlaybackFields, LastingFields {}

export const DEFAULT_LIVE_SEEK_OFFSET_IN_SECONDS = 20;

/** All fields are named, so that a reset clears those that have no value too. */
export const INITIAL_PLAYBACK: { [Name in keyof Required<PlaybackFields>]: PlaybackFields[Name] } = {
  resource: undefined,
  playbackState: 'IDLE',
  bufferingState: 'INACTIVE',
  seekingState: 'INACTIVE',
  isLiveSeeked: false,
  currentPosition: 0,
  duration: 0,
  playerContext: undefined,
  playerControlsVisible: false,
  networkInfo: undefined,
  isFreePreview: undefined,
  playbackDurationSec: 0,
  programPlaybackDurationSec: undefined,
  programResource: undefined,
  videoResolution: undefined,
  videoTracks: [],
  audioTracks: [],
  textTracks: [],
  closedCaptionTracks: [],
  currentCCTrack: undefined,
  currentAudioTrack: undefined,
  currentTextTrack: undefined,
  isPlaybackEnded: false,
  timerStartMap: {},
  elapsedTime: {},
  playbackSessionId: undefined,
  playerError: undefined,
  playerAdditionalInfo: undefined,
  isLive: false,
  playerControlLockState: false,
  centerPlayerControlsVisible: false,
  sidePanelVisible: false,
  activeVideoQuality: undefined,
  playerControlsDisabled: false,
  remoteNavigationEventState: false,
  remoteNavigationEvent: undefined,
  isEpisodeListVisible: false,
  isInPipMode: false,
  ratingShownForFullTimeOnStart: false,
  isLiveEventEnded: undefined,
  isAdPlaying: false,
  aopUrl: undefined,
  enableLiveSeekOffsetInSeconds: DEFAULT_LIVE_SEEK_OFFSET_IN_SECONDS,
  enableLiveSeek: false,
  isAopActive: false,
  isPostPlayThresholdReached: false,
  clientStreamId: undefined,
  isSeeking: false,
  seekedPosition: undefined,
  keyframeAvailableFromPlayer: false,
  activePlayerIdentifiers: [],
  liveEventChannelClosed: false,
};

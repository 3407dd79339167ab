import type { EpisodeMode, PlayerPreference } from './configuration';
import type { PlayerListener } from './listener';
import type { TrackKind, TrackVariant } from './tracks';

/** Some hosts answer with numeric text. */
export type NumberAnswer = number | string;

export interface NowPlayingInfo {
  title?: string;
  contentIdentifier?: string;
  assetUrl?: string;
  mediaType?: string;
}

/** The episode that follows, whose place is kept as soon as this one has been seen. */
export interface NextEpisodeDetails {
  itemId: string;
  seasonId: string;
  episodeId: string;
  mode?: EpisodeMode;
  offset: number;
}

export interface SubtitleTextStyle {
  subtitleFontSize?: number;
  qualitySelectionBitRate?: number;
  qualitySelectionType?: TrackKind;
}

/**
 * One native player. Every operation may fail. Those that move the playback complete once they're accepted, not when
 * the picture moves; positions are milliseconds in the player's window.
 */
export interface NativePlayer {
  /** The number that binds the player to a view. */
  getNativeID(): number;

  play(): Promise<void>;
  playInline(): Promise<void>;
  pause(): Promise<void>;
  stop(): Promise<void>;
  /** The handle is dead afterwards. */
  dispose(): Promise<void>;
  seek(positionMs: number): Promise<void>;
  seekToLiveEdge(): Promise<void>;

  muteAudio(muted: boolean): Promise<void>;
  /** Only where the module `KsZorPlayer` offers it. */
  setPlaybackVolume?(volume: number): Promise<void>;
  setPlayerPreference(preference: PlayerPreference): Promise<void>;

  addListener(listener: PlayerListener): void;
  removeListener(listener: PlayerListener): void;

  getAvailableTrackVariants(kind: TrackKind): Promise<TrackVariant[]>;
  /** Nothing, or an empty record, when none is selected. */
  getSelectedTrack(kind: TrackKind): Promise<TrackVariant | undefined>;
  /** Without a track the kind is switched off. */
  setPreferredTrackVariant(kind: TrackKind, track?: TrackVariant | null): Promise<void>;
  /** Bits a second; 0 for no limit. */
  setQualitySelection(maxBitRate: number, minBitRate: number): Promise<void>;
  setSubtitleTextStyle(style: SubtitleTextStyle): Promise<void>;

  getCurrentTimeInWindowMs(): Promise<NumberAnswer>;
  getCurrentWindowDurationMs(): Promise<NumberAnswer>;
  getCurrentOffsetFromLiveEdgeMs(): Promise<NumberAnswer>;
  /** The wall-clock time of the frame on the screen. */
  getCurrentEpochTimeMs(): Promise<NumberAnswer>;
  /** Seconds. */
  getLowerBound(): Promise<NumberAnswer>;
  /** Seconds. */
  getUpperBound(): Promise<NumberAnswer>;
  /** A PNG picture as Base64, or "" where there is none. */
  getThumbnailPreview(positionMs: number): Promise<string>;

  setNowPlayingInfo(info: NowPlayingInfo): Promise<void>;
  setNowPlayingArtworkImage(url: string): Promise<void>;
  setNextEpisodeDetails(details: NextEpisodeDetails): Promise<void>;
  /** Switches off the system's own keys for seeking; `seek` goes on working. */
  setRequiresLinearPlayback(required: boolean): Promise<void>;
  /** Raw touches: 0 down, 1 up, 2 move, 3 cancelled. */
  onVideoViewTouch(action: 0 | 1 | 2 | 3, x: number, y: number): void;
  /** Reports that the viewer pressed the current advertisement. */
  sendAdClick(): Promise<void>;
}

export interface PlaybackViewProps {
  /** −1 draws no player. */
  playerID: number;
  zoomed?: boolean;
}

import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ResourceRecord } from '../api';
import type { BrowseController, PlayerController } from '../navigation';
import type {
  LivePlaybackMode,
  MediaTailorSessionConfiguration,
  NativePlayer,
  NativePlayerConfig,
  PlaybackAuthorization,
  PlaybackProperties,
  PlayerListener,
} from '../platform/player';
import type { AppEmitter, ImageType, ResourceType } from '../types';

/** The application's credentials at the content platform. */
export interface PlatformAuthConfig {
  clientID?: string;
  clientSecret?: string;
  xClientID: string;
  endpointURL?: string;
  headers: Record<string, string>;
}

export interface AdPolicyConfig {
  fastForwardRule: string;
  rewindRule: string;
  repeatRule: string;
  interruptRule: string;
  autoSeekRule: string;
}

/** Who reports the advertisements: the server that inserts them, or the player under the given configuration. */
export type ReportingMode = { mode: 'server' } | { mode: 'client'; configID: string };

/** A ready address, or the parts of one for the image-resizing service. */
export type CastImageProps =
  | { imageUrl: string }
  | { imageUrl?: undefined; width?: number; imageType?: ImageType; aspectRatio?: string; imageId?: string };

export interface PlayerAdditionalOptions {
  /** The screens whose hero plays a video. */
  enableHeroVideoPreview: readonly string[];
  suggestedNextProps: { aspectRatio: string };
  episodesProps: { aspectRatio: string };
}

/** Gives the player the viewer's content-access token whenever it needs one. */
export interface UserAuthDelegate {
  fetchUserAuthorizationToken(): Promise<string>;
}

export type UrlParametersFor = (resource: ResourceRecord) => Promise<Record<string, string>>;

/** Values of the launch configuration stay as the service sent them: the player converts what it needs. */
export interface PlayerSDKConfig {
  loggingEnabled?: boolean;
  bookmarkSyncIntervalMs?: unknown;
  bookmarkDeleteThreshold?: unknown;
  bookmarkURL?: string;
  platformAuthConfig: PlatformAuthConfig;
  appLanguage: string;
  clientRegURL?: string;
  contentAuthURL?: string;
  licenseRefreshURL?: string;
  heartbeatServiceEndpoint?: string;
  streamConcurrencyServiceEndpoint?: string;
  heartbeatSyncIntervalMs?: unknown;
  ssaiLoadTimeInterval: number;
  imageResizeURL?: string;
  authType: 'ANONYMOUS' | 'LOGGED_IN';
  initialPlaybackTime: number;
  enableEpisodeBookmark: boolean;
  playerAdditionalOptions: PlayerAdditionalOptions;
  getInitialUrlParameters?: UrlParametersFor;
  getChromeCastInitialUrlParameters?: UrlParametersFor;
  getCastVideoAnalyticsParameters?: (resource: ResourceRecord) => Promise<Record<string, string | undefined>>;
  bookmarkSupportedContentTypes: readonly ResourceType[];
  addInterstitialMarkers: unknown;
  adPolicyConfig?: AdPolicyConfig;
  mediatailorReportingModeConfig?: ReportingMode;
  getCastImageProps?: (resource: ResourceRecord) => CastImageProps | undefined;
  monitorLiveStream?: unknown;
  enableMediaTailorDebugLog?: unknown;
  networkStack?: unknown;
  turnOffSubtitleByDefault: boolean;
  preferredDRMSessionKeepAliveMs?: unknown;
  eventEmitter: AppEmitter;
  setLocalBookmark: (resource: ResourceRecord) => void;
  playerController: PlayerController;
  /** Whether a title may follow in the player without a question. */
  mayGoOnWith?: (resource: ResourceRecord) => boolean;
  browseController: BrowseController;
  reportingInterval?: number;
  /** Drawn in place of the player's own controls. */
  PlayerControls?: ComponentType;
  mediatailorSessionConfig?: MediaTailorSessionConfiguration;
  /** Parameters of the advertisements, where the authorisation brings none. */
  adParams?: (authorization: PlaybackAuthorization) => Record<string, string> | undefined;
  conviva?: { isEnabled?: boolean; options?: Record<string, unknown> };
  playbackProperties?: Partial<PlaybackProperties>;
}

export interface CastButtonProps {
  style?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  /** Asks the application's own device picker in place of the button's. */
  showPickerOnPress?: boolean;
  shouldHideButton?: boolean;
}

export interface AirplayButtonProps {
  style?: StyleProp<ViewStyle>;
  tintColor?: string;
  prioritizesVideoDevices?: boolean;
}

/** One live native player. */
export interface PlayerInstanceEntry {
  player: NativePlayer;
  listener: PlayerListener;
  resource: ResourceRecord;
  isPreview: boolean;
  playerConfig: NativePlayerConfig;
  analyticsConfig: { reportingInterval?: number };
}
/** By identifier: the record's own, unless the request gave another. */
export type PlayerInstances = ReadonlyMap<string, PlayerInstanceEntry>;

export interface PlayerCreationRequest {
  resource: ResourceRecord;
  identifier?: string;
  /** Absent for content on demand. */
  livePlaybackMode?: LivePlaybackMode;
  /** The mounted view that will show the player. Televisions need none. */
  playerContainerViewId?: number;
  repeatPlaybackOnStreamEnd?: boolean;
  /** Muted, and not started: that's left to whoever asked. */
  startMuted?: boolean;
  getInitialNowPlayingArtworkUrl?: (resource: ResourceRecord) => string | undefined;
  authorizerHeaders?: Record<string, string>;
  isCast?: boolean;
  /** Leaves the other players alone. */
  isMultiplayer?: boolean;
}

/** A stream that needs no permission, played again and again. */
export interface PreviewPlayerRequest {
  streamUrl: string;
  mediaType?: string;
  resource: ResourceRecord;
  identifier: string;
}

export interface PlayerDisposal {
  /** Without it all players go. */
  resourceId?: string;
}

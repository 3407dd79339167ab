/** The client as the content platform knows it. */
export interface PlatformClient {
  id: string;
  type: string;
}

/** The application's credentials at the content platform. */
export interface PlatformSettings {
  clientID?: string;
  clientSecret?: string;
  xClientID?: string;
  endpointURL?: string;
  headers?: Record<string, string>;
}

/** Where a client registers, and has its playbacks authorised. */
export interface ClientSettings {
  clientRegistrationEndpointURL?: string;
  contentAuthEndpointURL?: string;
  licenseRefreshEndPointURL?: string;
  platformClient: PlatformClient;
}

export type LivePlaybackMode = 'LIVE' | 'RESTART' | 'CATCHUP';

/** What is to be played, as it's put to the content platform. */
export interface PlatformAsset {
  mediaID: string;
  mediaType: string;
  catalogType: string;
  consumptionType: 'LIVE' | 'VOD';
  drmType: string;
  deliveryType: string;
  quality: string;
  /** Live content only. */
  playbackMode?: LivePlaybackMode;
  liveStartTime?: string;
  liveEndTime?: string;
  urlParameters: Record<string, unknown>;
}

/** The sprite of small pictures along the film. */
export interface Keyframe {
  name: string;
  /** Of one picture, in pixels. */
  width: number;
  height?: number;
  columns: number;
  /** Time between two pictures. */
  intervalMs?: number;
}

export interface PlaybackAuthorization {
  contentID?: string;
  contentURL: string;
  mediaType?: string;
  licenseURL?: string;
  licenseRefreshToken?: string;
  drmType?: string;
  fpCertificateUrl?: string;
  skd?: string;
  streamId?: string;
  isSSAIEnabled?: boolean;
  ssaiAdProvider?: string;
  assetKey?: string;
  contentSourceId?: string;
  adType?: string;
  keyframe?: Keyframe;
  heartbeatFlag?: boolean;
  heartbeatToken?: string;
  liveEventType?: string;
  pgmStartTime?: string;
  pgmEndTime?: string;
  liveStartTime?: string;
  liveEndTime?: string;
  custom?: {
    mtSessionUrl?: string;
    aopUrl?: string;
    adParams?: Record<string, string>;
    playerParams?: Record<string, unknown>;
  };
}

export interface CastConfig {
  initialPlaybackPositionMs?: number;
  mediaID: string;
  title?: string;
  catalogType: string;
  consumptionType: 'LIVE' | 'VOD';
  playbackMode?: LivePlaybackMode;
  startTime?: string;
  endTime?: string;
  imageURI: string;
  mediaType: string;
  drmType: string;
  urlParameters: Record<string, unknown>;
  subtitle: string;
  seriesTitle?: string;
  seasonNumber?: number;
  episodeNumber?: number;
  metadataMediaType: string;
}

import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { BookmarkConfig, HeartbeatConfig, PlaybackAuthorization, PlaybackProperties } from '../../platform/player';
import { store } from '../../store';
import { DeviceType, PlayerMarkerType, UserType } from '../../types';
import { convertSecondsToMilliseconds, getCurrentDeviceTypeSync, isEpisode, isLinear } from '../../utils';
import type { PlayerSDKConfig } from '../types';

export const DEFAULT_BOOKMARK_SYNC_INTERVAL_MS = 120_000;

/** Services send numbers as texts too. */
const toNumber = (value: unknown): number | undefined => {
  const number = value === undefined ? Number.NaN : Number(value);
  return Number.isNaN(number) ? undefined : number;
};

const isSignedIn = () => store.getState().user.userType === UserType.Authenticated;

/** This device's kind, as the content platform authorises it. */
export const getContentAuthPlatformClient = () => {
  const isTablet = getCurrentDeviceTypeSync() === DeviceType.Tablet;
  if (device.system === 'android') return isTablet ? 'androidtablet' : 'androidmobile';
  if (device.isTV) return 'tvos';
  return isTablet ? 'iostablet' : 'iosmobile';
};
export const getPlatformClient = () => ({ id: device.uniqueId, type: getContentAuthPlatformClient() });

/** Where and how often the player keeps the viewer's place. Viewers without an account have none. */
export const getBookmarkConfig = (config: PlayerSDKConfig, resource: ResourceRecord): BookmarkConfig | undefined => {
  if (!isSignedIn() || !config.bookmarkSupportedContentTypes.includes(resource.contentType)) return undefined;
  const { id, seriesInfo, markers } = resource;
  const credits = markers.find(({ type }) => type === PlayerMarkerType.PostPlay)?.startTime;
  return {
    bookmarkAssetID: seriesInfo?.seriesId || id,
    bookmarkSyncIntervalMs: toNumber(config.bookmarkSyncIntervalMs) ?? DEFAULT_BOOKMARK_SYNC_INTERVAL_MS,
    bookmarkDeleteThreshold: config.bookmarkDeleteThreshold,
    bookmarkServiceEndpoint: config.bookmarkURL,
    isPlaceUnknown: resource.isPlaceUnknown,
    thresholdPlaybackPositionMs: credits ? convertSecondsToMilliseconds(credits) : undefined,
    ...(isEpisode(resource) && {
      seasonId: seriesInfo?.seasonId,
      episodeId: id,
      mode: config.enableEpisodeBookmark ? 'EPISODE' : undefined,
    }),
  };
};

/** How the player shows that it's still playing. */
export const getHeartbeatConfig = (
  config: PlayerSDKConfig,
  resource: ResourceRecord,
  authorization: PlaybackAuthorization,
): HeartbeatConfig => {
  const { liveEventType, pgmStartTime, pgmEndTime, liveStartTime, liveEndTime } = authorization;
  return {
    heartbeatServiceEndpoint: config.heartbeatServiceEndpoint,
    ...(isSignedIn() && { streamConcurrencyServiceEndpoint: config.streamConcurrencyServiceEndpoint }),
    heartbeatSyncIntervalMs: toNumber(config.heartbeatSyncIntervalMs) || undefined,
    contentId: (isLinear(resource) && (resource.channelId || resource.programInfo?.channelId)) || resource.id,
    heartbeatToken: authorization.heartbeatToken ?? '',
    liveEventType,
    pgmStartTime,
    pgmEndTime,
    liveStartTime,
    liveEndTime,
    platformClient: getPlatformClient(),
  };
};

export const getPlayerProperties = (config: PlayerSDKConfig, initialStartTimeMillis?: number): PlaybackProperties => {
  const { preferredInitialForwardBufferDuration, ...buffers } = config.playbackProperties ?? {};
  if (device.system === 'ios') return { preferredInitialForwardBufferDuration };
  return {
    ...buffers,
    initialStartTimeMillis,
    asyncCodecProcessing: true,
    handleAudioFocus: true,
    monitorLiveStream: config.monitorLiveStream,
    preferredDRMSessionKeepAliveMs: toNumber(config.preferredDRMSessionKeepAliveMs),
  };
};

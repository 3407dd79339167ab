import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { LivePlaybackMode, PlatformAsset } from '../../platform/player';
import { ResourceType } from '../../types';
import { isAiringContent, isLinear, isLive, removeUndefinedAndEmpty } from '../../utils';
import type { UrlParametersFor } from '../types';

/** An airing is played by its channel. */
export const getMediaId = (resource: ResourceRecord): string =>
  (isAiringContent(resource) && (resource.channelId || resource.programInfo?.channelId)) || resource.id;

export const getCatalogType = (resource: ResourceRecord): string =>
  isAiringContent(resource) ? ResourceType.Channel : (resource.contentType ?? '');

export const getConsumptionType = (resource: ResourceRecord) => (isLive(resource) ? 'LIVE' : 'VOD');

/** True for modes that begin at a time of the schedule, not at the live edge. */
export const beginsInThePast = (mode?: LivePlaybackMode): boolean => mode === 'RESTART' || mode === 'CATCHUP';

export const getLivePlaybackProgramTime = (
  resource: ResourceRecord,
): Pick<PlatformAsset, 'liveStartTime' | 'liveEndTime'> =>
  isLinear(resource)
    ? { liveStartTime: resource.scheduledStartDateRaw, liveEndTime: resource.scheduledEndDateRaw }
    : {};

export const getLivePlaybackAttributes = (
  resource: ResourceRecord,
  mode?: LivePlaybackMode,
): Pick<PlatformAsset, 'playbackMode' | 'liveStartTime' | 'liveEndTime'> => {
  if (!isLive(resource)) return {};
  if (resource.contentType === ResourceType.LiveEvent) return { playbackMode: mode ?? 'LIVE' };
  return beginsInThePast(mode)
    ? { playbackMode: mode, ...getLivePlaybackProgramTime(resource) }
    : { playbackMode: 'LIVE' };
};

/** What the content platform is asked for before a playback. */
export const resourceToPlatformAsset = async (
  resource: ResourceRecord,
  deliveryType: string,
  mode?: LivePlaybackMode,
  getUrlParameters?: UrlParametersFor,
): Promise<PlatformAsset> => ({
  mediaID: getMediaId(resource),
  mediaType: device.system === 'ios' ? 'HLS' : 'DASH',
  catalogType: getCatalogType(resource),
  consumptionType: getConsumptionType(resource),
  drmType: device.system === 'ios' ? 'FAIRPLAY' : 'WIDEVINE',
  deliveryType,
  quality: 'HIGH',
  ...getLivePlaybackAttributes(resource, mode),
  urlParameters: removeUndefinedAndEmpty((await getUrlParameters?.(resource)) ?? {}),
});

/** Where playback begins: seconds on iOS, milliseconds elsewhere; nothing means the live edge. */
export const getInitialPlaybackTime = (resource: ResourceRecord, mode?: LivePlaybackMode): number | undefined => {
  if (isLive(resource) && !beginsInThePast(mode)) return undefined;
  const { progressOffset } = resource;
  // a restart at 0 would be taken for the live edge
  if (!progressOffset) return mode === 'RESTART' ? 1 : 0;
  return device.system === 'ios' ? progressOffset / 1000 : progressOffset;
};

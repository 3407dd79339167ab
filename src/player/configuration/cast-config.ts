import type { ResourceRecord } from '../../api';
import type { CastConfig, LivePlaybackMode } from '../../platform/player';
import { ResourceType } from '../../types';
import { isLive, isSeries, isSeriesSubType, removeUndefinedAndEmpty } from '../../utils';
import { playerContext } from '../context';
import { playerStore } from '../store/player-store';
import { beginsInThePast, getCatalogType, getConsumptionType, getMediaId } from './playback-request';

export const getCastLivePlaybackAttributes = (
  resource: ResourceRecord,
  mode?: LivePlaybackMode,
): Pick<CastConfig, 'playbackMode' | 'startTime' | 'endTime'> => {
  if (!isLive(resource)) return {};
  if (resource.contentType === ResourceType.LiveEvent) {
    return { playbackMode: playerStore.getState().liveEventChannelClosed ? 'CATCHUP' : (mode ?? 'LIVE') };
  }
  if (!beginsInThePast(mode)) return { playbackMode: 'LIVE' };
  return { playbackMode: mode, startTime: resource.scheduledStartDateRaw, endTime: resource.scheduledEndDateRaw };
};

/** The receiver goes on where this device is, else where the viewer stopped; nothing means the live edge. */
const getInitialPositionMs = (resource: ResourceRecord, mode?: LivePlaybackMode) => {
  const { playbackState, currentPosition, enableLiveSeek } = playerStore.getState();
  const isJoinedLive = isLive(resource) && !beginsInThePast(mode);
  // The live edge moves on while the receiver gets ready.
  if (isJoinedLive && !enableLiveSeek) return undefined;
  if (playbackState === 'STARTED' || playbackState === 'PAUSED') return currentPosition;
  if (isJoinedLive) return undefined;
  return resource.progressOffset || (mode === 'RESTART' ? 1 : 0);
};

/** What a cast receiver is asked to play. It takes the same form of stream from every device. */
export const resourceToCastConfig = async (
  resource: ResourceRecord,
  mode?: LivePlaybackMode,
  imageURI = '',
): Promise<CastConfig> => {
  const parameters = await playerContext.config?.getChromeCastInitialUrlParameters?.(resource);
  const { seriesInfo, aopCount } = resource;
  return {
    initialPlaybackPositionMs: getInitialPositionMs(resource, mode),
    mediaID: getMediaId(resource),
    title: resource.getTitle(),
    catalogType: getCatalogType(resource),
    consumptionType: getConsumptionType(resource),
    ...getCastLivePlaybackAttributes(resource, mode),
    imageURI,
    mediaType: 'DASH',
    drmType: 'WIDEVINE',
    urlParameters: removeUndefinedAndEmpty({ ...parameters, aopCount: aopCount ? String(aopCount) : undefined }),
    subtitle: resource.getCustomTag1() ?? '',
    seriesTitle: seriesInfo?.getSeriesTitle(),
    seasonNumber: seriesInfo?.seasonNumber,
    episodeNumber: seriesInfo?.episodeNumber,
    metadataMediaType: isSeries(resource) || isSeriesSubType(resource) ? 'MEDIA_TYPE_TV_SHOW' : 'MEDIA_TYPE_GENERIC',
  };
};

/*
 * Builds the flat set of text values that describes a playback, using empty text for missing
 * values. Linear content is identified by its channel's call sign and its programme title, other
 * content by its external id and own title.
 */
import type { ResourceRecord } from '../../api';
import { playerStore } from '../../player';
import { ResourceType } from '../../types';
import { isEpisode, isLinear, isLive, isMovie, isSeriesContentDetails } from '../../utils';

/**
 * Bonus content counts as part of a series here, so it reports the series title as its programme
 * name.
 */
const belongsToSeries = (resource: ResourceRecord) =>
  isSeriesContentDetails(resource) || resource.contentType === ResourceType.TVBonus;

/**
 * The mode matters only for live content, and its letter case doesn't: 'restart' gives DVR, an
 * empty or other mode LIVE, and anything that isn't live gives VOD.
 */
const getPlaybackType = (resource: ResourceRecord, livePlaybackMode: string) => {
  if (!isLive(resource)) return 'VOD';
  return ['CATCHUP', 'RESTART'].includes(livePlaybackMode.toUpperCase()) ? 'DVR' : 'LIVE';
};

/** The edition's own names for what is playing; they take the place of the common ones. */
export const buildPlaybackAnalyticsDataWEXA = (
  resource: ResourceRecord,
  language = 'en',
  livePlaybackMode: string = playerStore.getState().livePlaybackMode ?? '',
): Record<string, string> => {
  const { seriesInfo, programInfo, channelInfo } = resource;
  const isOnChannel = isLinear(resource);
  const callSign = (isOnChannel && channelInfo?.callSign) || '';
  const title = resource.getTitle?.(language) ?? '';
  const programTitle = programInfo?.getTitle?.(language) ?? '';
  const seriesTitle = (belongsToSeries(resource) && seriesInfo?.getSeriesTitle?.(language)) || '';
  return {
    content_id: isOnChannel ? callSign : (resource.externalId ?? ''),
    content_name: isOnChannel ? programTitle : title,
    content_type: resource.contentType,
    genre: (!isOnChannel && resource.getGenres?.(language)[0]) || '',
    channel: callSign,
    program_name: belongsToSeries(resource) ? seriesTitle : programTitle,
    series_name: seriesTitle,
    packageName: (isMovie(resource) && resource.getProductionHouse?.(language)[0]) || '',
    episode_name: isEpisode(resource) ? title : '',
    season_number: seriesInfo?.seasonNumber ? String(seriesInfo.seasonNumber) : '',
    playback_type: getPlaybackType(resource, livePlaybackMode),
  };
};

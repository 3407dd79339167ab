import { SegmentVideoStreamType } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { type LivePlaybackMode, playerStore } from '../../player';
import { SegmentEventAttributes } from '../../segments-analytics';
import { ResourceType } from '../../types';
import { isEpisode, isLive, isSeries } from '../../utils';

/** How the content reaches the viewer, as reports and casts name it. */
export const getVideoStreamType = (
  resource: ResourceRecord,
  livePlaybackMode: LivePlaybackMode | undefined = playerStore.getState().livePlaybackMode,
): SegmentVideoStreamType => {
  if (resource.contentType === ResourceType.Event) return SegmentVideoStreamType.LIVE_TO_VOD;
  if (!isLive(resource)) return SegmentVideoStreamType.VOD;
  if (livePlaybackMode === 'RESTART') return SegmentVideoStreamType.LIVE_START;
  return livePlaybackMode === 'CATCHUP' ? SegmentVideoStreamType.DVR : SegmentVideoStreamType.LIVE;
};

/** The show's identifier in the broadcaster's own systems, or "". */
export const getShowId = (resource: ResourceRecord): string => {
  const { externalId, seriesInfo, programInfo } = resource;
  return (
    (isSeries(resource) ? externalId : seriesInfo?.externalSeriesId || programInfo?.externalSeriesIdentifier) || ''
  );
};

/** The video's identifier in the broadcaster's own systems, or "". */
export const getVideoId = ({ contentType, externalId, programInfo }: ResourceRecord): string =>
  (contentType === ResourceType.Airing ? programInfo?.programExternalId : externalId) || '';

/** One language, whatever the viewer reads: reports put the same titles together. */
const REPORT_LANGUAGE = 'en';

/** What every event about a piece of content says about it. */
export const getContentAttributes = (resource: ResourceRecord) => {
  const { contentType, seriesInfo, categories } = resource;
  const title = resource.getTitle?.(REPORT_LANGUAGE);
  return {
    [SegmentEventAttributes.SHOW_ID]: getShowId(resource),
    [SegmentEventAttributes.VIDEO_ID]: getVideoId(resource),
    [SegmentEventAttributes.CATEGORY_NAME]: categories?.[0],
    [SegmentEventAttributes.CONTENT_TITLE]: title,
    [SegmentEventAttributes.CONTENT_TYPE]: contentType,
    [SegmentEventAttributes.CONTENT_GENRE]: resource.getGenres?.(REPORT_LANGUAGE)[0],
    [SegmentEventAttributes.SHOW_TITLE]: isSeries(resource) ? title : seriesInfo?.getSeriesTitle?.(REPORT_LANGUAGE),
    [SegmentEventAttributes.SEASON_NUMBER]: seriesInfo?.seasonNumber,
    [SegmentEventAttributes.EPISODE_NUMBER]: isEpisode(resource) ? seriesInfo?.episodeNumber : undefined,
  };
};

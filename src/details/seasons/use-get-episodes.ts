import { type ResourceRecord, useGetAllEpisodes } from '../../api';
import type { EpisodeSortBy, SortOrder } from '../../types';
import { getSeriesResourceId } from '../../utils';
import { getEpisodeSubContentType, getSeriesType } from './series-words';

/** The episodes of the season that a record belongs to. */
export function useGetEpisodes(
  resource: ResourceRecord | undefined,
  sortBy?: EpisodeSortBy,
  sortOrder?: SortOrder,
  shouldMakeApiCall = true,
) {
  const seriesType = getSeriesType(resource?.contentType);
  const { data: episodes } = useGetAllEpisodes({
    seriesId: getSeriesResourceId(resource) ?? '',
    seasonId: resource?.seriesInfo?.seasonId,
    contentType: seriesType ?? '',
    subContentType: getEpisodeSubContentType(seriesType) ?? '',
    sortBy,
    sortOrder,
    shouldMakeApiCall: shouldMakeApiCall && !!resource,
    context: 'useGetEpisodes',
  });
  return { episodes };
}

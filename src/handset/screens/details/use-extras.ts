import { type ResourceRecord, useGetBonusContents } from '../../../api';
import { useGetTrailers } from '../../../details';
import { getSeriesResourceId, isEpisode, isSeries } from '../../../utils';

/** The trailers of a title, and what its series has beside the episodes. */
export function useExtras(resource?: ResourceRecord): ResourceRecord[] {
  const { trailers } = useGetTrailers({ resource, fetchTrailersOnMount: true });
  const seriesId = isSeries(resource) || isEpisode(resource) ? getSeriesResourceId(resource) : undefined;
  const bonus = useGetBonusContents({ seriesId: seriesId ?? '', shouldMakeApiCall: !!seriesId });
  return [...(trailers?.data ?? []), ...(bonus.data ?? [])];
}

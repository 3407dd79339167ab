import { type ResourceRecord, useGetBonusContents } from '../../api';
import { useIsScreenCurrent } from '../../components';
import { useGetTrailers } from '../../details';
import { getSeriesResourceId, isEpisode, isSeries } from '../../utils';

/** The trailers of a title, and what its series has beside the episodes. */
export function useExtras(resource?: ResourceRecord) {
  // A page above this one may have shown the same title, and taken its trailers along when it closed.
  const trailers = useGetTrailers({ resource, fetchTrailersOnMount: useIsScreenCurrent() });
  const seriesId = isSeries(resource) || isEpisode(resource) ? getSeriesResourceId(resource) : undefined;
  const bonus = useGetBonusContents({ seriesId: seriesId ?? '', shouldMakeApiCall: !!seriesId });
  const { hasMore, loading: isLoading, bonusLoadMore: loadMore } = bonus;
  return {
    items: [...(trailers.trailers?.data ?? []), ...(bonus.data ?? [])],
    /** Nobody knows yet whether there are any. */
    isAwaited: (trailers.isLoading && !trailers.error) || (isLoading && !bonus.data),
    hasMore,
    isLoading,
    loadMore,
  };
}

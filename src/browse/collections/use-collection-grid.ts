import { useMemo } from 'react';
import { type GetCardStyle, type ResourceRecord, SEE_ALL_ID, useGetSeeAllResources } from '../../api';
import { getCollectionId, getSeeAllAddress } from './collection-id';
import { useGetAllResources } from './use-get-all-resources';

const PAGE_SIZE = 10;

/** The records without those that a page repeats. */
const withoutRepeats = (resources: ResourceRecord[]) => [...new Map(resources.map((one) => [one.id, one])).values()];

/**
 * All records of a collection in one list: those that its first container carries, continued from that container's
 * full list. A see-all entry has that list alone.
 */
export function useCollectionGrid(
  resource: ResourceRecord,
  getCardStyle: GetCardStyle,
  collectionsId = getCollectionId(resource),
) {
  const isSeeAll = collectionsId === SEE_ALL_ID;
  const all = useGetAllResources({
    collectionsId,
    url: getSeeAllAddress(resource),
    getCardStyle,
    appendSeeAllResource: false,
  });

  const container = all.containers?.[0];
  const delivered = container?.resources;
  const { cu: url = '', count } = container?.containerExtraData?.[0] ?? {};
  // the first page with something that the container doesn't carry
  const firstPage = Math.floor((delivered?.length ?? 0) / PAGE_SIZE) + 1;
  const continuation = useGetSeeAllResources({
    url,
    pageNumber: firstPage,
    pageSize: PAGE_SIZE,
    shouldMakeApiCall: false,
  });
  const continued = continuation.data;
  const collected = useMemo(() => withoutRepeats([...(delivered ?? []), ...(continued ?? [])]), [delivered, continued]);

  // the count may promise more than the service gives: once a page has come, the pages themselves tell
  const hasMore = !!url && (continuation.hasMore ?? (count ?? 0) > collected.length);
  const loadMore = () => {
    if (hasMore && !continuation.loading) {
      void continuation.loadMore(continued ? continuation.pageNumber : firstPage);
    }
  };

  if (isSeeAll) {
    const { resources, loading, hasMore: hasNext, loadMore: loadNext, error } = all;
    return { resources, loading, hasMore: hasNext, loadMore: loadNext, error };
  }
  const { loading, error } = all;
  return { resources: collected, loading, hasMore, loadMore, error, imageAspectRatio: container?.imageAspectRatio };
}

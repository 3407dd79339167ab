import { useCallback } from 'react';
import { type GetCardStyle, SEE_ALL_ID, useGetCollectionResources, useGetSeeAllResources } from '../../api';
import { isMissing } from '../../store';

export const UseGetResourcesResponseType = Object.freeze({
  Containers: 'containers',
  Resources: 'resources',
} as const);

export interface AllResourcesOptions {
  /** "viewAll" pages the list at `url` in place of a collection's containers. */
  collectionsId: string;
  getCardStyle: GetCardStyle;
  url: string;
  pageNumber?: number;
  pageSize?: number;
  shouldMakeApiCall?: boolean;
  appendSeeAllResource?: boolean;
}

/** The containers of a collection, or the records of a rail's full list, page by page. */
export function useGetAllResources({
  collectionsId,
  getCardStyle,
  url,
  pageNumber = 1,
  pageSize = 10,
  shouldMakeApiCall = true,
  appendSeeAllResource = true,
}: AllResourcesOptions) {
  const isSeeAll = collectionsId === SEE_ALL_ID;
  const page = { pageNumber, pageSize };
  const collection = useGetCollectionResources({
    ...page,
    collectionsId,
    getCardStyle,
    appendSeeAllResource,
    shouldMakeApiCall: shouldMakeApiCall && !isSeeAll,
  });
  const seeAll = useGetSeeAllResources({ ...page, url, shouldMakeApiCall: shouldMakeApiCall && isSeeAll });

  const source = isSeeAll ? seeAll : collection;
  const { data, error, hasMore = false, pageNumber: nextPage, loadMore: loadPage } = source;
  // a list that isn't there yet, or has failed and will be asked for again, must not look as if there was nothing
  const loading = source.loading || (shouldMakeApiCall && !data && !isMissing(error));
  const loadMore = useCallback(() => {
    if (hasMore && !loading) void loadPage(nextPage);
  }, [hasMore, loading, loadPage, nextPage]);

  return {
    containers: collection.data ?? undefined,
    resources: seeAll.data ?? [],
    loadMore,
    loading,
    error,
    hasMore,
    nextPage,
    responseType: isSeeAll ? UseGetResourcesResponseType.Resources : UseGetResourcesResponseType.Containers,
    collectionsMeta: collection.meta ?? undefined,
  };
}

import { useCallback } from 'react';
import { APISDKInstance } from '../client/api-sdk';
import type { CollectionContainersArguments } from '../endpoints/catalog-endpoints';
import type { EpisodesArguments } from '../endpoints/data-store-endpoints';
import type { PageArguments, ResourceListReply } from '../endpoints/resource-list-reply';
import { type PagedListControls, usePagedItems, usePagedReply } from './use-paged-endpoint';

type Paged<Arguments = unknown> = Arguments & PageArguments & PagedListControls;
interface Seeded {
  initialData?: ResourceListReply;
}

/** The episodes of a season. */
export const useGetAllEpisodes = (options: Paged<EpisodesArguments> & Seeded) =>
  usePagedReply(APISDKInstance.dataStoreApi.useGetEpisodesMutation(), options);

/** The extras of a series. */
export function useGetBonusContents(options: Paged<{ seriesId: string }> & Seeded) {
  const endpoint = APISDKInstance.dataStoreApi.useGetBonusContentsMutation();
  const { loadMore, ...list } = usePagedReply(endpoint, options);
  const { hasMore, pageNumber } = list;
  const bonusLoadMore = useCallback(async () => {
    if (hasMore) await loadMore(pageNumber || 1);
  }, [loadMore, hasMore, pageNumber]);
  return { ...list, loading: options.shouldMakeApiCall !== false && list.loading, bonusLoadMore };
}

/** The rails of a collection. */
export function useGetCollectionResources(options: Paged<CollectionContainersArguments>) {
  const { originalData, ...list } = usePagedReply(APISDKInstance.catalogApi.useGetCollectionsMutation(), options);
  return { ...list, meta: originalData?._meta ?? null };
}

/** The content that matches a query template, whose parameters are `extraParams`. */
export const useGetResourcesByQuery = (options: Paged) =>
  usePagedItems(APISDKInstance.dataStoreApi.useGetResourcesByQueryMutation(), options);

/** The full list behind a rail, at the address that the rail gives. */
export const useGetSeeAllResources = (options: Paged<{ url: string }>) =>
  usePagedItems(APISDKInstance.dataStoreApi.useGetSeeAllResourcesMutation(), options);

/** Titles like the one with this external identifier. */
export const useMoreLikeThis = (options: Paged<{ id: string }>) =>
  usePagedItems(APISDKInstance.recommendationsApi.useGetMoreLikeThisMutation(), options);

export const usePopularRecommendations = (options: Paged<{ filter?: string }>) =>
  usePagedItems(APISDKInstance.recommendationsApi.useGetPopularMutation(), options);

export const useRecommendations = (options: Paged<{ query?: string }>) =>
  usePagedItems(APISDKInstance.recommendationsApi.useGetRecommendationsMutation(), options);

export const useTrendingContent = (options: Paged<{ filter?: string }>) =>
  usePagedItems(APISDKInstance.recommendationsApi.useGetTrendingMutation(), options);

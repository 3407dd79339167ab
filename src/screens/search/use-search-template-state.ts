import { useCallback, useEffect, useRef } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import { type ResourceRecord, usePopularRecommendations, useTrendingContent } from '../../api';
import { PAGE_SIZE } from '../../application';
import { segmentSearchAnalyticsHelper } from '../../overrides';
import { useSearchV2 } from '../../search';
import type { SearchResultPress } from './FacetSearchTabScreen';
import { useSearchStore } from './facets';

export const SEARCH_MIN_LENGTH = 2;
const SUGGESTIONS_PAGE_SIZE = 10;

/** Keeps its identity, so that a list isn't drawn anew with every letter that is typed. */
const useNextPage = ({
  loadMore,
  pageNumber,
}: Pick<ReturnType<typeof useTrendingContent>, 'loadMore' | 'pageNumber'>) =>
  useCallback(() => void loadMore(pageNumber || 1), [loadMore, pageNumber]);

interface Options {
  debouncedSearchText: string;
  isListening: boolean;
  onResourcePress: SearchResultPress;
}

/** What the search for a text has brought, what is suggested beside it, and which of that is to be seen. */
export function useSearchTemplateState({ debouncedSearchText, isListening, onResourcePress }: Options) {
  const isSearchActive = debouncedSearchText.length >= SEARCH_MIN_LENGTH && !isListening;
  const search = useSearchV2({
    searchTerm: debouncedSearchText,
    isSearchActive,
    shouldMakeRequest: isSearchActive,
    pageSize: PAGE_SIZE,
  });
  const trending = useTrendingContent({ pageSize: SUGGESTIONS_PAGE_SIZE, pageNumber: 1 });
  const popular = usePopularRecommendations({
    pageSize: SUGGESTIONS_PAGE_SIZE,
    pageNumber: 1,
    shouldMakeApiCall: !isSearchActive,
  });

  const onTrendingLoadMore = useNextPage(trending);
  const onRecommendationsLoadMore = useNextPage(popular);

  const { isSearchLoading, adaptedSearchFacets: facetsToRender, resources } = search;
  const reply = Array.isArray(search.searchResults) ? undefined : search.searchResults;
  const count = reply?.header?.count ?? resources.length;
  // Results are only seen below their facets, so without any there's nothing to see.
  const showNoResults = isSearchActive && !isSearchLoading && !!reply && (count <= 0 || !facetsToRender.length);

  const currentFacet = useSearchStore((store) => store.currentFacet);
  const reported = useRef({ text: '', emptyText: '' });
  useEffect(() => {
    if (!isSearchActive || reported.current.text === debouncedSearchText) return;
    reported.current.text = debouncedSearchText;
    segmentSearchAnalyticsHelper().onSearchExecute(debouncedSearchText, useSearchStore.getState().currentFacet, false);
  }, [isSearchActive, debouncedSearchText]);
  const isEmpty = showNoResults && count <= 0;
  useEffect(() => {
    const emptyText = `${debouncedSearchText}::${currentFacet}`;
    if (!isEmpty || reported.current.emptyText === emptyText) return;
    reported.current.emptyText = emptyText;
    segmentSearchAnalyticsHelper().onSearchZeroResults(debouncedSearchText, currentFacet, false);
  }, [isEmpty, debouncedSearchText, currentFacet]);

  const totalItems = resources.length;
  const onPress = useCallback(
    (resource: ResourceRecord, index?: number, facetTerm?: string) => {
      KsAnalyticsInstance.setAttributesGroup('resource', resource);
      void KsAnalyticsInstance.reportEvent('SEARCH_CLICK', {
        searchString: debouncedSearchText,
        totalItems,
        searchItemPosition: (index ?? 0) + 1,
      });
      onResourcePress(resource, index, facetTerm);
    },
    [debouncedSearchText, totalItems, onResourcePress],
  );

  return {
    isSearchActive,
    facetsToRender,
    reply,
    isSearchLoading,
    lastFacetTermRequest: search.lastFacetTermRequest,
    onPress,
    showShimmer: isSearchLoading && isSearchActive,
    showNoResults,
    trending: {
      trendingContent: trending.data,
      trendingLoading: trending.loading,
      trendingError: trending.error,
      trendingHasMore: trending.hasMore,
      onTrendingLoadMore,
    },
    popular: {
      recommendations: popular.data,
      recommendationsError: popular.error,
      recommendationsHasMore: popular.hasMore,
      onRecommendationsLoadMore,
    },
  };
}

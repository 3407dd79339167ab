import { useCallback, useEffect, useMemo, useState } from 'react';
import { APISDKInstance, type ResourceClass, useLoad } from '../../api';
import { useAppSelector } from '../../store';
import { useDebounce } from '../../utils';
import { reportSearch } from '../report-search';
import type { SearchResultsResponse } from '../types';

const DEBOUNCE_MS = 300;
const NONE: ResourceClass[] = [];

export interface SearchStateOptions {
  searchMinLength?: number;
  /** Over results, and over what stands there before there are any. */
  searchResultsTitle?: string;
  noSearchResultsTitle?: string;
  /** What stands there comes from the address that the launch configuration names, not from recommendations. */
  useNoSearchResultsAPI?: boolean;
  /** Takes the identifiers out of that address. */
  noSearchIdsExtractor?: (url: string) => string;
  recommendedSearchQuery?: string;
  /** Names the kinds of the results. */
  adaptFacetMemo?: (facet: SearchResultsResponse['facet']) => string[];
}

const capitalised = (term: string) =>
  term
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** Searches for whatever stands in the text once the viewer pauses. */
export function useSearch({
  searchMinLength = 3,
  searchResultsTitle = '',
  noSearchResultsTitle = '',
  useNoSearchResultsAPI = false,
  noSearchIdsExtractor,
  recommendedSearchQuery = '',
  adaptFacetMemo,
}: SearchStateOptions) {
  const [text, setText] = useState('');
  const term = useDebounce(text, DEBOUNCE_MS);
  const onChangeText = useCallback((typed: string) => setText(typed.trimStart()), []);
  const isActive = term.length >= searchMinLength;

  const [search] = APISDKInstance.searchApi.useGetSearchResultsMutation();
  const [getNoSearchResults] = APISDKInstance.searchApi.useGetNoSearchResultsMutation();
  const [getRecommendations] = APISDKInstance.recommendationsApi.useGetRecommendationsMutation();
  const results = useLoad((wanted: string) => search({ term: wanted }).unwrap(), isActive ? term : undefined);

  const address = useAppSelector(({ appConfig }) => appConfig.configs?.noSearchResultsURL as string | undefined);
  const ids = noSearchIdsExtractor?.(address ?? '') ?? '';
  const noResults = useLoad(
    (wanted: string) => getNoSearchResults({ ids: wanted }).unwrap(),
    useNoSearchResultsAPI ? ids : undefined,
  );
  const recommended = useLoad(
    async (query: string) => (await getRecommendations({ query }).unwrap()).data,
    !useNoSearchResultsAPI && recommendedSearchQuery ? recommendedSearchQuery : undefined,
  );

  // What stands there stays until the answer is here: the focus may be on it.
  const isAwaited = isActive && results.isLoading;
  const [lastTerm, setLastTerm] = useState('');
  if (!isAwaited && lastTerm !== term) setLastTerm(term);
  const shownTerm = isAwaited ? lastTerm : term;
  const isFound = shownTerm.length >= searchMinLength;
  const fallback = (useNoSearchResultsAPI ? noResults.data : recommended.data) ?? NONE;
  const base = isFound ? (results.data?.data ?? NONE) : fallback;

  // The choice of a kind is one among these results: it ends with their term.
  const [tab, setTab] = useState({ term: '', name: '' });
  const onTabPress = useCallback(
    ({ name }: { name: string }) => setTab({ term: shownTerm, name: name.toLowerCase() }),
    [shownTerm],
  );
  const kind = tab.term === shownTerm && !useNoSearchResultsAPI && isFound ? tab.name : '';
  const data = useMemo(
    () => (kind ? base.filter(({ contentType }) => contentType?.toLowerCase() === kind) : base),
    [base, kind],
  );

  const count = data.length;
  useEffect(() => {
    if (isFound && count) reportSearch(shownTerm, count);
  }, [isFound, shownTerm, count]);

  const facet = isFound ? results.data?.facet : undefined;
  const facetMemo = useMemo(() => {
    if (!facet?.terms?.length) return [];
    return adaptFacetMemo ? adaptFacetMemo(facet) : facet.terms.map((entry) => capitalised(entry.term));
  }, [facet, adaptFacetMemo]);

  return {
    onChangeText,
    searchResults: { data, title: isFound ? searchResultsTitle : noSearchResultsTitle },
    /** What the results belong to. */
    searchText: shownTerm,
    isNoSearchLoading: noResults.isLoading,
    isRecommendationsLoading: recommended.isLoading,
    facetMemo,
    onTabPress,
  };
}

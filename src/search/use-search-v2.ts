import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { APISDKInstance, type ExtraParams, isMissing, type ResourceClass, usePaginatedApi } from '../api';
import { reportSearch } from './report-search';
import type { AdaptedSearchFacet, SearchResultsResponse } from './types';

type SearchRequest = Parameters<ReturnType<typeof APISDKInstance.searchApi.useGetSearchResultsMutation>[0]>[0];

export interface SearchOptions {
  searchTerm?: string;
  /** The term is long enough. */
  isSearchActive?: boolean;
  /** The caller's permission to ask now. */
  shouldMakeRequest?: boolean;
  /** Restricts the search to one kind. */
  facet?: AdaptedSearchFacet;
  page?: number;
  pageSize?: number;
  /** Results to begin with, in place of a request. */
  initialData?: SearchResultsResponse;
  /** Another kind is a new search, also for the same term. */
  shouldQueryOnFacetChange?: boolean;
  extraParams?: ExtraParams;
  forceReload?: boolean;
  context?: string;
}

const NONE: never[] = [];
/** The service may also say that there's no such thing. */
const NOTHING_FOUND: SearchResultsResponse = { header: { code: 0, count: 0 }, data: [] };

const adaptFacets = (facet: SearchResultsResponse['facet']): AdaptedSearchFacet[] =>
  (facet?.terms ?? []).map(({ term, count }) => ({ term, count, payload: { [facet?.field ?? '']: term } }));

/** Searches the content, page by page. A term is asked for once, and the newest search wins. */
export function useSearchV2({
  searchTerm = '',
  isSearchActive = false,
  shouldMakeRequest = true,
  facet,
  page = 1,
  pageSize = 50,
  initialData,
  shouldQueryOnFacetChange = false,
  extraParams,
  forceReload,
}: SearchOptions) {
  const [trigger] = APISDKInstance.searchApi.useGetSearchResultsMutation();
  const fetch = useCallback(
    (request: SearchRequest): Promise<SearchResultsResponse> =>
      trigger(request)
        .unwrap()
        .catch((error) => (isMissing(error) ? NOTHING_FOUND : Promise.reject(error))),
    [trigger],
  );
  const params = useMemo(
    () => ({ term: searchTerm, pageNumber: page, pageSize, ...(facet && { extraParams: facet.payload }) }),
    [searchTerm, page, pageSize, facet],
  );
  const list = usePaginatedApi(fetch, params, false, extraParams, forceReload, initialData);
  const { data, loading, error, doRequest, clear } = list;

  const requestedTerm = useRef('');
  const reportedTerm = useRef('');
  const [lastRequest, setLastRequest] = useState({ term: '', facetTerm: '' });

  // Comes before the requests: the results held now belong to the term that was asked for until now.
  useEffect(() => {
    if (loading || !data || !isSearchActive || !searchTerm.trim()) return;
    if (requestedTerm.current !== searchTerm || reportedTerm.current === searchTerm) return;
    reportedTerm.current = searchTerm;
    reportSearch(searchTerm, data.data?.length ?? 0);
  }, [data, loading, isSearchActive, searchTerm]);

  useEffect(() => {
    if (!params.term.trim()) {
      if (requestedTerm.current) {
        clear();
        setLastRequest(({ facetTerm }) => ({ term: '', facetTerm }));
      }
      requestedTerm.current = '';
      reportedTerm.current = '';
      return;
    }
    const isNew = params.term !== requestedTerm.current || shouldQueryOnFacetChange;
    if (!isSearchActive || !shouldMakeRequest || !isNew) return;
    clear();
    void doRequest({ ...params, pageNumber: 1 }).catch(() => undefined);
    requestedTerm.current = params.term;
    reportedTerm.current = '';
    setLastRequest({ term: params.term, facetTerm: facet?.term ?? '' });
  }, [params, isSearchActive, shouldMakeRequest, facet, shouldQueryOnFacetChange, clear, doRequest]);

  /** The request follows at once: what is still held belongs to another term. */
  const isDue = isSearchActive && shouldMakeRequest && searchTerm.trim() !== '' && searchTerm !== lastRequest.term;
  const facetBlock = data?.facet;
  const adaptedSearchFacets = useMemo(() => adaptFacets(facetBlock), [facetBlock]);
  return {
    /** An empty list, not a reply, while there's none. */
    searchResults: data ?? (NONE as never[]),
    resources: data?.data ?? (NONE as ResourceClass[]),
    /** Also while a failed search waits to be asked again. */
    isSearchLoading: isDue || loading || (!data && !!error),
    adaptedSearchFacets,
    loadMore: list.loadMore,
    hasMore: list.hasMore ?? false,
    pageNumber: list.pageNumber,
    clear,
    lastFacetTermRequest: lastRequest.facetTerm,
  };
}

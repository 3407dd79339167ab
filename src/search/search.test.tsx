import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type Answer, fakeService } from '../../test/fake-service';
import { KsAnalyticsInstance } from '../analytics';
import { APISDKInstance, vantelAPI } from '../api';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../store';
import { useSearch } from './television/use-search';
import { useSearchHistory } from './use-search-history';
import { type SearchOptions, useSearchV2 } from './use-search-v2';

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ searchEndpoint: 'https://cp.test', searchHistoryEndpoint: 'https://cp.test' });
});
beforeEach(() => {
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
  vi.spyOn(KsAnalyticsInstance, 'reportEvent').mockResolvedValue(undefined);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

describe('a search', () => {
  const answer: Answer = ({ params }) => ({
    body: {
      header: { code: 0, count: 2 },
      data: [{ id: params.term, cty: 'movie' }],
      facet: { field: 'kind', terms: [null, { term: 'movies', count: 2 }, { term: '' }, { term: 7 }] },
    },
  });
  const search = (initialProps: SearchOptions) =>
    renderHook((options: SearchOptions) => useSearchV2({ isSearchActive: true, pageSize: 1, ...options }), {
      wrapper,
      initialProps,
    });
  const found = (result: { current: ReturnType<typeof useSearchV2> }) => result.current.resources.map(({ id }) => id);

  it('asks for each term once, reports it with its own results, and offers its facets', async () => {
    const { requests } = fakeService(answer);
    const { result, rerender } = search({ searchTerm: 'ab' });
    await waitFor(() => expect(found(result)).toEqual(['ab']));
    expect(result.current.adaptedSearchFacets).toEqual([{ term: 'movies', count: 2, payload: { kind: 'movies' } }]);

    rerender({ searchTerm: 'a', isSearchActive: false });
    rerender({ searchTerm: 'ab' });
    expect(found(result)).toEqual(['ab']);
    rerender({ searchTerm: 'abc' });
    expect(found(result)).toEqual([]);
    await waitFor(() => expect(found(result)).toEqual(['abc']));
    expect(requests.map(({ params }) => params.term)).toEqual(['ab', 'abc']);
    expect(vi.mocked(KsAnalyticsInstance.reportEvent).mock.calls).toEqual([
      ['SEARCH', { searchString: 'ab', totalItems: 1 }],
      ['SEARCH', { searchString: 'abc', totalItems: 1 }],
    ]);

    rerender({ searchTerm: ' ' });
    expect(result.current.searchResults).toEqual([]);
  });

  it('shows the newest term, whatever comes last', async () => {
    let letGo = () => {};
    fakeService(async (request) => {
      if (request.params.term === 'slow') await new Promise<void>((resolve) => (letGo = resolve));
      return answer(request);
    });
    const { result, rerender } = search({ searchTerm: 'slow' });
    rerender({ searchTerm: 'quick' });
    await waitFor(() => expect(found(result)).toEqual(['quick']));
    await act(async () => letGo());
    expect(found(result)).toEqual(['quick']);
  });

  it('takes the answer that there is no such thing for an empty one', async () => {
    fakeService(() => ({ status: 404 }));
    const { result } = search({ searchTerm: 'nothing' });
    await waitFor(() => expect(result.current.searchResults).toMatchObject({ header: { count: 0 }, data: [] }));
    expect(result.current.isSearchLoading).toBe(false);
  });

  it('goes on from given results, within its facet', async () => {
    const { requests } = fakeService(answer);
    const facet = { term: 'movies', payload: { kind: 'movies' } };
    const given = { header: { code: 0, count: 2 }, data: [] } as never;
    const { result } = search({ searchTerm: 'ab', facet, initialData: given, shouldMakeRequest: false });
    expect(requests).toHaveLength(0);
    const other = search({ searchTerm: 'ab', facet });
    await waitFor(() => expect(found(other.result)).toEqual(['ab']));
    await act(async () => void (await other.result.current.loadMore(2)));
    expect(requests.map(({ params }) => [params.kind, params.pageNumber])).toEqual([
      ['movies', '1'],
      ['movies', '2'],
    ]);
    expect(vi.mocked(KsAnalyticsInstance.reportEvent)).toHaveBeenCalledTimes(1);
    expect(result.current.resources).toEqual([]);
  });
});

it('keeps what a television has found until the answer to the next letter is here', async () => {
  let letGo = () => {};
  fakeService(async ({ params }) => {
    if (params.term === 'fe') await new Promise<void>((resolve) => (letGo = resolve));
    return { body: { header: { code: 0 }, data: [{ id: params.term, cty: 'movie' }] } };
  });
  const { result } = renderHook(() => useSearch({ searchMinLength: 1 }), { wrapper });
  const shown = () => [result.current.searchText, ...result.current.searchResults.data.map(({ id }) => id)];
  act(() => result.current.onChangeText('f'));
  await waitFor(() => expect(shown()).toEqual(['f', 'f']));
  const hold = letGo;
  act(() => result.current.onChangeText('fe'));
  await waitFor(() => expect(letGo).not.toBe(hold));
  expect(shown()).toEqual(['f', 'f']);
  await act(async () => letGo());
  await waitFor(() => expect(shown()).toEqual(['fe', 'fe']));
  act(() => result.current.onChangeText(''));
  await waitFor(() => expect(shown()).toEqual(['']));
});

describe('the recent searches', () => {
  it('change at once, and the service is told', async () => {
    const { requests } = fakeService(({ method }) => ({
      body: {
        header: { code: 0 },
        ...(method === 'GET' && {
          data: [null, { text: 'Ferry', itemId: '7' }, { itemId: '9' }, { text: 'moon', itemId: '8' }],
        }),
      },
    }));
    const { result } = renderHook(() => useSearchHistory(), { wrapper });
    const texts = () => result.current.recentSearches?.map(({ text }) => text);
    await waitFor(() => expect(texts()).toEqual(['Ferry', 'moon']));

    await act(() => result.current.addRecentSearch(' ferry '));
    await act(() => result.current.addRecentSearch('  '));
    expect(texts()).toEqual(['ferry', 'moon']);
    await act(() => result.current.removeRecentSearch({ text: 'Moon', itemId: '8' }));
    expect(texts()).toEqual(['ferry']);
    await act(() => result.current.clearRecentSearches());
    expect(texts()).toEqual([]);
    // What was added here has no name yet. The service knows it.
    await act(async () => {
      void result.current.addRecentSearch('Moon');
      await result.current.removeRecentSearch({ text: 'Moon' });
    });
    expect(requests.slice(1).map(({ method, path }) => `${method} ${path}`)).toEqual([
      'DELETE /user/search/delete/7',
      'PUT /user/search/create',
      'DELETE /user/search/delete/8',
      'DELETE /user/search/delete',
      'PUT /user/search/create',
      'GET /user/search/list',
      'DELETE /user/search/delete/8',
    ]);
  });

  it('are gone here also when the service cannot be reached', async () => {
    fakeService(({ method }) =>
      method === 'GET' ? { body: { header: { code: 0 }, data: [{ text: 'Ferry', itemId: '7' }] } } : { status: 503 },
    );
    const { result } = renderHook(() => useSearchHistory(), { wrapper });
    await waitFor(() => expect(result.current.recentSearches).toHaveLength(1));
    let failure: unknown;
    await act(() => result.current.clearRecentSearches().catch((error) => (failure = error)));
    expect(failure).toBeDefined();
    expect(result.current.recentSearches).toEqual([]);
  });
});

import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService, type SeenRequest } from '../../../test/fake-service';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../../store';
import type { ContainerRecord } from '../../types';
import { APISDKInstance } from '../client/api-sdk';
import { vantelAPI } from '../client/vantel-api';
import { useGetBonusContents, useGetCollectionResources } from './paged-content';
import { usePaginatedStorefrontApi } from './use-paginated-storefront-api';

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ catalogEndpoint: 'https://cp.test', dataStoreEndpoint: 'https://cp.test' });
});
beforeEach(() => {
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const noStyle = () => undefined;
const ids = (containers: ContainerRecord[]) => containers.map(({ id }) => id);
const pages = (requests: SeenRequest[]) => requests.map(({ params }) => params.cPageNumber);

/** A tab of twelve rails, in the pages that are asked for. */
function tabReply({ params: { tid, cPageNumber, cPageSize } }: SeenRequest): FakeReply {
  const [page, rows] = [Number(cPageNumber), Number(cPageSize)];
  const rails = Array.from({ length: 12 }, (_, index) => ({ id: `${tid}-${index + 1}` }));
  const tab = { id: tid, c: rails.slice((page - 1) * rows, page * rows), pagination: { start: page, rows, count: 12 } };
  return { body: { header: { code: 0 }, data: { id: 'home', t: [tab] } } };
}

interface Input {
  tid?: string;
  fetch?: boolean;
  pageNumber?: number;
  initial?: ContainerRecord[];
}
const render = (initialProps: Input = {}) =>
  renderHook(
    ({ tid = 'a', fetch, pageNumber, initial }: Input) =>
      usePaginatedStorefrontApi('sf', tid, { pageNumber, pageSize: 5 }, fetch, noStyle, initial),
    { wrapper, initialProps },
  );

describe('a storefront tab', () => {
  it('is paged to its end, each page once, and a failed page is asked for again', async () => {
    let isDown = false;
    const { requests } = fakeService((request) => (isDown ? { status: 503 } : tabReply(request)));
    const { result } = render();
    await waitFor(() => expect(result.current).toMatchObject({ loading: false, pageNumber: 2, hasMore: true }));

    isDown = true;
    await act(() => result.current.loadMore());
    expect(result.current).toMatchObject({ error: true, loading: false, pageNumber: 2 });
    expect(result.current.containers).toHaveLength(5);
    expect(result.current.hasMore).not.toBe(false);

    isDown = false;
    while (result.current.hasMore !== false) await act(() => result.current.loadMore());
    expect(pages(requests)).toEqual(['1', '2', '2', '3']);
    expect(ids(result.current.containers)).toEqual(Array.from({ length: 12 }, (_, index) => `a-${index + 1}`));
    expect(result.current.error).toBe(false);
  });

  it('starts from the rails that it was given', async () => {
    const { requests } = fakeService(tabReply);
    const initial = [{ id: 'given' }] as ContainerRecord[];
    const { result } = render({ fetch: false, pageNumber: 2, initial });
    expect(result.current).toMatchObject({ pageNumber: 2, containers: initial, hasMore: undefined });
    await act(() => result.current.loadMore());
    expect([pages(requests), ids(result.current.containers)[1]]).toEqual([['2'], 'a-6']);
  });

  it('drops the page of the tab that was left', async () => {
    const answers: (() => void)[] = [];
    fakeService((request) => new Promise((resolve) => answers.push(() => resolve(tabReply(request)))));
    const { result, rerender } = render({ tid: 'a' });
    await waitFor(() => expect(answers).toHaveLength(1));
    rerender({ tid: 'b' });
    await waitFor(() => expect(answers).toHaveLength(2));
    for (const answer of answers) await act(async () => answer());
    await waitFor(() => expect(result.current.loading).toBe(false));
    expect(result.current.tabId).toBe('b');
    expect(ids(result.current.containers)).toEqual(['b-1', 'b-2', 'b-3', 'b-4', 'b-5']);
  });

  it('keeps its rails when the next page is empty, and ends there', async () => {
    const { requests } = fakeService((request) => {
      const reply = tabReply(request);
      if (request.params.cPageNumber === '2') (reply.body as { data: { t: { c: unknown }[] } }).data.t[0].c = [];
      return reply;
    });
    const { result } = render();
    await waitFor(() => expect(result.current.hasMore).toBe(true));
    await act(() => result.current.loadMore());
    expect(ids(result.current.containers)).toEqual(['a-1', 'a-2', 'a-3', 'a-4', 'a-5']);
    expect([result.current.hasMore, requests.length]).toEqual([false, 2]);
  });

  it('begins again after it was cleared', async () => {
    fakeService(tabReply);
    const { result } = render();
    await waitFor(() => expect(result.current.containers).toHaveLength(5));
    act(() => result.current.clear());
    expect(result.current).toMatchObject({ storefrontId: undefined, containers: [], pageNumber: 1 });
    await act(() => result.current.loadMore());
    expect(ids(result.current.containers)[0]).toBe('a-1');
  });
});

describe('the paged lists of the endpoints', () => {
  it('give the rails of a collection and what the service tells beside them', async () => {
    const _meta = { c_src_ty_list: ['favorite'] };
    fakeService(() => ({ body: { header: { code: 0, count: 1 }, data: [{ id: 'r' }], _meta } }));
    const options = { collectionsId: 'c', getCardStyle: noStyle };
    const { result } = renderHook(() => useGetCollectionResources({ ...options }), { wrapper });
    expect(result.current).toMatchObject({ data: null, meta: null, loading: true });
    await waitFor(() => expect(result.current).toMatchObject({ data: [{ id: 'r' }], meta: _meta, hasMore: false }));
  });

  it('leave the extras of a series alone until they are wanted, and never send the label of the caller', async () => {
    const { requests } = fakeService(() => ({ body: { header: { code: 0, count: 2 }, data: [{ id: 'x' }] } }));
    const options = { seriesId: 's', pageSize: 1, context: 'details', shouldMakeApiCall: false };
    const { result } = renderHook(() => useGetBonusContents(options), { wrapper });
    await act(() => result.current.bonusLoadMore());
    expect(requests).toHaveLength(0);
    await act(() => result.current.doRequest());
    await act(() => result.current.bonusLoadMore());
    await act(() => result.current.bonusLoadMore());
    expect(requests.map(({ params }) => params)).toEqual([
      { ipr: 'true', itvod: 'true', pageNumber: '1', pageSize: '1' },
      { ipr: 'true', itvod: 'true', pageNumber: '2', pageSize: '1' },
    ]);
    expect(result.current.data).toHaveLength(2);
  });
});

/*
 * Checks how the collection hooks page through their lists, against the real store and a fake
 * service that answers page by page and keeps the requests it has seen. The grid tests open the
 * hook on a fake screen, scroll by calling its loadMore, and compare both the ids shown and the
 * pages asked for. Records are numbered from 1, so a gap, a repeat or a wrong order shows in the
 * ids. The last test covers the hooks that a page picks by collection id.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService, type SeenRequest } from '../../../test/fake-service';
import { createScreen } from '../../../test/focused-screen';
import { APISDKInstance, type ResourceRecord, vantelAPI } from '../../api';
import { injectApiModule, setHnAuthToken, setOvatToken, store, updateInternetReachable } from '../../store';
import { useCollectionGrid } from './use-collection-grid';
import { useCollectionResource } from './use-collection-resource';

const LIST = 'https://cp.test/list';
/**
 * Both ends are included: 1 to 3 gives "1", "2", "3".
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => `${from + index}`);
const records = (ids: string[]) => ids.map((id) => ({ id }));
const noStyle = () => undefined;

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ catalogEndpoint: 'https://cp.test', dataStoreEndpoint: 'https://cp.test' });
});
beforeEach(() => {
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
});
// One test runs on fake timers; the others need real ones again, since waitFor polls by the clock.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** A list of so many records, which the service hands out page by page with or without their total. */
const pageOf = ({ params }: SeenRequest, total: number, count?: number): FakeReply => {
  const [page, size] = [Number(params.pageNumber), Number(params.pageSize)];
  // Pages count from 1: page 3 of size 10 cuts 20 to 30, which leaves records 21 to 25 of a list
  // of 25. A page past the end is empty, not an error.
  const data = records(range(1, total).slice((page - 1) * size, page * size));
  return { body: { header: { code: 0, count }, data } };
};
const pagesOf = (requests: SeenRequest[]) => requests.map(({ params }) => `${params.pageNumber}x${params.pageSize}`);

/**
 * No collection id is passed, so the hook derives it from the record, as it does on a page.
 */
const open = (resource: Partial<ResourceRecord>) => {
  const page = createScreen();
  const { result } = renderHook(() => useCollectionGrid(resource as ResourceRecord, noStyle), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <page.Screen>{children}</page.Screen>
      </Provider>
    ),
  });
  const ids = () => result.current.resources.map(({ id }) => id);
  // Reads loadMore from the latest render on each call; one kept from an earlier render would
  // still point at the earlier page.
  const scroll = () => act(async () => result.current.loadMore());
  return { result, ids, scroll, page };
};

describe('the full list behind a rail', () => {
  // Without a content type the record's own id counts as the collection id, and "viewAll" selects
  // the list at the container's address.
  const seeAll = { id: 'viewAll', containerExtraData: { containerSeeAllNu: LIST } } as Partial<ResourceRecord>;

  it('has 25 records on three pages, and asks for no fourth', async () => {
    const service = fakeService((request) => pageOf(request, 25, 25));
    const { result, ids, scroll } = open(seeAll);
    expect(result.current.loading).toBe(true);
    for (const length of [10, 20, 25]) {
      await waitFor(() => expect(ids()).toHaveLength(length));
      await scroll();
    }
    // The loop has already scrolled once at the end of the list; neither that scroll nor this one
    // may send a request.
    await scroll();
    expect(pagesOf(service.requests)).toEqual(['1x10', '2x10', '3x10']);
    expect(result.current.hasMore).toBe(false);
  });

  it('keeps what it has when the connection is lost, and goes on without a scroll when it is back', async () => {
    let isDown = false;
    // The flag is read at each request, so a test can take the service down and up again between
    // two pages.
    const service = fakeService((request) => {
      if (isDown) throw new TypeError('Failed to fetch');
      return pageOf(request, 25, 25);
    });
    const { result, ids, scroll } = open(seeAll);
    await waitFor(() => expect(ids()).toHaveLength(10));
    const setOnline = (isInternetReachable: boolean) =>
      act(async () => void store.dispatch(updateInternetReachable({ isInternetReachable })));
    isDown = true;
    await setOnline(false);
    await scroll();
    await waitFor(() => expect(result.current.loading).toBe(false));
    expect(ids()).toHaveLength(10);
    // The first page and the failed second one: the failure isn't repeated while the connection is
    // down.
    expect(service.requests).toHaveLength(2);
    isDown = false;
    // Nothing scrolls from here on, so the next ten records can only come from a request that the
    // hook makes itself. It also leaves the shared store online for the tests that follow.
    await setOnline(true);
    await waitFor(() => expect(ids()).toHaveLength(20));
  });

  it('asks again for a page that the service has refused, and for a whole list when the viewer returns', async () => {
    // Fake timers let a minute out of focus and the pause before the next try pass at once.
    vi.useFakeTimers();
    const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
    let isDown = true;
    const service = fakeService((request) => (isDown ? { status: 503 } : pageOf(request, 25, 25)));
    const { ids, scroll, page } = open(seeAll);
    await wait(0);
    await page.blur();
    await wait(60_000);
    // The first request was refused, and a whole minute out of focus brings no second one.
    expect([ids(), service.requests.length]).toEqual([[], 1]);
    isDown = false;
    await page.focus();
    await wait(0);
    expect(ids()).toHaveLength(10);

    isDown = true;
    await scroll();
    await wait(0);
    isDown = false;
    // The page stays in focus and nobody scrolls: the missing page has to come by itself within
    // these five seconds.
    await wait(5000);
    expect(ids()).toHaveLength(20);
  });
});

describe('a collection', () => {
  /** Its first container carries some records, and says how many its full list has. */
  const collection = (carried: number, total: number, count?: number) =>
    fakeService((request) =>
      request.path === '/list'
        ? pageOf(request, total)
        : {
            body: {
              header: { code: 0 },
              data: [{ id: 'first', cd: records(range(1, carried)), i: [{ count, cu: LIST }] }, { id: 'second' }],
            },
          },
    );

  // The list goes on at page floor(carried / 10) + 1. With 7 carried that is page 1, whose first
  // seven records are repeats to be dropped; with 11 it is page 2, which repeats only record 11. A
  // count equal to what is carried, or no count at all, means that nothing is asked for.
  it.each([
    [10, 25, 25, ['2x10', '3x10']],
    [7, 12, 12, ['1x10', '2x10']],
    [11, 15, 15, ['2x10']],
    [10, 10, 10, []],
    [10, 25, undefined, []],
    // the service promises more than it has
    [10, 20, 500, ['2x10', '3x10']],
    [10, 10, 500, ['2x10']],
  ])('that carries %i of %i records goes on after them', async (carried, total, count, pages) => {
    // The full list itself is served without a count, so only the length of its pages can tell
    // where it ends: after 20 of 20 records an empty third page is needed to find out.
    const service = collection(carried, total, count);
    const { ids, scroll } = open({ id: 'x', contentType: 'sport', sportsCode: 'rugby' });
    await waitFor(() => expect(ids()).toHaveLength(carried));
    // Five scrolls are more than the longest case needs, so a request too many would show up in
    // the pages.
    for (let index = 0; index < 5; index++) await scroll();
    // The sport's code goes into the path, not the record's id "x".
    expect(service.requests[0].path).toBe('/catalog/collection/rugby/containers');
    expect(pagesOf(service.to('/list'))).toEqual(pages);
    // Where no page is asked for, the carried records are all there is to show.
    expect(ids()).toEqual(range(1, pages.length ? total : carried));
  });
});

it.each([
  ['viewAll', '/list', '24'],
  ['rugby', '/catalog/collection/rugby/containers', '10'],
])('fetches the first page of %s for pages without paging', async (collectionsId, path, pageSize) => {
  const service = fakeService((request) => pageOf(request, 3));
  // Picking the hook calls no hook, so it can happen outside a component; the picked one then
  // stays the same across renders.
  const useFirstPage = useCollectionResource(collectionsId);
  const { result } = renderHook(() => useFirstPage({ collectionsId, url: LIST, getCardStyle: noStyle }), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.data?.map(({ id }) => id)).toEqual(range(1, 3)));
  // The hooks are given no page size here, so these are the sizes they fall back on: 24 for a full
  // list, 10 for containers.
  expect(service.requests).toMatchObject([{ path, params: { pageNumber: '1', pageSize } }]);
});

/*
 * Runs useStorefrontPages in the real store against a fake service. The clock is faked as well, so
 * timed work such as retries goes on only as far as wait moves it. The tests cover the first page,
 * the question whether there's more, the size of later pages and the replacement of rails after a
 * new reading of the storefront.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../test/containers';
import { fakeService } from '../../../test/fake-service';
import { APISDKInstance, vantelAPI } from '../../api';
import { injectApiModule, setHnAuthToken, setOvatToken, store, updateStorefrontTabs } from '../../store';
import { type StorefrontTab, useStorefrontPages } from './use-storefront-pages';

// The store is shared by all tests here, so the endpoint and the tokens are set just once, and
// what one test dispatches lasts into the next.
beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ catalogEndpoint: 'https://cp.test' });
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
});
beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * The async variant lets promises settle between timers, and act has React apply the updates that
 * they bring.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const open = (tab: StorefrontTab) =>
  renderHook(() => useStorefrontPages(tab), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });

it('shows the placeholder, not an empty page, until the first page can be had', async () => {
  let isDown = true;
  fakeService(() => {
    // fetch rejects with a TypeError when it gets no connection, so this plays a lost network, not
    // an error reply.
    if (isDown) throw new TypeError('Failed to fetch');
    return { body: { header: { code: 0 }, data: { id: 'home', t: [{ id: 'films', c: [{ id: 'rail' }] }] } } };
  });
  const { result } = open({ id: 'films' });
  await wait(1000);
  expect(result.current).toMatchObject({ containers: [], isFirstPageLoading: true });
  isDown = false;
  // Nothing asks for the page again, so the hook has to retry by itself within this time.
  await wait(2000);
  expect(result.current).toMatchObject({ containers: [{ id: 'rail' }], isFirstPageLoading: false });
});

// One rail fits on a page of five, so loadMore must send nothing. Six need ceil(6 / 5) = 2 pages
// and lead to one request; its 503 doesn't matter here.
it.each([
  [1, false, 0],
  [6, true, 1],
])('of a tab that came with the first page of %i rails has more: %s', async (totalItems, hasMore, requests) => {
  const service = fakeService(() => ({ status: 503 }));
  const pagination = { currentPage: 1, pageSize: 5, totalItems, totalPages: Math.ceil(totalItems / 5) };
  const { result } = open({ id: 'films', containers: [containerOf(['a'])], pagination });
  expect(result.current.hasMore).toBe(hasMore);
  act(() => result.current.loadMore());
  await wait(0);
  expect(service.requests).toHaveLength(requests);
});

it('goes on in pages of the size that the first one had, whatever the window has become since', async () => {
  const service = fakeService(() => ({ status: 503 }));
  // Page 2 must be asked for with the same size of 3, as it begins after the third rail only then.
  // A size of 5 would begin after the fifth and skip two.
  const pagination = { currentPage: 1, pageSize: 3, totalItems: 9, totalPages: 3 };
  const { result } = open({ id: 'films', containers: [containerOf(['a'])], pagination });
  act(() => result.current.loadMore());
  await wait(0);
  expect(service.requests[0].params).toMatchObject({ cPageNumber: '2', cPageSize: '3' });
});

it('shows what a later reading of the storefront brings, as far down as before, once all of it is there', async () => {
  // Goes into the ids together with the page number, so each rail tells when it was served and on
  // which page.
  let names = 'old';
  let isDown = false;
  const service = fakeService(({ params }) => {
    if (isDown) return { status: 503 };
    // Nine items at one a page, so there's still more after page 3.
    const pagination = { start: 0, rows: 1, count: 9 };
    return {
      body: {
        header: { code: 0 },
        data: { id: 'home', t: [{ id: 'films', pagination, c: [{ id: `${names}-${params.cPageNumber}` }] }] },
      },
    };
  });
  // Only readAt changes from one reading to the next, and that alone must make the hook load its
  // pages again.
  const read = (readAt: number) =>
    act(async () => void store.dispatch(updateStorefrontTabs({ storefrontId: 'home', tabs: [], readAt })));
  const { result } = open({ id: 'films' });
  await wait(1000);
  act(() => result.current.loadMore());
  await wait(1000);
  const shown = () => result.current.containers.map(({ id }) => id);
  expect(shown()).toEqual(['old-1', 'old-2']);

  names = 'new';
  // While the new pages can't be had, the old rails must stay on screen.
  isDown = true;
  await read(1);
  await wait(1000);
  expect(shown()).toEqual(['old-1', 'old-2']);
  isDown = false;
  // Both pages that were open must come back, not just the first, so the viewer keeps the place in
  // the list.
  await read(2);
  await wait(1000);
  expect(shown()).toEqual(['new-1', 'new-2']);
  expect(result.current).toMatchObject({ isLoading: false, hasMore: true });
  act(() => result.current.loadMore());
  await wait(1000);
  // Loading goes on after the reloaded pages, with page 3 and not with page 2 again.
  expect([shown().at(-1), service.requests.at(-1)?.params.cPageNumber]).toEqual(['new-3', '3']);
});

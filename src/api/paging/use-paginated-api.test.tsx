import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { usePaginatedApi } from './use-paginated-api';

interface Args {
  pageNumber?: number;
  pageSize?: number;
  id?: string;
  extraParams?: Record<string, unknown>;
  getCardStyle?: () => void;
}
interface Reply {
  header?: { count: number };
  data: string[];
}

afterEach(() => void vi.useRealTimers());

/** Requests that the test answers itself, in the order that it wants. */
function pendingRequests() {
  const requests: { args: Args; resolve: (reply: Reply) => void; reject: (error: Error) => void }[] = [];
  const fetch = (args: Args) => new Promise<Reply>((resolve, reject) => requests.push({ args, resolve, reject }));
  const answer = (index: number, data: string[], count?: number) =>
    act(async () => requests[index].resolve({ data, ...(count !== undefined && { header: { count } }) }));
  return { requests, fetch, answer, args: () => requests.map((request) => request.args) };
}

interface Input {
  params?: Args;
  active?: boolean;
  extraParams?: Record<string, unknown>;
  forceReload?: boolean;
  initialData?: Reply;
}
const render = (fetch: (args: Args) => Promise<Reply>, first: Input = {}) =>
  renderHook(
    ({ params = {}, active, extraParams, forceReload, initialData }: Input) =>
      usePaginatedApi(fetch, params, active, extraParams, forceReload, initialData),
    { initialProps: first },
  );

it('loads page after page until the total is reached, and no page twice', async () => {
  const { fetch, answer, args } = pendingRequests();
  const { result } = render(fetch, { params: { pageSize: 2 } });
  expect(result.current).toMatchObject({ loading: true, pageNumber: 1 });
  await answer(0, ['a', 'b'], 3);
  expect(result.current).toMatchObject({ loading: false, pageNumber: 2, hasMore: true });

  act(() => {
    result.current.loadMore(2);
    result.current.loadMore(2);
  });
  await answer(1, ['c'], 3);
  expect(result.current).toMatchObject({ data: { data: ['a', 'b', 'c'] }, pageNumber: 3, hasMore: false });
  await act(() => result.current.loadMore(3));
  expect(args()).toEqual([{ pageSize: 2 }, { pageSize: 2, pageNumber: 2 }]);
});

it.each<[string, Args, string[], number | undefined, boolean]>([
  ['a page that is not full', { pageSize: 2 }, ['a'], undefined, false],
  ['a full page without a total', { pageSize: 2 }, ['a', 'b'], undefined, true],
  ['an empty page despite its total', {}, [], 9, false],
  ['a later first page', { pageNumber: 3, pageSize: 2 }, ['e', 'f'], 6, false],
  ['a page size that the service chose', {}, ['a', 'b'], 3, true],
])('knows from %s whether there is more', async (_, params, data, count, hasMore) => {
  const { fetch, answer } = pendingRequests();
  const { result } = render(fetch, { params });
  await answer(0, data, count);
  expect(result.current).toMatchObject({ hasMore, pageNumber: (params.pageNumber ?? 1) + 1 });
});

it('asks again for other parameters only, and drops the reply to the former ones', async () => {
  const { fetch, answer, args } = pendingRequests();
  const { result, rerender } = render(fetch, { params: { id: 'a', getCardStyle: () => {} } });
  rerender({ params: { id: 'a', getCardStyle: () => {}, pageSize: undefined } });
  expect(args()).toHaveLength(1);
  rerender({ params: { id: 'b' } });
  await answer(1, ['of b']);
  await answer(0, ['of a']);
  expect(args()[1]).toEqual({ id: 'b' });
  expect(result.current.data?.data).toEqual(['of b']);
});

it('waits for permission, and starts afresh each time that it is given', async () => {
  const { fetch, answer, args } = pendingRequests();
  const { result, rerender } = render(fetch, { active: false });
  expect([args(), result.current.loading]).toEqual([[], false]);
  rerender({ active: true });
  await answer(0, ['a']);
  rerender({ active: false });
  rerender({ active: true });
  expect(args()).toHaveLength(2);
});

it('goes on with the arguments of the last start', async () => {
  const { fetch, answer, args } = pendingRequests();
  const { result } = render(fetch, { active: false, params: { pageSize: 1 }, extraParams: { g: 'x' } });
  act(() => void result.current.doRequest({ id: 'season 1' }));
  act(() => void result.current.doRequest({ id: 'season 2' }));
  await answer(1, ['2.1'], 2);
  await answer(0, ['1.1'], 2);
  act(() => void result.current.loadMore(result.current.pageNumber));
  await answer(2, ['2.2'], 2);
  expect(args()[2]).toEqual({ id: 'season 2', pageSize: 1, pageNumber: 2, extraParams: { g: 'x' } });
  expect(result.current.data?.data).toEqual(['2.1', '2.2']);
});

it('keeps the list when a page fails, tells whoever waits, and asks for the page again', async () => {
  const { requests, fetch, answer, args } = pendingRequests();
  const { result } = render(fetch, { params: { pageSize: 1 } });
  await answer(0, ['a'], 2);
  const error = new Error('no connection');
  await act(async () => {
    const more = result.current.loadMore(2);
    requests[1].reject(error);
    await expect(more).rejects.toBe(error);
  });
  expect(result.current).toMatchObject({ data: { data: ['a'] }, loading: false, error, pageNumber: 2, hasMore: true });
  act(() => void result.current.loadMore(2));
  await answer(2, ['b'], 2);
  expect(result.current).toMatchObject({ data: { data: ['a', 'b'] }, error: undefined });
  expect(args()[2]).toEqual(args()[1]);
});

it('forgets everything when cleared, also what is still on its way', async () => {
  const { fetch, answer } = pendingRequests();
  const { result } = render(fetch);
  act(() => result.current.clear());
  await answer(0, ['late']);
  expect(result.current).toMatchObject({ data: undefined, loading: false, pageNumber: 1 });
});

it('counts a given reply as the first page, unless it must be loaded again', async () => {
  const initialData = { header: { count: 2 }, data: ['a'] };
  const { fetch, answer, args } = pendingRequests();
  const { result } = render(fetch, { initialData });
  expect(result.current).toMatchObject({ data: initialData, pageNumber: 2, hasMore: true });
  act(() => void result.current.loadMore(2));
  await answer(0, ['b'], 2);
  expect(args()).toEqual([{ pageNumber: 2 }]);
  expect(result.current.data?.data).toEqual(['a', 'b']);

  const forced = pendingRequests();
  render(forced.fetch, { initialData, forceReload: true });
  expect(forced.args()).toEqual([{}]);
});

it('goes on with the list that it holds when another one has failed to start, and with the other one when it comes', async () => {
  vi.useFakeTimers();
  const { requests, fetch, answer, args } = pendingRequests();
  const { result } = render(fetch, { active: false, params: { pageSize: 1 } });
  act(() => void result.current.doRequest({ id: 'season 1' }));
  await answer(0, ['1.1'], 3);
  act(() => void result.current.doRequest({ id: 'season 2' }));
  await act(async () => requests[1].reject(new Error('no connection')));
  expect(result.current.data?.data).toEqual(['1.1']);
  act(() => void result.current.loadMore(result.current.pageNumber));
  await answer(2, ['1.2'], 3);
  expect(args()[2]).toMatchObject({ id: 'season 1', pageNumber: 2 });
  expect(result.current.data?.data).toEqual(['1.1', '1.2']);

  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(args()[3]).toEqual({ id: 'season 2', pageSize: 1 });
  await answer(3, ['2.1'], 2);
  act(() => void result.current.loadMore(result.current.pageNumber));
  await answer(4, ['2.2'], 2);
  expect(result.current).toMatchObject({ data: { data: ['2.1', '2.2'] }, hasMore: false });
});

it('starts afresh from another given reply, but not from the same items in a new record', async () => {
  const { fetch, answer, args } = pendingRequests();
  const found = { header: { count: 2 }, data: ['a'] };
  const { result, rerender } = render(fetch, { initialData: found, params: { id: 'a' } });
  act(() => void result.current.loadMore(2));
  await answer(0, ['b'], 2);
  rerender({ initialData: { ...found, data: ['a'] }, params: { id: 'a' } });
  expect(result.current.data?.data).toEqual(['a', 'b']);
  rerender({ initialData: { header: { count: 2 }, data: ['x'] }, params: { id: 'x' } });
  expect(result.current).toMatchObject({ data: { data: ['x'] }, pageNumber: 2, hasMore: true });
  act(() => void result.current.loadMore(2));
  expect(args()).toEqual([
    { id: 'a', pageNumber: 2 },
    { id: 'x', pageNumber: 2 },
  ]);
});

it('has more for as long as it holds fewer items than there are, also when the service gives smaller pages', async () => {
  const { fetch, answer } = pendingRequests();
  const { result } = render(fetch, { params: { pageSize: 100 } });
  await answer(0, ['a', 'b'], 3);
  expect(result.current.hasMore).toBe(true);
  act(() => void result.current.loadMore());
  await answer(1, ['c'], 3);
  expect(result.current.hasMore).toBe(false);
});

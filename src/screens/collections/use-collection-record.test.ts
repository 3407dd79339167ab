import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import { APISDKInstance, vantelAPI } from '../../api';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../../store';
import { useCollectionRecord } from './use-collection-record';

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ storefrontEndpoint: 'https://cp.test', dataStoreEndpoint: 'https://cp.test' });
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
});
afterEach(() => vi.unstubAllGlobals());

const reply = (data: unknown) => ({ body: { header: { code: 0 }, data } });
const open = (id: string, kind: string) =>
  renderHook((asked) => useCollectionRecord(asked.id, asked.kind), { initialProps: { id, kind } });

it('shows the collection that was asked for last, also when an earlier answer comes later', async () => {
  let answer = () => {};
  const slow = new Promise<void>((resolve) => {
    answer = resolve;
  });
  fakeService(async ({ params }) => {
    if (params.ids === 'slow') await slow;
    return reply([{ id: params.ids }]);
  });
  const { result, rerender } = open('slow', 'collection');
  rerender({ id: 'quick', kind: 'collection' });
  await waitFor(() => expect(result.current.data?.id).toBe('quick'));
  await act(async () => answer());
  expect(result.current).toMatchObject({ isLoading: false, data: { id: 'quick' } });
});

it('completes a competition with its content record, and has nothing without it', async () => {
  let hasContent = true;
  fakeService(({ path }) => {
    if (path.endsWith('/list')) return reply([{ id: 'cup', lo: 'rail' }]);
    return hasContent ? reply({ id: 'cup', cty: 'competition', c_lo: 'storefront' }) : { status: 404 };
  });
  const { result } = open('cup', 'competition');
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.data).toMatchObject({ id: 'cup', containerLayout: 'rail', collectionLayout: 'storefront' });
  hasContent = false;
  const other = open('cup', 'competition');
  await waitFor(() => expect(other.result.current.isLoading).toBe(false));
  expect(other.result.current.data).toBeUndefined();
});

it('tells a collection that does not exist from one that cannot be had, which it asks for again', async () => {
  vi.useFakeTimers();
  const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  let isDown = true;
  fakeService(({ params }) => (isDown ? { status: 503 } : reply(params.ids === 'real' ? [{ id: 'real' }] : [])));
  const { result, rerender } = open('real', 'collection');
  await wait(1000);
  expect(result.current).toMatchObject({ isLoading: true, isMissing: false });
  isDown = false;
  await wait(2000);
  expect(result.current).toMatchObject({ isLoading: false, data: { id: 'real' } });
  rerender({ id: 'unreal', kind: 'collection' });
  await wait(0);
  expect(result.current).toMatchObject({ isLoading: false, isMissing: true });
  vi.useRealTimers();
});

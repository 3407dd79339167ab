import { act, render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { secureStorage } from '../platform/secure-storage';
import {
  type Persistence,
  PersistenceGate,
  sensitiveInfo,
  store,
  updateAppConfig,
  updateDynamicTagColors,
  updateProfileAvatars,
  useAppTagColors,
  useContentBadgeMap,
  useFetchProfileAvatars,
} from '.';

describe('sensitive items', () => {
  it('lists every key, also of writes at once', async () => {
    const info = sensitiveInfo('');
    await Promise.all(['a', 'b', 'c'].map((key) => info.setItem(key, `value of ${key}`)));
    await Promise.all([info.removeItem('b'), info.setItem('a', 'new')]);
    expect(JSON.parse((await secureStorage('').getItem('keys')) ?? '')).toEqual(['a', 'c']);
    expect([await info.getItem('a'), await info.getItem('b')]).toEqual(['new', null]);
  });
});

it('the gate opens when the state is back', () => {
  let isRestored = false;
  let changed = () => {};
  const persistence: Persistence = {
    isRestored: () => isRestored,
    subscribe: (listener) => {
      changed = listener;
      return () => {};
    },
    stop: () => {},
  };
  const { container } = render(<PersistenceGate persistence={persistence}>open</PersistenceGate>);
  expect(container.textContent).toBe('');
  isRestored = true;
  act(changed);
  expect(container.textContent).toBe('open');
});

describe('downloads', () => {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const answer = vi.fn<(address: string) => Promise<Response>>();
  const configure = (configs: Record<string, string>) => act(() => store.dispatch(updateAppConfig({ configs })));
  beforeEach(() => {
    answer.mockReset();
    vi.stubGlobal('fetch', answer);
    store.dispatch(updateDynamicTagColors({ dynamicTagColors: undefined, loading: false, error: undefined }));
    store.dispatch(updateProfileAvatars({ config: undefined, loading: false, error: undefined }));
    store.dispatch(updateAppConfig({}));
  });
  afterEach(() => vi.unstubAllGlobals());

  it('fetches the tag colours once, when their address is known', async () => {
    answer.mockResolvedValue(Response.json({ new: { backgroundColor: 'red' } }));
    const { result } = renderHook(useAppTagColors, { wrapper });
    expect(result.current).toMatchObject({ loading: false, error: expect.any(String) });
    configure({ contentTagColorsConfigUrl: 'http://tags' });
    await vi.waitFor(() => expect(result.current.dynamicTagColors).toEqual({ new: { backgroundColor: 'red' } }));
    renderHook(useAppTagColors, { wrapper });
    expect(answer.mock.calls).toEqual([['http://tags']]);
    const resource = { getTags: () => ['New'] } as never;
    const badge = renderHook(() => useContentBadgeMap({ resource, context: 'other' }), { wrapper });
    expect(badge.result.current?.style.backgroundColor).toBe('red');
  });

  it('goes on when a service that was out of reach is back', async () => {
    vi.useFakeTimers();
    answer.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    answer.mockImplementation(async () => Response.json({ icons: [{ id: '1', src: 'one.png' }] }));
    configure({ profileAvatarConfigUrl: 'http://avatars' });
    const { result } = renderHook(useFetchProfileAvatars, { wrapper });
    await act(() => vi.advanceTimersByTimeAsync(1000));
    expect(result.current).toMatchObject({ config: { icons: [] }, loading: false, error: expect.any(String) });
    await act(() => vi.advanceTimersByTimeAsync(2000));
    expect(result.current).toMatchObject({ config: { icons: [{ id: '1' }] }, loading: false, error: undefined });
    vi.useRealTimers();
  });

  it('loses one odd entry, and not the others with it', async () => {
    const file = {
      new: { backgroundColor: 'red', textColor: null },
      old: 'red',
      icons: [{ id: '1', src: 'a' }, { id: 2 }],
    };
    answer.mockImplementation(async () => Response.json(file));
    configure({ contentTagColorsConfigUrl: 'http://tags', profileAvatarConfigUrl: 'http://avatars' });
    const { result } = renderHook(() => [useAppTagColors(), useFetchProfileAvatars()] as const, { wrapper });
    await vi.waitFor(() => expect(result.current[1].config).toEqual({ icons: [{ id: '1', src: 'a' }] }));
    expect(result.current[0].dynamicTagColors).toEqual({ new: { backgroundColor: 'red' } });
  });

  it.each([
    ['a refusal', new Response('', { status: 500 })],
    ['another shape', Response.json({ new: 'red', icons: [{ src: 1 }] })],
    ['no JSON', new Response('<html>')],
  ])('does without on %s', async (_what, response) => {
    answer.mockImplementation(async () => response.clone());
    configure({ contentTagColorsConfigUrl: 'http://tags', profileAvatarConfigUrl: 'http://avatars' });
    const { result } = renderHook(() => [useAppTagColors(), useFetchProfileAvatars()] as const, { wrapper });
    await vi.waitFor(() => expect(result.current.map(({ error }) => Boolean(error))).toEqual([true, true]));
    expect(result.current[0]).toMatchObject({ dynamicTagColors: undefined, loading: false });
    expect(result.current[1]).toMatchObject({ config: { icons: [] }, loading: false });
  });
});

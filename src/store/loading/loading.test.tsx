import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createScreen } from '../../../test/focused-screen';
import { updateInternetReachable } from '../slices';
import { store } from '../store';
import { useLoad } from './use-load';

beforeEach(() => vi.useFakeTimers());
afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  await setOnline(true);
});

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const setOnline = (isInternetReachable: boolean) =>
  act(async () => void store.dispatch(updateInternetReachable({ isInternetReachable })));
const setVisibility = (state: 'visible' | 'hidden') => {
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
  return act(async () => void document.dispatchEvent(new Event('visibilitychange')));
};

type Move = (screen: ReturnType<typeof createScreen>) => Promise<void>;

/** A service that can be switched off, and a screen that asks it for a title. */
function open(first: string | undefined = 'film') {
  const service = { failure: undefined as unknown, requests: 0 };
  const fetchTitle = async (id: string) => {
    service.requests++;
    if (service.failure) throw service.failure;
    return id === 'nothing' ? undefined : `Title of ${id}`;
  };
  const screen = createScreen();
  const load = (id: string) => fetchTitle(id);
  const fail = (failure: unknown = { status: 503 }) => {
    service.failure = failure;
  };
  const show = () =>
    renderHook((id: string | undefined) => useLoad(load, id), { initialProps: first, wrapper: screen.Screen });
  return { service, screen, fail, show };
}

describe('what failed to load', () => {
  it('is asked for again with growing pauses, which begin anew after a success', async () => {
    const { service, fail, show } = open();
    fail();
    const { result } = show();
    const seen: number[] = [];
    for (let second = 0; second < 90; second++) {
      const before = service.requests;
      await wait(1000);
      if (service.requests > before) seen.push(second + 1);
    }
    expect(seen).toEqual([2, 6, 14, 30, 60, 90]);
    expect(result.current).toMatchObject({ data: undefined, isLoading: true, isMissing: false });

    service.failure = undefined;
    await wait(30_000);
    expect(result.current).toMatchObject({ data: 'Title of film', isLoading: false, error: undefined });
    fail();
    await act(async () => result.current.reload());
    const { requests } = service;
    await wait(2000);
    expect(service.requests).toBe(requests + 1);
    expect(result.current.data).toBe('Title of film');
  });

  it.each<[string, Move, Move]>([
    ['the connection is back', () => setOnline(false), () => setOnline(true)],
    ['the viewer returns to the screen', (screen) => screen.blur(), (screen) => screen.focus()],
    ['the viewer returns to the application', () => setVisibility('hidden'), () => setVisibility('visible')],
  ])('waits until %s, and is then asked for at once', async (_, leave, comeBack) => {
    const { service, screen, fail, show } = open();
    fail();
    const { result } = show();
    await wait(0);
    await leave(screen);
    await wait(600_000);
    expect(service.requests).toBe(1);
    service.failure = undefined;
    await comeBack(screen);
    expect(result.current.data).toBe('Title of film');
    expect(service.requests).toBe(2);
  });

  it('isn’t what doesn’t exist', async () => {
    const { service, fail, show } = open('nothing');
    const { result, rerender } = show();
    await wait(0);
    expect(result.current).toMatchObject({ isMissing: true, isLoading: false });
    fail({ status: 404 });
    rerender('unknown');
    expect(result.current).toMatchObject({ isMissing: false, isLoading: true });
    await wait(600_000);
    expect(result.current).toMatchObject({ isMissing: true, isLoading: false });
    expect(service.requests).toBe(2);
  });
});

it('takes over new arguments with their reply only, and drops what comes too late', async () => {
  const answers = new Map<string, (title: string) => void>();
  const load = (id: string) => new Promise<string>((resolve) => answers.set(id, resolve));
  const { result, rerender } = renderHook((id: string | undefined) => useLoad(load, id), {
    initialProps: undefined as string | undefined,
  });
  expect([result.current.isLoading, answers.size]).toEqual([false, 0]);
  const answer = (id: string) => act(async () => answers.get(id)?.(id));
  rerender('first');
  await answer('first');
  rerender('slow');
  rerender('last');
  expect(result.current).toMatchObject({ data: 'first', args: 'first', isLoading: true });
  await answer('last');
  await answer('slow');
  expect(result.current).toMatchObject({ data: 'last', args: 'last', isLoading: false });
});

import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useAwaitedPage } from './use-awaited-page';

const remote = vi.hoisted(() => ({ press: (_event: { eventType: string }) => {} }));
vi.mock('../../platform/focus', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  useRemoteEvents: (handler: typeof remote.press) => {
    remote.press = handler;
  },
}));

it.each([
  ['menu', 1000, true], // leads to another page, which is awaited in its place
  ['select', 1000, true], // comes after the press that has chosen the page
  ['right', 1000, false],
  ['down', 100, true], // is meant for the page already
])('after "%s" %i ms later gives the focus to the page that is shown by then: %s', (eventType, afterMs, isGiven) => {
  vi.useFakeTimers();
  const focusPage = vi.fn();
  const { result, unmount } = renderHook(() => useAwaitedPage(focusPage));
  act(() => result.current.awaitPage());
  vi.advanceTimersByTime(afterMs);
  focusPage.mockClear();
  act(() => remote.press({ eventType }));
  vi.advanceTimersByTime(1000);
  expect(focusPage.mock.calls.length > 0).toBe(isGiven);
  unmount();
  vi.useRealTimers();
});

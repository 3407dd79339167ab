import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useAwaitedPage } from './use-awaited-page';

const remote = vi.hoisted(() => ({ press: (_event: { eventType: string }) => {} }));
vi.mock('../../platform/focus', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  useRemoteEvents: (handler: typeof remote.press) => {
    remote.press = handler;
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each([
  ['menu', true], // leads to another page, which is awaited in its place
  ['select', true], // comes after the press that has chosen the page
  ['right', false],
])('after "%s" gives the focus to the page that is shown by then: %s', (eventType, isGiven) => {
  const focusPage = vi.fn();
  const { result, unmount } = renderHook(() => useAwaitedPage(focusPage));
  result.current.awaitPage();
  remote.press({ eventType });
  vi.advanceTimersByTime(1000);
  expect(focusPage.mock.calls.length > 0).toBe(isGiven);
  unmount();
});

it('asks once more after the page has the focus, which may be sent back in the same moment', () => {
  const focusPage = vi.fn();
  const { result, unmount } = renderHook(() => useAwaitedPage(focusPage));
  result.current.awaitPage();
  vi.advanceTimersByTime(1000);
  focusPage.mockClear();
  result.current.welcomePage();
  vi.advanceTimersByTime(1000);
  expect(focusPage).toHaveBeenCalledTimes(1);
  unmount();
});

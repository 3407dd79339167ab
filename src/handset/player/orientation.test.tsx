/*
 * Checks when closing the player leads back to the previous screen. Locks, navigation and the
 * close callback all write to one list of calls, so a test can compare their order. The window's
 * size is set by hand and time is faked, which lets a test choose whether the screen turns or the
 * wait runs out.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openWindow } from '../../../test/themed';
import * as locks from '../../application';
import { device } from '../../platform/device';
import { usePlayerOrientationOnUpdate } from './use-player-orientation-on-update';

/**
 * Shared by the spies and the navigation below, so it's emptied in place before each test, not
 * replaced.
 */
const calls: string[] = [];
const navigation = {
  isFocused: () => true,
  addListener: () => () => undefined,
  canGoBack: () => true,
  goBack: () => void calls.push('back'),
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as never}>{children}</NavigationContext>
);
const open = () => renderHook(() => usePlayerOrientationOnUpdate(false), { wrapper });
const turn = (width: number, height: number) => act(() => openWindow(width, height));

beforeEach(() => {
  vi.useFakeTimers();
  calls.length = 0;
  vi.spyOn(locks, 'lockToLandscape').mockImplementation(async () => void calls.push('landscape'));
  vi.spyOn(locks, 'lockToPortrait').mockImplementation(async () => void calls.push('portrait'));
  // Each test starts in landscape, unless it opens another window itself.
  openWindow(800, 400);
});
afterEach(() => {
  cleanup(); // it still turns the screen
  vi.useRealTimers();
  // Has to follow the cleanup, whose lock calls should still reach the spies.
  vi.restoreAllMocks();
});

it('goes back as soon as the screen stands upright, and then says so', async () => {
  const { result } = open();
  act(() => result.current.onClosePlayer(true, () => calls.push('closed')));
  expect(calls).toEqual(['landscape', 'portrait']);
  turn(400, 800);
  // Lets callbacks of already settled promises run, since the mocked locks are async.
  await Promise.resolve();
  // Long past the two seconds of waiting: the timer must not add a second 'back'.
  act(() => vi.advanceTimersByTime(5000));
  expect(calls).toEqual(['landscape', 'portrait', 'back', 'closed']);
});

it('waits two seconds for a screen that does not turn', () => {
  const { result } = open();
  act(() => result.current.onClosePlayer());
  // One millisecond short of the limit; the next step reaches it exactly.
  act(() => vi.advanceTimersByTime(1999));
  expect(calls).not.toContain('back');
  act(() => vi.advanceTimersByTime(1));
  expect(calls.filter((call) => call === 'back')).toHaveLength(1);
});

it('goes back at once on a wide screen that a system leaves as it is held', () => {
  // On this API level, with a wide window, closing asks for no portrait lock and waits for no
  // turn.
  vi.spyOn(device, 'apiLevel', 'get').mockReturnValue(36);
  openWindow(1194, 834);
  const { result } = open();
  act(() => result.current.onClosePlayer());
  expect(calls).toEqual(['landscape', 'back']);
});

it('never goes back for a player that may not, or that is gone', () => {
  const { result, unmount } = open();
  // False forbids going back, even when the screen then stands upright.
  act(() => result.current.onClosePlayer(false));
  turn(400, 800);
  // Landscape again, so that the second close has a turn to wait for when the player is unmounted.
  turn(800, 400);
  act(() => result.current.onClosePlayer());
  unmount();
  act(() => vi.advanceTimersByTime(5000));
  expect(calls).not.toContain('back');
  expect(calls.at(-1)).toBe('portrait');
});

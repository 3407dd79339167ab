import { act, renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useHidingBar } from './use-hiding-bar';
import { useShimmerDelay } from './use-shimmer-delay';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const scrolled = (y: number) =>
  ({ nativeEvent: { contentOffset: { x: 0, y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

it.each([
  ['stays until the viewer is well on the way down', [40, 79], false],
  ['leaves there', [40, 79, 80], true],
  ['comes back with the first move up', [400, 397], false],
  ['ignores trembling', [400, 398, 399, 397.5], true],
  ['is there near the top, however fast the viewer was', [400, 50], false],
])('a bar %s', (_, offsets, isHidden) => {
  const { result } = renderHook(useHidingBar);
  for (const y of offsets) act(() => result.current.followScroll(scrolled(y)));
  expect(result.current.isHidden).toBe(isHidden);
});

it('shows a placeholder only for what takes its time, and then long enough to be seen', () => {
  const { result, rerender } = renderHook(({ loading }) => useShimmerDelay(loading), {
    initialProps: { loading: true },
  });
  const wait = (ms: number) => act(() => vi.advanceTimersByTime(ms));
  wait(499);
  rerender({ loading: false });
  wait(1000);
  expect(result.current).toBe(false);
  rerender({ loading: true });
  wait(500);
  expect(result.current).toBe(true);
  wait(100);
  rerender({ loading: false });
  wait(199);
  expect(result.current).toBe(true);
  wait(1);
  expect(result.current).toBe(false);
});

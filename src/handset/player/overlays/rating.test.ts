/*
 * Drives the rating's animation through the player store alone, with faked time and with fades
 * that finish at once. Each fade is noted as 'in' or 'out'.
 */
import { act, renderHook } from '@testing-library/react';
import { Animated } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { playerStore } from '../../../player';
import { useHandleMetaDataAnimation } from './use-handle-meta-data-animation';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('shows the rating once for each start, and anew when something else took its place', () => {
  vi.useFakeTimers();
  const shown: string[] = [];
  vi.spyOn(Animated, 'timing').mockImplementation((_, { toValue }) => {
    const start = (then?: Animated.EndCallback) => {
      const step = toValue ? 'in' : 'out';
      // Opacity and height fade in together, so a repeated step counts once.
      if (shown.at(-1) !== step) shown.push(step);
      then?.({ finished: true });
    };
    return { start } as Animated.CompositeAnimation;
  });
  const set = (state: Partial<ReturnType<typeof playerStore.getState>>) => act(() => playerStore.setState(state));
  renderHook(useHandleMetaDataAnimation);
  set({ playbackState: 'LOADED' });
  set({ playbackState: 'STARTED', playerControlsVisible: false });
  expect(shown).toEqual([]);
  // Just past the first second, which must be exceeded and not merely reached.
  set({ currentPosition: 1001 });
  expect(shown).toEqual(['in']);

  // Four of the five seconds are over when something covers the rating.
  vi.advanceTimersByTime(4000);
  set({ playerControlsDisabled: true });
  expect(shown).toEqual(['in', 'out']);
  set({ playerControlsDisabled: false });
  // The second showing gets its full five seconds, not the one that was left.
  vi.advanceTimersByTime(4999);
  expect(shown).toEqual(['in', 'out', 'in']);
  vi.advanceTimersByTime(1);
  // Shown to its end, it stays away however far playback gets.
  set({ currentPosition: 9000 });
  expect(shown).toEqual(['in', 'out', 'in', 'out']);

  set({ playbackState: 'LOADED' });
  set({ playbackState: 'STARTED' });
  expect(shown.at(-1)).toBe('in');
});

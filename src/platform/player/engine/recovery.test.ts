/*
 * Drives the recovery on a fake clock with a stream whose tries all fail at once.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Recovery } from './recovery';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it('asks again after growing pauses, and gives up only when nothing was left to show for long enough', () => {
  let isEmpty = false;
  const giveUp = vi.fn();
  const tries: number[] = [];
  const begun = Date.now();
  // The network stays away: each try fails at once.
  const retry = () => {
    tries.push((Date.now() - begun) / 1000);
    recovery.failed('still away');
  };
  const recovery: Recovery = new Recovery({ retry, isEmpty: () => isEmpty, giveUp });

  recovery.failed('away');
  vi.advanceTimersByTime(30_000);
  // Pauses of 1, 2, 4, 8 and 8 seconds; the next try would come at 31.
  expect(tries).toEqual([1, 3, 7, 15, 23]);
  expect(giveUp).not.toHaveBeenCalled();
  dispatchEvent(new Event('online'));
  expect(tries.at(-1)).toBe(30);

  recovery.succeeded();
  isEmpty = true;
  // The pending try at 38 s fails and starts the count anew: the one at 61 s finds 23 s gone, past
  // the limit of 20.
  vi.advanceTimersByTime(8000);
  expect(giveUp).not.toHaveBeenCalled();
  vi.advanceTimersByTime(40_000);
  expect(giveUp).toHaveBeenCalledExactlyOnceWith('still away');
});

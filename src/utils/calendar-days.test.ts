import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useToday } from './calendar-days';

it('draws all that speak of today anew at midnight, by one timer for them all', async () => {
  vi.useFakeTimers({ now: new Date(2027, 0, 1, 22) });
  try {
    const readers = [renderHook(useToday), renderHook(useToday)];
    const days = () => readers.map(({ result }) => new Date(result.current).getDate());
    expect([days(), vi.getTimerCount()]).toEqual([[1, 1], 1]);
    await act(() => vi.advanceTimersByTimeAsync(2 * 60 * 60 * 1000));
    expect([days(), vi.getTimerCount()]).toEqual([[2, 2], 1]);
    for (const { unmount } of readers) unmount();
    expect(vi.getTimerCount()).toBe(0);
  } finally {
    vi.useRealTimers();
  }
});

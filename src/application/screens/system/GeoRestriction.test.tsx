/*
 * Mounts the notice with a listener that counts `reloadApp`, then moves the fake clock and the
 * network state to see when it is dispatched.
 */
import { act } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { renderScreen } from '../../../../test/screen';
import { reloadApp, startAppListening, store, updateInternetReachable } from '../../../store';
import { GeoRestriction } from './GeoRestriction';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('has the place looked at again now and then, and at once when the connection is back', async () => {
  const restart = vi.fn();
  startAppListening({ actionCreator: reloadApp, effect: restart });
  renderScreen(<GeoRestriction />);
  // 599 seconds and one more make 600, the shortest pause of the notice.
  await act(() => vi.advanceTimersByTimeAsync(599_000));
  expect(restart).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(restart).toHaveBeenCalledTimes(1);
  // The connection has to be lost first, so that its return is a change.
  for (const isInternetReachable of [false, true]) {
    await act(async () => void store.dispatch(updateInternetReachable({ isInternetReachable })));
  }
  expect(restart).toHaveBeenCalledTimes(2);
});

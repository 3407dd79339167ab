/*
 * Checks when the offline notice calls `onRetry` by itself, as it does in place of a failed start.
 * Each case sets the network state in the real store, mounts the notice and moves a fake clock.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { store, updateInternetReachable } from '../../../store';
import { NoInternetScreen } from './NoInternetScreen';

vi.mock('./ErrorDisplayTemplate', () => ({ ErrorDisplayTemplate: () => null }));

const setReachable = (isInternetReachable: boolean) =>
  act(async () => void store.dispatch(updateInternetReachable({ isInternetReachable })));

/** The notice in place of a start that has failed. */
const failStart = () => {
  const restart = vi.fn();
  const { unmount } = render(
    <Provider store={store}>
      <NoInternetScreen onRetry={restart} />
    </Provider>,
  );
  return { restart, unmount };
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('starts again at once when the connection returns', async () => {
  await setReachable(false);
  const { restart } = failStart();
  // A minute without a connection brings no restart, since `retry` returns early while the network
  // is away.
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(restart).not.toHaveBeenCalled();
  await setReachable(true);
  expect(restart).toHaveBeenCalledTimes(1);
});

it("starts again soon where an answer got lost, and gives a service that doesn't answer some time", async () => {
  await setReachable(true);
  const first = failStart();
  await act(() => vi.advanceTimersByTimeAsync(2_000));
  expect(first.restart).toHaveBeenCalledTimes(1);
  first.unmount();

  // A new mount, yet it waits between nine and ten seconds where the first needed two at most: the
  // length of the pause outlives the component.
  const { restart, unmount } = failStart();
  await act(() => vi.advanceTimersByTimeAsync(9_000));
  expect(restart).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(1_000));
  expect(restart).toHaveBeenCalledTimes(1);
  unmount();

  // A notice that has been taken away must leave no timer behind that still restarts.
  const left = failStart();
  left.unmount();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(left.restart).not.toHaveBeenCalled();
});

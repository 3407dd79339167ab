import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { reloadApp, startAppListening, store, updateInternetReachable } from '../../../store';
import { AppConfigureError } from './AppConfigureError';

vi.mock('./ErrorDisplayTemplate', () => ({ ErrorDisplayTemplate: () => null }));
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('starts again now and then, and at once when the connection is back', async () => {
  const effect = vi.fn();
  startAppListening({ actionCreator: reloadApp, effect });
  const setReachable = (isInternetReachable: boolean) =>
    act(async () => void store.dispatch(updateInternetReachable({ isInternetReachable })));
  render(
    <Provider store={store}>
      <AppConfigureError />
    </Provider>,
  );
  await act(() => vi.advanceTimersByTimeAsync(29_000));
  expect(effect).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(effect).toHaveBeenCalledTimes(1);
  await setReachable(false);
  await setReachable(true);
  expect(effect).toHaveBeenCalledTimes(2);
});

/*
 * Checks when the notice of a failed start asks for a restart, which it does by dispatching
 * `reloadApp`. The template is replaced by a mock that draws nothing, so a press is made by
 * calling the prop it was last given. A listener on the real store counts the restarts, and fake
 * timers stand in for the waiting.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import {
  beginSession,
  forgetSession,
  reloadApp,
  setOvatToken,
  setSelectedProfile,
  setUserAccount,
  startAppListening,
  store,
  updateInternetReachable,
} from '../../../store';
import { AppConfigureError } from './AppConfigureError';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';

vi.mock('./ErrorDisplayTemplate', () => ({ ErrorDisplayTemplate: vi.fn(() => null) }));
const restart = vi.fn();
// Registered once for the whole file, so the count has to be cleared before each test.
startAppListening({ actionCreator: reloadApp, effect: restart });

const change = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(async () => {
    for (const action of actions) store.dispatch(action);
  });
const open = () =>
  render(
    <Provider store={store}>
      <AppConfigureError />
    </Provider>,
  );

beforeEach(() => {
  vi.useFakeTimers();
  restart.mockClear();
});
afterEach(() => {
  forgetSession();
  vi.useRealTimers();
});

it('starts again at a press, now and then, and at once when the connection is back', async () => {
  open();
  vi.mocked(ErrorDisplayTemplate).mock.lastCall?.[0].onPrimaryButtonPress?.();
  expect(restart).toHaveBeenCalledTimes(1);
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  // How many timed restarts fit into ten seconds is left open; the return of the connection is
  // measured against whatever number was reached.
  const restarts = restart.mock.calls.length;
  expect(restarts).toBeGreaterThan(1);
  await change(updateInternetReachable({ isInternetReachable: false }));
  await change(updateInternetReachable({ isInternetReachable: true }));
  expect(restart).toHaveBeenCalledTimes(restarts + 1);
});

it('is over as soon as the session has what it lacked', async () => {
  beginSession({ accessToken: 'a', refreshToken: 'r', expiresIn: 60 });
  open();
  // A profile and a token still leave the session incomplete. The account is the last piece, and
  // the step from incomplete to complete is what restarts.
  await change(setSelectedProfile({ contactID: 'ana' }), setOvatToken({ ovatToken: 'o', ovatExpiresIn: 60_000 }));
  expect(restart).not.toHaveBeenCalled();
  await change(setUserAccount({ accountId: 'a' }));
  expect(restart).toHaveBeenCalledTimes(1);
});

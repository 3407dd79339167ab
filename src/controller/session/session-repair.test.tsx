/*
 * Runs the repair hook on fake timers against a stubbed set-up that at first leaves out the
 * account. The real store decides whether the session is incomplete, so each dispatch in the stub
 * moves the hook towards silence or another try. The store is shared, which is why the session is
 * forgotten after the test.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { beginSession, forgetSession, setOvatToken, setSelectedProfile, setUserAccount, store } from '../../store';
import { appController } from '../app/app-controller';
import { useSessionRepair } from './session-repair';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  forgetSession();
  vi.useRealTimers();
});

it('repeats the set-up of a session until nothing is missing, and never without a session', async () => {
  let isAccountThere = false;
  const setAuthenticatedSession = vi.fn(async () => {
    store.dispatch(setSelectedProfile({ contactID: 'ana' }));
    store.dispatch(setOvatToken({ ovatToken: 'o', ovatExpiresIn: 60_000 }));
    if (isAccountThere) store.dispatch(setUserAccount({ accountId: 'a' }));
  });
  appController.umsController = { setAuthenticatedSession } as never;
  renderHook(useSessionRepair, { wrapper });
  // A minute without a session brings no try, because isIncomplete demands an authenticated user.
  await wait(60_000);
  expect(setAuthenticatedSession).not.toHaveBeenCalled();

  act(() => beginSession({ accessToken: 'a', refreshToken: 'r', expiresIn: 60 }));
  await wait(10_000);
  // The count is noted instead of fixed, as the pauses between tries are not set here.
  const tries = setAuthenticatedSession.mock.calls.length;
  expect(tries).toBeGreaterThan(1);
  isAccountThere = true;
  await wait(60_000);
  // The next try brings the account, nothing is missing any more, and the rest of the minute stays
  // quiet.
  expect(setAuthenticatedSession).toHaveBeenCalledTimes(tries + 1);
});

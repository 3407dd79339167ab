/*
 * Drives the activation code hook with fake timers and a stubbed service, moving the clock in
 * ten-second steps to trigger each request. The first test follows the error message through
 * refusal, lost connection and success; the second checks that requests stop once the store says
 * the viewer is signed in.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setUserType, store } from '../../store';
import { UserType } from '../../types';
import { useCodeExpiry } from './code-expiry';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('says why the service refuses, until it grants the session', async () => {
  const refused = { success: false, errorCode: 'eV2143', errorMessage: 'Too many devices' };
  // One answer per request: a code, a refusal with an error code, a failure without one, and then
  // success for good.
  const requestActivationCode = vi
    .fn<Parameters<typeof useCodeExpiry>[0]['requestActivationCode']>()
    .mockResolvedValueOnce({ success: true, activationCode: '42' })
    .mockResolvedValueOnce(refused)
    .mockResolvedValueOnce({ success: false, errorMessage: 'TypeError: Failed to fetch' })
    .mockResolvedValue({ success: true });
  const ums = { requestActivationCode };
  const { result } = renderHook(() => useCodeExpiry(ums), { wrapper });
  // Covers two requests, the one at the start and the one at ten seconds. The refusal adds its
  // message but leaves the code 42 in place.
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(result.current).toEqual({ activationCode: '42', errorMessage: 'Too many devices' });
  // A lost connection is no news.
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(result.current).toEqual({ activationCode: '42', errorMessage: 'Too many devices' });
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  // The fourth request succeeds, which clears the message.
  expect(result.current.errorMessage).toBeUndefined();
});

it('shows the code and asks again every ten seconds until the viewer is signed in', async () => {
  let codes = 0;
  const requestActivationCode = vi.fn(async () => ({ success: true, activationCode: `code ${++codes}` }));
  const ums = { requestActivationCode };
  const { result } = renderHook(() => useCodeExpiry(ums), { wrapper });
  // Moves no time, but lets the first request's promise settle inside `act`.
  await act(() => vi.advanceTimersByTimeAsync(0));
  expect(result.current.activationCode).toBe('code 1');
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(result.current.activationCode).toBe('code 2');

  // Nothing here puts the user type back, so a test that needs a signed-out viewer has to come
  // before this one.
  act(() => void store.dispatch(setUserType(UserType.Authenticated)));
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  // A minute would have room for six more requests; the count stays at the two made before signing
  // in.
  expect(requestActivationCode).toHaveBeenCalledTimes(2);
});

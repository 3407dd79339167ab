/*
 * Checks which remembered address is offered first, that failing storage doesn't reject, and that
 * typing wins over the offer. The tests share localStorage, so it's emptied before each.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { setPreference } from '../../components';
import { forgetEarlierEmail, keepLastEmail, LAST_USED_EMAIL, PREFERENCE_NAME, readLastEmail } from './last-email';
import { useOfferedEmail } from './use-email-field';

beforeEach(() => localStorage.clear());

it("offers the address of the application's earlier days until the first sign-in, then the last one", async () => {
  expect(await readLastEmail()).toBe('');
  await setPreference(PREFERENCE_NAME, LAST_USED_EMAIL, 'earlier@example.com');
  await keepLastEmail('last@example.com');
  // Both places hold an address now, and the earlier one wins until it's removed.
  expect(await readLastEmail()).toBe('earlier@example.com');
  await forgetEarlierEmail();
  expect(await readLastEmail()).toBe('last@example.com');
});

it('never stands in the way of a sign-in', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const encrypt = vi.spyOn(crypto.subtle, 'encrypt').mockRejectedValue(new Error('No key'));
  // Awaited without a catch: a rejection would fail the test here.
  await keepLastEmail('last@example.com');
  expect(warn).toHaveBeenCalledOnce();
  encrypt.mockRestore();
});

it('offers the last address, but not over one that is being typed', async () => {
  await keepLastEmail('last@example.com');
  const untouched = renderHook(useOfferedEmail).result;
  const typed = renderHook(useOfferedEmail).result;
  // Typing comes before the stored address has been read. Once the untouched field has received
  // it, the typed one must still hold "a".
  act(() => typed.current.typeEmail('a'));
  await waitFor(() => expect(untouched.current.email).toBe('last@example.com'));
  expect(typed.current.email).toBe('a');
});

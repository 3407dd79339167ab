/*
 * Tests the details form's hook in a real store, with only the search for accounts replaced. The
 * table changes one field of a good form at a time and compares the message after typing with the
 * one after the whole form is checked. The other tests cover the cleaning of input, the delayed
 * judgement of a year and the number of searches.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, it, vi } from 'vitest';
import { appController } from '../../controller';
import { localizationSlice } from '../../localization';
import { StoreInitializer, store } from '../../store';
import type { DetailsSignupField, DetailsSignupFields } from './details-rules';
import { useDetailsSignupForm } from './use-details-signup-form';

StoreInitializer({ localization: localizationSlice.reducer }).init();

const YEAR = new Date().getFullYear();
/**
 * Passes every rule and has no account, so a mistake in a row below can only come from the field
 * that the row changes.
 */
const GOOD: DetailsSignupFields = {
  name: 'Anne-Marie',
  lastName: "O'Neil",
  email: 'new@example.com',
  year: '1990',
  gender: 'Female',
  agreedToTerms: true,
  acceptedAdvertising: false,
};
const TAKEN = 'This email address has already been used for a WEXA account.';
const LETTERS = 'Sorry, names can only contain letters, spaces, and hyphens.';
const RANGE = `Sorry, your year of birth must be between ${YEAR - 100} and ${YEAR}`;

const searchAccountWithEmail = vi.fn();
beforeEach(() => {
  searchAccountWithEmail.mockReset().mockImplementation(async (email) => ({ success: email === 'ana@example.com' }));
  appController.umsController = { searchAccountWithEmail } as never;
});

const openForm = (initial?: Partial<DetailsSignupFields>) =>
  renderHook(() => useDetailsSignupForm(initial), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result;

// The last column defaults to the third. They differ where a name breaks two rules: 41 letters and
// a digit are too long and hold a wrong character, so typing shows the first message and the full
// check the last. An email gets no message while it's typed.
it.each<[field: DetailsSignupField, value: string | boolean, whileTyping?: string, onPress?: string]>([
  ['name', 'Zoë', LETTERS],
  ['name', 'Mary Ann’s'],
  ['name', '   ', 'Please enter your first name'],
  ['name', 'a'.repeat(40)],
  ['name', `${'a'.repeat(41)}1`, 'First name must be 40 characters or less.', LETTERS],
  ['lastName', '', 'Please enter your last name'],
  ['year', String(YEAR - 100)],
  ['year', String(YEAR - 101), RANGE],
  ['year', String(YEAR + 1), RANGE],
  ['gender', '', 'Please select your gender'],
  ['agreedToTerms', false, 'Please confirm you have agreed to the house rules.'],
  ['email', 'new@example', undefined, 'Please enter a valid email address'],
  ['email', '', undefined, 'Please enter an email address'],
  ['email', 'ana@example.com', undefined, TAKEN],
])('judges the %s "%s"', async (field, value, whileTyping, onPress = whileTyping) => {
  const form = openForm(GOOD);
  act(() => form.current.updateField(field, value));
  // updateField starts its check without returning a promise, so the message has to be waited for.
  await waitFor(() => expect(form.current.errors[field]).toBe(whileTyping));
  await act(async () => expect((await form.current.validateAllFields()).isValid).toBe(!onPress));
  expect(form.current.errors).toEqual(onPress ? { [field]: onPress } : {});
});

it('waits with a judgement until a year is written out or left, and cleans what is typed', async () => {
  const form = openForm();
  // The letter is dropped, which leaves "198": too short to be judged while typing, but out of
  // range once the field is validated.
  act(() => form.current.updateField('year', '19a8'));
  expect(form.current.fields.year).toBe('198');
  expect(form.current.errors).toEqual({});
  await act(() => form.current.validateField('year'));
  expect(form.current.errors.year).toBe(RANGE);
  act(() => form.current.updateField('email', ' new@example.com '));
  expect(form.current.fields.email).toBe('new@example.com');
});

it('lets nobody wait because the search for accounts fails, and makes none for an address that is wrong', async () => {
  searchAccountWithEmail.mockResolvedValue({ success: false, error: 'no answer' });
  const [good, empty] = [openForm(GOOD), openForm()];
  await act(async () => expect((await good.current.validateAllFields()).isValid).toBe(true));
  expect(searchAccountWithEmail).toHaveBeenCalledOnce();
  await act(async () => expect((await empty.current.validateAllFields()).isValid).toBe(false));
  // Still the one search of the good form: an empty address breaks a rule first and is never
  // looked up.
  expect(searchAccountWithEmail).toHaveBeenCalledOnce();
});

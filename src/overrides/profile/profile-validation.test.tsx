import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { localizationSlice } from '../../localization';
import { StoreInitializer, setProfiles, store } from '../../store';
import type { ProfileRecord } from '../../types';
import type { ProfileField } from './profile-rules';
import { useWEXAProfileValidation } from './use-wexa-profile-validation';

StoreInitializer({ localization: localizationSlice.reducer }).init();

const ben: ProfileRecord = { contactID: 'ben', firstName: 'Ben 2', lastName: 'Ash', gender: 'Male' };
const owner: ProfileRecord = { contactID: 'ana', firstName: 'Ana', main: true };
const good = { firstName: 'Zoe', lastName: '', birthYear: '1990', gender: 'Female' };
const genderValidation = { options: [{ value: 'Female' }, { value: 'Male' }] };

const openForm = (profile?: ProfileRecord, fields: Partial<typeof good> = good) =>
  renderHook(() => useWEXAProfileValidation(profile, fields), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).result;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2027-06-01T12:00:00Z') });
  store.dispatch(setProfiles([owner, ben]));
});
afterEach(() => vi.useRealTimers());

const NAME_CHARACTERS = 'Sorry, names can only contain letters, spaces, and hyphens';
const YEARS = 'Sorry, your year of birth must be between 1927 and 2027';

describe('each change', () => {
  it.each<[ProfileField, string, string | undefined, ProfileRecord?]>([
    ['firstName', '', 'Enter your first name.'],
    ['firstName', '  ', 'Enter your first name.'],
    ['firstName', "Mary-Ann O'Neil", undefined],
    ['firstName', 'R2', NAME_CHARACTERS],
    ['firstName', 'a'.repeat(40), undefined],
    ['firstName', 'a'.repeat(41), 'First name must be 40 characters or less.'],
    ['firstName', ' aNA ', 'A profile with this name already exists'],
    ['firstName', 'Ana', undefined, owner],
    ['firstName', 'Ben 2', undefined, ben],
    ['lastName', '', undefined],
    ['lastName', '', 'Enter your last name.', owner],
    ['lastName', 'X1', NAME_CHARACTERS],
    ['birthYear', '', 'Enter your date of birth.'],
    ['birthYear', '19', undefined],
    ['birthYear', '1926', YEARS],
    ['birthYear', '1927', undefined],
    ['birthYear', '2027', undefined],
    ['birthYear', '2028', YEARS],
    ['gender', '', 'Select your gender.'],
  ])('%s %j', (field, value, message, profile) => {
    const form = openForm(profile);
    act(() => form.current.updateField(field, value));
    expect(form.current.errors[field]).toBe(message);
  });
});

it('takes only digits for the year, and finds a short one once the field is left', () => {
  const form = openForm();
  act(() => form.current.updateField('birthYear', '1a9'));
  expect([form.current.fields.birthYear, form.current.errors.birthYear]).toEqual(['19', undefined]);
  act(() => form.current.validateField('birthYear'));
  expect(form.current.errors.birthYear).toBe(YEARS);
});

it('a save wants a gender of the list and, for children, the shows that they may see', () => {
  const form = openForm(undefined, { ...good, birthYear: '', gender: 'else' });
  const checks = { genderValidation, profileTypeValidation: { isVisible: true, currentProfileType: 'Regular' } };
  act(() => form.current.validateAllFields(checks));
  expect(form.current.errors).toEqual({
    birthYear: 'Please enter your year of birth',
    gender: 'Select your gender.',
    profileType: 'Select shows allowed.',
  });
  expect(form.current.isFormValid(checks)).toBe(false);

  act(() => form.current.resetForm());
  act(() => form.current.updateField('birthYear', '1990'));
  act(() => form.current.updateField('gender', 'Male'));
  const forKids = { genderValidation, profileTypeValidation: { isVisible: true, currentProfileType: 'Kids' } };
  expect([form.current.isFormValid(forKids), form.current.errors.profileType]).toEqual([true, undefined]);
});

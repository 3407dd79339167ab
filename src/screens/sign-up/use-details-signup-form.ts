/*
 * Holds the details form in react-hook-form but leaves the judging to findMistakes. updateField
 * cleans and stores a value and may start a check of that field, while validateAllFields checks
 * the lot. Both checks search for an account only if the address breaks no rule, and both write
 * their messages through show; formState then brings them back, flattened to strings, in the next
 * render.
 */
import { useForm, useWatch } from 'react-hook-form';
import { useText } from '../../localization';
import { EmailValidationResultCode, validateEmail } from '../sign-in/email-check';
import { type DetailsSignupField, type DetailsSignupFields, findMistakes } from './details-rules';

const EMPTY: DetailsSignupFields = {
  name: '',
  lastName: '',
  email: '',
  year: '',
  gender: '',
  agreedToTerms: false,
  acceptedAdvertising: false,
};
const YEAR_LENGTH = 4;

/**
 * Every code but VALID counts as no account, even one that reports an error, so an unsuccessful
 * search doesn't stop the sign-up.
 */
const hasAccount = async (email: string) => (await validateEmail(email)).code === EmailValidationResultCode.VALID;

function clean<Value>(field: DetailsSignupField, value: Value): Value | string {
  if (typeof value !== 'string') return value;
  // Cleaned before updateField counts the length, so "19a8" is three digits and not a finished
  // year.
  if (field === 'year') return value.replace(/\D/g, '');
  return field === 'email' ? value.trim() : value;
}

/** The details of a new viewer with one message for each field that's wrong. */
export function useDetailsSignupForm(initialValues: Partial<DetailsSignupFields> = {}) {
  const text = useText();
  const { control, formState, getValues, setValue, setError, clearErrors, reset } = useForm<DetailsSignupFields>({
    defaultValues: { ...EMPTY, ...initialValues },
  });
  // The watched values are typed as partial; EMPTY fills the gaps, so callers get every field.
  const fields: DetailsSignupFields = { ...EMPTY, ...useWatch({ control }) };
  const messages = formState.errors;
  const errors: Partial<Record<DetailsSignupField, string>> = Object.fromEntries(
    Object.entries(messages).map(([field, { message }]) => [field, message]),
  );

  const show = (field: DetailsSignupField, error?: string) => {
    if (error) setError(field, { message: error });
    else clearErrors(field);
    return { isValid: !error, error };
  };

  /** Shows the first thing that's wrong. */
  const validateField = async (
    field: DetailsSignupField,
    value: string | boolean = getValues(field),
    searchAccount = true,
  ) => {
    // The given value is laid over the stored ones, so it can differ from what the form holds. All
    // fields are checked, but only this one's first message is used.
    const [error] = findMistakes({ ...getValues(), [field]: value }, text)[field] ?? [];
    const isTaken = field === 'email' && !error && searchAccount && (await hasAccount(String(value)));
    return show(field, isTaken ? text('signup.alreadyUsedEmail') : error);
  };

  const updateField = <Field extends DetailsSignupField>(field: Field, given: DetailsSignupFields[Field]) => {
    const value = clean(field, given);
    setValue<DetailsSignupField>(field, value);
    // An address is judged when it's complete, and so is a year.
    if (field === 'email') return;
    // "198" just loses its old message, while "1980" is judged at once. So is an emptied year,
    // which is then reported as required.
    const isUnfinishedYear = field === 'year' && value !== '' && String(value).length < YEAR_LENGTH;
    if (isUnfinishedYear) clearErrors(field);
    else void validateField(field, value);
  };

  /** Shows the last thing that's wrong with each field, and finds out whether the address is taken. */
  const validateAllFields = async () => {
    const { email } = getValues();
    const mistakes = findMistakes(getValues(), text);
    if (!mistakes.email && (await hasAccount(email))) mistakes.email = [text('signup.alreadyUsedEmail')];
    // Cleared only after the search, so the old messages stay up while it runs, and those of
    // corrected fields go away.
    clearErrors();
    const found = Object.entries(mistakes).map(([field, all]) => [field, all.at(-1)] as const);
    for (const [field, error] of found) show(field as DetailsSignupField, error);
    return { isValid: found.length === 0, errors: Object.fromEntries(found) };
  };

  const isFormValid = () => {
    // Advertising may be declined, but everything else must be filled in or ticked. No rules run
    // here, so an address that hasn't been judged yet can pass.
    const { acceptedAdvertising: _, ...needed } = getValues();
    return Object.keys(messages).length === 0 && Object.values(needed).every(Boolean);
  };

  return {
    fields,
    errors,
    updateField,
    validateField,
    validateAllFields,
    isFormValid,
    resetErrorField: (field: DetailsSignupField) => clearErrors(field),
    // Goes back to the default values, which include initialValues.
    resetForm: () => reset(),
  };
}

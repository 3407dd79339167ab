import { useState } from 'react';
import { useAppSelector } from '../../store';
import type { ProfileRecord } from '../../types';
import {
  type FormChecks,
  getFieldErrors,
  getFormErrors,
  type ProfileErrors,
  type ProfileField,
  type ProfileFields,
} from './profile-rules';

const EMPTY: ProfileFields = { firstName: '', lastName: '', birthYear: '', gender: '' };

/** The fields of a profile form with their errors. `profile` is the one being edited, if any. */
export function useWEXAProfileValidation(
  profile: Partial<ProfileRecord> | null | undefined,
  initialFields: Partial<ProfileFields> = {},
) {
  const profiles = useAppSelector(({ user }) => user.profiles);
  const [initial] = useState<ProfileFields>(() => ({ ...EMPTY, ...initialFields }));
  const [fields, setFields] = useState(initial);
  const [errors, setErrors] = useState<ProfileErrors>({});
  const context = { profile: profile ?? undefined, profiles };

  const setError = (field: keyof ProfileErrors, message?: string) =>
    setErrors((current) => ({ ...current, [field]: message }));

  const updateField = (field: ProfileField, text: string) => {
    const value = field === 'birthYear' ? text.replace(/\D/g, '') : text;
    setFields((current) => ({ ...current, [field]: value }));
    // Nobody is told that a year is wrong before it's written out.
    const isUnfinished = field === 'birthYear' && value.length > 0 && value.length < 4;
    setError(field, isUnfinished ? undefined : getFieldErrors(field, value, context)[0]);
  };

  return {
    fields,
    errors,
    updateField,
    validateField: (field: ProfileField) => setError(field, getFieldErrors(field, fields[field], context)[0]),
    validateAllFields: (checks?: FormChecks) => setErrors(getFormErrors(fields, context, checks)),
    isFormValid: (checks?: FormChecks) => Object.keys(getFormErrors(fields, context, checks)).length === 0,
    clearErrorForField: (field: keyof ProfileErrors) => setError(field),
    resetForm: () => {
      setFields(initial);
      setErrors({});
    },
  };
}

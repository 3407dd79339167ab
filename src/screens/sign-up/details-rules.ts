/*
 * Checks the details form with a zod schema and returns the localized messages by field. The
 * schema is built anew for each check, so the messages follow the given text function and the
 * range of years follows the clock. The order of the rules matters, since the form's hook shows
 * either the first or the last message of a field.
 */
import * as z from 'zod/mini';
import type { useText } from '../../localization';

/** What a new viewer tells. */
export interface DetailsSignupFields {
  name: string;
  lastName: string;
  email: string;
  year: string;
  gender: string;
  agreedToTerms: boolean;
  acceptedAdvertising: boolean;
}
export type DetailsSignupField = keyof DetailsSignupFields;

const MAX_NAME_LENGTH = 40;
const MAX_AGE = 100;
/**
 * Takes unaccented letters only: "Mary Ann’s" passes and "Zoë" doesn't.
 */
const NAME = /^[A-Za-z\s\-'’]+$/;

/**
 * Catches "   ", which passes both minLength and NAME. As the last rule it also makes an empty
 * value end with the "required" message, not with the one about characters or the range.
 */
const isWritten = (value: string) => value.trim() !== '';

const createRules = (text: ReturnType<typeof useText>) => {
  const nameRules = (field: 'firstName' | 'lastName') =>
    z
      .string()
      .check(
        z.minLength(1, text(`signup.${field}Required`)),
        z.maxLength(MAX_NAME_LENGTH, text(`signup.${field}.overFlow`)),
        z.regex(NAME, text(`signup.${field}.allowedCharacters`)),
        z.refine(isWritten, text(`signup.${field}Required`)),
      );
  const max = new Date().getFullYear();
  // Both ends count: with a max of 2030, 1930 passes and 1929 doesn't.
  const min = max - MAX_AGE;
  return z.object({
    name: nameRules('firstName'),
    lastName: nameRules('lastName'),
    email: z.string().check(
      z.minLength(1, text('signup.emptyEmail')),
      z.refine((email) => email === '' || z.regexes.email.test(email), text('signup.invalidEmail')),
    ),
    year: z.string().check(
      z.minLength(1, text('signup.birthYearRequired')),
      z.refine(
        (year) => Number(year) >= min && Number(year) <= max,
        text('profile.editAttributeStrings.birthYear.errorString', { min, max }),
      ),
      z.refine(isWritten, text('signup.birthYearRequired')),
    ),
    gender: z.string().check(z.minLength(1, text('signup.GenderRequired'))),
    agreedToTerms: z.boolean().check(z.refine(Boolean, text('signup.acceptTermsRequired'))),
  });
};

/** The messages of all rules that the fields break, by field and in the order of the rules. */
export function findMistakes(
  fields: DetailsSignupFields,
  text: ReturnType<typeof useText>,
): Partial<Record<DetailsSignupField, string[]>> {
  const { error } = createRules(text).safeParse(fields);
  // A field without mistakes has no key in the result.
  return error ? z.flattenError(error).fieldErrors : {};
}

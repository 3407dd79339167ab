/*
 * Checks the results of validatePassword by name, joined in their order, which also exercises the
 * number-to-name half of the enumeration.
 */
import { expect, it } from 'vitest';
import { PasswordValidationResult, validatePassword } from './password-rules';

// "Ä" doesn't count as a capital, nor "*" as a special character.
it.each([
  ['Abcdefg1', 'VALID'],
  ['Abcdefg&', 'VALID'],
  ['abcdefg1', 'MISSING_UPPERCASE'],
  ['Äbcdefg1', 'MISSING_UPPERCASE'],
  ['Abcdefgh*', 'MISSING_NUMBER MISSING_SPECIAL_CHARACTER'],
  ['Ab1', 'LENGTH_TOO_SHORT'],
  ['', 'LENGTH_TOO_SHORT MISSING_UPPERCASE MISSING_NUMBER MISSING_SPECIAL_CHARACTER'],
])('finds in "%s": %s', (password, results) =>
  expect(
    validatePassword(password)
      .map((result) => PasswordValidationResult[result])
      .join(' '),
  ).toBe(results),
);

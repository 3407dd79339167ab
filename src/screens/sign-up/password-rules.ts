/** Both ways round, as other numeric enumerations: from the name to the number and back. */
export const PasswordValidationResult = Object.freeze({
  VALID: 0,
  LENGTH_TOO_SHORT: 1,
  MISSING_UPPERCASE: 2,
  MISSING_NUMBER: 3,
  MISSING_SPECIAL_CHARACTER: 4,
  0: 'VALID',
  1: 'LENGTH_TOO_SHORT',
  2: 'MISSING_UPPERCASE',
  3: 'MISSING_NUMBER',
  4: 'MISSING_SPECIAL_CHARACTER',
} as const);
export type PasswordValidationResult = 0 | 1 | 2 | 3 | 4;

const MIN_LENGTH = 8;
const { VALID, LENGTH_TOO_SHORT, MISSING_UPPERCASE, MISSING_NUMBER, MISSING_SPECIAL_CHARACTER } =
  PasswordValidationResult;

/** Everything that a password lacks, or that it's good. */
export function validatePassword(password: string): PasswordValidationResult[] {
  const missing: PasswordValidationResult[] = [];
  if (password.length < MIN_LENGTH) missing.push(LENGTH_TOO_SHORT);
  if (!/[A-Z]/.test(password)) missing.push(MISSING_UPPERCASE);
  // One of the two is enough.
  if (!/[0-9!@#$%^&]/.test(password)) missing.push(MISSING_NUMBER, MISSING_SPECIAL_CHARACTER);
  return missing.length > 0 ? missing : [VALID];
}

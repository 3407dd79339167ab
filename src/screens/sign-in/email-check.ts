import { appController } from '../../controller';

/** Both ways round, as other numeric enumerations: from the name to the number and back. */
export const EmailValidationResultCode = Object.freeze({
  VALID: 0,
  INVALID_FORMAT: 1,
  API_ERROR: 2,
  ERROR: 3,
  0: 'VALID',
  1: 'INVALID_FORMAT',
  2: 'API_ERROR',
  3: 'ERROR',
} as const);
export type EmailValidationResultCode = 0 | 1 | 2 | 3;

export interface EmailValidationResult {
  code: EmailValidationResultCode;
  isValid: boolean;
  /** What subscriber management said, with API_ERROR only. */
  umsErrorCode?: string;
  umsError?: unknown;
  umsErrorMessage?: string;
}

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const { VALID, INVALID_FORMAT, API_ERROR, ERROR } = EmailValidationResultCode;

/** Whether the text is an e-mail address, and unless told otherwise, whether it has an account. Never rejects. */
export async function validateEmail(email: string, searchAccount = true): Promise<EmailValidationResult> {
  if (!EMAIL.test(email)) return { code: INVALID_FORMAT, isValid: false };
  if (!searchAccount) return { code: VALID, isValid: true };
  try {
    const { success, error, errorCode, errorMessage } = await appController.umsController.searchAccountWithEmail(email);
    if (error || errorMessage) {
      return {
        code: API_ERROR,
        isValid: false,
        umsErrorCode: errorCode,
        umsError: error,
        umsErrorMessage: errorMessage,
      };
    }
    return success ? { code: VALID, isValid: true } : { code: ERROR, isValid: false };
  } catch {
    return { code: ERROR, isValid: false };
  }
}

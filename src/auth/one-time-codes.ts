import type { ConfirmOtpReply, CreateOtpReply, UmsResult } from '../api';
import type { OTPRequestContext } from '../types';

/** Why no code was sent, where there's no text to show. */
export const OtpFailure = Object.freeze({
  IdentifierRequired: 'OTP_IDENTIFIER_REQUIRED',
  UserNotFound: 'OTP_USER_NOT_FOUND',
  CreationFailed: 'OTP_CREATION_FAILED',
  NoAnswer: 'FAILED_TO_CREATE_OTP',
} as const);
export type OtpFailure = (typeof OtpFailure)[keyof typeof OtpFailure];

/** What an edition decides about its codes. The texts are asked for when they're shown. */
export interface OneTimeCodeSettings {
  codeLength: number;
  texts: Record<'emailNotValid' | 'codeMissing' | 'codeNotValid' | 'limitExceeded' | 'otherFailure', () => string>;
  /** The edition's own words for a code of the service, or "". */
  textForServiceCode: (errorCode: string) => string;
}

/** The operations of subscriber management that codes need. */
interface CodeService {
  searchAccountWithEmail(email: string): Promise<UmsResult>;
  createOTP(email: string): Promise<UmsResult & Partial<CreateOtpReply>>;
  confirmOTP(
    otp: string,
    email: string,
    requestContext: OTPRequestContext,
    extraParams?: Record<string, unknown>,
  ): Promise<UmsResult & Partial<ConfirmOtpReply>>;
}
type Created = Awaited<ReturnType<CodeService['createOTP']>>;
type Confirmed = Awaited<ReturnType<CodeService['confirmOTP']>>;

export interface CreateCodeRequest {
  email?: string;
  /** Look for an account of this address first. */
  searchAccountLoopkup?: boolean;
}
export type CreateCodeResult = { success: boolean; error?: string } & Pick<
  Created,
  'currentOTPCount' | 'maxOTPCount' | 'status'
>;

export interface ConfirmCodeRequest {
  otp?: string;
  email: string;
  otpRequestContext: OTPRequestContext;
  /** Travels with the code. */
  extraParams?: Record<string, unknown>;
}
export type ConfirmCodeResult = { success: boolean; error?: string; errorCode?: string } & {
  data?: Pick<
    Confirmed,
    'status' | 'message' | 'refreshToken' | 'contactID' | 'cpCustomerID' | 'isProfileComplete' | 'token'
  >;
} & Pick<Confirmed, 'accountDeviceDetails' | 'cpCustomerID' | 'token'>;

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

const isLastCode = ({ currentOTPCount, maxOTPCount }: Created): boolean =>
  maxOTPCount !== undefined && currentOTPCount !== undefined && Number(currentOTPCount) >= Number(maxOTPCount);

/** What the service itself says; a request that got no answer has an error that isn't for viewers. */
const wordsOf = ({ error }: { error?: unknown }) => (typeof error === 'string' ? error : '');

/**
 * Sends one-time codes and confirms them. Neither operation ever rejects. After the last code that the service allows,
 * one wrong try is enough: more would only prolong the time until it sends codes again.
 */
export function createOneTimeCodes(getService: () => CodeService, settings: OneTimeCodeSettings) {
  const { codeLength, texts, textForServiceCode } = settings;
  const lastCodes = new Map<string, { isSpent: boolean }>();

  const explain = (result: { error?: unknown; errorCode?: string }): string =>
    (result.errorCode && textForServiceCode(result.errorCode)) || wordsOf(result);

  async function createOTP({ email, searchAccountLoopkup = true }: CreateCodeRequest): Promise<CreateCodeResult> {
    if (!email) return { success: false, error: OtpFailure.IdentifierRequired };
    if (!EMAIL.test(email)) return { success: false, error: texts.emailNotValid() };
    try {
      if (searchAccountLoopkup) {
        const { success } = await getService().searchAccountWithEmail(email);
        if (!success) return { success: false, error: OtpFailure.UserNotFound };
      }
      const result = await getService().createOTP(email);
      if (!result.success) return { success: false, error: explain(result) || OtpFailure.CreationFailed };
      if (isLastCode(result)) lastCodes.set(email, { isSpent: lastCodes.get(email)?.isSpent ?? false });
      else lastCodes.delete(email);
      const { currentOTPCount, maxOTPCount, status } = result;
      return { success: true, currentOTPCount, maxOTPCount, status };
    } catch {
      return { success: false, error: OtpFailure.NoAnswer };
    }
  }

  async function confirmOTP(request: ConfirmCodeRequest): Promise<ConfirmCodeResult> {
    const { otp, email, otpRequestContext, extraParams } = request;
    if (!otp) return { success: false, error: texts.codeMissing() };
    if (otp.length !== codeLength) return { success: false, error: texts.codeNotValid() };
    if (lastCodes.get(email)?.isSpent) return { success: false, error: texts.limitExceeded() };
    try {
      const result = await getService().confirmOTP(otp, email, otpRequestContext, extraParams);
      const { status, message, refreshToken, contactID, cpCustomerID, isProfileComplete, token } = result;
      if (result.success) {
        const data = { status, message, refreshToken, contactID, cpCustomerID, isProfileComplete, token };
        return { success: true, data };
      }
      const { errorCode, accountDeviceDetails } = result;
      const lastCode = lastCodes.get(email);
      // With the account's devices comes a right code that found no room for one more.
      if (lastCode && errorCode && !accountDeviceDetails) lastCode.isSpent = true;
      const error = explain(result) || texts.otherFailure();
      return { success: false, error, errorCode, accountDeviceDetails, cpCustomerID, token };
    } catch {
      return { success: false, error: texts.otherFailure() };
    }
  }

  return { createOTP, confirmOTP };
}

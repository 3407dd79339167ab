/*
 * Requests a one-time code for an email address and confirms the code that comes back from the
 * viewer. Unless the code is merely being verified, an accepted confirmation also yields the
 * session's tokens, starts the session and reports a signup or login to analytics.
 */
import { KsAnalyticsInstance } from '../../../analytics';
import { type ConfirmOtpReply, type CreateOtpReply, hasSessionTokens, type SessionTokens } from '../../../api';
import { followSession } from '../../../store';
import { OTPRequestContext } from '../../../types';
import { getDeviceInfo } from '../../../utils';
import type { UmsContext, UmsResult } from '../types';
import { isAccepted, isRefused, noAnswer, refusal } from './replies';
import { startSession } from './session';

export async function createOTP(
  { dispatch, endpoints }: UmsContext,
  email: string,
): Promise<UmsResult & Partial<CreateOtpReply>> {
  const result = await dispatch(endpoints.ev.auth.endpoints.createOTP.initiate({ email }));
  // A refusal by status carries the same message as one in a regular reply.
  const reply = result.data ?? (result.error as CreateOtpReply | undefined);
  if (isAccepted(reply)) {
    const { currentOTPCount, maxOTPCount, status, isUserExist } = reply as CreateOtpReply;
    return { success: true, currentOTPCount, maxOTPCount, status, isUserExist };
  }
  // Without a refusal code there is no reason to quote, so a fixed text stands in.
  return isRefused(reply) ? refusal(reply) : { success: false, error: 'FAILED_TO_CREATE_OTP' };
}

/** The session's tokens travel in a list of named values. */
const tokensOf = ({ params = [] }: ConfirmOtpReply): SessionTokens =>
  Object.fromEntries(params.map(({ paramName, paramValue }) => [paramName, paramValue]));

export async function confirmOTP(
  context: UmsContext,
  otp: string,
  email: string,
  requestContext: OTPRequestContext,
  extraParams?: Record<string, unknown>,
): Promise<UmsResult & Partial<ConfirmOtpReply>> {
  const { dispatch, endpoints } = context;
  // Taken before the first wait, so that a change of session while the device details or the reply
  // are pending keeps this one from starting.
  const isWanted = followSession();
  const deviceDetails = await getDeviceInfo();
  const request = { otp, email, deviceDetails, extraParams };
  const { data, error } = await dispatch(endpoints.ev.auth.endpoints.confirmOTP.initiate(request));
  if (!data) return noAnswer(error);
  if (!isAccepted(data)) {
    // The device limit refuses with the devices that could make room, and with the right to remove one.
    const { accountDeviceDetails, cpCustomerID, token } = data;
    return { ...refusal(data), accountDeviceDetails, cpCustomerID, token };
  }
  if (requestContext !== OTPRequestContext.VERIFY_OTP) {
    const tokens = tokensOf(data);
    // The token check comes first because `startSession` needs the full set. Its answer says only
    // whether the session still stands: one whose profiles failed to load counts as started.
    if (!hasSessionTokens(tokens) || !(await startSession(context, tokens, isWanted))) return { success: false };
    const { userSession } = KsAnalyticsInstance;
    // Not awaited, so the caller's result doesn't wait for analytics.
    void (requestContext === OTPRequestContext.SIGNUP ? userSession.signup() : userSession.login());
  }
  return { success: true, ...data };
}

/*
 * Sends a viewer's e-mail address, password or device details to the service and turns each
 * outcome into a result instead of an exception: a refusal keeps the service's reason, and a
 * missing reply becomes the connection's error. Replies with session tokens are handed to
 * startSession, together with a check taken before the first wait. Signing up ends in the ordinary
 * password login, so both share one way into a session.
 */
import { KsAnalyticsInstance } from '../../../analytics';
import { hasSessionTokens, type SessionReply } from '../../../api';
import { followSession } from '../../../store';
import { getDeviceInfo } from '../../../utils';
import type { UmsContext, UmsResult } from '../types';
import { isAccepted, isRefused, noAnswer, refusal } from './replies';
import { startSession } from './session';

export async function searchAccountWithEmail({ dispatch, endpoints }: UmsContext, email: string): Promise<UmsResult> {
  const { data, error } = await dispatch(endpoints.ev.auth.endpoints.searchAccountV2.initiate({ email }));
  if (isAccepted(data)) return { success: true };
  return isRefused(data) ? refusal(data) : noAnswer(error);
}

/** Answers the service's message, which holds the access token, once the session stands. */
export async function loginWithEmail(
  context: UmsContext,
  email: string,
  password: string,
): Promise<UmsResult & SessionReply> {
  const { dispatch, endpoints } = context;
  // Taken before the first await, so that the check spans the device lookup and the request too;
  // taken later, it would miss a change during them.
  const isWanted = followSession();
  void KsAnalyticsInstance.reportEvent('LOGIN_INITIATED');
  const deviceMessage = await getDeviceInfo();
  const request = { email, contactPassword: password, deviceMessage };
  const { data, error } = await dispatch(endpoints.ev.auth.endpoints.getOAuthAccessTokenv2.initiate(request));
  // The tokens decide here, not the response code: any reply without them counts as a refusal.
  if (!hasSessionTokens(data)) return data ? refusal(data) : noAnswer(error);
  return (await startSession(context, data, isWanted)) ? data : { success: false };
}

export async function signupWithEmail(
  context: UmsContext,
  email: string,
  password: string,
  username?: string,
  extraParams?: Record<string, unknown>,
): Promise<UmsResult & SessionReply> {
  const { dispatch, getState, endpoints } = context;
  // The extra parameters are spread last, so they replace a field of the same name, even the
  // country or isGenerateJWT.
  const request = {
    email,
    customerPassword: password,
    country: getState().geoLocation.country,
    customerUsername: username,
    isGenerateJWT: true,
    ...extraParams,
  };
  const { data, error } = await dispatch(endpoints.ev.profile.endpoints.createUser.initiate(request));
  // Tokens in this reply only prove that the account exists; the session comes from the login's
  // own reply.
  if (hasSessionTokens(data) || isAccepted(data)) return loginWithEmail(context, email, password);
  return data ? { ...data, ...refusal(data) } : noAnswer(error);
}

/**
 * Asks for the code that a television shows. Once the viewer has entered it elsewhere, the same request brings the
 * session, and the television is signed in.
 */
export async function requestActivationCode(context: UmsContext): Promise<UmsResult & { activationCode?: string }> {
  const { dispatch, endpoints } = context;
  const { generateDeviceActivationCode } = endpoints.ev.devicemanagement.endpoints;
  const isWanted = followSession();
  const deviceDetails = await getDeviceInfo();
  const { data, error } = await dispatch(generateDeviceActivationCode.initiate({ deviceDetails }));
  if (!data) return noAnswer(error);
  if (isRefused(data)) return refusal(data);
  if (hasSessionTokens(data)) await startSession(context, data, isWanted);
  // A reply that brings the session need not hold a code, so activationCode can be undefined
  // although success is true.
  return { success: true, activationCode: data.activationCode };
}

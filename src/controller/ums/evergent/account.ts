/*
 * Sends account requests to the service and turns the replies into one result shape. The device,
 * logout and anonymizing requests share a helper that separates no reply, a refusal and the rest;
 * the PIN check and the acceptance of terms judge their replies by rules of their own.
 */
import type { AccountDevicesReply, UmsParam, UmsReply } from '../../../api';
import type { UmsContext, UmsResult } from '../types';
import { isAccepted, isRefused, noAnswer, refusal } from './replies';

/** The service's word beside what it means. */
function withReply<Reply extends UmsReply>({ data, error }: { data?: Reply; error?: unknown }): UmsResult<Reply> {
  if (!data) return noAnswer(error) as UmsResult<Reply>;
  // Only code `0` counts as a refusal, so a reply with any other code, or none, is a success. The
  // refused reply is kept in `data` for callers that need more than its first reason.
  return isRefused(data) ? { ...refusal(data), data } : { success: true, data };
}

export const getAccountDevices = async ({ dispatch, endpoints }: UmsContext): Promise<UmsResult<AccountDevicesReply>> =>
  withReply(await dispatch(endpoints.ev.devicemanagement.endpoints.getAccountDevices.initiate()));

export async function removeDeviceForAccount(
  { dispatch, endpoints }: UmsContext,
  serialNo?: string,
  cpCustomerID?: string,
  token?: string,
): Promise<UmsResult<UmsReply>> {
  const { removeDeviceForAccount: remove } = endpoints.ev.devicemanagement.endpoints;
  return withReply(await dispatch(remove.initiate({ serialNo, cpCustomerID, token })));
}

export const logout = async ({ dispatch, endpoints }: UmsContext): Promise<UmsResult<UmsReply>> =>
  withReply(await dispatch(endpoints.ev.auth.endpoints.logout.initiate()));

export const anonymizeAccount = async (
  { dispatch, endpoints }: UmsContext,
  account: { userToken?: string },
): Promise<UmsResult<UmsReply>> =>
  withReply(await dispatch(endpoints.ev.profile.endpoints.anonymizeAccount.initiate(account)));

export async function verifyParentalPIN({ dispatch, endpoints }: UmsContext, pin: string): Promise<UmsResult> {
  const { validateParentalControlPIN } = endpoints.ev.parentalControl.endpoints;
  const { data, error } = await dispatch(validateParentalControlPIN.initiate({ parentalControlPin: pin }));
  // Success is read from `status` here, not from the response code; any other reply becomes a
  // refusal.
  if (data?.status === 'SUCCESS') return { success: true };
  return data ? refusal(data) : noAnswer(error);
}

export async function setContactTermsConditionsV1(
  { dispatch, endpoints }: UmsContext,
  params: UmsParam[],
): Promise<UmsResult> {
  const { setContactTermsConditionsV1: set } = endpoints.ev.profile.endpoints;
  const { data, error } = await dispatch(set.initiate({ params }));
  if (isAccepted(data)) return { success: true, responseMessage: data };
  // The whole list replaces the single text that `refusal` put in `error`, so it must come after
  // the spread. A refusal without reasons falls through to the last return.
  if (isRefused(data) && data?.failureMessage?.length) return { ...refusal(data), error: data.failureMessage };
  return { success: false, responseMessage: data, error };
}

import type { UmsReply } from '../../../api';
import type { UmsResult } from '../types';

export const isAccepted = (reply?: UmsReply) => reply?.responseCode === '1';
export const isRefused = (reply?: UmsReply) => reply?.responseCode === '0';

/** The result of an operation that the service has refused, with its first reason. */
export function refusal(reply?: UmsReply & { errorMessage?: string }): UmsResult {
  const { errorCode, errorMessage = reply?.errorMessage } = reply?.failureMessage?.[0] ?? {};
  return { success: false, error: errorMessage, errorCode, errorMessage };
}

/** The result of an operation that got no usable answer. */
export function noAnswer(error: unknown): UmsResult {
  const { error: transportText, message } = (error ?? {}) as { error?: string; message?: string };
  return { success: false, error, errorMessage: transportText ?? message };
}

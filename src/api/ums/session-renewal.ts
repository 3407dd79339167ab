import type { ApiFailure } from '../client/types';
import { extractFailureMessage } from './failures';
import type { SessionReply, SessionTokens } from './types';

/** How the service answered a request for new session tokens. */
export interface RenewalResult {
  data?: SessionReply;
  error?: unknown;
}

export const hasSessionTokens = <Reply extends SessionTokens>(
  reply?: Reply,
): reply is Reply & Required<SessionTokens> => Boolean(reply?.accessToken && reply.refreshToken && reply.expiresIn);

/**
 * True when the service itself turned the refresh token down, in a reply of its own. Whatever else comes back, such as a
 * gateway's page or the word of a troubled service, says nothing about the session, which has to be kept.
 */
export function isRenewalRefused({ data, error }: RenewalResult): boolean {
  if (!error) return data !== undefined && !hasSessionTokens(data);
  const { status, data: reply } = error as ApiFailure;
  return (status === 400 || status === 401 || status === 403) && extractFailureMessage(reply) !== null;
}

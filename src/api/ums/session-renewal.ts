import type { ApiFailure } from '../client/types';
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
 * True when the service itself turned the refresh token down. Without a reply, or with one that speaks of a troubled
 * service, the session may still be good and has to be kept.
 */
export function isRenewalRefused({ data, error }: RenewalResult): boolean {
  if (!error) return data !== undefined && !hasSessionTokens(data);
  const { status } = error as ApiFailure;
  return status === 400 || status === 401 || status === 403;
}

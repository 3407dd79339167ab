import type { MutationDefinition } from '@reduxjs/toolkit/query';
import type { ApiEndpointMutation } from '@reduxjs/toolkit/query/react';
import { Mutex } from 'async-mutex';
import {
  catchUpWithPages,
  doLogout,
  followSession,
  isNetworkAvailable,
  keepSession,
  sharedInSession,
  takeRenewalTurn,
} from '../../store';
import { LogoutActionSource, type RootState, UserType } from '../../types';
import { withinTimeLimit } from '../../utils';
import {
  type BaseRequest,
  createBaseRequest,
  noticeLostNetwork,
  REQUEST_TIMEOUT_MS,
  type RequestContext,
} from '../client/base-request';
import { asFailure, gotNoReply } from '../client/failures';
import { createRequestSlice } from '../client/request-slice';
import type { ApiRequest } from '../client/types';
import { NoHeaderAuthGroups, shouldSkipAuthHeaders } from './auth-header-rule';
import { extractFailureMessage, hasSessionExpiredFailure } from './failures';
import { hasSessionTokens, isRenewalRefused } from './session-renewal';
import type { SessionReply } from './types';

type Result = Awaited<ReturnType<BaseRequest>>;

/** One request of an endpoint, kept so that it can be sent again. */
interface Attempt {
  request: ApiRequest;
  context: RequestContext;
  extraOptions: Parameters<BaseRequest>[2];
  skipHeader: boolean;
  /** The access token that it was sent with at first. */
  accessToken?: string;
  isSameSession: () => boolean;
}

/** Longer than any renewal may take: until it's over, the other requests wait for it. */
const RENEWAL_TIME_LIMIT_MS = REQUEST_TIMEOUT_MS + 5_000;
/**
 * A service that has renewed the session accepts the former token only a moment longer. When its answer got lost, the
 * token is therefore sent again soon or not at all.
 */
const LOST_ANSWER_PAUSE_MS = 1500;
const LOST_ANSWER_TIME_LIMIT_MS = 3000;

/** Held while the session is being renewed; every other request waits until it's free. */
const sessionLock = new Mutex();

const sendPlain = createBaseRequest();
const sendSigned = createBaseRequest((headers, { getState }) => {
  const { accessToken } = (getState() as RootState).tokens;
  if (accessToken) headers.set('Authorization', `Bearer ${accessToken}`);
});

const runQuery = async ({ request, context, extraOptions, skipHeader }: Attempt): Promise<Result> =>
  (skipHeader ? sendPlain : sendSigned)(request, context, extraOptions);

function reportSessionEnd({ context, isSameSession }: Attempt, expired: Result) {
  if (!isSameSession()) return;
  const { errorCode, errorMessage } = extractFailureMessage(expired.data) ?? {};
  context.dispatch(doLogout({ source: LogoutActionSource.SessionExpired, errorCode, errorMessage }));
}

/** Sends the request again. A session that is still expired after that is over. */
async function runRetryAndCheckLogout(attempt: Attempt): Promise<Result> {
  const result = await runQuery(attempt);
  if (hasSessionExpiredFailure(result.data)) reportSessionEnd(attempt, result);
  return result;
}

/** After `unreachable` (no reply) and `unknown` (no usable one) the session may still be good. */
export type RenewalOutcome = 'renewed' | 'over' | 'unreachable' | 'unknown';

type StoreAccess = Pick<RequestContext, 'dispatch' | 'getState'>;

/** The endpoint that `setUpAuthEvergentApi` adds. */
type RenewalEndpoint = ApiEndpointMutation<
  MutationDefinition<{ refreshToken: string }, BaseRequest, string, SessionReply>,
  Record<never, never>
>;

async function askForTokens({ dispatch, getState }: StoreAccess): Promise<RenewalOutcome> {
  const { refreshToken } = (getState() as RootState).refresh;
  const endpoints = evergentApi.endpoints as { refreshToken?: RenewalEndpoint };
  if (!refreshToken || !endpoints.refreshToken) return 'over';

  const isSameSession = followSession();
  const result = await dispatch(endpoints.refreshToken.initiate({ refreshToken }));
  // Tokens of a viewer who has signed out meanwhile must not come back.
  if (!isSameSession()) return 'unknown';
  if (hasSessionTokens(result.data)) {
    keepSession(result.data);
    return 'renewed';
  }
  // Another page was quicker, and this one has followed it.
  if ((getState() as RootState).refresh.refreshToken !== refreshToken) return 'renewed';
  if (isRenewalRefused(result)) return 'over';
  return gotNoReply(result.error) ? 'unreachable' : 'unknown';
}

async function askPatiently(access: StoreAccess, isSameSession: () => boolean): Promise<RenewalOutcome> {
  const start = Date.now();
  const outcome = await askForTokens(access);
  if (outcome === 'over' && (await catchUpWithPages())) return askForTokens(access);
  if (outcome !== 'unreachable' || !isNetworkAvailable() || Date.now() - start > LOST_ANSWER_TIME_LIMIT_MS) {
    return outcome;
  }
  await new Promise((done) => setTimeout(done, LOST_ANSWER_PAUSE_MS));
  return isSameSession() ? askForTokens(access) : 'unknown';
}

/**
 * Asks for new session tokens with the stored refresh token, and stores them. That token is good for one renewal: a
 * second request with it would be refused, and end the session. So the open pages of a browser do it one after the
 * other, and whoever hears of new tokens while waiting needs no others.
 */
export const renewSession = sharedInSession(async (access: StoreAccess): Promise<RenewalOutcome> => {
  const isSameSession = followSession();
  const accessToken = () => (access.getState() as RootState).tokens.accessToken;
  const before = accessToken();
  const endTurn = await takeRenewalTurn();
  try {
    if (!isSameSession()) return 'unknown';
    return accessToken() === before ? await askPatiently(access, isSameSession) : 'renewed';
  } finally {
    endTurn();
  }
});

/** Renews the session once for everybody who found it expired, and sends the request again. */
async function handleSessionExpiredAndRetry(attempt: Attempt, expired: Result): Promise<Result> {
  const { context, isSameSession } = attempt;
  const release = await sessionLock.acquire();
  try {
    if (!isSameSession()) return expired;
    const { accessToken } = (context.getState() as RootState).tokens;
    const isRenewedAlready = accessToken && accessToken !== attempt.accessToken;
    const outcome = isRenewedAlready ? 'renewed' : await withinTimeLimit(renewSession(context), RENEWAL_TIME_LIMIT_MS);
    if (outcome === 'over') reportSessionEnd(attempt, expired);
    if (outcome !== 'renewed') return expired;
    // Not awaited here: the others may go on as soon as the request is on its way.
    return runRetryAndCheckLogout(attempt);
  } finally {
    release();
  }
}

const baseEvergentQuery: BaseRequest = async (request, context, extraOptions) => {
  const isRenewal = context.endpoint === NoHeaderAuthGroups.REFRESH_TOKEN;
  const isNotSignedIn = (context.getState() as RootState).user.userType !== UserType.Authenticated;
  const skipHeader = shouldSkipAuthHeaders(context.endpoint, isNotSignedIn);
  const isSameSession = followSession();
  if (!isRenewal) await sessionLock.waitForUnlock();
  // What a viewer asked for who has gone meanwhile would speak for nobody, or for the next one.
  if (!isSameSession()) return asFailure('The session has ended');

  const { accessToken } = (context.getState() as RootState).tokens;
  const attempt: Attempt = { request, context, extraOptions, skipHeader, accessToken, isSameSession };
  const result = await runQuery(attempt);
  if (!isRenewal && hasSessionExpiredFailure(result.data)) return handleSessionExpiredAndRetry(attempt, result);
  noticeLostNetwork(result.error, context);
  return result;
};

/** Requests to the subscriber-management service. */
export const evergentApi = createRequestSlice({
  reducerPath: 'evergentApi',
  baseQuery: baseEvergentQuery,
  endpoints: () => ({}),
});

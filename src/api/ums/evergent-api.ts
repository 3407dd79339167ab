import { Mutex } from 'async-mutex';
import { doLogout, setAccessToken, setRefreshToken } from '../../store';
import { LogoutActionSource, type RootState, UserType } from '../../types';
import {
  type BaseRequest,
  createBaseRequest,
  gotNoReply,
  noticeLostNetwork,
  REQUEST_TIMEOUT_MS,
  type RequestContext,
} from '../client/base-request';
import { createRequestSlice } from '../client/request-slice';
import { withinTimeLimit } from '../client/time-limit';
import type { ApiRequest } from '../client/types';
import type { setUpAuthEvergentApi } from './auth-endpoints';
import { NoHeaderAuthGroups, shouldSkipAuthHeaders } from './auth-header-rule';
import { extractFailureMessage, hasSessionExpiredFailure } from './failures';
import { hasSessionTokens, hasSignedOut, isRenewalRefused } from './session-renewal';

type Result = Awaited<ReturnType<BaseRequest>>;

/** One request of an endpoint, kept so that it can be sent again. */
interface Attempt {
  request: ApiRequest;
  context: RequestContext;
  extraOptions: Parameters<BaseRequest>[2];
  skipHeader: boolean;
}

/** Longer than any request may take, so that a refresh token is never sent a second time while its renewal runs. */
const RENEWAL_TIME_LIMIT_MS = REQUEST_TIMEOUT_MS + 5_000;

/** Held while the session is being renewed; every other request waits until it's free. */
const sessionLock = new Mutex();

const sendPlain = createBaseRequest();
const sendSigned = createBaseRequest((headers, { getState }) => {
  const { accessToken } = (getState() as RootState).tokens;
  if (accessToken) headers.set('Authorization', `Bearer ${accessToken}`);
});

const runQuery = async ({ request, context, extraOptions, skipHeader }: Attempt): Promise<Result> =>
  (skipHeader ? sendPlain : sendSigned)(request, context, extraOptions);

function endSession({ context }: Attempt, expired: Result) {
  const { errorCode, errorMessage } = extractFailureMessage(expired.data) ?? {};
  context.dispatch(doLogout({ source: LogoutActionSource.SessionExpired, errorCode, errorMessage }));
}

/** Sends the request again. A session that is still expired after that is over. */
async function runRetryAndCheckLogout(attempt: Attempt): Promise<Result> {
  const result = await runQuery(attempt);
  if (hasSessionExpiredFailure(result.data)) endSession(attempt, result);
  return result;
}

/** After `unreachable` (no reply) and `unknown` (no usable one) the session may still be good. */
export type RenewalOutcome = 'renewed' | 'over' | 'unreachable' | 'unknown';

/** Asks for new session tokens with the stored refresh token, and stores them. */
export async function renewSession({
  dispatch,
  getState,
}: Pick<RequestContext, 'dispatch' | 'getState'>): Promise<RenewalOutcome> {
  const state = getState() as RootState;
  const { refreshToken } = state.refresh;
  const endpoints = evergentApi.endpoints as Partial<ReturnType<typeof setUpAuthEvergentApi>['endpoints']>;
  if (!refreshToken || !endpoints.refreshToken) return 'over';

  const result = await dispatch(endpoints.refreshToken.initiate({ refreshToken }));
  const now = getState() as RootState;
  // Tokens of a viewer who has signed out meanwhile must not come back.
  if (hasSignedOut(state, now) || now.refresh.refreshToken !== refreshToken) return 'unknown';
  if (isRenewalRefused(result)) return 'over';
  if (!hasSessionTokens(result.data)) return gotNoReply(result.error) ? 'unreachable' : 'unknown';
  const { accessToken, expiresIn, refreshToken: nextRefreshToken } = result.data;
  dispatch(setAccessToken({ accessToken, accessTokenExpiresIn: expiresIn }));
  dispatch(setRefreshToken(nextRefreshToken));
  return 'renewed';
}

/** Renews the session once for everybody who found it expired, and sends the request again. */
async function handleSessionExpiredAndRetry(attempt: Attempt, expired: Result, before: RootState): Promise<Result> {
  const { context } = attempt;
  const release = await sessionLock.acquire();
  try {
    const now = context.getState() as RootState;
    if (hasSignedOut(before, now)) return expired;
    const { accessToken } = now.tokens;
    const isRenewedAlready = accessToken && accessToken !== before.tokens.accessToken;
    const outcome = isRenewedAlready ? 'renewed' : await withinTimeLimit(renewSession(context), RENEWAL_TIME_LIMIT_MS);
    if (outcome === 'over') endSession(attempt, expired);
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
  const attempt: Attempt = { request, context, extraOptions, skipHeader };
  if (!isRenewal) await sessionLock.waitForUnlock();

  const before = context.getState() as RootState;
  const result = await runQuery(attempt);
  if (!isRenewal && hasSessionExpiredFailure(result.data)) return handleSessionExpiredAndRetry(attempt, result, before);
  noticeLostNetwork(result.error, context);
  return result;
};

/** Requests to the subscriber-management service. */
export const evergentApi = createRequestSlice({
  reducerPath: 'evergentApi',
  baseQuery: baseEvergentQuery,
  endpoints: () => ({}),
});

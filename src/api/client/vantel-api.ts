import { followSession } from '../../store';
import type { RootState } from '../../types';
import { getAppStoreType, removeUndefinedAndEmpty } from '../../utils';
import { refreshVantelTokens, replaceRefusedTokens } from '../tokens/refresh-tokens';
import { carriesUserTokens } from './auth-groups';
import { type BaseRequest, createBaseRequest, noticeLostNetwork } from './base-request';
import { asFailure } from './failures';
import { createRequestSlice } from './request-slice';
import type { ApiRequest } from './types';

const send = createBaseRequest((headers, { arg, endpoint, getState }) => {
  const { client, dt } = (arg as ApiRequest).params ?? {};
  if (client) headers.set('X-Client-Id', String(client));
  if (dt) {
    headers.set('X-Device-Type', String(dt));
    headers.set('X-App-Store-Type', getAppStoreType());
  }
  if (!carriesUserTokens(endpoint)) return;
  const { hnAuthToken, ovatToken } = (getState() as RootState).tokens;
  if (hnAuthToken) headers.set('Authorization', `Bearer ${hnAuthToken}`);
  if (ovatToken) headers.set('X-Authorization', ovatToken);
});

/** Sends the request, and once more if the service refused the tokens and there are others to be had. */
const sendWithTokens: BaseRequest = async (request, context, extraOptions) => {
  const isSameSession = followSession();
  const readState = () => {
    const { tokens, user } = context.getState() as RootState;
    return { tokens: `${tokens.hnAuthToken} ${tokens.ovatToken}`, profile: user.selectedProfileId };
  };
  const before = readState();
  const result = await send(request, context, extraOptions);
  if (result.error?.status !== 401) return result;
  await replaceRefusedTokens(context, readState().tokens === before.tokens);
  const now = readState();
  // What one viewer asked for must not be done for the next.
  const isWanted = isSameSession() && now.profile === before.profile;
  return isWanted && now.tokens !== before.tokens ? send(request, context, extraOptions) : result;
};

/** Every reply to a question has a header, or data at least. A reply to a write may be empty. */
const isEnvelope = (reply: unknown) =>
  typeof reply === 'object' && reply !== null && ('header' in reply || 'data' in reply);

const baseVantelQuery: BaseRequest = async (request, context, extraOptions) => {
  const state = context.getState() as RootState;
  const policy = removeUndefinedAndEmpty(state.policy);
  const clientParams = removeUndefinedAndEmpty(state.clientApiParamsConfig)[context.endpoint];
  await refreshVantelTokens(context);
  const params = { ...request.params, ...policy, ...clientParams };
  const sendOnce = carriesUserTokens(context.endpoint) ? sendWithTokens : send;
  const result = await sendOnce({ ...request, params }, context, extraOptions);
  noticeLostNetwork(result.error, context);
  const isRead = !request.method || request.method.toLowerCase() === 'get';
  return isRead && !result.error && !isEnvelope(result.data)
    ? asFailure('The reply has no form that is known')
    : result;
};

/** Requests to the content services. */
export const vantelAPI = createRequestSlice({
  reducerPath: 'vantelAPI',
  baseQuery: baseVantelQuery,
  endpoints: () => ({}),
});

import { type BaseQueryFn, type FetchBaseQueryArgs, fetchBaseQuery } from '@reduxjs/toolkit/query';
import { isNetworkAvailable, showNetworkFailure } from '../../store';
import { gotNoReply } from './failures';
import type { ApiFailure, ApiRequest } from './types';

export const REQUEST_TIMEOUT_MS = 30_000;

export type BaseRequest = BaseQueryFn<ApiRequest, unknown, ApiFailure>;
export type RequestContext = Parameters<BaseRequest>[1];

function withValues(params: ApiRequest['params']) {
  const entries = Object.entries(params ?? {}).filter(([, value]) => value !== undefined && value !== null);
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/** Stands for a reply whose connection was lost before its end. */
const CUT_OFF = Symbol('cut off');

async function readReply(response: Response) {
  let text: string;
  try {
    text = await response.text();
  } catch {
    return CUT_OFF;
  }
  try {
    return text ? JSON.parse(text) : null;
  } catch (error) {
    // The page of a proxy or gateway: its status still tells the caller what happened.
    if (!response.ok) return undefined;
    throw error;
  }
}

/** The function that sends one request record. `prepareHeaders` sees the record as it is sent, and the store. */
export function createBaseRequest(prepareHeaders?: FetchBaseQueryArgs['prepareHeaders']): BaseRequest {
  const send = fetchBaseQuery({ prepareHeaders, responseHandler: readReply, timeout: REQUEST_TIMEOUT_MS });
  return async (request, context, extraOptions) => {
    const result = await send({ ...request, params: withValues(request.params) }, context, extraOptions as object);
    const reply = result.error ? result.error.data : result.data;
    return reply === CUT_OFF ? { error: { status: 'FETCH_ERROR', error: 'The reply was cut off' } } : result;
  };
}

/** Brings up the network notice when a request got no reply and the device is offline. */
export function noticeLostNetwork(error: ApiFailure | undefined, context: Pick<RequestContext, 'dispatch'>) {
  if (gotNoReply(error) && !isNetworkAvailable()) context.dispatch(showNetworkFailure(true));
}

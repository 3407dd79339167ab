import type { RootState } from '../../types';
import { getApiDeviceType, getAppStoreType } from '../../utils';
import { type BaseRequest, createBaseRequest, noticeLostNetwork } from './base-request';
import { apiContext } from './context';
import { createRequestSlice } from './request-slice';

const send = createBaseRequest((headers, { getState }) => {
  const { hnAuthToken } = (getState() as RootState).tokens;
  if (hnAuthToken) headers.set('Authorization', `Bearer ${hnAuthToken}`);
  if (apiContext.xClientId) headers.set('X-Client-Id', apiContext.xClientId);
  headers.set('X-Device-Type', getApiDeviceType());
  headers.set('X-App-Store-Type', getAppStoreType());
});

const baseCommonQuery: BaseRequest = async (request, context, extraOptions) => {
  const result = await send(request, context, extraOptions);
  noticeLostNetwork(result.error, context);
  return result;
};

/** Requests for tokens and for the device's place. */
export const commonApi = createRequestSlice({
  reducerPath: 'commonApi',
  baseQuery: baseCommonQuery,
  endpoints: () => ({}),
});

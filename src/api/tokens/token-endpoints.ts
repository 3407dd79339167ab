import { formEncodedString } from '../../utils';
import { commonApi } from '../client/common-api';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';

export const commonEndpoints = {
  HN_AUTH: { url: '', method: 'post' },
  HN_HNAT: { url: '/platform/access/token', method: 'post' },
} as const satisfies EndpointTable;

export interface PlatformTokenForm {
  grant_type: string;
  client_id: string;
  client_secret: string;
  audience: string;
}

export interface PlatformTokenReply {
  access_token?: string;
  /** Seconds. */
  expires_in?: number;
}

export interface GuestTokenReply {
  token: string;
  /** Seconds. */
  expiry: number;
}

/** Registers the requests for the application's own token and for the token of a viewer without an account. */
export const setUpCommonApi = (oAuthURL = '', guestHnatURL = '') =>
  commonApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getHnAuthToken: build.mutation<PlatformTokenReply, PlatformTokenForm>({
        query: (form) => ({
          url: `${oAuthURL}${commonEndpoints.HN_AUTH.url}`,
          method: commonEndpoints.HN_AUTH.method,
          headers: { 'content-type': 'application/x-www-form-urlencoded' },
          body: formEncodedString({ ...form }),
        }),
      }),
      getHnHnatToken: build.mutation<ContentServiceEnvelope<GuestTokenReply>, { deviceName: string; deviceId: string }>(
        {
          query: (body) => ({
            url: `${guestHnatURL}${commonEndpoints.HN_HNAT.url}`,
            method: commonEndpoints.HN_HNAT.method,
            headers: { 'content-type': 'application/json' },
            body,
          }),
        },
      ),
    }),
  });

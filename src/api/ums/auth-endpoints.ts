import type { DeviceDetails } from '../../types';
import type { ApiFailure, EndpointTable } from '../client/types';
import { NoHeaderAuthGroups } from './auth-header-rule';
import { evergentApi } from './evergent-api';
import { evergentOperation } from './operation';
import { readReplyMessage } from './reply-message';
import { type EvergentAuth, getEvergentRequestPayload } from './request-message';
import type { ConfirmOtpReply, ConfirmOtpRequest, CreateOtpReply, SessionReply, UmsReply } from './types';

const evergentEndpoints = {
  ACCOUNT_EXISTS: { url: '/searchAccountV2', method: 'post' },
  LOGIN_USER: { url: '/getOAuthAccessTokenv2', method: 'post' },
  REFRESH_TOKEN: { url: '/refreshToken', method: 'post' },
  LOGOUT_USER: { url: '/logOutUser', method: 'post' },
  CHECK_CREDENTIALS: { url: '/checkCredentials', method: 'post' },
  CREATE_OTP: { url: '/createOTP', method: 'post' },
  CONFIRM_OTP: { url: '/confirmOTP', method: 'post' },
} as const satisfies EndpointTable;

export interface LoginRequest {
  email: string;
  contactPassword: string;
  deviceMessage: DeviceDetails;
}

/** Registers signing in and out, the renewal of the session and the one-time codes. */
export function setUpAuthEvergentApi(baseUrl: string, channelPartnerID: string, credentials: EvergentAuth) {
  const service = { baseUrl, channelPartnerID, credentials };
  const logout = evergentOperation<UmsReply, void>(
    service,
    evergentEndpoints.LOGOUT_USER,
    'LogOutUserRequestMessage',
    'LogOutUserResponseMessage',
  );
  return evergentApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getOAuthAccessTokenv2: build.mutation<SessionReply, LoginRequest>(
        evergentOperation(
          service,
          evergentEndpoints.LOGIN_USER,
          'GetOAuthAccessTokenv2RequestMessage',
          'GetOAuthAccessTokenv2ResponseMessage',
        ),
      ),
      [NoHeaderAuthGroups.REFRESH_TOKEN]: build.mutation<SessionReply, { refreshToken: string }>(
        evergentOperation(
          service,
          evergentEndpoints.REFRESH_TOKEN,
          'RefreshTokenRequestMessage',
          'RefreshTokenResponseMessage',
        ),
      ),
      searchAccountV2: build.mutation<UmsReply, { email: string }>(
        evergentOperation(
          service,
          evergentEndpoints.ACCOUNT_EXISTS,
          'SearchAccountV2RequestMessage',
          'SearchAccountV2ResponseMessage',
        ),
      ),
      logout: build.mutation<UmsReply, void>(logout),
      [NoHeaderAuthGroups.LOGOUT_USER]: build.mutation<UmsReply, void>(logout),
      checkCredentials: build.mutation<UmsReply, object>(
        evergentOperation(
          service,
          evergentEndpoints.CHECK_CREDENTIALS,
          'CheckCredentialsRequestMessage',
          'CheckCredentialsResponseMessage',
        ),
      ),
      [NoHeaderAuthGroups.CREATE_OTP]: build.mutation<CreateOtpReply, { email: string }>({
        ...evergentOperation(
          service,
          evergentEndpoints.CREATE_OTP,
          'CreateOTPRequestMessage',
          'CreateOTPResponseMessage',
        ),
        // The service refuses this one with an error status; callers read the message inside like any other refusal.
        transformErrorResponse: (failure: ApiFailure): CreateOtpReply =>
          readReplyMessage(
            (failure.data as { CreateOTPResponseMessage?: unknown } | undefined)?.CreateOTPResponseMessage,
          ) ?? {},
      }),
      [NoHeaderAuthGroups.CONFIRM_OTP]: build.mutation<ConfirmOtpReply, ConfirmOtpRequest>(
        evergentOperation(
          service,
          evergentEndpoints.CONFIRM_OTP,
          'ConfirmOTPRequestMessage',
          'ConfirmOTPResponseMessage',
          (_, { extraParams, ...fields }) => ({
            ...extraParams,
            ...getEvergentRequestPayload(channelPartnerID, credentials, fields),
          }),
        ),
      ),
    }),
  });
}

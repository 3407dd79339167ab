/*
 * Fetches the launch configuration and turns it into the application's form, as one mutation on a
 * request slice. The slice starts without endpoints, and `setUpAppConfigApi` has to add the call
 * before it can be used. A call asks the service, records a failed handshake, sorts out errors,
 * then adapts the answer and decrypts it where needed. Failures to adapt or decrypt come back as
 * an `error` result instead of being thrown.
 */
import { fakeBaseQuery } from '@reduxjs/toolkit/query';
import { type ApiFailure, createRequestSlice } from '../../api';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import type { LaunchConfigResult } from '../../types';
import { decryptEncryptedConfigPayload } from './encrypted-answer';
import { adaptConfigResponse, type LaunchConfigResponse, throughProxy } from './launch-answer';
import { askForConfiguration, type SecureHandshakeConfig } from './launch-request';
import { getContentEncryptionAlgorithm } from './session-key';

export const GEO_BLOCKED_ERROR_CODE = 'GEO_BLOCKED';

export interface AppConfigQuery {
  device?: string;
  client?: string;
}

export const appConfigApi = createRequestSlice({
  reducerPath: 'appConfigApi',
  baseQuery: fakeBaseQuery<ApiFailure>(),
  // Empty until the set-up injects the call, since the address is known only then.
  endpoints: () => ({}),
});

const failed = (error: string) => ({ error: { status: 'CUSTOM_ERROR', error } as const });

/**
 * The body of a failed request may be anything, null included, hence the guarded read.
 */
const isGeoBlocked = ({ data }: ApiFailure) =>
  (data as { error_code?: unknown } | null | undefined)?.error_code === GEO_BLOCKED_ERROR_CODE;

/** Points the call at a configuration service; a later set-up takes the place of the earlier. */
export const setUpAppConfigApi = (
  appConfigUrl: string,
  proxyPrefix?: string,
  secureHandshake: SecureHandshakeConfig = { enabled: false },
) =>
  appConfigApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getAppConfig: build.mutation<LaunchConfigResult, AppConfigQuery>({
        queryFn: async ({ device, client }) => {
          const { data, error, sessionKey, handshakeFailure } = await askForConfiguration({
            appConfigUrl: throughProxy(appConfigUrl, proxyPrefix),
            device,
            client,
            secureHandshake,
          });
          // Whoever runs the service wouldn't hear of it otherwise.
          if (handshakeFailure) CrashlyticsSDKInstance.recordError(handshakeFailure);
          // A geo block is reduced to its code as the error text, which callers can compare; other
          // errors pass unchanged.
          if (error) return isGeoBlocked(error) ? failed(GEO_BLOCKED_ERROR_CODE) : { error };
          // Runs only for an encrypted answer, so a missing session key does no harm to a plain
          // one.
          const decryptEncryptedPayload = async (text: string) => {
            if (!sessionKey) throw new Error('Encrypted config response received without a session key');
            return decryptEncryptedConfigPayload(
              text,
              sessionKey,
              getContentEncryptionAlgorithm(secureHandshake.contentEncryption),
            );
          };
          // The `await` inside the block matters: without it a rejected decryption would escape
          // the catch.
          try {
            return {
              data: await adaptConfigResponse(data as LaunchConfigResponse, proxyPrefix, { decryptEncryptedPayload }),
            };
          } catch (failure) {
            // browsers report a wrong authentication tag without a word
            return failed((failure as Error).message || 'Failed to process secure launch config response');
          }
        },
      }),
    }),
  });

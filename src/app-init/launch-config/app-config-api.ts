import { type ApiFailure, createBaseRequest, createRequestSlice } from '../../api';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import type { LaunchConfigResult } from '../../types';
import { getApiDeviceType, getAppStoreType } from '../../utils';
import { adaptConfigResponse, type LaunchConfigResponse, throughProxy } from './launch-answer';
import {
  decryptEncryptedConfigPayload,
  encryptSessionKeyForHeader,
  generateSessionKeyHex,
  getContentEncryptionAlgorithm,
} from './session-key';

export const GEO_BLOCKED_ERROR_CODE = 'GEO_BLOCKED';

const appConfigEndpoints = { APP_CONFIG: { url: '/launch/config', method: 'get' } } as const;

/** How a request asks for an encrypted answer. */
export interface SecureHandshakeConfig {
  enabled: boolean;
  /** The service's public key, or the address where it's found. */
  rsaPublicKeyPem?: string;
  rsaPublicKeyUrl?: string;
  contentEncryption?: string;
}

export interface AppConfigQuery {
  device?: string;
  client?: string;
}

export const appConfigApi = createRequestSlice({
  reducerPath: 'appConfigApi',
  baseQuery: createBaseRequest((headers) => {
    headers.set('X-Device-Type', getApiDeviceType());
    headers.set('X-App-Store-Type', getAppStoreType());
  }),
  endpoints: () => ({}),
});

type Send = (request: { url: string; responseHandler?: 'text' }) => PromiseLike<{ data?: unknown }>;

async function findPublicKey({ rsaPublicKeyPem, rsaPublicKeyUrl }: SecureHandshakeConfig, send: Send): Promise<string> {
  if (rsaPublicKeyPem) return rsaPublicKeyPem;
  if (!rsaPublicKeyUrl) throw new Error('Secure handshake is enabled but no RSA public key source was configured');
  const { data } = await send({ url: rsaPublicKeyUrl, responseHandler: 'text' });
  if (typeof data !== 'string') throw new Error('Failed to fetch RSA public key from config service');
  if (!data.includes('-----BEGIN PUBLIC KEY-----')) {
    throw new Error('RSA public key payload is not a valid PEM document');
  }
  return data;
}

interface Handshake {
  sessionKey?: string;
  /** The session key as the service can read it. */
  header?: string;
}

/** A handshake that fails is left out: a service that allows it then answers in plain text. */
async function shakeHands(config: SecureHandshakeConfig, send: Send): Promise<Handshake> {
  const handshake: Handshake = {};
  try {
    const publicKey = await findPublicKey(config, send);
    handshake.sessionKey = generateSessionKeyHex(config.contentEncryption);
    handshake.header = await encryptSessionKeyForHeader(handshake.sessionKey, publicKey);
  } catch (failure) {
    CrashlyticsSDKInstance.recordError(failure); // whoever runs the service wouldn't hear of it otherwise
  }
  return handshake;
}

const failed = (error: string) => ({ error: { status: 'CUSTOM_ERROR', error } as const });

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
        queryFn: async ({ device, client }, _api, _extra, send) => {
          const { url, method } = appConfigEndpoints.APP_CONFIG;
          const { contentEncryption } = secureHandshake;
          const { sessionKey, header }: Handshake = secureHandshake.enabled
            ? await shakeHands(secureHandshake, (request) => Promise.resolve(send(request)))
            : {};
          const { data, error } = await send({
            url: `${throughProxy(appConfigUrl, proxyPrefix)}${url}`,
            method,
            params: { device, client },
            headers: header ? { 'X-Session-Key': header } : undefined,
          });
          if (error) return isGeoBlocked(error) ? failed(GEO_BLOCKED_ERROR_CODE) : { error };
          const decryptEncryptedPayload = async (text: string) => {
            if (!sessionKey) throw new Error('Encrypted config response received without a session key');
            return decryptEncryptedConfigPayload(text, sessionKey, getContentEncryptionAlgorithm(contentEncryption));
          };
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

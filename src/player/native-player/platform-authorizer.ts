import { device } from '../../platform/device';
import { nativeEvents, requireNativeModule, type Subscription } from '../../platform/native';
import { createError, type PlatformError, PlatformErrorCodes } from '../../platform/player';
import type { UserAuthDelegate } from '../types';
import { facade } from './facade';
import { failureText } from './platform-errors';

interface PlatformAuthorizerModule {
  initWithConfig(settings: object, flag?: boolean, more?: unknown): Promise<unknown>;
  dispose(): Promise<void>;
  isConfigured(): Promise<boolean>;
  ensureAuthorization(): Promise<unknown>;
}
interface TokenReceiver {
  completeUserAuthTokenFetch(id: string, token: string | null, error: PlatformError | null): Promise<void>;
}
interface TokenRequest {
  userAuthCallbackID: string;
}

const MODULE = 'KsZorPlatformAuthorizer';
const noToken = (description: string, context?: string) =>
  createError(PlatformErrorCodes.PLATFORM_SERVICE_USER_ACCESS_TOKEN_FAILURE, description, context);

let delegate: UserAuthDelegate | undefined;
let requests: Subscription | undefined;

const answer = async ({ userAuthCallbackID }: TokenRequest) => {
  let token: string | null = null;
  let error: PlatformError | null = null;
  try {
    if (delegate) token = await delegate.fetchUserAuthorizationToken();
    else error = noToken('No UserAuthDelegate Configured');
  } catch (failure) {
    error = noToken('Unknown Error', failureText(failure));
  }
  // Nobody waits for how the module takes it.
  requireNativeModule<TokenReceiver>(MODULE)
    .completeUserAuthTokenFetch(userAuthCallbackID, token, error)
    .catch(() => {});
};

const service = facade<PlatformAuthorizerModule>(MODULE, [
  'initWithConfig',
  'dispose',
  'isConfigured',
  'ensureAuthorization',
]);

export const platformAuthorizer = {
  ...service,
  initWithConfig: (settings: object, flag = false, more?: unknown) =>
    device.system === 'ios' ? service.initWithConfig(settings) : service.initWithConfig(settings, flag, more),
  /** Without a delegate nobody answers from now on. */
  setUserAuthDelegate: (next?: UserAuthDelegate | null) => {
    delegate = next ?? undefined;
    if (next) requests ??= nativeEvents.addListener('fetchUserAuthorizationToken', answer);
    else {
      requests?.remove();
      requests = undefined;
    }
  },
};

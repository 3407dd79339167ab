import { device } from '../../platform/device';
import { moduleEvents, requireNativeModule, type Subscription } from '../../platform/native';
import { createError, type PlatformError, PlatformErrorCodes, type PlatformSettings } from '../../platform/player';
import type { UserAuthDelegate } from '../types';
import { facade } from './facade';
import { failureText } from './platform-errors';

const MODULE = 'KsZorPlatformAuthorizer';
const noToken = (description: string, context?: string) =>
  createError(PlatformErrorCodes.PLATFORM_SERVICE_USER_ACCESS_TOKEN_FAILURE, description, context);

let delegate: UserAuthDelegate | undefined;
let requests: Subscription | undefined;

const answer = async ({ userAuthCallbackID }: { userAuthCallbackID: string }) => {
  let token: string | null = null;
  let error: PlatformError | null = null;
  try {
    if (delegate) token = await delegate.fetchUserAuthorizationToken();
    else error = noToken('No UserAuthDelegate Configured');
  } catch (failure) {
    error = noToken('Unknown Error', failureText(failure));
  }
  // Nobody waits for how the module takes it.
  requireNativeModule(MODULE)
    .completeUserAuthTokenFetch(userAuthCallbackID, token, error)
    .catch(() => {});
};

const service = facade(MODULE, ['initWithConfig', 'dispose', 'isConfigured', 'ensureAuthorization']);

export const platformAuthorizer = {
  ...service,
  initWithConfig: (settings: PlatformSettings, editionFlag = false, editionData?: unknown) =>
    device.system === 'ios'
      ? service.initWithConfig(settings)
      : service.initWithConfig(settings, editionFlag, editionData),
  /** Without a delegate nobody answers from now on. */
  setUserAuthDelegate: (next?: UserAuthDelegate | null) => {
    delegate = next ?? undefined;
    if (next) requests ??= moduleEvents(MODULE).addListener('fetchUserAuthorizationToken', answer);
    else {
      requests?.remove();
      requests = undefined;
    }
  },
};

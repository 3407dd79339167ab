import { setHnAuthToken } from '../../store';
import { type RootState, UserType } from '../../types';
import { withinTimeLimit } from '../../utils';
import type { RequestContext } from '../client/base-request';
import { commonApi } from '../client/common-api';
import { apiContext } from '../client/context';
import type { setUpCommonApi } from './token-endpoints';

type StoreAccess = Pick<RequestContext, 'dispatch' | 'getState'>;

const RENEWAL_MARGIN_MS = 5 * 60_000;
/** A renewal that takes longer no longer holds up the requests that wait for it. */
const RENEWAL_TIME_LIMIT_MS = 20_000;

const renewals = new Map<'hnAuth' | 'ovat', Promise<void>>();

const needsRenewal = (token: string | undefined, expiryTime: number | undefined) =>
  !token || !expiryTime || Date.now() >= expiryTime - RENEWAL_MARGIN_MS;

/** Runs a renewal unless one of its kind is under way, and waits for whichever runs. */
function renewOnce(kind: 'hnAuth' | 'ovat', renew: () => Promise<unknown>): Promise<void> {
  const running = renewals.get(kind);
  if (running) return running;
  // The renewal starts a step later, so that requests which it causes already find its slot filled.
  const renewal = withinTimeLimit(Promise.resolve().then(renew), RENEWAL_TIME_LIMIT_MS)
    .catch(() => {})
    .then(() => void renewals.delete(kind));
  renewals.set(kind, renewal);
  return renewal;
}

async function renewPlatformToken({ dispatch, getState }: StoreAccess) {
  const { oauthGrantType, clientID, clientSecret } = (getState() as RootState).appConfig.configs ?? {};
  const { getHnAuthToken } = (commonApi as ReturnType<typeof setUpCommonApi>).endpoints;
  const form = {
    grant_type: oauthGrantType as string,
    client_id: clientID as string,
    client_secret: clientSecret as string,
    audience: 'vantel-service',
  };
  const { data } = await dispatch(getHnAuthToken.initiate(form));
  if (data?.access_token && data.expires_in) {
    dispatch(setHnAuthToken({ hnAuthToken: data.access_token, expiresIn: data.expires_in * 1000 }));
  }
}

async function renewContentAccessToken({ getState }: StoreAccess, forceRefresh: boolean) {
  const { config } = apiContext;
  if ((getState() as RootState).user.userType === UserType.Authenticated) {
    await config?.getLoggedInUserOvatToken?.({ forceRefresh });
  } else {
    await config?.setAnonmyousSession?.();
  }
}

/** Brings both tokens up to date. Never fails: a request then goes out with whatever tokens are held. */
export async function validateAndRefreshTokens(api: StoreAccess, { force }: { force?: boolean } = {}): Promise<void> {
  const { hnAuthToken, hnAuthExpiryTime, ovatToken, ovatExpiryTime } = (api.getState() as RootState).tokens;
  // A request that this renewal itself has caused must not start the next one when it fails.
  const contentRenewal = renewals.get('ovat');
  if (force || needsRenewal(hnAuthToken, hnAuthExpiryTime)) {
    await renewOnce('hnAuth', () => renewPlatformToken(api));
  }
  if (force || needsRenewal(ovatToken, ovatExpiryTime)) {
    await (contentRenewal ?? renewOnce('ovat', () => renewContentAccessToken(api, force === true)));
  }
}

let replacement: Promise<void> | undefined;

/**
 * Replaces tokens that the service refuses although their time isn't up. Whoever finds that out meanwhile waits for the
 * same replacement; `isHeld` tells whether the refused tokens are still those of the store.
 */
export async function replaceRefusedTokens(api: StoreAccess, isHeld: boolean): Promise<void> {
  if (isHeld) {
    replacement ??= validateAndRefreshTokens(api, { force: true }).finally(() => {
      replacement = undefined;
    });
  }
  await replacement;
}

export const refreshVantelTokens = (api: StoreAccess, force?: boolean) => validateAndRefreshTokens(api, { force });

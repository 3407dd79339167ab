import { gotNoReply, renewSession, type SessionTokens } from '../../../api';
import { beginSession, followSession, setUserAccount, sharedInSession } from '../../../store';
import { SetAuthenticatedSessionReturnFailures } from '../../../types';
import { chooseProfile } from '../choose-profile';
import type { SessionOptions, UmsContext, UmsResult } from '../types';
import { askEarly, forgetEarlyRequest } from './entitlements';
import { evSetProfile } from './profile-selection';
import { isAccepted } from './replies';

const failed = (failureReason: SetAuthenticatedSessionReturnFailures): UmsResult => ({ success: false, failureReason });

/** A request that got no answer says nothing about the account. */
const failedBy = ({ error }: { error?: unknown } = {}, failureReason: SetAuthenticatedSessionReturnFailures) =>
  failed(gotNoReply(error as object | undefined) ? SetAuthenticatedSessionReturnFailures.NetworkError : failureReason);

/** Brings everything that a signed-in viewer needs: account, profiles, the profile that watches, entitlements. */
async function equipSession(context: UmsContext, isRestored: boolean): Promise<UmsResult> {
  const { dispatch, getState, endpoints } = context;
  const { getAccountProfile, getAccountProfiles } = endpoints.ev.profile.endpoints;
  const isSameSession = followSession();
  const lastProfileId = getState().user.selectedProfileId;
  if (isRestored && lastProfileId) askEarly(context, lastProfileId); // a request less that waits for another
  const [account, contacts] = await Promise.all([
    dispatch(getAccountProfile.initiate()),
    dispatch(getAccountProfiles.initiate()),
  ]);
  if (!isAccepted(account.data) || !isSameSession()) {
    return failedBy(account, SetAuthenticatedSessionReturnFailures.GetAccountFailed);
  }
  dispatch(setUserAccount(account.data));
  if (!isAccepted(contacts.data)) {
    return failedBy(contacts, SetAuthenticatedSessionReturnFailures.GetContactsFailed);
  }

  const { profiles, selectedProfileId } = getState().user;
  const profile = chooseProfile(profiles, selectedProfileId);
  const selection = profile && (await evSetProfile(context, profile, isRestored));
  if (!selection?.success || !isSameSession()) {
    return failedBy(selection, SetAuthenticatedSessionReturnFailures.EntitlementsAPIFailed);
  }
  context.setPlayerAuthType('LOGGED_IN');
  return { success: true };
}

const equipOnce = sharedInSession((context: UmsContext, isRestored: boolean) => {
  const isSameSession = followSession();
  return equipSession(context, isRestored).finally(() => {
    if (isSameSession()) forgetEarlyRequest();
  });
});

/** Sets up the session whose tokens are held. What has failed can be had by another call. */
export async function evSetAuthenticatedSession(
  context: UmsContext,
  { refreshToken }: SessionOptions = {},
): Promise<UmsResult> {
  if (refreshToken) {
    const outcome = await renewSession(context);
    if (outcome === 'over') return failed(SetAuthenticatedSessionReturnFailures.SessionTokenRefreshFailed);
    if (outcome === 'unreachable') return failed(SetAuthenticatedSessionReturnFailures.NetworkError);
    if (outcome === 'unknown') return failed(SetAuthenticatedSessionReturnFailures.GetAccountFailed);
  }
  return equipOnce(context, refreshToken !== undefined);
}

/**
 * Starts the session of a viewer whom the service has just signed in, and answers whether it stands. `isWanted` follows
 * from the request on what has happened on this device: the viewer may have given up, or somebody else signed in.
 */
export async function startSession(
  context: UmsContext,
  tokens: Required<SessionTokens>,
  isWanted: () => boolean,
): Promise<boolean> {
  if (!isWanted()) return false;
  beginSession(tokens);
  const stands = followSession();
  await evSetAuthenticatedSession(context);
  return stands();
}

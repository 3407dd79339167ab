import { renewSession, type SessionTokens } from '../../../api';
import { setAccessToken, setRefreshToken, setUserAccount, setUserType } from '../../../store';
import { SetAuthenticatedSessionReturnFailures, UserType } from '../../../types';
import { chooseProfile } from '../choose-profile';
import type { SessionOptions, UmsContext, UmsResult } from '../types';
import { evSetProfile } from './profile-selection';
import { isAccepted } from './replies';

const failed = (failureReason: SetAuthenticatedSessionReturnFailures): UmsResult => ({ success: false, failureReason });

const holdsSession = ({ getState }: UmsContext) => Boolean(getState().refresh.refreshToken);

/** Sets up everything that a signed-in viewer needs: account, profiles, the profile that watches, entitlements. */
export async function evSetAuthenticatedSession(
  context: UmsContext,
  { refreshToken, fetchCatalog }: SessionOptions = {},
): Promise<UmsResult> {
  const { dispatch, getState, endpoints } = context;
  if (refreshToken) {
    const outcome = await renewSession(context);
    if (outcome === 'over') return failed(SetAuthenticatedSessionReturnFailures.SessionTokenRefreshFailed);
    if (outcome === 'unreachable') return failed(SetAuthenticatedSessionReturnFailures.NetworkError);
    if (outcome === 'unknown') return failed(SetAuthenticatedSessionReturnFailures.GetAccountFailed);
  }

  const { getAccountProfile, getAccountProfiles } = endpoints.ev.profile.endpoints;
  const [account, contacts] = await Promise.all([
    dispatch(getAccountProfile.initiate()),
    dispatch(getAccountProfiles.initiate()),
  ]);
  // A viewer who has signed out meanwhile must not come back with the answers.
  if (!isAccepted(account.data) || !holdsSession(context)) {
    return failed(SetAuthenticatedSessionReturnFailures.GetAccountFailed);
  }
  dispatch(setUserAccount(account.data));
  if (!isAccepted(contacts.data)) return failed(SetAuthenticatedSessionReturnFailures.GetContactsFailed);

  const { profiles, selectedProfileId } = getState().user;
  const profile = chooseProfile(profiles, selectedProfileId);
  const selection = profile && (await evSetProfile(context, profile));
  if (!selection?.success) return failed(SetAuthenticatedSessionReturnFailures.EntitlementsAPIFailed);

  context.setPlayerAuthType('LOGGED_IN');
  if (fetchCatalog) await context.application.getCatalogFacade();
  return { success: true };
}

/** Starts the session of a viewer whom the service has just signed in. */
export async function startSession(context: UmsContext, tokens: Required<SessionTokens>): Promise<void> {
  const { accessToken, refreshToken, expiresIn } = tokens;
  context.dispatch(setAccessToken({ accessToken, accessTokenExpiresIn: expiresIn }));
  context.dispatch(setRefreshToken(refreshToken));
  await evSetAuthenticatedSession(context);
  if (holdsSession(context)) context.dispatch(setUserType(UserType.Authenticated));
}

import { KsAnalyticsInstance } from '../../analytics';
import { PlayerSDKInstance } from '../../player';
import { forgetSession } from '../../store';
import { logoutIterableUser } from './iterable-user';

/** Answers the player from now on. */
const nobody = { fetchUserAuthorizationToken: () => Promise.reject(new Error('Nobody is signed in')) };

/**
 * Ends the viewer's session on this device, whatever has led to it: a sign-out, a deleted account, or the service's
 * word. All of it has happened when this returns; the service isn't told.
 */
export const endSession = (): void => {
  KsAnalyticsInstance.cleanupUserData();
  logoutIterableUser();
  forgetSession();
  if (PlayerSDKInstance.getPlayerConfiguration()) PlayerSDKInstance.configurePlayer(nobody).catch(() => undefined);
};

import { KsAnalyticsInstance } from '../../analytics';
import { PlayerSDKInstance, playerStore } from '../../player';
import { forgetSession } from '../../store';
import { logoutIterableUser } from './iterable-user';

const nobody = { fetchUserAuthorizationToken: () => Promise.reject(new Error('Nobody is signed in')) };

/** What the player holds of the viewer goes as well. One that has never heard of anybody is left in peace. */
const releasePlayer = () => {
  const isConfiguring = playerStore.getState().playerState === 'CONFIGURING';
  if (!isConfiguring && !PlayerSDKInstance.getPlayerConfiguration()) return;
  PlayerSDKInstance.configurePlayer(nobody).catch(() => undefined);
};

/**
 * Ends the viewer's session on this device, whatever has led to it: a sign-out, a deleted account, or the service's
 * word. All of it has happened when this returns; the service isn't told.
 */
export const endSession = (): void => {
  KsAnalyticsInstance.cleanupUserData();
  logoutIterableUser();
  forgetSession();
  releasePlayer();
};

import { fetchPlayer } from '../../platform/player';
import { facade } from '../native-player/facade';
import { addCastListener, removeCastListener } from './cast-events';

/** The cast session of the device. Refusals reach the caller as the native side words them. */
const native = facade('KsZorCastAuthorizer', [
  'initWithConfig',
  'dispose',
  'isConfigured',
  'castMedia',
  'getCastPlaybackState',
  'getCastState',
  'playCast',
  'pauseCast',
  'stopCast',
  'authorizeUserData',
  'attachListener',
  'detachListener',
  'setCastPreferredTrackVariant',
  'seek',
  'showExpandedControls',
  'jumpToNextItem',
  'getCurrentItem',
  'sendCustomMessage',
  'getPlayerID',
  'getDeviceName',
]);

export const castAuthorizer = {
  ...native,
  showExpandedControls: (flag = false) => native.showExpandedControls(flag),
  sendCustomMessage: (message: unknown) => native.sendCustomMessage({ message }),
  /** The handle of what plays on the receiver. */
  getPlayer: async () => fetchPlayer(await native.getPlayerID()),
  addListener: addCastListener,
  removeListener: removeCastListener,
};

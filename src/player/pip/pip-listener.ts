import { device } from '../../platform/device';
import type { PictureInPictureListener } from '../../platform/player';
import { playerStore } from '../store/player-store';

/** What the player itself reports of the small window. */
export const PIPListenerIOS = (): PictureInPictureListener => {
  const { setIsInPiPMode } = playerStore.getState();
  const leave = () => setIsInPiPMode(false);
  return {
    onPictureInPictureStarted: () => setIsInPiPMode(true),
    onPictureInPictureEnded: leave,
    onPictureInPictureFailed: leave,
    onPictureInPictureStopped: leave,
  };
};

/** On Android the application's own module reports it. */
export const PIPListener = (): PictureInPictureListener => (device.system === 'ios' ? PIPListenerIOS() : {});

import { LateSpinner } from '../../application';
import { usePlayerStore } from '../../player';

const STATES_WITH_PICTURE: readonly string[] = ['STARTED', 'PAUSED'];

/** Tells that a film has stopped for want of data. While the play button is there, its place does. */
export function WaitingSign() {
  const isWaiting = usePlayerStore(
    ({ bufferingState, playbackState, playerControlsVisible, playerControlLockState, isPlaybackEnded }) =>
      bufferingState === 'ACTIVE' &&
      STATES_WITH_PICTURE.includes(playbackState) &&
      (!playerControlsVisible || playerControlLockState) &&
      !isPlaybackEnded,
  );
  return isWaiting && <LateSpinner />;
}

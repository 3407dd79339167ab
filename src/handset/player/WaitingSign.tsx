import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '../../application';
import { usePlayerStore } from '../../player';

const STATES_WITH_PICTURE: readonly string[] = ['STARTED', 'PAUSED'];
/** A jump to a place nearby is over by then. */
const PATIENCE_MS = 300;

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

function LateSpinner() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <LoadingSpinner isLoading={isDue} backgroundColor="transparent" />
    </View>
  );
}

import { StyleSheet, View } from 'react-native';
import { usePlayerStore } from '../../../player';
import { LoadingSpinner } from '../../components/LoadingSpinner';

const STATES_WITH_PICTURE: readonly string[] = ['STARTED', 'PAUSED'];

/** Tells that a film has stopped for want of data. While the controls are there, the place of their play button does. */
export function WaitingSign() {
  const isWaiting = usePlayerStore(
    ({ bufferingState, playbackState, playerControlsVisible, isPlaybackEnded }) =>
      bufferingState === 'ACTIVE' &&
      STATES_WITH_PICTURE.includes(playbackState) &&
      !playerControlsVisible &&
      !isPlaybackEnded,
  );
  return (
    <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <LoadingSpinner isLoading={isWaiting} backgroundColor="transparent" />
    </View>
  );
}

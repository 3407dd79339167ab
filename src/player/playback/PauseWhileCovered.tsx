import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { navigationSDK } from '../../navigation';
import { usePlayerStore } from '../store/player-store';
import { useCurrentPlayer } from './use-current-player';

const ignoreFailure = () => undefined;

/**
 * For a page that shows nothing but its film. While another page covers it, such as the notice about a lost connection,
 * the film waits: else it would be heard and not seen, and nobody could stop it. Another film has the player for itself.
 */
export function PauseWhileCovered() {
  const isInFront = useIsFocused();
  const player = useCurrentPlayer();
  const isPlaying = usePlayerStore((state) => state.playbackState === 'STARTED' && !state.isInPipMode);
  const isWaiting = useRef(false);
  useEffect(() => {
    if (isInFront) {
      if (isWaiting.current) player?.play().catch(ignoreFailure);
      isWaiting.current = false;
    } else if (isPlaying && navigationSDK.getCurrentRoute()?.name !== 'Player') {
      isWaiting.current = true;
      player?.pause().catch(ignoreFailure);
    }
  }, [isInFront, isPlaying, player]);
  return null;
}

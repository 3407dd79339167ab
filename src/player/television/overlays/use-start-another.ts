import { useCallback, useRef } from 'react';
import type { NativePlayer } from '../../../platform/player';
import { resetPlayerState } from '../../store/player-store';
import { playerManager } from '../player-manager';

/**
 * Ends what plays, and then lets the next item begin. The first choice holds: a countdown may end just as the viewer
 * presses a button.
 */
export function useStartAnother(player: NativePlayer | undefined) {
  const isLeaving = useRef(false);
  return useCallback(
    async (begin: () => void) => {
      if (isLeaving.current) return;
      isLeaving.current = true;
      try {
        await playerManager.stop();
        await player?.stop();
      } catch {
        isLeaving.current = false;
        return;
      }
      resetPlayerState();
      begin();
    },
    [player],
  );
}

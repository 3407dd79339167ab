import { usePlayerStore } from '../../player';
import { useAskAgain } from '../../store';

/** Starts again by itself, once it can be had, what has no place to lose. */
export function useLiveRestart(failure: unknown, restart: () => void): void {
  const isRunning = usePlayerStore((state) => state.playbackState === 'STARTED');
  useAskAgain({ error: failure, isLoading: !failure && !isRunning, askAgain: restart });
}

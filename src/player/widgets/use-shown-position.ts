import { usePlayerStore } from '../store/player-store';

/** Milliseconds. A place that the viewer jumps to counts before the player has got there. */
export const useShownPosition = (): number =>
  usePlayerStore(({ isSeeking, seekedPosition, currentPosition }) =>
    isSeeking ? (seekedPosition ?? currentPosition) : currentPosition,
  );

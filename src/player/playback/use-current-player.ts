import type { NativePlayer } from '../../platform/player';
import { usePlayerStore } from '../store/player-store';
import { usePlayback } from './use-playback';

/** The player of what's on now; nothing while there's none. */
export const useCurrentPlayer = (): NativePlayer | undefined =>
  usePlayback(usePlayerStore((state) => state.resource?.id)).player;

import { useEffect } from 'react';
import type { NativePlayer } from '../../platform/player';
import { noteProgressOfPaused } from '../playback/progress';
import { usePlayerStore } from '../store/player-store';

const REFRESH_MS = 1000;

/** Shows a viewer who pauses what is live how far behind it the picture falls. */
export const useLiveEdgeInPause = (player: NativePlayer | undefined): void => {
  const isPaused = usePlayerStore((state) => state.isLive && state.playbackState === 'PAUSED');
  useEffect(() => {
    if (!player || !isPaused) return;
    const timer = setInterval(() => noteProgressOfPaused(player).catch(() => undefined), REFRESH_MS);
    return () => clearInterval(timer);
  }, [player, isPaused]);
};

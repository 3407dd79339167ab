import { useEffect, useRef } from 'react';
import type { NativePlayer } from '../../../platform/player';
import { playerStore } from '../../../player';
import { isLive } from '../../../utils';
import { canSeekIn, type PlaybackSource } from '../player-rules';

/**
 * What is live is joined where it is now, and not where the stream's window begins. After a pause, be it that the phone
 * was away, it's joined anew by whoever has no other way forward.
 */
export function useLiveEdge(player: NativePlayer | undefined, source?: PlaybackSource): void {
  const isJoined = useRef(false);
  useEffect(
    () =>
      playerStore.subscribe(({ playbackState, resource, livePlaybackMode }, before) => {
        if (playbackState !== 'STARTED' || !isLive(resource)) return;
        if (livePlaybackMode === 'RESTART' || livePlaybackMode === 'CATCHUP') return;
        const begins = before.playbackState === 'LOADED' && !isJoined.current;
        if (!begins && !(before.playbackState === 'PAUSED' && !canSeekIn(resource, source))) return;
        isJoined.current = true;
        player?.seekToLiveEdge().catch(() => undefined);
      }),
    [player, source],
  );
}

import type { NativePlayer } from '../../platform/player';
import { playerStore } from '../store/player-store';
import { playback } from './commands';

/** Goes to a place between the start of what's on and the live edge. What the player no longer holds is played as a restart. */
export async function handleLiveRestartSeek(player: NativePlayer | undefined, targetMs: number): Promise<void> {
  if (!player) return;
  const { liveSeekableStartPosition: windowStartMs = 0, livePlaybackMode, resource } = playerStore.getState();
  if (windowStartMs && targetMs <= windowStartMs && livePlaybackMode === 'LIVE') {
    if (!resource) return;
    playback.changePlayingResource({
      resource: { ...resource, progressOffset: targetMs },
      forceRestart: true,
      livePlaybackMode: 'RESTART',
    });
    return;
  }
  await player.seek(targetMs - windowStartMs);
}

import { device } from '../../platform/device';
import { nativeModule } from '../../platform/native';
import type { NativePlayer } from '../../platform/player';

export const PLAYER_OUTPUT_VOLUME_SILENT = 0;
export const PLAYER_OUTPUT_VOLUME_FULL = 1;

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

export const applyPlayerMutedOutput = async (player: NativePlayer, muted: boolean): Promise<void> => {
  await player.muteAudio(muted);
  if (device.system === 'android' && muted) {
    // a player that's just starting takes its sound back
    await nextFrame();
    await player.muteAudio(true);
  }
  const { setPlaybackVolume } = nativeModule('KsZorPlayer') ?? {};
  if (typeof setPlaybackVolume === 'function') {
    await player.setPlaybackVolume?.(muted ? PLAYER_OUTPUT_VOLUME_SILENT : PLAYER_OUTPUT_VOLUME_FULL);
  }
};

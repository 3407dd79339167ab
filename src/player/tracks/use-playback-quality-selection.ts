/*
 * Applies a chosen quality in three places: the store at once for the display, then the player,
 * then storage for later playbacks. Failures of the last two are swallowed, so the shown choice
 * stands even if the player refuses it.
 */
import { useCallback } from 'react';
import { useCurrentPlayer } from '../playback/use-current-player';
import type { VideoQuality } from '../store/player-state';
import { usePlayerStore } from '../store/player-store';
import { keepQuality } from './kept-quality';

/** The picture quality of the current playback, as a band of bit rates. */
export function usePlaybackQualitySelection({ availableVideoQuality }: { availableVideoQuality: VideoQuality[] }) {
  const activeVideoQuality = usePlayerStore((state) => state.activeVideoQuality);
  const updateVideoQuality = usePlayerStore((state) => state.updateVideoQuality);
  const player = useCurrentPlayer();

  const onSelectQuality = useCallback(
    (quality: VideoQuality) => {
      updateVideoQuality(quality);
      // The upper limit comes first. A maxValue of '2500000' without a minValue is passed as
      // 2500000 and 0.
      player?.setQualitySelection(Number(quality.maxValue ?? 0), Number(quality.minValue ?? 0)).catch(() => undefined);
      keepQuality(quality).catch(() => undefined);
    },
    [player, updateVideoQuality],
  );
  return { availableVideoQuality, activeVideoQuality, onSelectQuality };
}

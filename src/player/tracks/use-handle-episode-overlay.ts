/*
 * Pauses or resumes the current player along with the episode list; the store's flags change even
 * when there is no player, and a refused pause or play is ignored.
 */
import { useCallback } from 'react';
import { useCurrentPlayer } from '../playback/use-current-player';
import { playerStore } from '../store/player-store';

/** The film waits while the list of episodes is open. */
export function useHandleEpisodeOverlay() {
  const player = useCurrentPlayer();
  const handleEpisodeOverlay = useCallback(
    ({ showOverlay }: { showOverlay: boolean }) => {
      const { disablePlayerControlsToggle, toggleEpisodeListVisibility } = playerStore.getState();
      (showOverlay ? player?.pause() : player?.play())?.catch(() => undefined);
      disablePlayerControlsToggle(showOverlay, false);
      toggleEpisodeListVisibility(showOverlay);
    },
    [player],
  );
  return { handleEpisodeOverlay };
}

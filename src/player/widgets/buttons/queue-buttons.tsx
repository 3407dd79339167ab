import { useHandleEpisodeOverlay } from '../../tracks/use-handle-episode-overlay';
import { usePostPlayHelper } from '../../up-next/use-post-play-helper';
import { PlayerControlButton, type PlayerControlButtonProps } from './PlayerControlButton';

export function EpisodesButton(button: PlayerControlButtonProps) {
  const { handleEpisodeOverlay } = useHandleEpisodeOverlay();
  return <PlayerControlButton {...button} onPress={() => handleEpisodeOverlay({ showOverlay: true })} />;
}

/** There only while something follows. */
export function PlayNextButton(button: PlayerControlButtonProps) {
  const { hasNext, playNextItem } = usePostPlayHelper();
  return hasNext ? <PlayerControlButton {...button} onPress={() => playNextItem(true)} /> : null;
}

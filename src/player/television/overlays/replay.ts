import { playerContext } from '../../context';
import { playerStore } from '../../store/player-store';

/** Plays what has ended once more, from its beginning. The record has to be taken before the store forgets it. */
export function replay(startAnother: (begin: () => void) => Promise<void>): void {
  const { resource } = playerStore.getState();
  void startAnother(() => {
    if (resource) playerContext.config?.playerController?.onPlayResource({ ...resource, progressOffset: 0 }, 'up-next');
  });
}

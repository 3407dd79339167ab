import { playerContext } from '../context';
import { PlayerLocalEventsType } from '../events';
import { playNextItem, playResourceFromQueue } from './play-next';
import {
  selectHasNext,
  selectNextItem,
  updatePostPlayDismissed,
  updateShouldAutoPlay,
  usePostPlayStore,
} from './post-play-store';

function dismissAutoPlay(): void {
  playerContext.localEvents.emit(PlayerLocalEventsType.CANCEL_UP_NEXT_COUNTDOWN);
  updateShouldAutoPlay(false);
  updatePostPlayDismissed(true);
}

/** What comes next, for controls and overlays. */
export function usePostPlayHelper() {
  return {
    hasNext: usePostPlayStore(selectHasNext),
    shouldAutoPlay: usePostPlayStore((state) => state.shouldAutoPlay),
    postPlayThresholdReached: usePostPlayStore((state) => state.postPlayThresholdReached),
    upNextResource: usePostPlayStore(selectNextItem),
    currentPlayList: usePostPlayStore((state) => state.unchangedQueue),
    playNextItem,
    playResourceFromQueue,
    dismissAutoPlay,
  };
}

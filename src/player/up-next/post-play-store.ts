import { create } from 'zustand';
import type { ResourceRecord } from '../../api';
import { playerStore } from '../store/player-store';

export interface PostPlayState {
  /** The playlist as the screen gave it. */
  unchangedQueue: ResourceRecord[];
  nextItem?: ResourceRecord;
  /** False once the viewer has said no. */
  shouldAutoPlay: boolean;
  /** The end is near enough to offer what comes next. */
  postPlayThresholdReached: boolean;
  /** The viewer has closed the offer. Absent until a film has been seen to run. */
  postPlayDismissed?: boolean;
}

export interface PostPlayActions {
  setUnchangedQueue: (queue: ResourceRecord[]) => void;
  /** Without an item the one after the current record of the queue. */
  setNextItem: (item?: ResourceRecord) => void;
  updateShouldAutoPlay: (shouldAutoPlay: boolean) => void;
  updatePostPlayThresholdReached: (isReached: boolean) => void;
  updatePostPlayDismissed: (isDismissed: boolean) => void;
  reset: () => void;
  resetPreviousState: () => void;
  resetNextItem: () => void;
}

const NOTHING_REACHED = { shouldAutoPlay: true, postPlayThresholdReached: false };

/** The first of the queue while the current record isn't part of it. */
function followingItem(queue: readonly ResourceRecord[]): ResourceRecord | undefined {
  const currentId = playerStore.getState().resource?.id;
  const position = currentId ? queue.findIndex(({ id }) => id === currentId) : -1;
  return queue[position + 1];
}

/** What comes after the current playback. */
export const usePostPlayStore = create<PostPlayState & PostPlayActions>((set) => {
  // The threshold is checked at every report of the player: only a change may reach the subscribers.
  const setter =
    <Name extends keyof PostPlayState>(name: Name) =>
    (value: PostPlayState[Name]) =>
      set((state) => (state[name] === value ? state : { [name]: value }));
  return {
    ...NOTHING_REACHED,
    unchangedQueue: [],
    nextItem: undefined,
    setUnchangedQueue: (queue) => set({ unchangedQueue: queue, nextItem: followingItem(queue) }),
    setNextItem: (item) => set(({ unchangedQueue }) => ({ nextItem: item ?? followingItem(unchangedQueue) })),
    updateShouldAutoPlay: setter('shouldAutoPlay'),
    updatePostPlayThresholdReached: setter('postPlayThresholdReached'),
    updatePostPlayDismissed: setter('postPlayDismissed'),
    reset: () => set({ ...NOTHING_REACHED, unchangedQueue: [], nextItem: undefined }),
    resetPreviousState: () => set(NOTHING_REACHED),
    resetNextItem: () => set({ nextItem: undefined }),
  };
});

export const {
  setUnchangedQueue: updatePlaylist,
  setNextItem,
  updateShouldAutoPlay,
  updatePostPlayThresholdReached,
  updatePostPlayDismissed,
  reset: resetQueueState,
  resetPreviousState,
  resetNextItem,
} = usePostPlayStore.getState();

export const selectNextItem = ({ nextItem }: PostPlayState) => nextItem;
export const selectHasNext = ({ nextItem }: PostPlayState) => !!nextItem;
export const selectQueueItemById =
  (id: string) =>
  ({ unchangedQueue }: PostPlayState) =>
    unchangedQueue.find((item) => item.id === id);

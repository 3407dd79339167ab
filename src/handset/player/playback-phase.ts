import type { PlayerStoreState } from '../../player';

type PlaybackState = PlayerStoreState['playbackState'];

const WITHOUT_PICTURE: readonly PlaybackState[] = ['IDLE', 'STOPPING', 'NONE', 'LOADING'];

/** Before the first picture and after the last one there's nothing to control. */
export const hasNothingToControl = (state: PlaybackState): boolean => WITHOUT_PICTURE.includes(state);

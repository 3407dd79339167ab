import type { RootRoutes } from '../../navigation';
import type { PlaybackSource } from './player-rules';

/**
 * Closes the player as the back button does, and then runs what is given. False says that the player stays, and that
 * the caller has to leave by itself.
 */
export type BackAction = (options?: { onClosePlayerComplete?: () => void }) => boolean;

export interface PostPlayOverlayProps {
  onBackPress?: BackAction;
  playbackSource?: PlaybackSource;
  /** Ends the playback, while the screen stays. */
  disposePlayer?: () => void;
}

export interface NewsPlayListProps {
  /** The rail that the player was opened from. */
  container?: RootRoutes['Player']['container'];
  /** The record that the player was opened with. */
  initialResource?: RootRoutes['Player']['resource'];
}

import type { ResourceRecord } from '../../api';
import { SeekType } from '../enums';
import { updateSeekType } from '../store/player-store';
import { playback } from './commands';

/** Plays something live from its beginning: while it's on as a restart, and from its recording once it's over. */
export function watchFromStart(resource: ResourceRecord, isOver: boolean): void {
  playback.changePlayingResource({
    resource: { ...resource, progressOffset: 0 },
    forceRestart: true,
    livePlaybackMode: isOver ? 'CATCHUP' : 'RESTART',
  });
  if (isOver) updateSeekType(SeekType.LINEAR);
}

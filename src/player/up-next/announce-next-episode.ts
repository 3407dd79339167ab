import type { ResourceRecord } from '../../api';
import type { NativePlayer } from '../../platform/player';
import { playerContext } from '../context';

/** From now on the player keeps the viewer's place in the next episode once this one has been seen. */
export function announceNextEpisode(player: NativePlayer | undefined, next: ResourceRecord): void {
  const { seriesId: itemId, seasonId } = next.seriesInfo ?? {};
  if (!itemId || !seasonId || !next.id) return;
  const mode = playerContext.config?.enableEpisodeBookmark ? 'EPISODE' : undefined;
  player?.setNextEpisodeDetails({ itemId, seasonId, episodeId: next.id, mode, offset: 0 }).catch(() => undefined);
}

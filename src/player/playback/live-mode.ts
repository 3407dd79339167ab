import type { ResourceRecord } from '../../api';
import type { LivePlaybackMode } from '../../platform/player';
import { isCatchupPlaybackResource, isLive } from '../../utils';

/** How a record is watched unless somebody has said otherwise. */
export const getLivePlaybackMode = (resource: ResourceRecord): LivePlaybackMode | undefined => {
  if (!isLive(resource)) return undefined;
  return isCatchupPlaybackResource(resource) ? 'CATCHUP' : 'LIVE';
};

import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { LivePlaybackMode } from '../../platform/player';
import { isLive } from '../../utils';

/** Begins to measure a playback. It plays whether that succeeds or not. */
export const startAnalyticsSession = async (
  resource: ResourceRecord,
  livePlaybackMode?: LivePlaybackMode,
): Promise<void> => {
  const { playerSession } = KsAnalyticsInstance;
  const playbackMode = isLive(resource) ? (livePlaybackMode ?? 'LIVE').toLowerCase() : 'vod';
  try {
    const { source } = KsAnalyticsInstance.getAttributesGroup('playback_source');
    const playbackSource = typeof source === 'string' ? source : undefined;
    if (device.system === 'ios' && playerSession.hasSession(resource.id))
      await playerSession.disposeSession(resource.id);
    await playerSession.updateMetadata(resource.id, { playbackMode }, resource);
    await playerSession.startSession({ resource, playbackSource, playbackMode, livePlaybackMode });
  } catch {
    // unmeasured, then
  }
};

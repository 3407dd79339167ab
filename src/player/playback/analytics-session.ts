import { KsAnalyticsInstance, type PlaybackStart } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import type { LivePlaybackMode } from '../../platform/player';
import { isLive } from '../../utils';

/** How analytics calls the way in which a record is watched. */
export const getPlaybackMode = (resource: ResourceRecord, livePlaybackMode: LivePlaybackMode = 'LIVE'): string =>
  isLive(resource) ? livePlaybackMode.toLowerCase() : 'vod';

interface Measured extends PlaybackStart {
  resource: ResourceRecord;
  playbackMode: string;
}

/** Begins to measure a playback. It plays whether that succeeds or not. */
export const startAnalyticsSession = async (start: Measured, metadata?: Record<string, string>): Promise<void> => {
  const { playerSession } = KsAnalyticsInstance;
  const { resource, playbackMode } = start;
  try {
    const { source } = KsAnalyticsInstance.getAttributesGroup('playback_source');
    const playbackSource = typeof source === 'string' ? source : undefined;
    if (device.system === 'ios' && playerSession.hasSession(resource.id))
      await playerSession.disposeSession(resource.id);
    await playerSession.updateMetadata(resource.id, { playbackMode, ...metadata }, resource);
    await playerSession.startSession({ ...start, playbackSource });
  } catch {
    // unmeasured, then
  }
};

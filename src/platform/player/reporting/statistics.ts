import type { PlayerListener } from '../contract/listener';
import type { Reports } from '../engine/reports';
import type { ShakaPlayer } from '../engine/shaka';

/** Smaller changes of the estimate say nothing about the connection. */
const BANDWIDTH_STEP = 100_000;

/** Tells with each progress how long was watched and in which quality, and how fast the connection is when that changes. */
export const followStatistics = (engine: () => ShakaPlayer | undefined, { tell }: Reports): PlayerListener => {
  let playedMs = 0;
  let programBeganAtMs = 0;
  let bandwidth = 0;
  return {
    onProgressUpdate: () => {
      const stats = engine()?.getStats();
      if (!stats || Number.isNaN(stats.playTime)) return; // nothing is loaded any more
      playedMs = Math.round(stats.playTime * 1000);
      const info = {
        totalPlayTimeMs: playedMs,
        programWatchedDurationMs: playedMs - programBeganAtMs,
        videoResolution: { width: stats.width, height: stats.height },
      };
      tell((listener) => listener.onStreamInfoChanged?.(info));

      const measured = Math.round(stats.estimatedBandwidth / BANDWIDTH_STEP) * BANDWIDTH_STEP;
      if (!measured || measured === bandwidth) return;
      bandwidth = measured;
      tell((listener) => listener.onNetworkInfoChanged?.({ bandwidth: measured }));
    },
    onEventReceived: (name) => {
      if (name === 'liveProgramStart') programBeganAtMs = playedMs;
    },
  };
};

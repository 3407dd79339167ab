import type { Playback } from './playback';
import type { Reports } from './reports';

/** What some browsers add to their video elements. */
interface AirplayVideo extends HTMLVideoElement {
  webkitCurrentPlaybackTargetIsWireless?: boolean;
}

export const followAirplay = (playback: Playback, { tell }: Reports) =>
  playback.on('webkitcurrentplaybacktargetiswirelesschanged', () => {
    const isConnected = (playback.video as AirplayVideo).webkitCurrentPlaybackTargetIsWireless;
    tell((listener) => listener.onAirplayConnected?.(isConnected));
  });

import type { Reports } from './reports';

/** What some browsers add to their video elements. */
interface AirplayVideo extends HTMLVideoElement {
  webkitCurrentPlaybackTargetIsWireless?: boolean;
}

export const followAirplay = (video: AirplayVideo, { tell }: Reports) =>
  video.addEventListener('webkitcurrentplaybacktargetiswirelesschanged', () => {
    const isConnected = video.webkitCurrentPlaybackTargetIsWireless;
    tell((listener) => listener.onAirplayConnected?.(isConnected));
  });

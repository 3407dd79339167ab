import { device } from '../../../platform/device';
import { playerContext } from '../../context';
import { PlayerGlobalEventsType } from '../../events';
import { useForwardRewind } from '../../playback/use-forward-rewind';
import { playerAdsStore } from '../../store/ads-store';
import { playerStore } from '../../store/player-store';

/** A part of the screen, in percent of its width and height. The bounds belong to it. */
export interface DoubleTapZone {
  x1: number;
  x2: number;
  y1: number;
  y2: number;
}

const REWIND_ZONE: DoubleTapZone = { x1: 0, y1: 0, x2: 45, y2: 100 };
const FORWARD_ZONE: DoubleTapZone = { x1: 55, y1: 0, x2: 100, y2: 100 };

export interface DoubleTapOptions {
  rewindZone?: DoubleTapZone;
  forwardZone?: DoubleTapZone;
  /** Seconds. */
  rewindForwardInterval?: number;
  /** Hears of every double tap that isn't refused, wherever it lands. */
  onDoubleTapCallback?: (x: number, y: number) => void;
  disableDoubleTap?: boolean;
}

const isWithin = (zone: DoubleTapZone, x: number, y: number) =>
  zone.x1 <= x && x <= zone.x2 && zone.y1 <= y && y <= zone.y2;

const canJump = () => {
  const { playerControlsDisabled, playbackState } = playerStore.getState();
  const isRunning = playbackState === 'STARTED' || playbackState === 'PAUSED';
  return isRunning && !playerControlsDisabled && !playerAdsStore.getState().isAdPlaying;
};
const isAtLiveEdge = () => {
  const { livePlaybackMode, enableLiveSeek } = playerStore.getState();
  return (livePlaybackMode === 'LIVE' || livePlaybackMode === 'RESTART') && !enableLiveSeek;
};

/** Jumps back or forward when a side of the picture is tapped twice. */
export function useDoubleTap({
  rewindZone = REWIND_ZONE,
  forwardZone = FORWARD_ZONE,
  rewindForwardInterval,
  onDoubleTapCallback,
  disableDoubleTap = false,
}: DoubleTapOptions = {}) {
  const { handleRewind, handleForward } = useForwardRewind(rewindForwardInterval);
  const announce = (event: PlayerGlobalEventsType) => playerContext.config?.eventEmitter?.emit(event, null);
  return (x: number, y: number): void => {
    if (disableDoubleTap || !canJump()) return;
    const { width, height } = device.screen;
    const place = [(x / width) * 100, (y / height) * 100] as const;
    onDoubleTapCallback?.(x, y);
    if (isWithin(rewindZone, ...place)) {
      announce(PlayerGlobalEventsType.REWIND_ANIMATION);
      void handleRewind();
    } else if (isWithin(forwardZone, ...place) && !isAtLiveEdge()) {
      announce(PlayerGlobalEventsType.FORWARD_ANIMATION);
      void handleForward();
    }
  };
}

import { PlayerGlobalEventsType } from '../events';
import { PlayerSDKInstance } from '../player-sdk';

const TICK_MS = 1000;

/** A countdown that was cancelled or has run out stands still until the next item, or until the viewer goes back. */
type CountdownState = 'none' | 'started' | 'cancelled' | 'completed';

const announce = (secondsLeft: number | null) =>
  PlayerSDKInstance.getEventEmitter()?.emit(PlayerGlobalEventsType.UP_NEXT_COUNT_DOWN, secondsLeft);

/** Counts the seconds until the next item starts by itself. */
export class UpNextCountdown {
  state: CountdownState = 'none';
  private timer?: ReturnType<typeof setInterval>;

  start(seconds: number, onEnd: () => void): void {
    this.stopSilently('started');
    let left = seconds;
    announce(left);
    this.timer = setInterval(() => {
      announce(--left);
      if (left >= 0) return;
      this.stopSilently('completed');
      onEnd();
    }, TICK_MS);
  }

  /** Tells the screen, too. */
  stop(next: CountdownState): void {
    this.stopSilently(next);
    announce(null);
  }

  stopSilently(next: CountdownState): void {
    clearInterval(this.timer);
    this.state = next;
  }
}

import { AppState } from 'react-native';
import { playerContext } from '../context';
import { PlayerGlobalEventsType } from '../events';
import { playerStore } from '../store/player-store';

const TICK_MS = 1000;

/** A countdown that was cancelled or has run out stands still until the next item, or until the viewer goes back. */
type CountdownState = 'none' | 'started' | 'cancelled' | 'completed';

/** The film waits while the viewer is elsewhere, and what follows it must not begin unseen. */
const isOutOfSight = () => AppState.currentState === 'background' && !playerStore.getState().isInPipMode;

const announce = (secondsLeft: number | null) =>
  playerContext.config?.eventEmitter?.emit(PlayerGlobalEventsType.UP_NEXT_COUNT_DOWN, secondsLeft);

/** Counts the seconds until the next item starts by itself. */
export class UpNextCountdown {
  state: CountdownState = 'none';
  private timer?: ReturnType<typeof setInterval>;

  start(seconds: number, onEnd: () => void): void {
    this.stopSilently('started');
    let left = seconds;
    announce(left);
    this.timer = setInterval(() => {
      if (isOutOfSight()) return;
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

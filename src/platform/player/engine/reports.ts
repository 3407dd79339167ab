import type { PlayerListener } from '../contract/listener';

type Report = (listener: PlayerListener) => void;

/** Hands reports to the listeners, each in a turn of its own, so that whoever draws the states draws each of them. */
export class Reports {
  private readonly listeners = new Set<PlayerListener>();
  private readonly waiting: Report[] = [];
  private closed = false;

  add = (listener: PlayerListener) => {
    this.listeners.add(listener);
  };
  remove = (listener: PlayerListener) => {
    this.listeners.delete(listener);
  };

  tell = (report: Report) => {
    this.waiting.push(report);
    if (this.waiting.length === 1) setTimeout(this.deliver);
  };

  /** Nobody hears anything from now on, of what is under way either. */
  close() {
    this.closed = true;
    this.waiting.length = 0;
  }

  private deliver = () => {
    const [report] = this.waiting;
    if (!report || this.closed) return;
    for (const listener of [...this.listeners]) {
      try {
        report(listener);
      } catch (failure) {
        reportError(failure);
      }
    }
    this.waiting.shift();
    if (this.waiting.length) setTimeout(this.deliver);
  };
}

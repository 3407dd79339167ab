import type { PlayerListener } from '../contract/listener';

type Report = (listener: PlayerListener) => void;

/** Hands reports to the listeners, each in a turn of its own, so that whoever draws the states draws each of them. */
export class Reports {
  private readonly listeners = new Set<PlayerListener>();
  private readonly waiting: Report[] = [];
  // Not a timer: those hold back in a hidden page, where a film may go on in a small window.
  private readonly turns = new MessageChannel();
  private closed = false;

  constructor() {
    this.turns.port1.onmessage = () => this.deliver();
  }

  add = (listener: PlayerListener) => {
    this.listeners.add(listener);
  };
  remove = (listener: PlayerListener) => {
    this.listeners.delete(listener);
  };

  tell = (report: Report) => {
    if (this.closed) return;
    this.waiting.push(report);
    this.turns.port2.postMessage(null);
  };

  /** Nobody hears anything from now on, of what is under way either. */
  close() {
    this.closed = true;
    this.waiting.length = 0;
    this.turns.port1.close();
  }

  private deliver() {
    const report = this.waiting.shift();
    if (!report) return;
    for (const listener of [...this.listeners]) {
      try {
        report(listener);
      } catch (failure) {
        reportError(failure);
      }
    }
  }
}

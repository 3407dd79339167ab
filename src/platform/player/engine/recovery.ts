const PAUSES_MS = [1000, 2000, 4000, 8000];
const PATIENCE_MS = 20_000;

interface Stream {
  retry(): void;
  /** Nothing is left to show. */
  isEmpty(): boolean;
  giveUp(failure: unknown): void;
}

/**
 * The way back after the network failed. The engine asks for nothing more by itself, although what it holds still plays:
 * we ask again after growing pauses, and the viewer hears of it only when the picture has stood still for too long.
 */
export class Recovery {
  private since = 0;
  private attempts = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly stream: Stream) {}

  failed(failure: unknown) {
    if (this.timer) return;
    this.since ||= Date.now();
    if (this.stream.isEmpty() && Date.now() - this.since >= PATIENCE_MS) {
      this.stream.giveUp(failure);
      return;
    }
    const pause = PAUSES_MS[Math.min(this.attempts++, PAUSES_MS.length - 1)];
    this.timer = setTimeout(this.retry, pause);
    addEventListener('online', this.retry, { once: true });
  }

  private retry = () => {
    this.rest();
    this.stream.retry();
  };

  /** Something arrived. */
  succeeded() {
    this.since = 0;
    this.attempts = 0;
  }

  rest() {
    clearTimeout(this.timer);
    this.timer = undefined;
    removeEventListener('online', this.retry);
  }
}

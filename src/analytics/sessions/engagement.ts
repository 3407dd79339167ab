import { randomUuid } from '../../platform/crypto';

const TIMEOUT_MS = 30 * 60_000;
const TEST_INTERVAL_MS = 60_000;

/** One stretch of activity. After half an hour without any, a new one begins. */
export class EngagementSession {
  private lastActivity = Date.now();
  private readonly timer = setInterval(() => this.test(), TEST_INTERVAL_MS);

  /** `onRenewal` gets the identifier of each new session. */
  constructor(private readonly onRenewal: (engagementSessionID: string) => void) {}

  /** An event or a change of the player's state. */
  noteActivity(): void {
    this.test(); // a sleeping device tests nothing
    this.lastActivity = Date.now();
  }

  stop(): void {
    clearInterval(this.timer);
  }

  private test() {
    if (Date.now() - this.lastActivity < TIMEOUT_MS) return;
    this.lastActivity = Date.now();
    this.onRenewal(randomUuid());
  }
}

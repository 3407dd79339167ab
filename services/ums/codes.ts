import { randomInt } from 'node:crypto';
import type { Settings } from '../settings';

interface Sent {
  code: string;
  expires: number;
  /** When codes were asked for, within the current window. */
  times: number[];
  wrong: number;
}

const MAX_WRONG = 5;

/** One-time codes by e-mail address. They are sent nowhere: the log prints them and a control address answers them. */
export class OneTimeCodes {
  private readonly sent = new Map<string, Sent>();

  constructor(private readonly now: () => number) {}

  /** A new code in place of the last one, or undefined when the address has asked too often. */
  create(email: string, { maxOtpCount, otpWindowSeconds, otpSeconds }: Settings) {
    const now = this.now();
    const recent = this.sent.get(email)?.times.filter((time) => time > now - otpWindowSeconds * 1000) ?? [];
    if (recent.length >= maxOtpCount) return undefined;
    const times = [...recent, now];
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.sent.set(email, { code, expires: now + otpSeconds * 1000, times, wrong: 0 });
    return { code, count: times.length };
  }

  check(email: string, code: string): 'right' | 'wrong' | 'too many' {
    const held = this.sent.get(email);
    if (!held) return 'wrong';
    if (held.wrong >= MAX_WRONG) return 'too many';
    if (held.code === code && held.expires > this.now()) return 'right';
    held.wrong += 1;
    return 'wrong';
  }

  /** A confirmed code can't be used again, and its address may ask for new ones. */
  spend = (email: string) => this.sent.delete(email);

  last = (email: string) => this.sent.get(email)?.code;
}

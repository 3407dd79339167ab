import type { Failures } from './http/failures';
import type { RequestLog } from './http/requestLog';
import type { Settings } from './settings';

/** What the groups of routes share: one per running program, restored by a reset. */
export interface Services {
  /** The address under which clients reach the program. */
  readonly url: string;
  settings: Settings;
  readonly requests: RequestLog;
  readonly failures: Failures;
  /** Finished analytics events, oldest first. */
  events: unknown[];
  /** This program's clock in milliseconds. */
  now(): number;
  print(line: string): void;
}

import type { Failures } from './http/failures';
import type { RequestLog } from './http/requestLog';
import type { Settings } from './settings';
import type { State } from './state';

/** What the groups of routes share: one per running program, restored by a reset. */
export interface Services {
  /** The address under which clients reach the program. */
  readonly url: string;
  settings: Settings;
  state: State;
  /** When this run or its last reset began; schedules count from here. */
  startedAt: number;
  readonly requests: RequestLog;
  readonly failures: Failures;
  /** This program's clock in milliseconds. */
  now(): number;
  print(line: string): void;
}

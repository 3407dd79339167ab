export interface AppUpdate {
  /** Whether there is something that can update the application from inside. */
  readonly isAvailable: boolean;
  /** Whether the last update has brought the version that was there before: another one wouldn't help. */
  readonly isFutile: boolean;
  /** Fails when the update can't be started. */
  start(kind: 'immediate' | 'flexible'): Promise<void>;
}

export interface AppUpdate {
  /** Whether there is something that can update the application from inside. */
  readonly isAvailable: boolean;
  /** Fails when the update can't be started. */
  start(kind: 'immediate' | 'flexible'): Promise<void>;
}

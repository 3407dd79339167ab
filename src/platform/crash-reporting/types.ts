export interface CrashReporting {
  init(options: { enableCollection: boolean }): void;
  setUser(user: { userId: string }): void;
  /** The edition that is shown, which reports name beside the page and the system. */
  setEdition(customerKey: string): void;
  /** Reports an error that was caught, and that somebody should know of. */
  recordError(error: unknown): void;
}

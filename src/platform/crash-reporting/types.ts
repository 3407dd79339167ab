export interface CrashReporting {
  init(options: { enableCollection: boolean }): void;
  setUser(user: { userId: string }): void;
}

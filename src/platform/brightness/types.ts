export interface Brightness {
  /** The brightness of the application's window, from 0 to 1. */
  get(): Promise<number>;
  /** -1 gives the brightness back to the system. */
  set(level: number): Promise<void>;
}

export interface Volume {
  /** From 0 to 1. */
  get(): Promise<number>;
  set(level: number): Promise<void>;
  /** Reports changes, those by the device's own buttons too. The answer ends the reports. */
  subscribe(listener: (level: number) => void): () => void;
}

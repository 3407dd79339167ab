/**
 * Keeps values in memory under string keys and tells the listeners of a key about changes to it.
 * The modules that import SessionStorage share one store, so a value set by one reaches the
 * listeners of the others.
 */
interface Change {
  key: string;
  value?: unknown;
  isRemoved: boolean;
}
type Listener = (change: Change) => void;

/** Values that live as long as the application runs, with listeners for each key. */
export class Storage {
  private readonly data = new Map<string, unknown>();
  private readonly listeners = new Map<string, Set<Listener>>();

  getItem(key: string): unknown {
    return this.data.get(key);
  }

  setItem(key: string, value: unknown): void {
    const previous = this.data.get(key);
    this.data.set(key, value);
    // Setting the same value again stays silent, as does an object changed in place, since it is
    // still the same reference.
    if (value !== previous) this.notifyListeners(key, value);
  }

  removeItem(key: string): void {
    if (this.data.delete(key)) this.notifyListeners(key, undefined, true);
  }

  clear(): void {
    for (const key of [...this.data.keys()]) this.notifyListeners(key, undefined, true);
    this.data.clear();
  }

  /** Keys stand in the order in which they came. */
  key(index: number): string | undefined {
    return [...this.data.keys()][index];
  }

  get length(): number {
    return this.data.size;
  }

  /** The answer ends the listening. */
  addListener(key: string, listener: Listener): () => void {
    const ofKey = this.listeners.get(key) ?? new Set();
    this.listeners.set(key, ofKey.add(listener));
    return () => {
      ofKey.delete(listener);
      // The set may have been replaced after it ran empty; a second call of an old answer must not
      // remove its successor.
      if (ofKey.size === 0 && this.listeners.get(key) === ofKey) this.listeners.delete(key);
    };
  }

  notifyListeners(key: string, value?: unknown, isRemoved = false): void {
    for (const listener of [...(this.listeners.get(key) ?? [])]) listener({ key, value, isRemoved });
  }
}

export const SessionStorage = new Storage();

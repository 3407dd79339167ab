import { isMissing } from './use-ask-again';

export interface LoadState<Data, Args> {
  /** The newest reply; nothing when there's no such thing. */
  data?: Data;
  /** The arguments that this reply answers. */
  args?: Args;
  /** The arguments of the last request, which may not have been answered yet. */
  asked?: Args;
  isAsking: boolean;
  /** Why the last request failed. */
  error?: unknown;
}

/** A load that puts its result elsewhere asks `isWanted` before it does. */
export type LoadFunction<Data, Args> = (args: Args, isWanted: () => boolean) => Promise<Data | null | undefined>;

/** What one promise brings. The newest request wins: what an earlier one still brings is dropped. */
export class SingleLoad<Data, Args> {
  private state: LoadState<Data, Args> = { isAsking: false };
  private listeners = new Set<() => void>();
  private newest = 0;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  getState = (): LoadState<Data, Args> => this.state;

  ask(load: LoadFunction<Data, Args>, args: Args): void {
    const request = ++this.newest;
    const isWanted = () => request === this.newest;
    const end = (change: Partial<LoadState<Data, Args>>) => {
      if (isWanted()) this.update({ isAsking: false, error: undefined, ...change });
    };
    this.update({ isAsking: true, asked: args });
    load(args, isWanted).then(
      (data) => end({ args, data: data ?? undefined }),
      (error) => end(isMissing(error) ? { args, data: undefined } : { error: error ?? true }),
    );
  }

  /** Nobody waits for the last request any more. */
  drop = (): void => {
    this.newest++;
    if (this.state.isAsking) this.update({ isAsking: false });
  };

  private update(change: Partial<LoadState<Data, Args>>): void {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }
}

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

  ask(load: (args: Args) => Promise<Data | null | undefined>, args: Args): void {
    const request = ++this.newest;
    const end = (change: Partial<LoadState<Data, Args>>) => {
      if (request === this.newest) this.update({ isAsking: false, error: undefined, ...change });
    };
    this.update({ isAsking: true, asked: args });
    load(args).then(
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

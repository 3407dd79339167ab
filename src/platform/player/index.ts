/*
 * Gives the application a handle for a player that lives in the native module and is known here by
 * its number. Listeners and the number are handled in JavaScript; other calls go through a proxy
 * and become asynchronous module calls, so `seek(5000)` turns into `seek(id, 5000)`. Reports come
 * back as module events and reach the listener's method of the same name.
 */
import { moduleEvents, requireNativeModule, type Subscription } from '../native';
import type { NativePlayerConfig } from './contract/configuration';
import type { NativePlayer } from './contract/handle';
import type { PlayerListener } from './contract/listener';
import { PlatformError, type PlatformErrorRecord } from './contract/platform-error';

export * from './exports';

const native = () => requireNativeModule('KsZorPlayer');

type Call = (...details: unknown[]) => unknown;
const FAILURES = new Set<keyof PlayerListener>(['onError', 'onAdFail']);
/** An error has lost its operations on the way over the bridge. */
const revive = (error: unknown) => new PlatformError(error as PlatformErrorRecord);

/** The device's player behind a number: what isn't answered here is asked of the module, with the number first. */
const handleOf = (id: number): NativePlayer => {
  const reports = new Map<PlayerListener, Subscription>();
  const own: Partial<NativePlayer> = {
    getNativeID: () => id,
    addListener: (listener) => {
      // Adding a listener again replaces its subscription, or it would hear each report twice.
      reports.get(listener)?.remove();
      const subscription = moduleEvents('KsZorPlayer').addListener(
        'KsZorPlayerReport',
        ({ playerID, callback, values = [] }) => {
          // Players share one event, so a report for another number is dropped.
          if (playerID !== id) return;
          (listener[callback] as Call | undefined)?.(...(FAILURES.has(callback) ? values.map(revive) : values));
        },
      );
      reports.set(listener, subscription);
    },
    removeListener: (listener) => {
      reports.get(listener)?.remove();
      reports.delete(listener);
    },
  };
  return new Proxy(own as NativePlayer, {
    get: (target, name) => {
      // `then` must stay undefined: handles are returned from async functions, and a promise would
      // otherwise take one for a promise and call the module.
      if (name in target || typeof name !== 'string' || name === 'then') return target[name as keyof NativePlayer];
      return async (...details: unknown[]) => (native() as unknown as Record<string, Call>)[name](id, ...details);
    },
  });
};

/** The player is part of the application here. */
export const preparePlayer = async (): Promise<void> => {};

export const createPlayer = async (config: NativePlayerConfig): Promise<NativePlayer> =>
  handleOf(await native().createPlayer(config));
export const fetchPlayer = async (id: number): Promise<NativePlayer> => handleOf(id);

import { nativeEvents, requireNativeModule, type Subscription } from '../native';
import type { NativePlayerConfig } from './contract/configuration';
import type { NativePlayer } from './contract/handle';
import type { PlayerListener } from './contract/listener';

export * from './exports';

type Call = (id: number, ...args: unknown[]) => Promise<unknown>;
interface PlayerModule extends Record<string, Call> {
  createPlayer: (config: unknown) => Promise<number>;
}
/** A report of one of the device's players. */
interface Report {
  playerID: number;
  callback: keyof PlayerListener;
  values?: unknown[];
}

const native = () => requireNativeModule<PlayerModule>('KsZorPlayer');

/** The device's player behind a number: what isn't answered here is asked of the module, with the number first. */
const handleOf = (id: number): NativePlayer => {
  const reports = new Map<PlayerListener, Subscription>();
  const own: Partial<NativePlayer> = {
    getNativeID: () => id,
    addListener: (listener) => {
      const hear = ({ playerID, callback, values = [] }: Report) => {
        if (playerID === id) (listener[callback] as ((...all: unknown[]) => void) | undefined)?.(...values);
      };
      reports.get(listener)?.remove();
      reports.set(listener, nativeEvents.addListener('KsZorPlayerReport', hear));
    },
    removeListener: (listener) => {
      reports.get(listener)?.remove();
      reports.delete(listener);
    },
  };
  return new Proxy(own as NativePlayer, {
    get: (target, name) => {
      if (name in target || typeof name !== 'string' || name === 'then') return target[name as keyof NativePlayer];
      return async (...args: unknown[]) => native()[name](id, ...args);
    },
  });
};

/** The player is part of the application here. */
export const preparePlayer = async (): Promise<void> => {};

export const createPlayer = async (config: NativePlayerConfig): Promise<NativePlayer> =>
  handleOf(await native().createPlayer(config));
export const fetchPlayer = async (id: number): Promise<NativePlayer> => handleOf(id);

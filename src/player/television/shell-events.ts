import { nativeEvents, nativeModule } from '../../platform/native';
import { PlayerEvents } from '../../types';

/** What the shell or the player says, and what it says of it. */
export interface PlayerEvent {
  name: PlayerEvents;
  value: unknown;
}

const shell = nativeModule<{ sendEventToNative(message: string, payload: string): unknown }>('PlayerEventEmitter');

type Message = typeof PlayerEvents.DISMISS_OVERLAY | typeof PlayerEvents.PLAYER_DISMISS;

/** Asks the shell to take the overlay away, or to close the player. A device without a shell shows neither. */
export const sendToShell = (message: Message): void => void shell?.sendEventToNative(message, '');

type Handlers = Partial<Record<PlayerEvents, (value: unknown) => void>>;

/** Hears the shell until the answer is called. An event brings its value under its own name. */
export function listenToShell(handlers: Handlers): () => void {
  const subscriptions = Object.entries(handlers).map(([name, hear]) =>
    nativeEvents.addListener<Record<string, unknown> | undefined>(name, (payload) => hear(payload?.[name])),
  );
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

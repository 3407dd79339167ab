import { moduleEvents, type NativeEvents, nativeModule } from '../../platform/native';
import { PlayerEvents } from '../../types';

/** What the shell or the player says, and what it says of it. */
export interface PlayerEvent {
  name: PlayerEvents;
  value: unknown;
}

const shell = nativeModule('PlayerEventEmitter');

type Message = typeof PlayerEvents.DISMISS_OVERLAY | typeof PlayerEvents.PLAYER_DISMISS;

/** Asks the shell to take the overlay away, or to close the player. A device without a shell shows neither. */
export const sendToShell = (message: Message): void => void shell?.sendEventToNative(message, '');

export const exitPlayer = (): void => sendToShell(PlayerEvents.PLAYER_DISMISS);

type ShellEvent = keyof NativeEvents['PlayerEventEmitter'];
type Handlers = { [Event in ShellEvent]?: (value: unknown) => void };

/** Hears the shell until the answer is called. An event brings its value under its own name. */
export function listenToShell(handlers: Handlers): () => void {
  const events = moduleEvents('PlayerEventEmitter');
  const subscriptions = (Object.keys(handlers) as ShellEvent[]).map((name) =>
    events.addListener(name, (payload?: { [Event in ShellEvent]?: unknown }) => handlers[name]?.(payload?.[name])),
  );
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

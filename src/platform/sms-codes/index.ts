import { moduleEvents, requireNativeModule } from '../native';

/**
 * Passes on the text of messages that arrive, until the returned function is called. Hosts without a reader stay
 * silent: browsers and iOS offer the code above the keyboard instead.
 */
export function onSmsMessage(listener: (message: string) => void): () => void {
  let isOver = false;
  let stop: (() => void) | undefined;
  const start = async () => {
    await requireNativeModule('SmsCodeReader').startListening();
    if (isOver) return;
    const subscription = moduleEvents('SmsCodeReader').addListener('SmsMessageReceived', ({ message }) =>
      listener(message),
    );
    stop = () => subscription.remove();
  };
  start().catch(() => undefined);
  return () => {
    isOver = true;
    stop?.();
  };
}

import { nativeEvents, requireNativeModule } from '../native';

interface SmsCodeReader {
  /** Waits for the next message that carries a code; rejects where the system doesn't allow it. */
  startListening(): Promise<void>;
}

/**
 * Passes on the text of messages that arrive, until the returned function is called. Hosts without a reader stay
 * silent: browsers and iOS offer the code above the keyboard instead.
 */
export function onSmsMessage(listener: (message: string) => void): () => void {
  let isOver = false;
  let stop: (() => void) | undefined;
  const start = async () => {
    await requireNativeModule<SmsCodeReader>('SmsCodeReader').startListening();
    if (isOver) return;
    const subscription = nativeEvents.addListener<{ message: string }>('SmsMessageReceived', ({ message }) =>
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

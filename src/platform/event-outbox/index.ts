import { AppState } from 'react-native';
import { buildValues, ConfigKeys } from '../build-values';

const FLUSH_DELAY_MS = 1000;
const BATCH_SIZE = 20;
/** Events of a long time without a connection; the oldest go first. */
const MAX_WAITING = 500;

export interface EventOutbox {
  /** False where no address for analytics events is set: then nothing is ever sent. */
  readonly isOpen: boolean;
  add(event: object): void;
  flush(): Promise<void>;
}

/** Collects finished analytics events and sends them in batches. What can't be sent waits for the next one. */
export const createEventOutbox = (headers: Record<string, string> = {}): EventOutbox => {
  const address = buildValues.get(ConfigKeys.ANALYTICS_EVENTS_URL);
  if (!address) return { isOpen: false, add() {}, async flush() {} };

  let waiting: object[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let sending: Promise<void> | undefined;

  const post = async (events: object[]) => {
    const response = await fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(events),
      keepalive: true, // the page may be on its way out
    });
    if (response.status >= 500) throw new Error(`The events were answered with ${response.status}`);
  };
  const send = async () => {
    while (waiting.length > 0) {
      const batch = waiting.slice(0, BATCH_SIZE);
      await post(batch);
      waiting = waiting.filter((event) => !batch.includes(event));
    }
  };
  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    sending ??= send()
      .catch(() => {})
      .finally(() => {
        sending = undefined;
      });
    return sending;
  };

  AppState.addEventListener('change', (state) => {
    if (state === 'background') void flush();
  });
  return {
    isOpen: true,
    add(event) {
      waiting = [...waiting, event].slice(-MAX_WAITING);
      timer ??= setTimeout(flush, FLUSH_DELAY_MS);
    },
    flush,
  };
};

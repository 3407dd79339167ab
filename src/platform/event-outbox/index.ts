import { AppState } from 'react-native';
import { buildValues, ConfigKeys } from '../build-values';
import { utf8ToBytes } from '../crypto/bytes';

export { withoutAddresses, withoutSecrets } from './secrets';

const FLUSH_DELAY_MS = 1000;
const BATCH_SIZE = 20;
/** Browsers refuse more than 64 KiB on its way at a time from a page that may close, and there are several outboxes. */
const MAX_BATCH_BYTES = 30_000;
/** Events of a long time without a connection; the oldest go first. */
const MAX_WAITING = 500;

export interface EventOutbox {
  /** False where no address for analytics events is set: then nothing is ever sent. */
  readonly isOpen: boolean;
  add(event: object): void;
  flush(): Promise<void>;
}

/** The first events that may go together, at least one. */
const takeBatch = (waiting: readonly object[]) => {
  let bytes = 0;
  const tooMuch = waiting.slice(0, BATCH_SIZE).findIndex((event) => {
    bytes += utf8ToBytes(JSON.stringify(event)).length + 1;
    return bytes > MAX_BATCH_BYTES;
  });
  return waiting.slice(0, tooMuch < 0 ? BATCH_SIZE : Math.max(tooMuch, 1));
};

/** Collects finished analytics events and sends them in batches. What can't be sent waits for the next one. */
export const createEventOutbox = (headers: Record<string, string> = {}): EventOutbox => {
  const address = buildValues.get(ConfigKeys.ANALYTICS_EVENTS_URL);
  if (!address) return { isOpen: false, add() {}, async flush() {} };

  let waiting: object[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let sending: Promise<void> | undefined;

  const post = async (events: object[]) => {
    const body = JSON.stringify(events);
    const response = await fetch(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body,
      // The page may be on its way out. A single event that's too large for that goes as long as the page stays.
      keepalive: utf8ToBytes(body).length <= MAX_BATCH_BYTES,
    });
    if (response.status >= 500) throw new Error(`The events were answered with ${response.status}`);
  };
  const send = async () => {
    while (waiting.length > 0) {
      const batch = takeBatch(waiting);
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

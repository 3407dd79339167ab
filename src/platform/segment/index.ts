import { AppState, Linking } from 'react-native';
import { buildValues, ConfigKeys } from '../build-values';
import { randomUuid } from '../crypto/uuid';
import { device } from '../device';

const FLUSH_DELAY_MS = 1000;
const BATCH_SIZE = 20;
/** Events of a long time without a connection; the oldest go first. */
const MAX_WAITING = 500;

export interface SegmentEvent {
  type: 'track';
  event: string;
  properties: Record<string, unknown>;
  context: Record<string, unknown>;
  messageId: string;
  anonymousId: string;
  timestamp: string;
}

/** Completes an event before it's sent. */
export type SegmentPlugin = (event: SegmentEvent) => SegmentEvent | Promise<SegmentEvent>;

export interface SegmentClientOptions {
  writeKey: string;
  /** Reports when the application opens and when it goes to the background. */
  trackAppLifecycleEvents?: boolean;
  trackDeepLinks?: boolean;
}

export interface SegmentClient {
  /** Resolves once the event waits to be sent; sending never fails the caller. */
  track(event: string, properties?: Record<string, unknown>): Promise<void>;
  add(plugin: SegmentPlugin): void;
  flush(): Promise<void>;
}

/** Collects events and sends them in batches. What can't be sent waits for the next one. */
export const createSegmentClient = (options: SegmentClientOptions): SegmentClient => {
  const address = buildValues.get(ConfigKeys.ANALYTICS_EVENTS_URL);
  const plugins: SegmentPlugin[] = [];
  let waiting: SegmentEvent[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let sending: Promise<void> | undefined;

  const post = async (events: SegmentEvent[]) => {
    const response = await fetch(address ?? '', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Basic ${btoa(`${options.writeKey}:`)}` },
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

  const track: SegmentClient['track'] = async (event, properties = {}) => {
    if (!address) return;
    let entry: SegmentEvent = {
      type: 'track',
      event,
      properties,
      context: {
        app: { version: device.appVersion, build: device.buildNumber },
        device: { id: device.uniqueId, model: device.model },
        os: { name: device.system, version: device.systemVersion },
      },
      messageId: randomUuid(),
      anonymousId: device.uniqueId,
      timestamp: new Date().toISOString(),
    };
    for (const plugin of plugins) entry = await plugin(entry);
    waiting = [...waiting, entry].slice(-MAX_WAITING);
    timer ??= setTimeout(flush, FLUSH_DELAY_MS);
  };

  if (options.trackAppLifecycleEvents) {
    void track('Application Opened', { from_background: false });
    AppState.addEventListener('change', (state) => {
      if (state === 'active') void track('Application Opened', { from_background: true });
      if (state === 'background') void track('Application Backgrounded').then(flush);
    });
  }
  if (options.trackDeepLinks) {
    // the address without its query, which may carry what nobody should keep
    Linking.addEventListener('url', ({ url }) => void track('Deep Link Opened', { url: url.split(/[?#]/)[0] }));
  }
  return { track, add: (plugin) => void plugins.push(plugin), flush };
};

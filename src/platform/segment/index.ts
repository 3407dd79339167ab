import { AppState, Linking } from 'react-native';
import { randomUuid } from '../crypto/uuid';
import { device } from '../device';
import { createEventOutbox } from '../event-outbox';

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

/** The client of the Segment events. */
export const createSegmentClient = (options: SegmentClientOptions): SegmentClient => {
  const outbox = createEventOutbox({ Authorization: `Basic ${btoa(`${options.writeKey}:`)}` });
  const plugins: SegmentPlugin[] = [];

  const track: SegmentClient['track'] = async (event, properties = {}) => {
    if (!outbox.isOpen) return;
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
    outbox.add(entry);
  };

  if (options.trackAppLifecycleEvents) {
    queueMicrotask(() => void track('Application Opened', { from_background: false })); // once the plugins are there
    AppState.addEventListener('change', (state) => {
      if (state === 'active') void track('Application Opened', { from_background: true });
      if (state === 'background') void track('Application Backgrounded').then(outbox.flush);
    });
  }
  if (options.trackDeepLinks) {
    // the address without its query, which may carry what nobody should keep
    Linking.addEventListener('url', ({ url }) => void track('Deep Link Opened', { url: url.split(/[?#]/)[0] }));
  }
  return { track, add: (plugin) => void plugins.push(plugin), flush: outbox.flush };
};

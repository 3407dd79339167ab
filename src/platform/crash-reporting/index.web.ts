import { device } from '../device';
import { createEventOutbox, type EventOutbox, withoutAddresses, withoutSecrets } from '../event-outbox';
import type { CrashReporting } from './types';

let outbox: EventOutbox | undefined;
let currentUser: string | undefined;
let edition: string | undefined;

const report = (error: unknown) => {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  outbox?.add({
    type: 'crash',
    event: 'Crash',
    properties: {
      ...withoutSecrets({ name, message: withoutAddresses(message), stack: withoutAddresses(stack) }),
      page: withoutAddresses(location.pathname),
      system: device.isTV ? `${device.system} television` : device.system,
      edition,
      userId: currentUser,
      appVersion: device.appVersion,
    },
    timestamp: new Date().toISOString(),
  });
};

/** Sends what nobody has caught to the address of the analytics events. */
export const CrashlyticsSDKInstance: CrashReporting = {
  init: ({ enableCollection }) => {
    if (outbox || !enableCollection) return;
    outbox = createEventOutbox();
    window.addEventListener('error', ({ error, message }) => report(error ?? message));
    window.addEventListener('unhandledrejection', ({ reason }) => report(reason));
  },
  setUser: ({ userId }) => {
    currentUser = userId;
  },
  setEdition: (customerKey) => {
    edition = customerKey;
  },
  recordError: report,
};

import { device } from '../device';
import { createEventOutbox, type EventOutbox } from '../event-outbox';
import type { CrashReporting } from './types';

let outbox: EventOutbox | undefined;
let currentUser: string | undefined;

const report = (error: unknown) => {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  outbox?.add({
    type: 'crash',
    event: 'Crash',
    properties: { name, message, stack, userId: currentUser, appVersion: device.appVersion },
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
};

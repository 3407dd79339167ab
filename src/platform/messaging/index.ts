import { moduleEvents, requireNativeModule, type Subscription } from '../native';
import type { MessagingClient } from './types';

export type * from './types';

const native = () => requireNativeModule('MessagingClient');

let subscriptions: Subscription[] = [];

export const messagingClient: MessagingClient = {
  initialize: ({ apiKey, onLink, onInAppMessage, ...options }) => {
    for (const subscription of subscriptions) subscription.remove();
    const events = moduleEvents('MessagingClient');
    subscriptions = [
      events.addListener('MessagingLinkOpened', onLink),
      events.addListener('MessagingInAppMessageShown', onInAppMessage),
    ];
    return native().initialize(apiKey, options);
  },
  getEmail: () => native().getEmail(),
  setEmail: (email) => native().setEmail(email),
  getUserId: () => native().getUserId(),
  setUserId: (id) => native().setUserId(id),
  disableDeviceForCurrentUser: () => native().disableDeviceForCurrentUser(),
};

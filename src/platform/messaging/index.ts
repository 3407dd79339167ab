import { nativeEvents, requireNativeModule, type Subscription } from '../native';
import type { MessagingClient, MessagingOptions } from './types';

export type * from './types';

type NativeMessaging = Omit<MessagingClient, 'initialize'> & {
  initialize(apiKey: string, options: Omit<MessagingOptions, 'apiKey' | 'onLink' | 'onInAppMessage'>): Promise<boolean>;
};
const native = () => requireNativeModule<NativeMessaging>('MessagingClient');

let subscriptions: Subscription[] = [];

export const messagingClient: MessagingClient = {
  initialize: ({ apiKey, onLink, onInAppMessage, ...options }) => {
    for (const subscription of subscriptions) subscription.remove();
    subscriptions = [
      nativeEvents.addListener('MessagingLinkOpened', onLink),
      nativeEvents.addListener('MessagingInAppMessageShown', onInAppMessage),
    ];
    return native().initialize(apiKey, options);
  },
  getEmail: () => native().getEmail(),
  setEmail: (email) => native().setEmail(email),
  getUserId: () => native().getUserId(),
  setUserId: (id) => native().setUserId(id),
  disableDeviceForCurrentUser: () => native().disableDeviceForCurrentUser(),
};

import { nativeEvents, nativeModule, requireNativeModule, type Subscription } from '../native';
import type { SpeechHandlers, SpeechRecognizer } from './types';

export type * from './types';

type NativeRecognizer = Omit<SpeechRecognizer, 'setHandlers'>;
const native = () => requireNativeModule<NativeRecognizer>('SpeechRecognizer');

let subscriptions: Subscription[] = [];

export const speechRecognizer: SpeechRecognizer = {
  isAvailable: async () => (await nativeModule<NativeRecognizer>('SpeechRecognizer')?.isAvailable()) ?? false,
  setHandlers: (handlers: SpeechHandlers) => {
    for (const subscription of subscriptions) subscription.remove();
    subscriptions = Object.entries(handlers).map(([event, handler]) => nativeEvents.addListener(event, handler));
  },
  start: async (locale, options) => native().start(locale, options),
  stop: async () => native().stop(),
  destroy: async () => native().destroy(),
};

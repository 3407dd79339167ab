import { moduleEvents, nativeModule, requireNativeModule, type Subscription } from '../native';
import type { SpeechHandlers, SpeechRecognizer } from './types';

export type * from './types';

const native = () => requireNativeModule('SpeechRecognizer');

let subscriptions: Subscription[] = [];

export const speechRecognizer: SpeechRecognizer = {
  isAvailable: async () => (await nativeModule('SpeechRecognizer')?.isAvailable()) ?? false,
  setHandlers: (handlers: SpeechHandlers) => {
    for (const subscription of subscriptions) subscription.remove();
    const events = moduleEvents('SpeechRecognizer');
    subscriptions = (Object.keys(handlers) as (keyof SpeechHandlers)[]).map((event) =>
      events.addListener(event, handlers[event] as () => void),
    );
  },
  start: async (locale, options) => native().start(locale, options),
  stop: async () => native().stop(),
  destroy: async () => native().destroy(),
};

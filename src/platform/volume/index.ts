import { moduleEvents, requireNativeModule } from '../native';
import type { Volume } from './types';

export type * from './types';

const native = () => requireNativeModule('SystemVolume');

export const volume: Volume = {
  get: async () => native().getVolume(),
  set: async (level) => native().setVolume(level),
  subscribe: (listener) => {
    const subscription = moduleEvents('SystemVolume').addListener('SystemVolumeChanged', listener);
    return () => subscription.remove();
  },
};

import { nativeEvents, requireNativeModule } from '../native';
import type { Volume } from './types';

export type * from './types';

interface SystemVolume {
  getVolume(): Promise<number>;
  setVolume(level: number): Promise<void>;
}
const native = () => requireNativeModule<SystemVolume>('SystemVolume');

export const volume: Volume = {
  get: async () => native().getVolume(),
  set: async (level) => native().setVolume(level),
  subscribe: (listener) => {
    const subscription = nativeEvents.addListener<number>('SystemVolumeChanged', listener);
    return () => subscription.remove();
  },
};

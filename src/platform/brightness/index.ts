import { requireNativeModule } from '../native';
import type { Brightness } from './types';

export type * from './types';

const native = () => requireNativeModule('WindowBrightness');

export const brightness: Brightness = {
  get: async () => native().getBrightness(),
  set: async (level) => native().setBrightness(level),
};

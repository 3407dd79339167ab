import { requireNativeModule } from '../native';
import type { Brightness } from './types';

export type * from './types';

interface WindowBrightness {
  getBrightness(): Promise<number>;
  setBrightness(level: number): Promise<void>;
}
const native = () => requireNativeModule<WindowBrightness>('WindowBrightness');

export const brightness: Brightness = {
  get: async () => native().getBrightness(),
  set: async (level) => native().setBrightness(level),
};

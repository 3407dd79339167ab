import { nativeModule } from '../native';
import type { BuildValues } from './types';

export * from './types';

interface BuildValueStore {
  getConstants(): Record<string, string | undefined>;
  getSecureValue(key: string): string | null;
}
const store = () => nativeModule<BuildValueStore>('BuildValueStore');

export const buildValues: BuildValues = {
  get: (key) => store()?.getConstants()[key] || undefined,
  getSecure: (key) => store()?.getSecureValue(key) || undefined,
};

import { nativeModule } from '../native';
import type { BuildValues } from './types';

export * from './types';

const store = () => nativeModule('BuildValueStore');

export const buildValues: BuildValues = {
  get: (key) => store()?.getConstants()[key] || undefined,
  getSecure: (key) => store()?.getSecureValue(key) || undefined,
};

import { requireNativeModule } from '../native';
import type { SecureStorage } from './types';

export type * from './types';

const keyStore = () => requireNativeModule('SecureKeyStore');

export const secureStorage: SecureStorage = (service) => ({
  getItem: async (key) => keyStore().getItem(service, key),
  setItem: async (key, value) => keyStore().setItem(service, key, value),
  removeItem: async (key) => keyStore().removeItem(service, key),
});

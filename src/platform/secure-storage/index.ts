import { requireNativeModule } from '../native';
import type { SecureStorage } from './types';

export type * from './types';

interface SecureKeyStore {
  getItem(service: string, key: string): Promise<string | null>;
  setItem(service: string, key: string, value: string): Promise<void>;
  removeItem(service: string, key: string): Promise<void>;
}
const keyStore = () => requireNativeModule<SecureKeyStore>('SecureKeyStore');

export const secureStorage: SecureStorage = (service) => ({
  getItem: async (key) => keyStore().getItem(service, key),
  setItem: async (key, value) => keyStore().setItem(service, key, value),
  removeItem: async (key) => keyStore().removeItem(service, key),
});

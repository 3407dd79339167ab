import { sealedStorage } from './sealed-storage';
import type { SecureStorage } from './types';
import { browserVault, memoryVault } from './vault';

export type * from './types';

let storage: SecureStorage | undefined;
export const secureStorage: SecureStorage = (service) => {
  storage ??= sealedStorage(typeof indexedDB === 'undefined' ? memoryVault() : browserVault());
  return storage(service);
};

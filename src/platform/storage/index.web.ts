import { browserItems } from './browser-items';
import type { KeyValueStorage } from './types';

export type * from './types';

const PREFIX = 'storage/';
export const storage: KeyValueStorage = {
  getItem: async (key) => browserItems().getItem(PREFIX + key),
  setItem: async (key, value) => browserItems().setItem(PREFIX + key, value),
  removeItem: async (key) => browserItems().removeItem(PREFIX + key),
};

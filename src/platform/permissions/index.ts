import { requireNativeModule } from '../native';
import type { Permissions } from './types';

export type * from './types';

const native = () => requireNativeModule('RuntimePermissions');

export const permissions: Permissions = {
  check: async (list) => native().check(list),
  request: async (list) => native().request(list),
};

import { nativeModule } from '../native';
import type { AppUpdate } from './types';

const native = () => nativeModule('InAppUpdates');

export const appUpdate: AppUpdate = {
  get isAvailable() {
    return native() !== null;
  },
  isFutile: false,
  start: async (kind) => {
    const module = native();
    if (!module) throw new Error('This device has no update service');
    await module.startUpdate(kind);
  },
};

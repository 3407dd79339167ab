import { device } from '../device';
import { pageItems } from '../storage/browser-items';
import type { AppUpdate } from './types';

const UPDATED_FROM = 'update.from';

/** A page is as new as its last load. */
export const appUpdate: AppUpdate = {
  isAvailable: true,
  get isFutile() {
    return pageItems().getItem(UPDATED_FROM) === device.appVersion;
  },
  start: async () => {
    pageItems().setItem(UPDATED_FROM, device.appVersion);
    location.reload();
  },
};

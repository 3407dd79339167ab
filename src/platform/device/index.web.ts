import { buildValues, ConfigKeys } from '../build-values';
import { randomUuid } from '../crypto/uuid';
import { browserItems } from '../storage/browser-items';
import { chosenDevice } from './chosen-device';
import type { Device } from './types';

export type * from './types';

const UNIQUE_ID_KEY = 'device.uniqueId';
const SYSTEM_LEVELS = { android: { version: '15', api: 35 }, ios: { version: '18.0', api: 0 } };
const KIND_NAMES = { phone: 'Phone', tablet: 'Tablet', tv: 'Television' };

let uniqueId: string | null = null;
const readUniqueId = () => {
  uniqueId ??= browserItems().getItem(UNIQUE_ID_KEY);
  if (!uniqueId) {
    uniqueId = randomUuid();
    browserItems().setItem(UNIQUE_ID_KEY, uniqueId);
  }
  return uniqueId;
};

export const device: Device = {
  get system() {
    return chosenDevice().system;
  },
  get isTV() {
    return chosenDevice().kind === 'tv';
  },
  get isTablet() {
    return chosenDevice().kind === 'tablet';
  },
  get screen() {
    return { width: window.innerWidth, height: window.innerHeight };
  },
  // Like the runtime's own, without all that comes with it: the first requests tell it before there's a runtime.
  get window() {
    const { clientWidth, clientHeight } = document.documentElement;
    const { width, height, scale } = globalThis.visualViewport ?? {
      width: clientWidth,
      height: clientHeight,
      scale: 1,
    };
    return { width: Math.round(width * scale), height: Math.round(height * scale) };
  },
  get uniqueId() {
    return readUniqueId();
  },
  get name() {
    return `${KIND_NAMES[chosenDevice().kind]} in the browser`;
  },
  get model() {
    return 'Browser';
  },
  get systemVersion() {
    return SYSTEM_LEVELS[chosenDevice().system].version;
  },
  get apiLevel() {
    return SYSTEM_LEVELS[chosenDevice().system].api;
  },
  get appVersion() {
    return buildValues.get(ConfigKeys.APP_VERSION) ?? '1.0.0';
  },
  get buildNumber() {
    return buildValues.get(ConfigKeys.APP_BUILD) ?? '1';
  },
};

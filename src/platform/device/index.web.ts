import { buildValues, ConfigKeys } from '../build-values';
import { randomUuid } from '../crypto/uuid';
import { pageSize } from '../host/browser/browser-window';
import { browserItems } from '../storage/browser-items';
import { chosenDevice, type DeviceKind, isComputer } from './chosen-device';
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

const TABLET_MIN_SIDE = 600;
/** What the address names, else what the window fits. Each measuring asks for it: what costs least comes first. */
const kindNow = (): DeviceKind => {
  const { kind } = chosenDevice();
  if (kind) return kind;
  if (pageSize().width < TABLET_MIN_SIDE) return 'phone';
  // The window of a tablet on its side is lower than the tablet, and lower still while a keyboard covers it.
  return Math.min(screen.width, screen.height) >= TABLET_MIN_SIDE || isComputer() ? 'tablet' : 'phone';
};

export const device: Device = {
  inBrowser: true,
  get fillsWindow() {
    const { width, height } = pageSize();
    return (width > height && device.isTablet) || isComputer();
  },
  get system() {
    return chosenDevice().system;
  },
  get isTV() {
    return chosenDevice().kind === 'tv';
  },
  get isTablet() {
    return kindNow() === 'tablet';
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
    return `${isComputer() ? 'Computer' : KIND_NAMES[kindNow()]} in the browser`;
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

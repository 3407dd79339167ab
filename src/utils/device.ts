import { device } from '../platform/device';
import { type DeviceDetails, DeviceType } from '../types';

/** Android windows at least this wide on their shorter side count as tablets. */
const TABLET_MIN_SIDE = 600;

export interface WindowSize {
  width: number;
  height: number;
}

/** The device decides. On Android it's the window, on televisions too, but not for a browser's phone or tablet. */
export const getCurrentDeviceTypeSync = (window: WindowSize = device.window): DeviceType => {
  if (device.system !== 'android' || (device.inBrowser && !device.isTV)) {
    if (device.isTV) return DeviceType.Tv;
    return device.isTablet ? DeviceType.Tablet : DeviceType.Handset;
  }
  const shorterSide = Math.min(window.width, window.height);
  if (shorterSide >= TABLET_MIN_SIDE) return DeviceType.Tablet;
  return shorterSide > 0 ? DeviceType.Handset : DeviceType.Unknown;
};

export type ApiDeviceType = 'androidtv' | 'androidtablet' | 'androidmobile' | 'tvos' | 'iostablet' | 'iosmobile';

/** The device's name in requests ("X-Device-Type"). */
export const getApiDeviceType = (): ApiDeviceType => {
  const isTablet = getCurrentDeviceTypeSync() === DeviceType.Tablet;
  if (device.system === 'android') {
    if (device.isTV) return 'androidtv';
    return isTablet ? 'androidtablet' : 'androidmobile';
  }
  if (device.isTV) return 'tvos';
  return isTablet ? 'iostablet' : 'iosmobile';
};

export type AppStoreType = 'androidtv' | 'android' | 'tvos' | 'ios' | 'unknown';

/** The store that the application came from, in requests ("X-App-Store-Type"). */
export const getAppStoreType = (): AppStoreType => {
  if (device.system === 'android') return device.isTV ? 'androidtv' : 'android';
  if (device.system === 'ios') return device.isTV ? 'tvos' : 'ios';
  return 'unknown';
};

const APP_TYPES = {
  androidtv: 'Android TV',
  android: 'Android',
  tvos: 'Apple TV',
  ios: 'iOS',
  unknown: 'Unknown',
} as const satisfies Record<AppStoreType, DeviceDetails['appType']>;

export const getDeviceInfo = async (userAgent?: string): Promise<DeviceDetails> => ({
  os: device.system === 'android' ? 'Android' : 'iOS',
  deviceName: device.name,
  deviceType: getApiDeviceType(),
  serialNo: device.uniqueId,
  modelNo: device.model,
  appType: APP_TYPES[getAppStoreType()],
  userAgent,
  // only Android counts its releases by API level
  osVersion: device.system === 'android' ? String(device.apiLevel) : device.systemVersion,
});

import type { AccountDevice as DeviceRecord } from '../../api';
import type { IconDrawing } from '../../components';
import { MobileIcon, TabletIcon, TelevisionIcon, WebIcon } from './device-icons';

/** What this screen reads of an account's device. */
export interface AccountDevice extends DeviceRecord {
  deviceId?: string;
  deviceType?: string;
  status?: string;
  /** The device in hand. */
  isSessionDevice?: boolean;
}

export const AccountDeviceType = Object.freeze({
  AndroidTV: 'androidtv',
  AndroidTablet: 'androidtablet',
  AndroidMobile: 'androidmobile',
  TVOS: 'tvos',
  IOSTablet: 'iostablet',
  IOSMobile: 'iosmobile',
  Web: 'web',
  Xbox: 'xbox',
  PS5: 'ps5',
  PS4: 'ps4',
  PanasonicTV: 'panasonictv',
  SamsungTizenTV: 'samsungtizentv',
  LGWebOSTV: 'lgwebostv',
} as const);
export type AccountDeviceType = (typeof AccountDeviceType)[keyof typeof AccountDeviceType];

// All others stand under a television.
const ICONS = new Map<string, IconDrawing>([
  [AccountDeviceType.AndroidMobile, MobileIcon],
  [AccountDeviceType.IOSMobile, MobileIcon],
  [AccountDeviceType.AndroidTablet, TabletIcon],
  [AccountDeviceType.IOSTablet, TabletIcon],
  [AccountDeviceType.Web, WebIcon],
]);

export const resolveDeviceIcon = (deviceType = ''): IconDrawing =>
  ICONS.get(deviceType.toLowerCase()) ?? TelevisionIcon;

/** The devices that are signed in. */
export const filterAccountDevices = (devices: readonly AccountDevice[] = []): AccountDevice[] =>
  devices.filter(({ status }) => status === 'Active');

import { Dimensions } from 'react-native';
import { device } from '../platform/device';
import { DeviceType } from '../types';
import { getCurrentDeviceTypeSync } from '../utils';

const TABLET_LONGER_SIDE = 1024;
const TABLET_SHORTER_SIDE = 768;

export function isTabletDevice(): boolean {
  // Here the system itself knows.
  if (device.system === 'ios') return device.isTablet;
  if (getCurrentDeviceTypeSync() === DeviceType.Tablet) return true;
  const { width, height } = Dimensions.get('screen');
  return Math.max(width, height) >= TABLET_LONGER_SIDE && Math.min(width, height) >= TABLET_SHORTER_SIDE;
}

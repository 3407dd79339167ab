import { DeviceType } from '../types';
import { getCurrentDeviceTypeSync } from '../utils';

/** By the room that the application has: a window on a large screen may be a phone's. */
export const isTabletDevice = (): boolean => getCurrentDeviceTypeSync() === DeviceType.Tablet;

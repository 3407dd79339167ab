import { Dimensions, Platform } from 'react-native';
import { nativeModule } from '../native';
import type { Device } from './types';

export type * from './types';

const installed = () => {
  const constants = nativeModule('DeviceInformation')?.getConstants();
  return constants ?? { uniqueId: '', name: '', model: '', appVersion: '', buildNumber: '', isTablet: false };
};

export const device: Device = {
  get system() {
    return Platform.OS === 'android' ? 'android' : 'ios';
  },
  get isTV() {
    return Platform.isTV;
  },
  get isTablet() {
    return Platform.OS === 'ios' ? Platform.isPad : installed().isTablet;
  },
  inBrowser: false,
  fillsWindow: false,
  get screen() {
    return Dimensions.get('screen');
  },
  get window() {
    return Dimensions.get('window');
  },
  get uniqueId() {
    return installed().uniqueId;
  },
  get name() {
    return installed().name;
  },
  get model() {
    return installed().model;
  },
  get systemVersion() {
    return String(Platform.OS === 'android' ? Platform.constants.Release : Platform.Version);
  },
  get apiLevel() {
    return Platform.OS === 'android' ? Platform.Version : 0;
  },
  get appVersion() {
    return installed().appVersion;
  },
  get buildNumber() {
    return installed().buildNumber;
  },
};

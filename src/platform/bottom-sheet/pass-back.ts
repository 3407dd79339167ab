import { DeviceEventEmitter } from 'react-native';

/** Hands a press of Back that a dialog has caught to the page below it. */
export const passBack = (): boolean => {
  DeviceEventEmitter.emit('hardwareBackPress');
  return true;
};

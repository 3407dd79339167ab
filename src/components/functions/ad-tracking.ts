import { nativeModule } from '../../platform/native';

const native = () => nativeModule('ATTrackingModule');

/** Whether the viewer has limited tracking; asked anew each time, since the system's settings may change. */
export const isLimitedAdTrackingEnabled = async (): Promise<boolean> => {
  try {
    return (await native()?.requestPermission?.()) === '1';
  } catch {
    return false;
  }
};
export const getLimitedAdTrackingStatus = isLimitedAdTrackingEnabled;

/** The device's advertising identifier, or an empty text where there is none. */
export const getAdvertisingId = async (): Promise<string> => {
  try {
    return (await native()?.getADIDOrIDFA?.()) || '';
  } catch {
    return '';
  }
};

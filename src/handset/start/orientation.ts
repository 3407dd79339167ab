import { isTabletDevice } from '../../app-theme';
import { device } from '../../platform/device';
import { orientation } from '../../platform/orientation';

type ScreenOrientation = 'portrait' | 'landscape';

/** Tablets and the other devices may want different orientations of a screen. */
export const getOrientationForDeviceType = (
  onTablet: ScreenOrientation = 'landscape',
  elsewhere: ScreenOrientation = 'portrait',
): ScreenOrientation => (isTabletDevice() ? onTablet : elsewhere);

export const getOrientationOptions = (onTablet?: ScreenOrientation, elsewhere?: ScreenOrientation) => ({
  orientation: getOrientationForDeviceType(onTablet, elsewhere),
});

/** On iOS a lock holds against the next one. */
const releaseLocks = () => {
  if (device.system === 'ios') orientation.unlockAllOrientations();
};

export const lockToPortrait = async (): Promise<void> => {
  const current = await orientation.getOrientation();
  if (orientation.isLocked()) {
    if (current.startsWith('PORTRAIT')) return;
    releaseLocks();
  }
  orientation.lockToPortrait();
};

export const lockToLandscape = async (): Promise<void> => {
  if (orientation.isLocked()) {
    if ((await orientation.getOrientation()).startsWith('LANDSCAPE')) return;
    releaseLocks();
  }
  orientation.lockToLandscape();
};

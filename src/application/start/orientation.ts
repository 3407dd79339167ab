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

/** From this level on Android leaves a wide screen as it's held, whatever an application asks for. */
const FREE_SCREENS_API_LEVEL = 36;
const WIDE_SCREEN = 600;
export const canTurnScreen = (): boolean => {
  if (device.fillsWindow) return false;
  const { width, height } = device.screen;
  return device.apiLevel < FREE_SCREENS_API_LEVEL || Math.min(width, height) < WIDE_SCREEN;
};

/** On iOS a lock holds against the next one. */
const releaseLocks = () => {
  if (device.system === 'ios') orientation.unlockAllOrientations();
};

let latestRequest = 0;

/** To ask how the screen stands takes a moment. Of two screens that change places, the later request holds. */
const lockTo = async (shape: 'PORTRAIT' | 'LANDSCAPE', lock: () => void): Promise<void> => {
  if (device.isTV) return; // nobody turns a television
  const request = ++latestRequest;
  const current = await orientation.getOrientation();
  if (request !== latestRequest) return;
  if (orientation.isLocked()) {
    if (current.startsWith(shape)) return;
    releaseLocks();
  }
  lock();
};

export const lockToPortrait = (): Promise<void> => lockTo('PORTRAIT', orientation.lockToPortrait);
export const lockToLandscape = (): Promise<void> => lockTo('LANDSCAPE', orientation.lockToLandscape);

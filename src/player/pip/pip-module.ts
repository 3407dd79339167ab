import { device } from '../../platform/device';
import { nativeModule } from '../../platform/native';

/** Android 8 brought the small window. */
const FIRST_API_LEVEL = 26;

/** The small window, as the application's own module offers it. */
export const getPipModule = () =>
  device.system === 'android' && device.apiLevel >= FIRST_API_LEVEL ? nativeModule('KsZorPip') : null;

export const PIPEvents = Object.freeze({
  PIP_ON_MAXIMIZE: 'pip_maximize',
  PIP_ON_CLOSE: 'pip_close',
  PIP_REQUESTED: 'pip_requested',
  PIP_ON_REWIND: 'pip_rewind',
  PIP_ON_PLAY_PAUSE: 'pip_play_pause',
  PIP_ON_FAST_FORWARD: 'pip_fast_forward',
  ON_RESUME: 'onResume',
} as const);
export type PIPEvents = (typeof PIPEvents)[keyof typeof PIPEvents];

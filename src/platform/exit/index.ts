import { BackHandler } from 'react-native';
import { device } from '../device';

/** Ends the application. Apple's systems leave that to the viewer alone. */
export const exitApplication = device.system === 'ios' ? undefined : () => BackHandler.exitApp();

import { nativeModule } from '../native';
import { countedCapture } from './counted';

export type * from './types';

const guard = () => nativeModule('ScreenCaptureGuard');

export const screenCapture = countedCapture(
  () => guard()?.enable(),
  () => guard()?.disable(),
);

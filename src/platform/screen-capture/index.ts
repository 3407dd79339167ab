import { nativeModule } from '../native';
import { countedCapture } from './counted';

export type * from './types';

interface ScreenCaptureGuard {
  enable(): void;
  disable(): void;
}
const guard = () => nativeModule<ScreenCaptureGuard>('ScreenCaptureGuard');

export const screenCapture = countedCapture(
  () => guard()?.enable(),
  () => guard()?.disable(),
);

import { nativeModule } from '../native';
import type { OrientationLocker } from './types';

export type * from './types';

const native = () => nativeModule('OrientationLocker');

export const orientation: OrientationLocker = {
  getOrientation: async () => (await native()?.getOrientation()) ?? 'PORTRAIT',
  isLocked: () => native()?.isLocked() ?? false,
  lockToPortrait: () => native()?.lockToPortrait(),
  lockToLandscape: () => native()?.lockToLandscape(),
  unlockAllOrientations: () => native()?.unlockAllOrientations(),
};

import { device } from '../device';
import { shapeStage, stageSize } from './stage';
import type { OrientationLocker } from './types';

export type * from './types';

let locked = false;
const lock = (shape: 'portrait' | 'landscape' | undefined) => {
  if (device.isTV) return; // a television can't be turned
  locked = shape !== undefined;
  shapeStage(shape);
};

export const orientation: OrientationLocker = {
  getOrientation: async () => {
    const { width, height } = stageSize();
    return width > height ? 'LANDSCAPE-LEFT' : 'PORTRAIT';
  },
  // A page that fills its window turns with it, whatever was asked for.
  isLocked: () => locked && !device.fillsWindow,
  lockToPortrait: () => lock('portrait'),
  lockToLandscape: () => lock('landscape'),
  unlockAllOrientations: () => lock(undefined),
};

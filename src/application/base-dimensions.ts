import { device } from '../platform/device';
import { ScreenType } from '../types';
import type { BaseDimensions } from '../utils';

/** The windows that the screens were designed for; every size is scaled against them. */
export const APP_BASE_DIMENSIONS: BaseDimensions = {
  [ScreenType.Small]: { width: 412, height: 917 },
  [ScreenType.Medium]: { width: 834, height: 1194 },
  // every television, whatever its system
  [ScreenType.Large]: device.isTV ? { width: 1920, height: 1080 } : { width: 1024, height: 1366 },
  [ScreenType.ExtraLarge]: { width: 1200, height: 1600 },
};

export const MAX_DIMENSION_SCALE_FACTOR = 1.4;

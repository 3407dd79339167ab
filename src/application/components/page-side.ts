import type { ScaledTheme } from '../../components';
import { device } from '../../platform/device';

/** Televisions may cut off the edges of the picture. */
const WIDE_SIDE = device.isTV ? 66 : 40;

/** How far bars and lists stand from the sides of the screen. */
export const getPageSide = ({ scale, selectDeviceType, spacings }: ScaledTheme): number =>
  selectDeviceType({ Small: spacings.msm }, scale(WIDE_SIDE)) ?? 0;

/** How far forms and notices keep from the sides of screens wider than a phone's, as a part of the window's width. */
export const WIDE_SCREEN_INSET = 0.23;

import type { ScaledTheme } from '../../components';
import { device } from '../../platform/device';
import { getColumnWidth, type Scale } from '../../utils';

/** Televisions may cut off the edges of the picture. */
const WIDE_SIDE = device.isTV ? 66 : 40;

/** How far bars and lists stand from the sides of the screen. */
export const getPageSide = ({ scale, selectDeviceType, spacings }: ScaledTheme): number =>
  selectDeviceType({ Small: spacings.msm }, scale(WIDE_SIDE)) ?? 0;

/**
 * What is read, chosen or filled in stands in the middle of a wide window, in a column as wide as an upright tablet. All
 * that counts in parts of the width counts in parts of the column's there.
 */
export const getColumn = (scale: Scale) =>
  ({ width: '100%', maxWidth: getColumnWidth(scale), alignSelf: 'center' }) as const;

/** How far forms and notices keep from the sides of screens wider than a phone's. */
export const WIDE_SCREEN_INSET = '23%' as const;

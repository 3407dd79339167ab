import { getScreenDimensions } from '../../utils';

const MODERATE_FACTOR = 0.5;

/** A design size for the current screen. Components that are drawn again after a resize take the theme's `scale`. */
export const scale = (size: number): number => getScreenDimensions().scale(size);

/** Follows the screen only halfway: for what would grow out of proportion otherwise. */
export const moderateScale = (size: number, factor = MODERATE_FACTOR): number => size + (scale(size) - size) * factor;

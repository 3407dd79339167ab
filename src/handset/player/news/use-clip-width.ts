/*
 * Sizes playlist pictures: 15 percent of the window on medium and large devices (150 of 1000), a
 * scaled 142 otherwise.
 */
import { useTheme } from '../../../components';
import { useCustomWindowDimensions } from '../../../utils';

export const CLIP_RATIO = 16 / 9;

/** Of the pictures in the playlist. */
export function useClipWidth(): number {
  const { scale, selectDeviceType } = useTheme();
  const share = useCustomWindowDimensions().width * 0.15;
  return selectDeviceType({ Medium: share, Large: share }, scale(142));
}

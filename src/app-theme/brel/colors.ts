/*
 * Takes zirvo's colours without these four, so brel's gradients can't name them.
 */
import { withDifferences } from '../differences';
import { colors as zirvoColors } from '../zirvo/colors';

export const colors = withDifferences(zirvoColors, {
  black20: undefined,
  transparentBlack: undefined,
  gray80: undefined,
  white10: undefined,
});

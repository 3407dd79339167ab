/*
 * Zirvo's colours with three values of its own and three names set to undefined.
 */
import { withDifferences } from '../differences';
import { colors as zirvoColors } from '../zirvo/colors';

export const colors = withDifferences(zirvoColors, {
  primary: '#FF5E00',
  secondary: '#1800E7',
  onFocus: '#FF7A00',
  black20: undefined,
  transparentBlack: undefined,
  gray80: undefined,
});

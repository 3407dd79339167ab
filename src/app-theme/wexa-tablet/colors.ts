/*
 * Derives the tablet palette from the handset colours; its keys limit the colour names that tablet
 * gradients may use.
 */
import { withDifferences } from '../differences';
import { colors as handsetColors } from '../wexa-handset/colors';

/**
 * The last two hex digits are alpha: 33 is 51/255, or 20%, and 40 is about 25%.
 */
export const colors = withDifferences(handsetColors, {
  backgroundAlpha10: undefined,
  storefrontHeaderBackground: undefined,
  border_1: '#ffffff0d',
  whiteAlpha20: '#FFFFFF33',
  whiteAlpha25: '#ffffff40',
  whiteAlpha15: '#FFFFFF26',
});

/*
 * Turns the dot style of a card template into the numbers and tokens that the pagination dots are
 * drawn with.
 */
import { type ColorToken, memoByTheme, type RadiusToken, type SpacingToken } from '../../theme';

export interface PaginationDotConfig {
  height?: number;
  width?: number;
  activeWidth?: number;
  radius?: RadiusToken;
  inactiveColor?: ColorToken;
  color?: ColorToken;
  itemSeperatorSize?: SpacingToken;
}

/** How a card template wants the dots below its rail. */
export const getPaginationDotConfig = memoByTheme((theme, cardTemplate: string): PaginationDotConfig => {
  // An unknown template has no style and gets the defaults: equal widths, no gap, transparent.
  // Both colours are always filled in, so dots with this config differ by colour and aren't
  // dimmed.
  const style = theme.molecules.cards?.[cardTemplate]?.paginationDotsStyle;
  const { spacings } = theme;
  return {
    height: spacings[style?.dotHeight ?? 'sm'],
    width: spacings[style?.dotWidth ?? 'sm'],
    activeWidth: spacings[style?.dotActiveWidth ?? 'sm'],
    radius: style?.dotRadius || 'sm',
    inactiveColor: style?.dotInactiveColor || 'transparent',
    color: style?.dotColor || 'transparent',
    itemSeperatorSize: style?.dotItemSeperatorSize || 'zero',
  };
});

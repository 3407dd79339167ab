/*
 * Turns a tag's theme tokens into the style of its box, once for a plain tag and once for a
 * gradient one. Both start from the same row layout and add padding, corners and position. The
 * parts are spread in turn, so where two set the same key, the later one wins.
 */
import type { ViewStyle } from 'react-native';
import { getBorderRadiusStyle, getMarginStyle, getPaddingStyle, type ScaledTheme, type TagStyle } from '../../theme';

type TagBox = Omit<TagStyle, 'additionalTextStyles'>;

const SQUARE = ['zero', 'zero', 'zero', 'zero'] as const;

function positionStyle({ position, center, xPosition = 'left', yPosition = 'top' }: TagBox): ViewStyle | undefined {
  if (position !== 'absolute') return undefined;
  // Without offsets, the parent's own alignment decides where the tag sits.
  if (center) return { position };
  // 'center' puts the left edge at half the parent's width and moves the tag back by half its own.
  // With neither side named, the result is `left: 0, top: 0`.
  const across: ViewStyle =
    xPosition === 'center' ? { left: '50%', transform: [{ translateX: '-50%' }] } : { [xPosition]: 0 };
  return { position, ...across, [yPosition]: 0 };
}

const rowStyle = ({ backgroundColor = 'primary', iconGap = 'xs' }: TagBox, theme: ScaledTheme): ViewStyle => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colors[backgroundColor],
  gap: theme.spacings[iconGap],
});

export function plainTagStyle(tag: TagBox, theme: ScaledTheme): ViewStyle {
  // A `borderWidth` that is a string is a key of the theme's borders, and counts as 0 if missing
  // there; a number is used as it is.
  const { borderColorToken = 'transparent', borderWidth, padding, margin, radius = SQUARE } = tag;
  return {
    ...rowStyle(tag, theme),
    borderColor: theme.colors[borderColorToken],
    borderWidth: typeof borderWidth === 'string' ? (theme.borders?.[borderWidth] ?? 0) : borderWidth,
    ...positionStyle(tag),
    ...getPaddingStyle(padding, theme),
    ...getMarginStyle(margin, theme, false),
    ...getBorderRadiusStyle(radius, theme),
  };
}

/** A gradient tag fills its place, without margin and border. */
export function gradientTagStyle(tag: TagBox, theme: ScaledTheme): ViewStyle {
  const { padding, radius = SQUARE } = tag;
  return {
    ...rowStyle(tag, theme),
    ...getBorderRadiusStyle(radius, theme),
    flex: 1,
    ...getPaddingStyle(padding, theme),
    ...positionStyle(tag),
  };
}

import { StyleSheet, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import type { ScaledTheme } from './scaled-theme';
import { memoByTheme, themedStyles } from './theme-context';
import { getBorderRadiusStyle, getMarginStyle, getPaddingStyle } from './token-styles';
import type { BorderToken, ColorToken, RadiusToken, SpacingToken, TokenShorthand } from './tokens';

/** The inner box of a container. While focused it has the focused background or none. */
export const useBoxStyles = themedStyles(
  (
    theme,
    isFocused: boolean,
    backgroundColorToken?: ColorToken,
    focusedBackgroundColorToken?: ColorToken,
    borderColorToken?: ColorToken,
    radiusToken?: TokenShorthand<RadiusToken>,
    margin?: TokenShorthand<SpacingToken>,
    padding?: TokenShorthand<SpacingToken>,
  ) => {
    const background = isFocused ? focusedBackgroundColorToken : backgroundColorToken;
    const box: ViewStyle = {
      ...getBorderRadiusStyle(radiusToken, theme),
      overflow: 'hidden',
      backgroundColor: background && theme.colors[background],
      borderColor: borderColorToken && theme.colors[borderColorToken],
      ...(margin && getMarginStyle(margin, theme)),
      ...(padding && getPaddingStyle(padding, theme)),
    };
    return { box };
  },
);

const PLAIN_BORDER_WIDTH = 6;

/** An edition without border widths still has to show where the remote control stands. */
function touchBorderWidth({ borders }: ScaledTheme, token: BorderToken = 'zero'): number | undefined {
  if (borders || token === 'zero' || !device.isTV) return borders?.[token];
  return PLAIN_BORDER_WIDTH;
}

/** Corners of the touch area: those of the box inside, widened by the border around it. */
function outerCorners(theme: ScaledTheme, radiusToken: TokenShorthand<RadiusToken> | undefined, border: number) {
  const corners: Record<string, number> = {};
  for (const [corner, value] of Object.entries(getBorderRadiusStyle(radiusToken, theme))) {
    corners[corner] = (Number(value) || 0) + border;
  }
  return corners;
}

/** The layers of a pressable container, from the outside in. */
export const getStyles = memoByTheme(
  (
    theme: ScaledTheme,
    borderColorToken?: ColorToken,
    focusedBorderColorToken?: ColorToken,
    borderWidthToken?: BorderToken,
    radiusToken?: TokenShorthand<RadiusToken>,
    overflow?: ViewStyle['overflow'],
    borderPaddingToken?: SpacingToken,
  ) => {
    const { colors, spacings } = theme;
    const borderWidth = touchBorderWidth(theme, borderWidthToken);
    const restingColor = (borderColorToken && colors[borderColorToken]) ?? colors.transparent;
    // A browser also focuses what is tapped: where the theme has no colour for focus, the border stays as it is.
    const focusedColor = (focusedBorderColorToken && colors[focusedBorderColorToken]) ?? colors.onFocus ?? restingColor;
    const corners = outerCorners(theme, radiusToken, borderWidth ?? 0);
    return StyleSheet.create({
      basePressableStyle: {
        borderColor: colors.transparent,
        borderWidth,
        overflow: overflow ?? 'hidden',
        ...corners,
      } as ViewStyle,
      pressable: { borderColor: restingColor } as ViewStyle,
      pressableFocused: { borderColor: focusedColor } as ViewStyle,
      gradientWrapper: {
        position: 'absolute',
        top: 0,
        right: 0,
        bottom: 0,
        left: 0,
        overflow: 'hidden',
        zIndex: -1,
        ...corners,
      } as ViewStyle,
      gradientFill: { flex: 1 } as ViewStyle,
      wrapper: { padding: borderPaddingToken ? spacings[borderPaddingToken] : borderWidth } as ViewStyle,
    });
  },
);

/** How far a gradient that stays visible is kept inside the border. */
export const gradientBorderWidth = (theme: ScaledTheme, borderWidthToken: BorderToken | undefined, inset: boolean) => ({
  padding: inset ? touchBorderWidth(theme, borderWidthToken) : 0,
});

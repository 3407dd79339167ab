/*
 * Draws an icon inside a wrapper that carries spacing, corners, background and position. KsIcon
 * finds the drawing by name or takes the one given, passes the wrapper properties to
 * `iconWrapperStyle`, and works out the drawing's own size and colour from the theme. Width and
 * height are therefore read twice, by different rules for wrapper and drawing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconDrawing, useIcons } from './registries';
import type { ScaledTheme } from './scaled-theme';
import { useTheme } from './theme-context';
import { getBorderRadiusStyle, getMarginStyle, getPaddingStyle } from './token-styles';
import type { ColorToken, IconSizeToken, RadiusToken, SpacingToken, TokenShorthand } from './tokens';

/**
 * Goes through the theme's scale when used, unlike a number passed as `size`, which is taken as it
 * stands.
 */
const DEFAULT_SIZE = 24;

export interface IconWrapperStyleProps {
  width?: IconSizeToken | number;
  height?: IconSizeToken | number;
  padding?: TokenShorthand<SpacingToken>;
  margin?: TokenShorthand<SpacingToken>;
  borderRadius?: TokenShorthand<RadiusToken>;
  backgroundColor?: ColorToken;
  /**
   * Just "absolute" has an effect; with any other value the offsets are ignored too.
   */
  position?: ViewStyle['position'];
  /** The side that `xOffset` counts from, "left" when absent. */
  xPosition?: 'left' | 'right';
  /** The side that `yOffset` counts from, "top" when absent. */
  yPosition?: 'top' | 'bottom';
  xOffset?: SpacingToken | number;
  yOffset?: SpacingToken | number;
  /** Fills its parent in place of having a size. */
  cover?: boolean;
  /**
   * Leaves the offsets out of an absolute position. The aligning itself is up to the parent.
   */
  center?: boolean;
}

export interface KsIconProps extends IconWrapperStyleProps {
  /** Looked up among the edition's icons; an unknown name draws nothing. */
  iconName?: string;
  /**
   * Used when there is no `iconName`. A name that isn't found doesn't fall back to it.
   */
  icon?: IconDrawing;
  size?: IconSizeToken | number;
  color?: ColorToken;
  style?: StyleProp<ViewStyle & { color?: string }>;
  testID?: string;
}

const NONE = ['zero'] as const;

export function iconWrapperStyle(theme: ScaledTheme, props: IconWrapperStyleProps): ViewStyle {
  const { width, height, padding = NONE, margin = NONE, borderRadius = NONE, backgroundColor, cover, center } = props;
  // Just tokens size the wrapper. A number gives undefined here, so with a width of 40 the drawing
  // is 40 wide and the wrapper fits itself around it.
  const side = (token: IconSizeToken | number | undefined) =>
    typeof token === 'string' ? theme.iconSizes[token] : undefined;
  // What isn't a spacing token counts as it stands.
  const offset = (token: SpacingToken | number = 0): ViewStyle['left'] =>
    typeof token === 'number' ? token : (theme.spacings[token] ?? (token as ViewStyle['left']));
  return {
    ...getPaddingStyle(padding, theme),
    ...getMarginStyle(margin, theme, false),
    ...getBorderRadiusStyle(borderRadius, theme),
    ...(backgroundColor && { backgroundColor: theme.colors[backgroundColor] }),
    ...(cover ? { flex: 1 } : { width: side(width), height: side(height) }),
    ...(props.position === 'absolute' && {
      position: 'absolute',
      ...(!center && {
        [props.xPosition ?? 'left']: offset(props.xOffset),
        [props.yPosition ?? 'top']: offset(props.yOffset),
      }),
    }),
  };
}

export function KsIcon({ iconName, icon, size, color = 'onPrimary', style, testID, ...wrapper }: KsIconProps) {
  const theme = useTheme();
  const icons = useIcons();
  const Drawing = iconName ? icons[iconName] : icon;
  if (!Drawing) return null;

  // For the drawing numbers do count, in contrast to `side` above.
  const points = (value: IconSizeToken | number | undefined) =>
    typeof value === 'string' ? theme.iconSizes[value] : value;
  // With `||` a size of 0 or an unknown token also ends at the default. A size of 32 with a width
  // of 48 draws 48 by 32.
  const baseSize = points(size) || theme.scale(DEFAULT_SIZE);
  return (
    <View style={iconWrapperStyle(theme, wrapper)} testID={testID}>
      <Drawing
        width={points(wrapper.width) || baseSize}
        height={points(wrapper.height) || baseSize}
        style={[{ color: theme.colors[color] }, StyleSheet.flatten(style)]}
      />
    </View>
  );
}

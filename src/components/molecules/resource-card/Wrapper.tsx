/*
 * Lays out its children with spacing and colours given as theme tokens. Token values go through
 * useStyles, while width and opacity are added inline, and the kind of opacity decides whether a
 * plain or an animated view is drawn.
 */
import { Animated, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import {
  type ColorToken,
  getMarginStyle,
  getPaddingStyle,
  type SpacingToken,
  type TokenShorthand,
  themedStyles,
} from '../../theme';

export interface WrapperProps extends Omit<ViewProps, 'style'> {
  padding?: TokenShorthand<SpacingToken>;
  margin?: TokenShorthand<SpacingToken>;
  gap?: SpacingToken;
  justifyContent?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
  width?: number;
  /** May be animated. */
  opacity?: number | Animated.Value;
  backgroundColor?: ColorToken;
  /**
   * A flex of 0 is kept; only undefined leaves the key out.
   */
  flex?: number;
  style?: StyleProp<ViewStyle>;
}

const NONE = ['zero', 'zero', 'zero', 'zero'] as const;

const useStyles = themedStyles(
  (
    theme,
    padding: TokenShorthand<SpacingToken>,
    margin: TokenShorthand<SpacingToken>,
    gap: SpacingToken,
    justifyContent?: ViewStyle['justifyContent'],
    alignItems?: ViewStyle['alignItems'],
    backgroundColor?: ColorToken,
    flex?: number,
  ) => ({
    box: {
      ...getPaddingStyle(padding, theme),
      ...getMarginStyle(margin, theme),
      gap: theme.spacings[gap],
      justifyContent,
      alignItems,
      ...(backgroundColor && { backgroundColor: theme.colors[backgroundColor] }),
      ...(flex !== undefined && { flex }),
    },
  }),
);

/** The column that footers and the hero card's buttons stand in. */
export function Wrapper({
  padding = NONE,
  margin = NONE,
  gap = 'zero',
  justifyContent = 'flex-start',
  alignItems = 'flex-start',
  width,
  opacity,
  backgroundColor,
  flex,
  style,
  ...view
}: WrapperProps) {
  // The arguments are positional and have to match the order in useStyles.
  const { box } = useStyles(padding, margin, gap, justifyContent, alignItems, backgroundColor, flex);
  // An Animated.Value needs Animated.View, as a plain View can't follow it. In both branches the
  // caller's style comes last and so overrides the tokens, width and opacity.
  if (opacity instanceof Animated.Value) return <Animated.View {...view} style={[box, { width, opacity }, style]} />;
  return <View {...view} style={[box, (width !== undefined || opacity !== undefined) && { width, opacity }, style]} />;
}

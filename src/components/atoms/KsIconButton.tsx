/*
 * Draws an icon as a button, with its spacing, corners and colors looked up in the theme by token.
 * Press and focus properties go straight to the pressable, which adds a ring while focused.
 */
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '../../platform/focus';
import {
  type ColorToken,
  getBorderRadiusStyle,
  getMarginStyle,
  getPaddingStyle,
  type IconDrawing,
  type IconSizeToken,
  type RadiusToken,
  type SpacingToken,
  type TokenShorthand,
  useIcons,
  useTheme,
} from '../theme';
import { focusRing } from './focus-ring';

const DEFAULT_SIZE = 24;
const NONE = ['zero'] as const;

/**
 * The remaining properties are spread after `role`, so a caller can replace it.
 */
export interface KsIconButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  /** Wins over `icon`. */
  iconName?: string;
  icon?: IconDrawing;
  size?: IconSizeToken | number;
  width?: number;
  height?: number;
  color?: ColorToken;
  /** Applied to the pressable and to the icon alike. */
  style?: StyleProp<ViewStyle>;
  padding?: TokenShorthand<SpacingToken>;
  margin?: TokenShorthand<SpacingToken>;
  borderRadius?: TokenShorthand<RadiusToken>;
  backgroundColor?: ColorToken;
}

export function KsIconButton({
  iconName,
  icon,
  size,
  width,
  height,
  color = 'onPrimary',
  style,
  padding = NONE,
  margin = NONE,
  borderRadius = NONE,
  backgroundColor,
  ...pressable
}: KsIconButtonProps) {
  const theme = useTheme();
  const icons = useIcons();
  // A name that the icon set lacks draws nothing, even when `icon` is given too.
  const Icon = iconName ? icons[iconName] : icon;
  if (!Icon) return null;

  // A token is looked up in the theme and a number is used as it is. Only the default of 24 is
  // scaled here. `width` and `height` each override their own side, so a size of 30 with a width
  // of 40 gives 40 by 30.
  const side = typeof size === 'string' ? theme.iconSizes[size] : (size ?? theme.scale(DEFAULT_SIZE));
  return (
    <Pressable
      role="button"
      {...pressable}
      style={({ focused }) => [
        getPaddingStyle(padding, theme),
        getMarginStyle(margin, theme, false),
        getBorderRadiusStyle(borderRadius, theme),
        backgroundColor && { backgroundColor: theme.colors[backgroundColor] },
        focusRing(focused),
        style,
      ]}
    >
      <Icon width={width ?? side} height={height ?? side} style={[{ color: theme.colors[color] }, style]} />
    </Pressable>
  );
}

/*
 * Draws a two-state switch whose position follows the `value` passed in; a press only reports the
 * opposite value through `onValueChange`. Each part of the look comes from the switch's own
 * property, then from the theme's record, then mostly from a built-in default, and numeric lengths
 * are scaled to the screen. The thumb's shift is the animated progress, 0 for off and 1 for on,
 * times a distance that is known once the track has been laid out.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Pressable } from '../../platform/focus';
import {
  type ColorToken,
  getBorderRadiusStyle,
  getPaddingStyle,
  type RadiusToken,
  type ScaledTheme,
  type SpacingToken,
  type TokenShorthand,
  useTheme,
} from '../theme';
import { focusRing } from './focus-ring';

const SLIDE_MS = 200;

/** Some editions have no record for switches, which must be seen there too. */
const DEFAULT_COLORS = { on: 'primary', off: 'outline', thumb: 'onPrimary' } as const;

/** A number is scaled to the screen, a percentage used as it stands. */
type Length = number | `${number}%`;

export interface KsSwitchProps {
  value: boolean;
  /** Called with the wanted value; the switch keeps none of its own. */
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** What is switched, for those who can't see it. */
  accessibilityLabel?: string;
  styleKey?: string;
  trackColor?: { true?: ColorToken; false?: ColorToken };
  thumbColor?: ColorToken;
  width?: Length;
  height?: Length;
  thumbSize?: Length;
  padding?: TokenShorthand<SpacingToken>;
  radius?: TokenShorthand<RadiusToken>;
  style?: StyleProp<ViewStyle>;
}

const scaled = <T extends Length | undefined>(length: T, theme: ScaledTheme) =>
  typeof length === 'number' ? theme.scale(length) : length;

/**
 * Scales the corner radii that the theme helper returns, entry by entry. An undefined or zero
 * radius passes through as it is.
 */
function scaledCorners(radius: TokenShorthand<RadiusToken>, theme: ScaledTheme): ViewStyle {
  const corners = Object.entries(getBorderRadiusStyle(radius, theme));
  return Object.fromEntries(corners.map(([corner, value]) => [corner, value && theme.scale(value)]));
}

export function KsSwitch({
  value,
  onValueChange,
  disabled = false,
  accessibilityLabel,
  styleKey,
  style,
  ...look
}: KsSwitchProps) {
  const theme = useTheme();
  const record = theme.atoms.switches?.[styleKey || 'defaultSwitch'];
  // Taken as a whole, not merged: a `trackColor` property with just `true` gets its `false` colour
  // from the defaults, even if the record has one.
  const trackColor = look.trackColor ?? record?.trackColor;
  const thumbColor = look.thumbColor ?? record?.thumbColor ?? DEFAULT_COLORS.thumb;
  const width = scaled(look.width ?? record?.width ?? 66, theme);
  const height = scaled(look.height ?? record?.height, theme);
  const thumbSize = scaled(look.thumbSize ?? record?.thumbSize ?? 31, theme);
  const padding = look.padding ?? record?.padding ?? ['xxxs'];
  const radius = look.radius ?? record?.radius ?? ['lg'];

  const [trackWidth, setTrackWidth] = useState(0);
  // The first entry of the padding stands for both sides when the travel is worked out.
  const [sidePadding] = typeof padding === 'string' ? [padding] : padding;
  // A percentage can't be subtracted from a measured width, so a thumb sized that way is counted
  // as 31 scaled points.
  const thumbWidth = typeof thumbSize === 'number' ? thumbSize : theme.scale(31);
  // What remains of the track beside the thumb and the padding: a track of 66 with a thumb of 31
  // and a padding of 2 leaves 66 - 31 - 4 = 31. Before the first layout the width is 0 and so is
  // the travel, which keeps the thumb at the start even when the switch is on.
  const travel = trackWidth && trackWidth - thumbWidth - 2 * ((sidePadding && theme.spacings[sidePadding]) || 0);

  const progress = useSharedValue(value ? 1 : 0);
  // Runs when `value` changes, not on a press. If the owner keeps the old value after a press, the
  // thumb stays where it is.
  useEffect(() => {
    progress.value = withTiming(value ? 1 : 0, { duration: SLIDE_MS });
  }, [value, progress]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: progress.value * travel }] }));

  const trackToken = value ? (trackColor?.true ?? DEFAULT_COLORS.on) : (trackColor?.false ?? DEFAULT_COLORS.off);
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={() => onValueChange(!value)}
      style={({ focused }) => [
        {
          alignItems: 'center',
          justifyContent: 'center',
          minHeight: typeof height === 'number' && height > 0 ? height + (theme.spacings.sm ?? 0) : theme.scale(48),
        },
        focusRing(focused),
        style,
      ]}
    >
      <View
        onLayout={(event) => setTrackWidth(event.nativeEvent.layout.width)}
        style={[
          {
            width,
            height,
            justifyContent: 'center',
            backgroundColor: theme.colors[trackToken],
            opacity: disabled ? 0.5 : 1,
          },
          scaledCorners(radius, theme),
          getPaddingStyle(padding, theme),
        ]}
      >
        <Animated.View
          style={[
            {
              width: thumbSize,
              height: thumbSize,
              alignSelf: 'flex-start',
              borderRadius: theme.radius.full,
              backgroundColor: theme.colors[thumbColor],
            },
            slide,
          ]}
        />
      </View>
    </Pressable>
  );
}

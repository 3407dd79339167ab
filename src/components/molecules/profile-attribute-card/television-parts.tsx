/*
 * Holds what the profile cards share: the lookup of a style record, focus with its growth
 * animation, the look of the frame and the ring around an icon. A card first finds its record,
 * then passes it to the frame and the ring, which turn its tokens into theme colours. Each record
 * field may be absent, so each use has to cope with that.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { useFocus } from '../../../utils';
import { focusRing } from '../../atoms/focus-ring';
import { KsIcon, type ProfileAttributeStyle, type ScaledTheme, useTheme } from '../../theme';

/**
 * One shared object, so a missing record can be read like any other and callers needn't check for
 * it. It must not be changed.
 */
const EMPTY: ProfileAttributeStyle = {};

/**
 * Tries the key's own record, then the theme's default, then the empty one. A theme without any
 * records for this card therefore still works.
 */
export const recordOf = ({ molecules }: ScaledTheme, styleKey = ''): ProfileAttributeStyle =>
  molecules.profileAttribute?.[styleKey] ?? molecules.profileAttribute?.default ?? EMPTY;

/** Focus of a card, and the style that lets it grow with it. */
export function useGrowingFocus(focusScaleFactor = 1.05) {
  const focus = useFocus();
  // Created once and kept for the card's lifetime; a new value on each render would restart the
  // growth from 0.
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A change of focus in mid-movement sends the same value to its new target from where it
    // stands, so the card doesn't jump.
    Animated.spring(growth, { toValue: focus.focused ? 1 : 0, useNativeDriver: NATIVE_DRIVER }).start();
  }, [focus.focused, growth]);
  // Growth 0.5 with the factor 1.05 gives a scale of 1.025. The range isn't clamped, so a spring
  // that overshoots can carry the scale briefly past the factor.
  const scale = growth.interpolate({ inputRange: [0, 1], outputRange: [1, focusScaleFactor] });
  return { ...focus, growthStyle: { transform: [{ scale }] } };
}

/** The look of every card's frame. Its border shows the focus. */
export function frameStyle(
  theme: ScaledTheme,
  record: ProfileAttributeStyle,
  isFocused: boolean,
  hasError = false,
): ViewStyle {
  const { colors, sizes } = theme;
  // The error's colour goes before the focus colour, but both are used only while focused. If the
  // record names neither, the common focus ring marks the card instead.
  const borderToken = (hasError && record.errorBorderColor) || record.focusedBorderColor;
  return {
    borderRadius: sizes.xxs,
    overflow: 'hidden',
    backgroundColor: record.backgroundColorToken && colors[record.backgroundColorToken],
    ...(isFocused && borderToken
      ? { borderWidth: record.borderWidth, borderColor: colors[borderToken] }
      : focusRing(isFocused)),
  };
}

interface IconRingProps {
  record: ProfileAttributeStyle;
  icon?: string;
  /** Drawn in place of the named icon. */
  Custom?: ComponentType;
  /** Both before scaling. */
  size?: number;
  diameter: number;
  hasBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The radius equals the scaled diameter, more than enough to make the box a circle. `size` reaches
 * only the named icon; a custom one has to bring its own.
 */
export function IconRing({ record, icon, Custom, size = 25, diameter, hasBorder = true, style }: IconRingProps) {
  const { colors, scale } = useTheme();
  const { borderWidth, borderColorToken } = record.iconWrapperStyle ?? {};
  return (
    <View
      style={[
        {
          width: scale(diameter),
          aspectRatio: 1,
          borderRadius: scale(diameter),
          alignItems: 'center',
          justifyContent: 'center',
        },
        hasBorder && { borderWidth, borderColor: borderColorToken && colors[borderColorToken] },
        style,
      ]}
    >
      {Custom ? <Custom /> : <KsIcon iconName={icon} size={scale(size)} />}
    </View>
  );
}

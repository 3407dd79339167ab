/*
 * Draws the touchable box of the pressed television cards and places the given texts and icon in a
 * row. It holds no state: the calling card owns focus and growth and passes them in, and the
 * handlers here report back to it. Callers can bend the look through three styles, each applied
 * after the defaults it may override.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '../../../platform/focus';
import { getPaddingStyle, type ProfileAttributeStyle, useTheme } from '../../theme';
import { frameStyle } from './television-parts';
import type { PressCardProps } from './types';

/**
 * Needed because a plain touchable can't follow the animated values in `growthStyle`. It's created
 * once outside the component: a new type on each render would remount the card and lose its focus.
 */
const AnimatedTouchable = Animated.createAnimatedComponent(TouchableOpacity);

interface FrameProps extends Pick<PressCardProps, 'width' | 'height' | 'padding' | 'onPress'> {
  record: ProfileAttributeStyle;
  /**
   * Comes from `useGrowingFocus` in the calling card.
   */
  focus: { focused: boolean; onFocusHandle: (event: unknown) => void; onBlurHandle: (event: unknown) => void };
  /** An animated style: how far the card has grown. */
  growthStyle?: object;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the row's defaults and padding, so its `justifyContent` wins over 'space-between'.
   */
  contentStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<ViewStyle>;
  texts: ReactNode;
  /**
   * May be false or null, which draws nothing.
   */
  icon: ReactNode;
}

/** The pressable frame of the television's cards, with texts at the left and an icon at the right. */
export function PressCard({
  record,
  focus,
  growthStyle,
  width,
  height,
  padding,
  onPress,
  style,
  contentStyle,
  textStyle,
  texts,
  icon,
}: FrameProps) {
  const theme = useTheme();
  // Only the default width of 670 and height of 120 are scaled; a caller's width and height are
  // used as they come.
  const { scale } = theme;
  return (
    <AnimatedTouchable
      role="button"
      onPress={onPress}
      onFocus={focus.onFocusHandle}
      onBlur={focus.onBlurHandle}
      style={[
        frameStyle(theme, record, focus.focused),
        { width: width ?? scale(670), height: height ?? scale(120) },
        style,
        growthStyle,
      ]}
    >
      <View
        style={[
          {
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
            width: '100%',
            height: '100%',
          },
          getPaddingStyle(padding ?? record.padding, theme),
          contentStyle,
        ]}
      >
        <View style={[{ height: '100%', justifyContent: 'center', flexShrink: 1 }, textStyle]}>{texts}</View>
        {icon}
      </View>
    </AnimatedTouchable>
  );
}

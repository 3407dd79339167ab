import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { PlainView } from '../../platform/plain-view';
import { useBoxStyles } from './container-styles';
import { KsLinearGradients } from './KsLinearGradients';
import { PressableWrapper, type PressableWrapperProps } from './PressableWrapper';
import { useTheme } from './theme-context';
import type { ColorToken, GradientToken, RadiusToken, SpacingToken, TokenShorthand } from './tokens';

export interface KsContainerProps extends Omit<PressableWrapperProps, 'onLayout' | 'children'> {
  backgroundColorToken?: ColorToken;
  /** Without it a focused box has no background. */
  focusedBackgroundColorToken?: ColorToken;
  backgroundGradient?: GradientToken;
  radiusToken?: TokenShorthand<RadiusToken>;
  padding?: TokenShorthand<SpacingToken>;
  margin?: TokenShorthand<SpacingToken>;
  /** Puts the box into a touch area, which takes the remaining properties. */
  enableTouch?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** What the box groups. Any other role is the touch area's. */
  boxRole?: 'tablist';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The general box: background, corners and spacing by token, pressable when asked to be. */
export function KsContainer({
  backgroundColorToken,
  focusedBackgroundColorToken,
  backgroundGradient,
  padding,
  margin,
  enableTouch,
  onLayout,
  boxRole,
  style,
  children,
  ...pressableProps
}: KsContainerProps) {
  const { isFocused = false, borderColorToken, radiusToken } = pressableProps;
  const theme = useTheme();
  const { box } = useBoxStyles(
    isFocused,
    backgroundColorToken,
    focusedBackgroundColorToken,
    borderColorToken,
    radiusToken,
    margin,
    padding,
  );
  const hasGradient = !!backgroundGradient && !!theme.gradients?.[backgroundGradient]?.[0]?.colors?.length;
  const boxProps = { style: style ? [box, style] : box, onLayout, children };
  const content = hasGradient ? (
    <KsLinearGradients gradientToken={backgroundGradient} {...boxProps} />
  ) : onLayout || boxRole ? (
    <View {...boxProps} role={boxRole} />
  ) : (
    <PlainView {...boxProps} />
  );
  if (!enableTouch) return content;
  return (
    <PressableWrapper {...pressableProps} onLayout={onLayout}>
      {content}
    </PressableWrapper>
  );
}

import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import type { CSSAnimationProperties, CSSTransitionProperties } from 'react-native-reanimated';

type Movement = CSSTransitionProperties & Partial<CSSAnimationProperties>;

export interface MovingProps extends ViewProps {
  /** Times are in milliseconds. */
  style?: StyleProp<ViewStyle & Movement>;
}

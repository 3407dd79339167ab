import type { ComponentType } from 'react';
import Animated from 'react-native-reanimated';
import type { MovingProps } from './moving-props';

/** A view whose style may hold transitions and key frames. They run beside the script's work. */
export const MovingView = Animated.View as ComponentType<MovingProps>;

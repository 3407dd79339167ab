import type { ComponentType } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '../focus';
import type { PlainPressableProps, PlainViewProps } from './types';

export type { PlainPressableProps, PlainViewProps } from './types';

/** A box with a style, for what is drawn by the dozen. */
export const PlainView: ComponentType<PlainViewProps> = View;

/** The same with a style that may hold transitions. */
export const PlainMovingView = Animated.View as ComponentType<PlainViewProps>;

/** The same for boxes that are pressed, and that show by themselves when they have the focus. */
export const PlainPressable = Pressable as ComponentType<PlainPressableProps>;

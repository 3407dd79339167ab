import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { MovingProps } from './moving-props';

const TIMES = ['transitionDuration', 'transitionDelay', 'animationDuration', 'animationDelay'] as const;

const keyFrames = new WeakMap<object, ViewStyle>();

/** Key frames are a rule of the page, which is written once. */
const writeKeyFrames = (frames: object): ViewStyle => {
  const known = keyFrames.get(frames);
  if (known) return known;
  const { written } = StyleSheet.create({ written: { animationKeyframes: frames } as ViewStyle });
  keyFrames.set(frames, written);
  return written;
};

/** A view whose style may hold transitions and key frames. The browser runs them by itself. */
export function MovingView({ style, ...view }: MovingProps) {
  const { animationName, ...rest } = StyleSheet.flatten(style) ?? {};
  const timed: Record<string, unknown> = rest;
  for (const name of TIMES) if (typeof timed[name] === 'number') timed[name] = `${timed[name]}ms`;
  return <View {...view} style={[timed as ViewStyle, !!animationName && writeKeyFrames(animationName as object)]} />;
}

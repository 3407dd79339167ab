import type { ViewStyle } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';

/** Moves an animated view up or down to a place, beside the script's work. */
export const slide = (distance: number, delayMs = 0, durationMs = 300): ViewStyle & CSSTransitionProperties => ({
  transform: [{ translateY: distance }],
  transitionProperty: 'transform',
  transitionDuration: durationMs,
  transitionDelay: delayMs,
});

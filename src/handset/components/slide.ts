import type { ViewStyle } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';

const SLIDE_MS = 300;

/** Moves an animated view up or down to a place, beside the script's work. */
export const slide = (distance: number, delayMs = 0): ViewStyle & CSSTransitionProperties => ({
  transform: [{ translateY: distance }],
  transitionProperty: 'transform',
  transitionDuration: SLIDE_MS,
  transitionDelay: delayMs,
});

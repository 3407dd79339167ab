import type { cubicBezier as Curve } from 'react-native-reanimated';

/** The course of a transition over its time. */
export const cubicBezier = ((...points: Parameters<typeof Curve>) =>
  `cubic-bezier(${points.join(', ')})`) as unknown as typeof Curve;

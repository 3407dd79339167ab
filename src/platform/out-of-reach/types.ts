import type { View } from 'react-native';

/** The `ref` of a view that can be seen, but is skipped by keyboards and screen readers. Goes with `aria-hidden`. */
export type OutOfReach = (view: View | null) => void | (() => void);

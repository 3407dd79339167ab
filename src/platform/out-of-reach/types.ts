import type { View, ViewProps } from 'react-native';

/** Properties of a view that stays mounted while it can't be seen, or is covered: keyboards and screen readers skip it. */
export type WhileHidden = (isHidden: boolean) => Pick<ViewProps, 'aria-hidden'>;

/** The `ref` of a view that can be seen, but is skipped by keyboards and screen readers. Goes with `aria-hidden`. */
export type OutOfReach = (view: View | null) => void | (() => void);

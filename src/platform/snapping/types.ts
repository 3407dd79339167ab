import type { ViewStyle } from 'react-native';

export interface SnapStyles {
  /** Of the scroll view; `inset` is the padding before its first item. */
  list: (inset?: number) => ViewStyle | undefined;
  /** Of each place where it may come to rest. */
  item: ViewStyle | undefined;
}

/** Of a box that moves its pages itself: nothing else may scroll another one into it. */
export type PagerStyle = ViewStyle | undefined;

import type { RefObject } from 'react';
import type { View, ViewProps } from 'react-native';

export interface Attention {
  /** Whether somebody who uses keys or a screen reader is in the view now. What leaves or moves by itself waits then. */
  isHeld(): boolean;
  /** Properties of the view. */
  focusEvents: Pick<ViewProps, 'onFocus' | 'onBlur'>;
}

export type UseAttention = (view: RefObject<View | null>) => Attention;

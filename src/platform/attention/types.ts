import type { RefObject } from 'react';
import type { View, ViewProps, ViewStyle } from 'react-native';

export interface Attention {
  /**
   * Whether somebody who uses keys or a screen reader is in the view now, or rests a mouse on one of its controls. What
   * leaves or moves by itself waits then.
   */
  isHeld(): boolean;
  /** Properties of the view. */
  focusEvents: Pick<ViewProps, 'onFocus' | 'onBlur'>;
}

export type UseAttention = (view: RefObject<View | null>) => Attention;

/** Properties of a view that hears whenever an ordinary mouse is moved over it. */
export type WithMouse = (onMove: () => void) => Readonly<ViewProps>;

/**
 * Has a key do something while the view lies in front, whatever a mouse has pressed last. What was reached by keys keeps
 * those that it needs itself.
 */
export type UsePageKey = (
  view: RefObject<View | null> | undefined,
  key: string | undefined,
  onPress: () => void,
) => void;

/** Has a screen reader on a device say something. Browsers say by themselves what has the role of an alert. */
export type Announce = (text: string) => void;

/** Properties of a view whose buttons leave the keyboard to the field that has it when they're pressed. */
export type LeavesKeyboard = Readonly<ViewProps>;

/** Takes the focus, or a screen reader, to what has come over the page. */
export type MoveAttentionTo = (view: View | null) => void;

/** The style of a view over which a mouse has no pointer. */
export type WithoutPointer = ViewStyle | undefined;

/** The style of a view whose texts a mouse doesn't mark, be it dragged or pressed twice. */
export type WithoutSelection = ViewStyle | undefined;

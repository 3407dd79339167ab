import type { KeyboardEventHandler, SyntheticEvent } from 'react';
import { StyleSheet, unstable_createElement } from 'react-native-web';
import { remoteFocusable } from '../focus/browser/remote-focusable';
import { ownFocusLook } from '../focus/own-focus-look';
import type { PlainPressableProps, PlainViewProps } from './types';

export type { PlainPressableProps, PlainViewProps } from './types';

/**
 * A view without touch, layout events and reference. Preparing those takes a view most of its time, and a rail of cards
 * has a hundred boxes that use none of them.
 */
export const PlainView = ({ style, children }: PlainViewProps) =>
  unstable_createElement('div', { style: [styles.view$raw, style], children });

/** A page's own styles know transitions. */
export const PlainMovingView = PlainView;

/** What a box does about an event of its own, not of a box inside it. */
const own = (act: (() => void) | undefined) =>
  act && ((event: SyntheticEvent) => event.target === event.currentTarget && act());

/**
 * The same for boxes that are pressed, and that show by themselves when they have the focus. The browser's own click is
 * enough for them: the runtime's pressable also follows pointers and fingers.
 */
export const PlainPressable = remoteFocusable(
  ({
    ref,
    role,
    accessibilityLabel,
    onPress,
    onKeyDownCapture,
    onKeyUp,
    onFocus,
    onBlur,
    style,
    children,
  }: PlainPressableProps & { onKeyDownCapture?: KeyboardEventHandler; onKeyUp?: KeyboardEventHandler }) =>
    unstable_createElement('div', {
      ...ownFocusLook,
      ref,
      role,
      accessibilityLabel,
      tabIndex: 0,
      style: [styles.view$raw, styles.pressable, style],
      onClick: (event: SyntheticEvent) => {
        // Of boxes in each other the inner one is pressed.
        event.stopPropagation();
        onPress?.();
      },
      onKeyDownCapture,
      onKeyUp,
      onFocus: own(onFocus),
      onBlur: own(onBlur),
      children,
    }),
  'PlainPressable',
);

const styles = StyleSheet.create({
  pressable: { cursor: 'pointer', touchAction: 'manipulation' } as object,
  // The same rules as those of every view, which the name makes one class.
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  } as object,
});

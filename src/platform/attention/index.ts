import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type {
  Announce,
  LeavesKeyboard,
  MoveAttentionTo,
  UseAttention,
  UsePageKey,
  WithMouse,
  WithoutPointer,
  WithoutSelection,
} from './types';

export type * from './types';

/** Where a screen reader is, no system tells: while one runs, it may be anywhere. */
const followAttention = () => {
  let hasScreenReader = false;
  let hasFocus = false;
  const followFocus = (isWithin: boolean) => () => {
    hasFocus = isWithin;
  };
  return {
    isHeld: () => hasScreenReader || hasFocus,
    focusEvents: { onFocus: followFocus(true), onBlur: followFocus(false) },
    noteScreenReader: (isOn: boolean) => {
      hasScreenReader = isOn;
    },
  };
};

export const useAttention: UseAttention = () => {
  const [attention] = useState(followAttention);
  useEffect(() => {
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', attention.noteScreenReader);
    AccessibilityInfo.isScreenReaderEnabled().then(attention.noteScreenReader, () => undefined);
    return () => changes.remove();
  }, [attention]);
  return attention;
};

export const moveAttentionTo: MoveAttentionTo = (view) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
};

/** On devices all buttons do. */
export const leavesKeyboard: LeavesKeyboard = {};

// The button that was pressed is still being read.
export const announce: Announce = (text) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

export const usePageKey: UsePageKey = () => {};
export const withMouse: WithMouse = () => ({});
export const withoutPointer: WithoutPointer = undefined;
export const withoutSelection: WithoutSelection = undefined;

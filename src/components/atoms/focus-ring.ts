import type { ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { focusFrame, innerFocusFrame } from '../../platform/focus';

// The line that televisions draw around pressables without a look of their own would stand inside the frame.
const NO_LINE: ViewStyle = { outlineWidth: 0 };

/** Shows where the remote control stands on a pressable that has no focused look of its own. */
export const focusRing = (focused: boolean | undefined): ViewStyle | undefined =>
  focused && device.isTV ? { ...focusFrame, ...NO_LINE } : undefined;

/** The same within the box, for one whose parent cuts off what lies outside. */
export const innerFocusRing = (focused: boolean | undefined): ViewStyle | undefined =>
  focused && device.isTV ? { ...innerFocusFrame, ...NO_LINE } : undefined;

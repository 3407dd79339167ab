import type { ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { focusFrame } from '../../platform/focus';

// The line that televisions draw around pressables without a look of their own would stand inside the frame.
const FRAME: ViewStyle = { ...focusFrame, outlineWidth: 0 };
const INNER_FRAME: ViewStyle = { ...FRAME, boxShadow: 'inset 0 0 0 5px #fff, inset 0 0 0 8px #000' };

/** Shows where the remote control stands on a pressable that has no focused look of its own. */
export const focusRing = (focused: boolean | undefined): ViewStyle | undefined =>
  focused && device.isTV ? FRAME : undefined;

/** The same within the box, for one whose parent cuts off what lies outside. */
export const innerFocusRing = (focused: boolean | undefined): ViewStyle | undefined =>
  focused && device.isTV ? INNER_FRAME : undefined;

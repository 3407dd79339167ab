import type { ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { focusFrame, innerFocusFrame } from '../../platform/focus';

/** Shows where the remote control stands on a pressable that has no focused look of its own. */
export const focusRing = (focused: boolean | undefined): ViewStyle | undefined =>
  // The line of pressables without a look of their own would stand inside the frame.
  focused && device.isTV ? { ...focusFrame, outlineWidth: 0 } : undefined;

/** The same within the box, for one whose parent cuts off what lies outside. */
export const innerFocusRing = (focused: boolean | undefined): ViewStyle | undefined =>
  focused && device.isTV ? innerFocusFrame : undefined;

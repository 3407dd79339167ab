import type { ComponentType, Ref } from 'react';
import { Pressable as HostPressable, type PressableProps, type View } from 'react-native';

export { FocusGuide } from './FocusGuide';
export { FocusPage } from './FocusPage';
export { FOCUS_FRAME_WIDTH, focusFrame, ownFocusLook } from './own-focus-look';
export { useFocusWithin } from './use-focus-within';
export { useHasMovedFocus } from './use-has-moved';
export { useRemoteEvents } from './use-remote-events';

export interface FocusablePressableProps extends PressableProps {
  /** Takes the television's focus when drawn, and whenever this turns true. */
  hasTVPreferredFocus?: boolean;
  ref?: Ref<View>;
}
/** The runtime's pressable; its type there lacks the television's properties. */
export const Pressable = HostPressable as ComponentType<FocusablePressableProps>;

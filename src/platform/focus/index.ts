export { FocusGuide } from './FocusGuide';
export { FocusPage } from './FocusPage';
export {
  FOCUS_FRAME_WIDTH,
  focusFrame,
  innerFocusFrame,
  ownFocusLook,
  setFocusColor,
  turnsToFocus,
} from './own-focus-look';
export { type FocusablePressableProps, Pressable, TouchableOpacity } from './pressables';
export { useFocusWithin } from './use-focus-within';
export { useHasMovedFocus } from './use-has-moved';
export { isArrow, useRemoteEvents } from './use-remote-events';

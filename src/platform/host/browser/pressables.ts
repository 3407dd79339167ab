import * as web from 'react-native-web';
import { remoteFocusable } from '../../focus/browser/remote-focusable';

export const Pressable = remoteFocusable(web.Pressable, 'Pressable');
export const TouchableHighlight = remoteFocusable(web.TouchableHighlight, 'TouchableHighlight');
export const TouchableOpacity = remoteFocusable(web.TouchableOpacity, 'TouchableOpacity');
export const TouchableWithoutFeedback = remoteFocusable(web.TouchableWithoutFeedback, 'TouchableWithoutFeedback');

// A dialog that closes gives the focus back through the runtime, which takes buttons for elements that only a program
// may focus: from then on neither the remote control nor the keyboard would reach the one that opened the dialog.
const manager = web.UIManager as unknown as { focus(element: HTMLElement): void };
const focusAnything = manager.focus;
manager.focus = (element) => {
  if (element instanceof HTMLButtonElement) element.focus();
  else focusAnything(element);
};

// The browser runtime of 'react-native': react-native-web with forms of ours for what it lacks.
import * as web from 'react-native-web';
import { remoteFocusable } from '../focus/browser/remote-focusable';

export * from 'react-native-web';
export { FocusGuide as TVFocusGuideView } from '../focus/browser/FocusGuide';
export { TVEventControl, TVEventHandler, useTVEventHandler } from '../focus/browser/remote-events';
export { TurboModuleRegistry } from './for-libraries';

export const Pressable = remoteFocusable(web.Pressable, 'Pressable');
export const TouchableHighlight = remoteFocusable(web.TouchableHighlight, 'TouchableHighlight');
export const TouchableOpacity = remoteFocusable(web.TouchableOpacity, 'TouchableOpacity');
export const TouchableWithoutFeedback = remoteFocusable(web.TouchableWithoutFeedback, 'TouchableWithoutFeedback');

import * as web from 'react-native-web';
import { remoteFocusable } from '../../focus/browser/remote-focusable';

export const Pressable = remoteFocusable(web.Pressable, 'Pressable');
export const TouchableHighlight = remoteFocusable(web.TouchableHighlight, 'TouchableHighlight');
export const TouchableOpacity = remoteFocusable(web.TouchableOpacity, 'TouchableOpacity');
export const TouchableWithoutFeedback = remoteFocusable(web.TouchableWithoutFeedback, 'TouchableWithoutFeedback');

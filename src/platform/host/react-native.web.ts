// The browser runtime of 'react-native': react-native-web with forms of ours for what it lacks.
export * from 'react-native-web';
export { FocusGuide as TVFocusGuideView } from '../focus/browser/FocusGuide';
export { TVEventControl, TVEventHandler, useTVEventHandler } from '../focus/browser/remote-events';
export { Alert } from './browser/Alert';
export { BackHandler } from './browser/BackHandler';
export { findNodeHandle } from './browser/find-node-handle';
export { Keyboard } from './browser/Keyboard';
export { Modal } from './browser/Modal';
export { Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from './browser/pressables';
export { TextInput } from './browser/TextInput';
export { TurboModuleRegistry } from './for-libraries';

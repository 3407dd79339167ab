import { memo, useState } from 'react';
import { View } from 'react-native';
import { type NativeViewProps, nativeView } from '../../../platform/native';

/** The television's on-screen keyboard, with its content (what the text finds) inside. */
export const KsSwiftUIKeyboard = memo(function KsSwiftUIKeyboard(props: NativeViewProps<'KsKeyboardView'>) {
  const [KeyboardView] = useState(() => nativeView('KsKeyboardView'));
  return KeyboardView ? <KeyboardView {...props} /> : <View>{props.children}</View>;
});

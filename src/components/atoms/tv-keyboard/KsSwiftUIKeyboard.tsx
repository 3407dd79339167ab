import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type NativeViewProps, nativeView } from '../../../platform/native';

/** The television's on-screen keyboard, with its content (what the text finds) inside. */
export const KsSwiftUIKeyboard = memo(function KsSwiftUIKeyboard(props: NativeViewProps<'KsKeyboardView'>) {
  const [KeyboardView] = useState(() => nativeView('KsKeyboardView'));
  return KeyboardView ? <KeyboardView {...props} style={[styles.page, props.style]} /> : <View>{props.children}</View>;
});

const styles = StyleSheet.create({ page: { flex: 1 } });

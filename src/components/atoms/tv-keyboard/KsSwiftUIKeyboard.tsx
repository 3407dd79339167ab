import { memo, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { nativeView } from '../../../platform/native';

interface NativeEvent<Payload> {
  nativeEvent: Payload;
}

export interface KsSwiftUIKeyboardProps {
  placeholder?: string;
  onTextChange?: (event: NativeEvent<{ text: string }>) => void;
  /** Whether the keys stand in a full grid. */
  onGridLayout?: (event: NativeEvent<{ gridLayout: boolean }>) => void;
  onBackPress?: (event: NativeEvent<{ backPress: boolean }>) => void;
  children?: ReactNode;
}

/** The television's on-screen keyboard, with its content (what the text finds) inside. */
export const KsSwiftUIKeyboard = memo(function KsSwiftUIKeyboard(props: KsSwiftUIKeyboardProps) {
  const [KeyboardView] = useState(() => nativeView<KsSwiftUIKeyboardProps>('KsKeyboardView'));
  return KeyboardView ? <KeyboardView {...props} /> : <View>{props.children}</View>;
});

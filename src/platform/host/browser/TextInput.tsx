import type { Ref } from 'react';
import { StyleSheet, type TextInputProps, TextInput as WebTextInput } from 'react-native-web';

/** An iPhone enlarges the page around smaller letters as soon as somebody types. */
const LEAST_SIZE = 16;

function Field({ style, ...field }: TextInputProps & { ref?: Ref<WebTextInput> }) {
  const { fontSize = 0 } = StyleSheet.flatten(style) ?? {};
  return <WebTextInput {...field} style={[style, fontSize < LEAST_SIZE && styles.readable]} />;
}
export const TextInput = Object.assign(Field, { State: WebTextInput.State });

const styles = StyleSheet.create({ readable: { fontSize: LEAST_SIZE } });

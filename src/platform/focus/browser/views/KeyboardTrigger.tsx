import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type TextInput as HostTextInput, StyleSheet } from 'react-native';
import { TextInput, View } from 'react-native-web';
import type { NativeViews } from '../../../native/contract';
import type { NativeViewProps } from '../../../native/types';

type Commands = NativeViews['KsKeyboardTrigger']['commands'];
type Props = NativeViewProps<'KsKeyboardTrigger'> & { ref?: Ref<Commands> };

/** Whether the pattern lets a text through; one that isn't a regular expression stops nothing. */
const allows = (pattern: string | undefined, text: string) => {
  if (!pattern || !text) return true;
  try {
    return new RegExp(pattern).test(text);
  } catch {
    return true;
  }
};

/** The browser's "KsKeyboardTrigger": a text field behind the face that its content draws. */
export function KeyboardTrigger({ ref, children, style, value = '', textProcessingType, ...props }: Props) {
  const { closeOnFilled, customRegexPattern, onTextChange, onInputFilled, onDonePress, maxLength, ...field } = props;
  const input = useRef<HostTextInput>(null);
  const [text, setText] = useState(value);
  const [given, setGiven] = useState(value);
  if (given !== value) {
    setGiven(value);
    setText(value);
  }
  const change = (next: string) => {
    if (textProcessingType === 'custom' && !allows(customRegexPattern, next)) return;
    setText(next);
    const event = { nativeEvent: { text: next } };
    onTextChange?.(event);
    if (!maxLength || next.length < maxLength) return;
    onInputFilled?.(event);
    if (closeOnFilled) input.current?.blur();
  };
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    clear: () => change(''),
    clearNativeOnly: () => setText(''),
  }));
  return (
    <View style={style}>
      {children}
      <TextInput
        {...field}
        ref={input}
        autoFocus={field.hasTVPreferredFocus}
        maxLength={maxLength}
        value={text}
        onChangeText={change}
        onSubmitEditing={onDonePress}
        submitBehavior="submit"
        blurOnSubmit={false}
        style={children ? [StyleSheet.absoluteFill, styles.behind] : styles.plain}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  behind: { opacity: 0 },
  plain: { width: '100%', height: '100%', color: '#fff' },
});

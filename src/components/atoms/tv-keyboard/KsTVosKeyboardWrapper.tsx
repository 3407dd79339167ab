import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, type TextInputProps, View, type ViewStyle } from 'react-native';
import { dispatchViewCommand, type NativeViews, nativeView } from '../../../platform/native';

export type TVosKeyboardHandle = NativeViews['KsKeyboardTrigger']['commands'];

export interface TextProcessing {
  type: 'none' | 'custom';
  /** Stands in for the pattern, which isn't sent then. */
  customFilter?: (text: string) => string;
}

export interface KsTVosKeyboardWrapperProps {
  value?: string;
  /** The first one that isn't empty stays; later ones don't replace what was typed. */
  initialValue?: string;
  placeholder?: string;
  /** Names the field, whose visible face only sighted viewers can read. */
  accessibilityLabel?: string;
  keyboardType?: TextInputProps['keyboardType'];
  /** Keeps what is typed from whoever else looks at the screen. */
  secureTextEntry?: boolean;
  maxLength?: number;
  closeOnFilled?: boolean;
  textProcessing?: TextProcessing;
  /** A regular expression that the whole text has to match, for the "custom" processing. */
  customRegexPattern?: string;
  onTextChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onDonePress?: () => void;
  onInputFilled?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<TVosKeyboardHandle>;
}

/** Television text entry: its content is the visible face, the native view behind it opens the keyboard. */
export function KsTVosKeyboardWrapper({
  value,
  initialValue,
  keyboardType = 'default',
  textProcessing,
  customRegexPattern,
  onTextChange,
  ref,
  ...view
}: KsTVosKeyboardWrapperProps) {
  const trigger = useRef<View>(null);
  useImperativeHandle(ref, () => {
    const send = (command: keyof TVosKeyboardHandle) => () => {
      if (trigger.current) dispatchViewCommand('KsKeyboardTrigger', trigger.current, command);
    };
    return {
      focus: send('focus'),
      blur: send('blur'),
      clear: send('clear'),
      clearNativeOnly: send('clearNativeOnly'),
    };
  }, []);

  const [firstValue, setFirstValue] = useState(initialValue);
  if (!firstValue && initialValue) setFirstValue(initialValue);

  const [KeyboardTrigger] = useState(() => nativeView('KsKeyboardTrigger'));
  if (!KeyboardTrigger) return <View style={view.style}>{view.children}</View>;
  const hasOwnFilter = textProcessing?.type === 'custom' && !!textProcessing.customFilter;
  return (
    <KeyboardTrigger
      {...view}
      ref={trigger}
      value={value ?? (firstValue || initialValue || '')}
      keyboardType={keyboardType}
      hasTVPreferredFocus
      textProcessingType={textProcessing?.type ?? 'none'}
      customRegexPattern={hasOwnFilter ? undefined : customRegexPattern}
      onTextChange={(event) => onTextChange?.(event.nativeEvent.text)}
    />
  );
}

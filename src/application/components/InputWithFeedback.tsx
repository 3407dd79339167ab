import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { KsTextInput, type KsTextInputProps, useTheme } from '../../components';
import { InputErrorBadge } from './InputErrorBadge';

const FIELD_HEIGHT = 46;

interface FeedbackProps {
  errorMessage?: string;
  children: ReactNode;
}

/** Anything that's filled in, over what's wrong with it. */
export function Feedback({ errorMessage, children }: FeedbackProps) {
  const { selectDeviceType, spacings } = useTheme();
  const gap = selectDeviceType({ Small: spacings.space6 }, spacings.xxxxs);
  return (
    <View style={[styles.column, { gap }]}>
      {children}
      {errorMessage ? <InputErrorBadge errorMessage={errorMessage} /> : null}
    </View>
  );
}

/** A text field that says what's wrong with its text. */
export function InputWithFeedback({ ref, errorMessage, ...field }: KsTextInputProps & { ref?: Ref<TextInput> }) {
  const { scale } = useTheme();
  return (
    <Feedback errorMessage={errorMessage}>
      <KsTextInput
        ref={ref}
        variant="filled"
        errorMessage={errorMessage}
        style={styles.field}
        customTextStyle={{ height: scale(FIELD_HEIGHT) }}
        {...field}
      />
    </Feedback>
  );
}

/** How high the field is with its border, for what stands beside one. */
export function useFieldHeight(): number {
  const { borders, scale } = useTheme();
  return scale(FIELD_HEIGHT) + 2 * (borders?.sm ?? 0);
}

const styles = StyleSheet.create({ column: { alignItems: 'stretch' }, field: { paddingVertical: 0 } });

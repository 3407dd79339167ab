import { StyleSheet, type TextInput, View } from 'react-native';
import { KsTextInput, type KsTextInputProps, useTheme } from '../../components';
import { InputErrorBadge } from './InputErrorBadge';

const FIELD_HEIGHT = 46;

/** A text field that says what's wrong with its text. */
export function InputWithFeedback({ ref, errorMessage, ...field }: KsTextInputProps & { ref?: React.Ref<TextInput> }) {
  const { scale, selectDeviceType, spacings } = useTheme();
  const gap = selectDeviceType({ Small: spacings.space6 }, spacings.xxxxs);
  return (
    <View style={[styles.column, { gap }]}>
      <KsTextInput
        ref={ref}
        variant="filled"
        errorMessage={errorMessage}
        style={styles.field}
        customTextStyle={{ height: scale(FIELD_HEIGHT) }}
        {...field}
      />
      {errorMessage ? <InputErrorBadge errorMessage={errorMessage} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'stretch' }, field: { paddingVertical: 0 } });

/*
 * Builds a labelled text field from a container, a label and an input with feedback. Container and
 * label are exported too, so that other controls can stand in the same frame.
 */
import type { ReactNode, Ref } from 'react';
import { type LayoutChangeEvent, type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { InputWithFeedback } from '../../application';
import { type KsTextInputProps, Text, themedStyles } from '../../components';

interface ContainerProps {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A label over what it names. */
export const FieldContainer = ({ children, containerStyle, onLayout }: ContainerProps) => (
  <View style={[useStyles().field, containerStyle]} onLayout={onLayout}>
    {children}
  </View>
);

export const FieldLabel = ({ children }: { children: string }) => (
  <Text typographyToken="title.xLarge" textColorToken="text8">
    {children}
  </Text>
);

/**
 * Replaces some of the input's own props: onChange gets the text, error becomes errorMessage, and
 * onLayout measures the whole container rather than the input.
 */
interface Props
  extends Omit<KsTextInputProps, 'label' | 'onChange' | 'onLayout' | 'errorMessage'>,
    Omit<ContainerProps, 'children'> {
  label: string;
  onChange: (text: string) => void;
  error?: string;
  /**
   * FormField doesn't take it out, so it reaches the input with the remaining props.
   */
  ref?: Ref<TextInput>;
}

/** A text field under its label, over what's wrong with it. */
export function FormField({ label, onChange, error, containerStyle, onLayout, ...field }: Props) {
  // The remaining props are spread last, so a caller's accessibilityLabel replaces the visible
  // label for screen readers.
  return (
    <FieldContainer containerStyle={containerStyle} onLayout={onLayout}>
      <FieldLabel>{label}</FieldLabel>
      <InputWithFeedback accessibilityLabel={label} errorMessage={error} onChangeText={onChange} {...field} />
    </FieldContainer>
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }) => ({
  field: { gap: selectDeviceType({ Small: spacings.xxs }, spacings.xxxs) },
}));

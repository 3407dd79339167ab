import type { ReactNode, Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

export interface PlainViewProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface PlainPressableProps extends PlainViewProps {
  role?: 'link' | 'button';
  accessibilityLabel?: string;
  onPress?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Takes the television's focus when drawn, and whenever this turns true. */
  hasTVPreferredFocus?: boolean;
  ref?: Ref<View>;
}

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '../../../platform/focus';

interface KsFocusableShadowViewProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pressable that takes the television's focus when drawn. */
export const KsFocusableShadowView = (props: KsFocusableShadowViewProps) => (
  <Pressable {...props} hasTVPreferredFocus />
);

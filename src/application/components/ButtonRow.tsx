import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { FocusGuide, useHasMovedFocus } from '../../platform/focus';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Buttons over a page. On a television they leave the focus to the page until the viewer moves it. Then it gets to them
 * from anywhere below, also where it only looks straight ahead.
 */
export function ButtonRow(props: Props) {
  const isFocusable = useHasMovedFocus();
  return device.isTV ? <FocusGuide autoFocus focusable={isFocusable} {...props} /> : <View {...props} />;
}

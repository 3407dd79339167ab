import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import { FocusGuide } from '../../platform/focus';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Buttons over a page. A television's focus gets to them from anywhere below: some look only straight ahead. */
export const ButtonRow = (props: Props) => (device.isTV ? <FocusGuide autoFocus {...props} /> : <View {...props} />);

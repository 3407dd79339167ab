import type { ComponentType, Ref } from 'react';
import {
  Pressable as HostPressable,
  TouchableOpacity as HostTouchable,
  type PressableProps,
  type View,
} from 'react-native';
import { device } from '../device';
import { focusLine } from './own-focus-look';

export interface FocusablePressableProps extends PressableProps {
  /** Takes the television's focus when drawn, and whenever this turns true. */
  hasTVPreferredFocus?: boolean;
  ref?: Ref<View>;
}

/** Shows where the remote control stands. The systems show nothing by themselves, or fade what has the focus. */
function FramedPressable({ style, ...pressable }: FocusablePressableProps) {
  const hasOwnLook = 'dataSet' in pressable;
  return (
    <HostPressable
      {...pressable}
      style={(state) => [state.focused && !hasOwnLook && focusLine, typeof style === 'function' ? style(state) : style]}
    />
  );
}

export const Pressable = (device.isTV ? FramedPressable : HostPressable) as ComponentType<FocusablePressableProps>;
export const TouchableOpacity = (device.isTV ? FramedPressable : HostTouchable) as typeof HostTouchable;

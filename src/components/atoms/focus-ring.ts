import type { ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import type { ScaledTheme } from '../theme';

const WIDTH = 3;

/** Shows where the remote control stands on a pressable that has no focused look of its own. */
export const focusRing = (focused: boolean | undefined, { colors }: ScaledTheme): ViewStyle | undefined =>
  focused && device.isTV ? { outlineStyle: 'solid', outlineWidth: WIDTH, outlineColor: colors.onFocus } : undefined;

/** The same within the box, for one whose parent cuts off what lies outside. */
export const innerFocusRing = (focused: boolean | undefined, theme: ScaledTheme): ViewStyle => ({
  ...focusRing(focused, theme),
  outlineOffset: -WIDTH,
});

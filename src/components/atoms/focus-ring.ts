import type { ViewStyle } from 'react-native';
import { device } from '../../platform/device';
import type { ScaledTheme } from '../theme';

/** Shows where the remote control stands on a pressable that has no focused look of its own. */
export const focusRing = (focused: boolean | undefined, { colors }: ScaledTheme): ViewStyle | undefined =>
  focused && device.isTV ? { outlineStyle: 'solid', outlineWidth: 3, outlineColor: colors.onFocus } : undefined;

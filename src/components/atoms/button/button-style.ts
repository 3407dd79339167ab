import type { ReactNode } from 'react';
import type { FlexStyle, ViewStyle } from 'react-native';
import { device } from '../../../platform/device';
import type { ColorToken, ScaledTheme, SpacingToken, TokenShorthand } from '../../theme';

/** What a button's box knows beyond the properties of the token box. */
export interface ButtonBoxLook {
  icon?: ReactNode;
  gap?: number;
  justifyContent?: FlexStyle['justifyContent'];
  width?: ViewStyle['width'];
  padding?: TokenShorthand<SpacingToken>;
  isFocused?: boolean;
  borderColorToken?: ColorToken;
  focusedBorderColorToken?: ColorToken;
  scale?: (size: number) => number;
}

const asIs = (size: number) => size;

export const tvButtonStyle = (scale = asIs): ViewStyle => ({ minHeight: scale(48) });

/** The sides have a padding of their own, which only a padding that names its sides replaces. */
export function defaultButtonStyle(
  { spacings }: Pick<ScaledTheme, 'spacings'>,
  icon: ReactNode,
  scale = asIs,
  padding?: TokenShorthand<SpacingToken>,
): ViewStyle {
  const namesSides = Array.isArray(padding) && padding.length > 1;
  const sides = namesSides ? undefined : { paddingLeft: icon ? spacings.sm : spacings.md, paddingRight: spacings.md };
  return { minHeight: scale(40), ...sides };
}

/** A colour that is no token is taken as it stands. */
function borderColorOf(look: ButtonBoxLook, { colors }: ScaledTheme): string | undefined {
  const token = (look.isFocused && look.focusedBorderColorToken) || look.borderColorToken;
  return token && (colors[token] ?? token);
}

export function buttonBoxStyle(look: ButtonBoxLook, theme: ScaledTheme): ViewStyle {
  const { icon, gap, justifyContent = 'center', width, padding, scale } = look;
  const borderColor = borderColorOf(look, theme);
  return {
    ...(device.isTV ? tvButtonStyle(scale) : defaultButtonStyle(theme, icon, scale, padding)),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent,
    overflow: 'hidden',
    gap,
    ...(borderColor && { borderWidth: 2, borderColor }),
    ...(width && { width }),
  };
}

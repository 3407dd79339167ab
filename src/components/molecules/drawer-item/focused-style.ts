import type { ViewStyle } from 'react-native';
import { type BorderToken, getBorderRadiusStyle, getBorderWidthStyle, memoByTheme, useTheme } from '../../theme';

const NONE = ['zero', 'zero', 'zero', 'zero'] as const satisfies readonly BorderToken[];

const focusStyles = memoByTheme((theme): { resting: ViewStyle; focused: ViewStyle } => {
  const { focusedColor, focusedBorderColor, borderWidthArray, radius } =
    theme.molecules.drawerItem?.contentContainer ?? {};
  const border = getBorderWidthStyle(borderWidthArray ?? NONE, theme);
  return {
    // with room for the border, so that the focus doesn't push icon and label aside
    resting: { ...border, borderColor: 'transparent' },
    focused: {
      ...(focusedColor && { backgroundColor: theme.colors[focusedColor] }),
      ...(focusedBorderColor && { borderColor: theme.colors[focusedBorderColor] }),
      ...border,
      ...getBorderRadiusStyle(radius ?? NONE, theme),
    },
  };
});

/** How a menu item looks with and without the focus. */
export const useFocusStyles = () => focusStyles(useTheme());

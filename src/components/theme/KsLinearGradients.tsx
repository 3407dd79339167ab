/*
 * Draws a box whose background is one gradient or a stack of them, as the theme lists them under a
 * token.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LinearGradient } from '../../platform/gradients';
import { memoByTheme, useTheme } from './theme-context';
import { getOriginalGradientProps } from './token-styles';
import type { GradientToken } from './tokens';

export interface KsLinearGradientsProps extends ViewProps {
  gradientToken?: GradientToken;
}

/**
 * A token the theme doesn't have gives an empty list, which ends in a plain view as well.
 */
const gradientLayers = memoByTheme((theme, token: GradientToken) =>
  (theme.gradients?.[token] ?? []).map((layer) => getOriginalGradientProps(layer, theme)),
);

/** Fills its box with the layers of a gradient token, under the children. Without the token it is a plain view. */
export function KsLinearGradients({ gradientToken, children, ...viewProps }: KsLinearGradientsProps) {
  const theme = useTheme();
  const layers = gradientToken ? gradientLayers(theme, gradientToken) : [];
  // A single layer can be the box itself, which saves a view. Several are stretched over the box
  // in their order, the first at the bottom, and the children come last to lie on top.
  if (layers.length === 1) {
    return (
      <LinearGradient {...layers[0]} {...viewProps}>
        {children}
      </LinearGradient>
    );
  }
  return (
    <View {...viewProps}>
      {layers.map((layer, index) => (
        <LinearGradient key={index} {...layer} style={StyleSheet.absoluteFill} />
      ))}
      {children}
    </View>
  );
}

/*
 * Draws up to two gradients as absolutely positioned layers of a given size. The exported function
 * calls no hook itself: each layer is a component that reads the theme and resolves its own
 * gradient.
 */
import { StyleSheet } from 'react-native';
import { LinearGradient } from '../../platform/gradients';
import { useTheme } from './theme-context';
import { getOriginalGradientProps } from './token-styles';
import type { GradientDef } from './tokens';

/**
 * A layer takes its direction from `start` and `end`, so an angle has no use here.
 */
export type OverlayGradient = Omit<GradientDef, 'angle'>;

function OverlayLayer({ width, height, gradient }: { width: number; height: number; gradient: OverlayGradient }) {
  const { colors, locations, start, end } = getOriginalGradientProps(gradient, useTheme());
  return (
    <LinearGradient
      colors={colors}
      locations={locations}
      start={start}
      end={end}
      style={[StyleSheet.absoluteFill, { width, height }]}
    />
  );
}

/** Lays a vertical gradient and above it a horizontal one over a box of the given size. */
export function renderOverlayGradient(
  width: number,
  height: number,
  vertical?: OverlayGradient | null,
  horizontal?: OverlayGradient | null,
) {
  // Later siblings paint on top, so this order puts the horizontal gradient above. A null or
  // absent gradient draws nothing.
  return (
    <>
      {vertical && <OverlayLayer width={width} height={height} gradient={vertical} />}
      {horizontal && <OverlayLayer width={width} height={height} gradient={horizontal} />}
    </>
  );
}

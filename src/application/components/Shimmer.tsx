import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import { themedStyles, useTheme } from '../../components';
import { useText } from '../../localization';
import { MovingView } from '../../platform/animation';
import { LinearGradient } from '../../platform/gradients';
import { hexToRgba } from '../../utils';

const SWEEP_MS = 1500;
const HIGHLIGHT_ALPHA = 0.45;

const sweep: CSSAnimationProperties = {
  animationName: { from: { transform: [{ translateX: '-100%' }] }, to: { transform: [{ translateX: '100%' }] } },
  animationDuration: SWEEP_MS,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

/** The skeleton of something that loads: arranges its boxes, and says that the place is busy. */
export function Shimmer(props: ViewProps) {
  const text = useText();
  return (
    <View accessibilityRole="progressbar" accessibilityLabel={text('names.loading')} testID="shimmer" {...props} />
  );
}

/**
 * A box of a skeleton. A highlight as wide as the window passes from left to right behind all boxes at once, so that
 * it looks like one light on the whole skeleton.
 */
export function ShimmerBox({ style, children, ...props }: ViewProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const box = useRef<View>(null);
  const [left, setLeft] = useState(0);
  const highlight = colors.text1 ?? '#ffffff';
  const edge = hexToRgba(highlight, 0);
  return (
    <View
      {...props}
      ref={box}
      style={[styles.box, style]}
      onLayout={() => box.current?.measureInWindow((x) => setLeft(-Math.round(x)))}
    >
      <MovingView style={[styles.sweep, { left, width }, sweep]}>
        <LinearGradient
          colors={[edge, hexToRgba(highlight, HIGHLIGHT_ALPHA), edge]}
          useAngle
          angle={90}
          style={StyleSheet.absoluteFill}
        />
      </MovingView>
      {children}
    </View>
  );
}

const useStyles = themedStyles(({ colors }) => ({
  box: { overflow: 'hidden', backgroundColor: hexToRgba(colors.highlight4 ?? '#ffffff', 0.2) },
  sweep: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
}));

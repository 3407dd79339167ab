/*
 * Provides the boxes that place content on a card's picture: one for a text, styled from theme
 * tokens, and two that fill their parent and centre what they hold. The text box gets its style
 * from a themed hook that turns tokens into values, and takes its width inline. The other two
 * share one static style sheet, in which the topmost layer only adds to the centred one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import {
  type ColorToken,
  getMarginStyle,
  getPaddingStyle,
  type SpacingToken,
  type TokenShorthand,
  themedStyles,
  useTheme,
} from '../../../theme';

export interface TextContainerProps {
  position?: ViewStyle['position'];
  xPosition?: 'left' | 'right';
  yPosition?: 'top' | 'bottom';
  margin?: TokenShorthand<SpacingToken>;
  padding?: TokenShorthand<SpacingToken>;
  backgroundColor?: ColorToken;
  center?: boolean;
  width?: number;
  children?: ReactNode;
}

const useTextStyles = themedStyles(
  (
    theme,
    position: ViewStyle['position'],
    xPosition: 'left' | 'right',
    yPosition: 'top' | 'bottom',
    center: boolean,
    backgroundColor?: ColorToken,
    padding?: TokenShorthand<SpacingToken>,
    margin?: TokenShorthand<SpacingToken>,
  ) => {
    // An option that isn't set adds no key at all. Only 'absolute' is carried over as a position;
    // with the defaults it gives top: 0 and left: 0. A centred box gets no edge offsets and relies
    // on its full height instead.
    const box: ViewStyle = {
      ...(center && { alignItems: 'center', justifyContent: 'center', height: '100%' }),
      ...(backgroundColor && { backgroundColor: theme.colors[backgroundColor] }),
      ...(padding && getPaddingStyle(padding, theme)),
      ...(margin && getMarginStyle(margin, theme)),
      ...(position === 'absolute' && { position, ...(!center && { [yPosition]: 0, [xPosition]: 0 }) }),
    };
    return { box };
  },
);

/** A box for a text over the picture. */
export function TextContainer({
  position,
  xPosition = 'left',
  yPosition = 'top',
  margin,
  padding,
  backgroundColor,
  center = false,
  width,
  children,
}: TextContainerProps) {
  const { box } = useTextStyles(position, xPosition, yPosition, center, backgroundColor, padding, margin);
  // A width of 0 counts as unset and gives the full width.
  return <View style={[{ width: width || '100%' }, box]}>{children}</View>;
}

interface CenteredOverlayContainerProps {
  backgroundColor?: ColorToken;
  children: ReactNode;
}

/** Holds what stands in the middle of the card. */
export function CenteredOverlayContainer({ backgroundColor, children }: CenteredOverlayContainerProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.centered, backgroundColor && { backgroundColor: colors[backgroundColor] }]}>{children}</View>
  );
}

/** Stands above the other layers of the card. */
export const AbsoluteOverlayContainer = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.centered, styles.topmost]}>{children}</View>
);

/**
 * The four zero offsets stretch the layer to its parent's edges, and the topmost one lets touches
 * through to what lies beneath.
 */
const styles = StyleSheet.create({
  centered: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  topmost: { zIndex: 1000, pointerEvents: 'none' },
});

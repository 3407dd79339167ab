import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { FOCUS_FRAME_WIDTH } from '../../../platform/focus';
import { PlainView } from '../../../platform/plain-view';
import { type BorderToken, type CardTemplate, KsContainer, type SpacingToken, themedStyles } from '../../theme';

interface OuterBoxProps {
  style: CardTemplate;
  width: number;
  flexDirection: 'row' | 'column';
  marginLeft?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

const useOuterStyles = themedStyles(
  (
    theme,
    flexDirection: ViewStyle['flexDirection'],
    fillsParent: boolean,
    alignItems?: ViewStyle['alignItems'],
    gap?: SpacingToken,
  ) => ({
    box: {
      flexDirection,
      alignItems: alignItems ?? 'flex-start',
      ...(fillsParent && { flex: 1 }),
      ...(gap && { gap: theme.spacings[gap] }),
    },
  }),
);

/** Holds the card's box with its footer below or beside it. */
export function OuterBox({ style, width, flexDirection, marginLeft, onLayout, children }: OuterBoxProps) {
  const fillsParent = style.direction === 'row';
  const { box } = useOuterStyles(flexDirection, fillsParent, style.alignFooter, style.footerGap);
  const boxStyle = [box, { width: fillsParent ? undefined : width, marginLeft }];
  if (!onLayout) return <PlainView style={boxStyle}>{children}</PlainView>;
  return (
    <View style={boxStyle} onLayout={onLayout}>
      {children}
    </View>
  );
}

interface CardFooterBoxProps {
  style: CardTemplate;
  borderWidth?: BorderToken;
  width?: number;
  /** Stands below the whole card, also where the card is a row. */
  isBelow?: boolean;
  /** Leaves room for the frame that a television draws around the picture. */
  hasFocusFrame?: boolean;
  /** Without it the footer takes no presses. */
  onPress?: () => void;
  children: ReactNode;
}

const useFooterStyles = themedStyles((theme, margin: SpacingToken, borderWidth: BorderToken) => ({
  box: { marginHorizontal: (theme.spacings[margin] ?? 0) + (theme.borders?.[borderWidth] ?? 0) },
}));

/** Keeps a footer outside the card's box in line with the picture inside it. */
export function CardFooterBox(props: CardFooterBoxProps) {
  const { style, borderWidth, width, isBelow, hasFocusFrame, onPress, children } = props;
  const isRow = style.direction === 'row' && !isBelow;
  const { box } = useFooterStyles(style.marginAroundCard ?? 'zero', borderWidth ?? 'zero');
  const footer = (
    <KsContainer
      enableTouch={!!onPress}
      onPress={onPress}
      // The card's box is the one stop for keyboards and remote controls.
      focusable={false}
      tabIndex={-1}
      showFocusBorder={false}
      style={[box, !isRow && width !== undefined && { width }, !isRow && hasFocusFrame && styles.belowFrame]}
    >
      {children}
    </KsContainer>
  );
  return isRow ? <View style={styles.restOfRow}>{footer}</View> : footer;
}

const styles = StyleSheet.create({ restOfRow: { flex: 1 }, belowFrame: { marginTop: FOCUS_FRAME_WIDTH } });

import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '../../../platform/device';
import { focusFrame } from '../../../platform/focus';
import { PlainPressable } from '../../../platform/plain-view';
import {
  type BorderToken,
  type ColorToken,
  getStyles,
  KsContainer,
  memoByTheme,
  type RadiusToken,
  type TokenShorthand,
  useTheme,
} from '../../theme';
import type { PreComputedCardStyle } from './card-look';
import type { KsResourceCardProps } from './types';

interface CardFrameProps {
  card: KsResourceCardProps;
  look: PreComputedCardStyle;
  isPremium: boolean;
  /** One view is enough. */
  isPlain?: boolean;
  /** It holds nothing but a picture of its own size. */
  isFilled: boolean;
  /** It's the whole card, and keeps the card's place in the list. */
  isAlone?: boolean;
  /** Of what it holds; the border stands around that. */
  width: number;
  flexDirection: 'row' | 'column';
  /** Below 0 the border lies on the picture. */
  inset: number;
  /** A television frames it while it has the focus. */
  hasFocusFrame: boolean;
  hasFocus: boolean;
  setHasFocus: (hasFocus: boolean) => void;
  onPress: () => void;
  children: ReactNode;
}

/** What is pressed of a card, with its border and its ground. */
export function CardFrame(props: CardFrameProps) {
  const { card, look, isPremium, width, flexDirection, inset, hasFocusFrame, hasFocus, setHasFocus } = props;
  const { baseCardStyle: style, marginAroundCard } = look;
  const theme = useTheme();
  const borderWidth = isPremium ? look.premiumBorderWidth : look.defaultBorderWidth;
  const borderColor = isPremium ? look.premiumBorderColor : look.defaultBorderColor;
  const showsBorder = isPremium ? look.premiumShowDefaultBorder : look.defaultShowDefaultBorder;
  // Many cards show a picture alone.
  const name = { role: 'link', accessibilityLabel: card.getTitle?.() } as const;
  // iOS hides from a screen reader what an accessible view holds. A banner holds buttons, so its name stands beside them.
  const isOpen = device.system === 'ios' && !device.isTV && card.containerLayout === 'banner';
  const touch = {
    ...name,
    ...(isOpen && { accessible: false }),
    hasTVPreferredFocus: card.hasTVPreferredFocus,
    onPress: props.onPress,
    onFocus: () => setHasFocus(true),
    onBlur: () => setHasFocus(false),
  };
  const children = isOpen ? (
    <>
      <View {...name} accessible style={styles.name} />
      {props.children}
    </>
  ) : (
    props.children
  );

  if (props.isPlain) {
    const frame = getPlainStyles(
      theme,
      width,
      marginAroundCard,
      flexDirection,
      // A picture that fills its frame cuts itself to its shape, and one cut is cleaner than two.
      style.overflow ?? (props.isFilled ? 'visible' : 'hidden'),
      Math.max(0, -inset),
      !!props.isAlone,
      (props.isAlone && card.interCardSpacing) || 0,
      style.borderRadius,
      borderWidth,
      showsBorder ? (borderColor ?? 'transparent') : undefined,
    );
    return (
      <PlainPressable
        {...touch}
        ref={card.setRef}
        style={hasFocus ? [frame.touch, hasFocusFrame ? focusFrame : frame.focused] : frame.touch}
      >
        {frame.picture ? <View style={frame.picture}>{children}</View> : children}
      </PlainPressable>
    );
  }
  return (
    <KsContainer
      {...touch}
      enableTouch={card.cardStyle.enableTouch !== false}
      setRef={card.setRef}
      isFocused={device.isTV && hasFocus}
      handleFocusOwn={false}
      hasFocusFrame={hasFocusFrame}
      showFocusBorder={!hasFocusFrame && card.cardStyle.hasFocusBorder}
      showDefaultBorder={showsBorder}
      radiusToken={style.borderRadius}
      borderWidthToken={borderWidth}
      borderColorToken={borderColor}
      borderPaddingToken={style.borderPadding}
      backgroundGradient={isPremium ? look.premiumGradient : look.defaultGradient}
      borderGradient={isPremium ? look.premiumBorderGradient : look.defaultBorderGradient}
      focusBorderGradient={isPremium ? look.premiumFocusBorderGradient : look.defaultFocusBorderGradient}
      focusTransitionAnimation={style.focusTransitionAnimation}
      backgroundColorToken={style.backgroundColor}
      focusedBackgroundColorToken={style.focusedBackgroundColor}
      overflow={style.overflow}
      style={{
        width,
        padding: marginAroundCard,
        flexDirection,
        overflow: style.overflow ?? 'hidden',
        ...(inset < 0 && { margin: inset }),
      }}
    >
      {children}
    </KsContainer>
  );
}

const styles = StyleSheet.create({ name: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

const getPlainStyles = memoByTheme(
  (
    theme,
    width: number,
    padding: number,
    flexDirection: 'row' | 'column',
    overflow: ViewStyle['overflow'],
    /** How far the border lies on the picture. */
    overlap: number,
    isAlone: boolean,
    marginLeft: number,
    radius?: TokenShorthand<RadiusToken>,
    borderWidth?: BorderToken,
    borderColor?: ColorToken,
  ) => {
    const frame = getStyles(theme, borderColor, undefined, borderWidth, radius, overflow);
    const beside = 2 * (Number(frame.basePressableStyle.borderWidth ?? 0) - overlap);
    const inside: ViewStyle = { padding, flexDirection };
    const styles: { touch: ViewStyle; focused?: ViewStyle; picture?: ViewStyle } = {
      touch: {
        ...frame.basePressableStyle,
        ...(borderColor && frame.pressable),
        width: width + beside,
        ...(isAlone && { marginLeft, marginRight: -beside }),
        ...(!overlap && inside),
      },
      ...(borderColor && { focused: frame.pressableFocused }),
      ...(overlap > 0 && { picture: { ...inside, width, margin: -overlap, overflow } }),
    };
    return StyleSheet.create(styles) as typeof styles;
  },
);

/*
 * Makes its children pressable and draws their border. Style tokens become styles through
 * `getStyles`, the focus comes from `useFocus` and from the pressable's own state, and
 * `showBorder` and `hasGradient` then choose between bare children, a plain border and a
 * GradientRing under the children. The plain border follows the pressable's state, while the ring
 * follows `isFocused` or, without it, the focus tracked by the hook.
 */
import { type ReactNode, useCallback, useLayoutEffect, useRef } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { Fading } from '../../platform/animation';
import { device } from '../../platform/device';
import { focusFrame, ownFocusLook, Pressable } from '../../platform/focus';
import { useFocus } from '../../utils';
import { getStyles, gradientBorderWidth } from './container-styles';
import { KsLinearGradients } from './KsLinearGradients';
import { useTheme } from './theme-context';
import type { BorderToken, ColorToken, GradientToken, RadiusToken, SpacingToken, TokenShorthand } from './tokens';

const FOCUS_FADE_MS = 600;

export interface FocusProps {
  isFocused?: boolean;
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
  handleFocusOwn?: boolean;
}

export interface PressableWrapperProps
  extends FocusProps,
    Omit<PressableProps, 'onFocus' | 'onBlur' | 'style' | 'children'> {
  /** Called with the pressable whenever that changes. */
  setRef?: (pressable: View | null) => void;
  borderColorToken?: ColorToken;
  focusedBorderColorToken?: ColorToken;
  borderWidthToken?: BorderToken;
  borderPaddingToken?: SpacingToken;
  radiusToken?: TokenShorthand<RadiusToken>;
  overflow?: ViewStyle['overflow'];
  /** Television: draws the focus border unless false. */
  showFocusBorder?: boolean;
  /** Television: draws the frame of a focused card in place of the border. */
  hasFocusFrame?: boolean;
  /** Draws the border on every device. */
  showDefaultBorder?: boolean;
  /**
   * Replaces the plain border styles altogether, focused or not.
   */
  focusBorderGradient?: GradientToken;
  /**
   * Shown at rest, and in focus as well when there is no `focusBorderGradient`.
   */
  borderGradient?: GradientToken;
  /** Fades the focus gradient in and out in place of switching. */
  focusTransitionAnimation?: boolean;
  hasTVPreferredFocus?: boolean;
  children?: ReactNode;
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const NO_PARALLAX = { enabled: false };

/** The touch area of a container. On television it shows the focus, as a border colour or as a ring of gradients. */
export function PressableWrapper({
  setRef,
  isFocused,
  onFocus,
  onBlur,
  handleFocusOwn,
  borderColorToken,
  focusedBorderColorToken,
  borderWidthToken,
  borderPaddingToken,
  radiusToken,
  overflow,
  hasFocusFrame = false,
  showFocusBorder = true,
  showDefaultBorder = false,
  focusBorderGradient,
  borderGradient,
  focusTransitionAnimation = false,
  pointerEvents,
  children,
  ...pressableProps
}: PressableWrapperProps) {
  const theme = useTheme();
  const styles = getStyles(
    theme,
    borderColorToken,
    focusedBorderColorToken,
    borderWidthToken,
    radiusToken,
    overflow,
    borderPaddingToken,
  );
  // These handlers are attached on television. Elsewhere the caller's `onFocus` and `onBlur` go to
  // the pressable directly, so `focused` isn't updated by them.
  const { focused, onFocusHandle, onBlurHandle } = useFocus(
    isFocused,
    onFocus,
    onBlur,
    handleFocusOwn,
    undefined,
    'pressable',
  );
  // Away from television just `showDefaultBorder` brings a border, whatever `showFocusBorder`
  // says.
  const showBorder = showDefaultBorder || (device.isTV && showFocusBorder);
  const hasGradient = !!(focusBorderGradient || borderGradient);

  // Whoever wants no border shows the focus in another way.
  const showsFocus = !showFocusBorder || !!focusBorderGradient || Number(styles.basePressableStyle.borderWidth) >= 2;

  // Holds the newest `setRef`, so that the callback below can stay the same function for good.
  const latestSetRef = useRef(setRef);
  useLayoutEffect(() => {
    latestSetRef.current = setRef;
  }, [setRef]);
  // React detaches and attaches again when a ref callback changes. An inline `setRef` would then
  // be called with null and the pressable on every render; through this constant callback it hears
  // just of real changes.
  const ref = useCallback((pressable: View | null) => latestSetRef.current?.(pressable), []);

  // The children are drawn by exactly one of the three branches. In the style list later entries
  // win, so the frame of a focused card lies over the resting border, and `pointerEvents` is
  // passed as a style.
  return (
    <Pressable
      {...pressableProps}
      {...(showsFocus && ownFocusLook)}
      tvParallaxProperties={NO_PARALLAX}
      ref={ref}
      onFocus={device.isTV ? onFocusHandle : onFocus}
      onBlur={device.isTV ? onBlurHandle : onBlur}
      style={(state) => [
        styles.basePressableStyle,
        showBorder &&
          !focusBorderGradient &&
          (state.focused && !hasFocusFrame ? styles.pressableFocused : styles.pressable),
        hasFocusFrame && state.focused && focusFrame,
        pointerEvents && { pointerEvents },
      ]}
    >
      {!showBorder && children}
      {showBorder && hasGradient && (
        <>
          <GradientRing
            isFocused={isFocused ?? focused}
            focusBorderGradient={focusBorderGradient}
            borderGradient={borderGradient}
            fades={focusTransitionAnimation}
            fillStyle={styles.gradientFill}
            style={[
              styles.gradientWrapper,
              gradientBorderWidth(theme, borderWidthToken, showDefaultBorder && !!borderGradient),
            ]}
          />
          <View style={styles.wrapper}>{children}</View>
        </>
      )}
      {showBorder && !hasGradient && <View>{children}</View>}
    </Pressable>
  );
}

interface GradientRingProps {
  isFocused: boolean;
  focusBorderGradient?: GradientToken;
  borderGradient?: GradientToken;
  /**
   * Takes effect when both gradients are given; with one alone the ring switches.
   */
  fades: boolean;
  /**
   * Place and border width of the ring. When fading, the resting gradient and the fading layer
   * both get it, so that they cover each other.
   */
  style: StyleProp<ViewStyle>;
  /**
   * Makes the focus gradient fill the fading layer, which already has the ring's own style.
   */
  fillStyle: StyleProp<ViewStyle>;
}

function GradientRing({ isFocused, focusBorderGradient, borderGradient, fades, style, fillStyle }: GradientRingProps) {
  // The resting gradient stays in place and the focus gradient fades over it within 600 ms, so
  // there is no moment without a ring.
  if (fades && focusBorderGradient && borderGradient) {
    return (
      <>
        <KsLinearGradients gradientToken={borderGradient} style={style} />
        <Fading shown={isFocused} durationMs={FOCUS_FADE_MS} style={style}>
          <KsLinearGradients gradientToken={focusBorderGradient} style={fillStyle} />
        </Fading>
      </>
    );
  }
  // With just a focus gradient nothing is drawn at rest; with just a border gradient the ring
  // looks the same in both states.
  const shown = isFocused ? (focusBorderGradient ?? borderGradient) : borderGradient;
  return shown ? <KsLinearGradients gradientToken={shown} style={style} /> : null;
}

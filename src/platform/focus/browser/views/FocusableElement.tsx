/*
 * Draws an item whose look follows a focus state of its own, set before the caller's focus and
 * blur handlers run.
 */
import { type Ref, useState } from 'react';
import type { View, ViewStyle } from 'react-native';
import { Pressable } from '../../../host/browser/pressables';
import type { NativeViewProps } from '../../../native/types';
import { ownFocusLook } from '../../own-focus-look';

type Props = NativeViewProps<'RNFocusableElement'> & { ref?: Ref<View> };

/** The browser's "RNFocusableElement": an item that draws its own focus and grows with it. */
export function FocusableElement(props: Props) {
  const { style, focusedStyle, enableFocusStyle = true, enableScaleAnimation = true, ...rest } = props;
  const { scaleValue = 1.05, animationDuration = 0.2, isSelected, clearFocusOnPress, ...host } = rest;
  const { onFocus, onBlur, onPress, ...pressable } = host;
  const [focused, setFocused] = useState(false);
  // Comes last in the style list, so its scale replaces a transform from the caller's styles. When
  // it's false, the list skips it.
  const grown = focused && enableScaleAnimation && { transform: [{ scale: scaleValue }] };
  // Applies without the focus too, so that the item also shrinks back smoothly.
  const growth = enableScaleAnimation && {
    transitionProperty: 'transform',
    transitionDuration: `${animationDuration}s`,
  };
  return (
    <Pressable
      {...pressable}
      {...(enableFocusStyle || enableScaleAnimation ? ownFocusLook : undefined)}
      aria-selected={isSelected}
      onFocus={(event: unknown) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event: unknown) => {
        setFocused(false);
        onBlur?.(event);
      }}
      onPress={(event: unknown) => {
        // Clears only the drawn look. The element isn't blurred, and the look returns with the
        // next focus event.
        if (clearFocusOnPress) setFocused(false);
        onPress?.(event);
      }}
      style={[growth as ViewStyle, style, focused && enableFocusStyle && focusedStyle, grown]}
    />
  );
}

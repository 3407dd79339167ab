import { useState } from 'react';
import { View } from 'react-native';
import { type NativeViewProps, nativeView } from '../../../platform/native';

export type KsNativeFocusableElementProps = NativeViewProps<'RNFocusableElement'> & {
  /** Called with the native view, and with null when it goes. */
  setRef?: (view: View | null) => void;
};

/** A television item that the native side draws focused, without a detour through the script. */
export default function KsNativeFocusableElement({
  focusable = true,
  hasTVPreferredFocus = false,
  enableFocusStyle = true,
  enableScaleAnimation = true,
  scaleValue = 1.05,
  animationDuration = 0.2,
  isDefaultFocusableElement = false,
  setRef,
  ...view
}: KsNativeFocusableElementProps) {
  const [FocusableElement] = useState(() => nativeView('RNFocusableElement'));
  if (!FocusableElement) return <View style={view.style}>{view.children}</View>;
  return (
    <FocusableElement
      {...view}
      ref={setRef}
      focusable={focusable}
      hasTVPreferredFocus={hasTVPreferredFocus}
      enableFocusStyle={enableFocusStyle}
      enableScaleAnimation={enableScaleAnimation}
      scaleValue={scaleValue}
      animationDuration={animationDuration}
      isDefaultFocusableElement={isDefaultFocusableElement}
    />
  );
}

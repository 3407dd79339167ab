import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { nativeView } from '../../../platform/native';

export interface KsNativeFocusableElementProps extends Omit<ViewProps, 'onFocus' | 'onBlur'> {
  onPress?: (event: unknown) => void;
  onFocus?: (event: unknown) => void;
  onBlur?: (event: unknown) => void;
  focusable?: boolean;
  hasTVPreferredFocus?: boolean;
  /** Lays `focusedStyle` over `style` while focused; on unless false. */
  enableFocusStyle?: boolean;
  focusedStyle?: StyleProp<ViewStyle>;
  /** Lets the item grow while focused; on unless false. */
  enableScaleAnimation?: boolean;
  scaleValue?: number;
  /** Seconds. */
  animationDuration?: number;
  /** Marks the current one of a menu. */
  isSelected?: boolean;
  /** The one that its focus group focuses first. */
  isDefaultFocusableElement?: boolean;
  clearFocusOnPress?: boolean;
  /** Called with the native view, and with null when it goes. */
  setRef?: (view: View | null) => void;
  children?: ReactNode;
}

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
  const [FocusableElement] = useState(() =>
    nativeView<KsNativeFocusableElementProps & { ref?: Ref<View> }>('RNFocusableElement'),
  );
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

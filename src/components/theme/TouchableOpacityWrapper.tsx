/*
 * A touchable that shows its focus as a coloured border. `useFocus` combines the caller's focus
 * properties with the touchable's own events, and its answer decides whether the border is added.
 */
import type { ReactNode, Ref } from 'react';
import type { TouchableOpacityProps, View } from 'react-native';
import { ownFocusLook, TouchableOpacity } from '../../platform/focus';
import { useFocus } from '../../utils';
import type { FocusProps } from './PressableWrapper';
import { useTheme } from './theme-context';
import type { ColorToken, SpacingToken } from './tokens';

const FOCUS_BORDER_WIDTH = 4;
const NO_PARALLAX = { enabled: false };

export interface TouchableOpacityWrapperProps extends FocusProps, Omit<TouchableOpacityProps, 'onFocus' | 'onBlur'> {
  /**
   * Doubled when applied: 8 gives a radius of 16.
   */
  cornerRadius?: number;
  /**
   * Applied as padding, so the room lies inside the touchable and within its focus border.
   */
  marginAroundCard?: SpacingToken;
  focusedBorderColorToken?: ColorToken;
  ref?: Ref<View>;
  children?: ReactNode;
}

export function TouchableOpacityWrapper({
  cornerRadius = 0,
  isFocused,
  onFocus,
  onBlur,
  handleFocusOwn,
  marginAroundCard = 'zero',
  focusedBorderColorToken = 'onFocus',
  style,
  ...touchableProps
}: TouchableOpacityWrapperProps) {
  const { colors, spacings } = useTheme();
  const { focused, onFocusHandle, onBlurHandle } = useFocus(
    isFocused,
    onFocus,
    onBlur,
    handleFocusOwn,
    undefined,
    'pressable',
  );
  // The focus look and handlers come after the caller's properties and can't be overridden by
  // them. `style` comes last in its list and can. An `activeOpacity` of 1 keeps a press from
  // dimming the content.
  return (
    <TouchableOpacity
      {...touchableProps}
      {...ownFocusLook}
      activeOpacity={1}
      tvParallaxProperties={NO_PARALLAX}
      onFocus={onFocusHandle}
      onBlur={onBlurHandle}
      style={[
        { borderRadius: cornerRadius * 2, overflow: 'hidden', padding: spacings[marginAroundCard] },
        focused && { borderWidth: FOCUS_BORDER_WIDTH, borderColor: colors[focusedBorderColorToken] },
        style,
      ]}
    />
  );
}

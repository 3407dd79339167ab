import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { TextProps } from '../../atoms/Text';
import type { TextProcessing } from '../../atoms/tv-keyboard/KsTVosKeyboardWrapper';
import type { SpacingToken, TokenShorthand } from '../../theme';

interface SharedProps {
  /** Picks the card that draws and its record of `molecules.profileAttribute`. */
  styleKey?: string;
  title?: string;
  error?: string;
}

/** What the television's cards have in common. */
interface TelevisionCardProps extends SharedProps {
  icon?: string;
  /** Diameter of the ring around the icon, before scaling. */
  iconWrapperSize?: number;
  focusScaleFactor?: number;
  width?: ViewStyle['width'];
  padding?: TokenShorthand<SpacingToken>;
  customTitleStyleConfiguration?: TextProps;
  customSubtitleStyleConfiguration?: TextProps;
}

/** A card that shows texts and is pressed. */
export interface PressCardProps extends TelevisionCardProps {
  subtitle?: string;
  iconSize?: number;
  customIconComponent?: ComponentType;
  height?: ViewStyle['height'];
  customErrorStyleConfiguration?: TextProps;
  onPress?: () => void;
}

/** The second card's own. */
export interface CaptionCardProps extends PressCardProps {
  caption?: string;
  customCaptionStyleConfiguration?: TextProps;
  /** Lets the card grow while focused. */
  hasScale?: boolean;
  style?: StyleProp<ViewStyle>;
  textAlignment?: ViewStyle['alignItems'];
  /** Keeps the texts at the left until the focused card shows its icon. */
  shiftIcon?: boolean;
  iconMode?: 'onFocus' | 'displayAlways' | 'none';
  enableIconWrapperStyle?: boolean;
  customJustify?: ViewStyle['justifyContent'];
}

/** A card that opens the television's keyboard. */
export interface EntryCardProps extends TelevisionCardProps {
  value?: string;
  /** Between texts and icon, before scaling. */
  iconGap?: number;
  customIconComponent?: ComponentType;
  /** The least height. */
  height?: number;
  customErrorStyleConfiguration?: TextProps;
  keyboardType?: TextInputProps['keyboardType'];
  placeholder?: string;
  textProcessing?: TextProcessing;
  onTextChange?: (text: string) => void;
  onDonePress?: () => void;
  maxLength?: number;
  /** Longer values are cut when shown. */
  maxCharacters?: number;
  /** Of the value, 1 when absent: what doesn't fit ends in an ellipsis. */
  numberOfLines?: number;
}

/** A form field on phones and tablets. */
export interface FieldCardProps extends SharedProps {
  /** A "button" can't be typed into but pressed. */
  mode?: 'input' | 'button';
  value?: string;
  placeholder?: string;
  keyboardType?: TextInputProps['keyboardType'];
  onChangeText?: (text: string) => void;
  onBlur?: () => void;
  onPress?: () => void;
  inputStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

export type KsProfileAttributeCardProps = CaptionCardProps & EntryCardProps & FieldCardProps & { children?: ReactNode };

export { KsIcon, KsLinearGradients, KsSvg } from '../theme';
export { KsAppBackground } from './background/KsAppBackground';
export { KsContainerBackground } from './background/KsContainerBackground';
export { KsBackButton } from './button/KsBackButton';
export { KsButton, type KsButtonProps } from './button/KsButton';
export { KsCollapsibleText, type KsCollapsibleTextProps } from './collapsible-text/KsCollapsibleText';
export { KsImage, type KsImageProps } from './image/KsImage';
export { KsResourceImage, type KsResourceImageProps } from './image/KsResourceImage';
export { KsCastButton } from './KsCastButton';
export { KsForwardRewind } from './KsForwardRewind';
export { KsIconButton, type KsIconButtonProps } from './KsIconButton';
export { KsProgressBar, type KsProgressBarProps } from './KsProgressBar';
export { KsQRCode, type KsQRCodeProps } from './KsQRCode';
export { KsSwitch, type KsSwitchProps } from './KsSwitch';
export { KsOtpItem, type KsOtpItemProps } from './otp-item/KsOtpItem';
export { KsSeekBar, type KsSeekBarProps } from './seek-bar/KsSeekBar';
export { VerticalSlider, type VerticalSliderProps } from './seek-bar/VerticalSlider';
export { Text, type TextProps } from './Text';
export { KsTag, type KsTagProps } from './tag/KsTag';
export { KsTextInput, type KsTextInputProps } from './text-input/KsTextInput';
export { KsFocusableShadowView } from './tv-focus/KsFocusableShadowView';
export {
  type FocusGroupHandle,
  KsNativeFocusGuideWrapper,
  type KsNativeFocusGuideWrapperProps,
} from './tv-focus/KsNativeFocusGuideWrapper';
export { KsTapElement, type KsTapElementProps } from './tv-focus/KsTapElement';
export { KsTvVerticalListItem, type KsTvVerticalListItemProps } from './tv-focus/KsTvVerticalListItem';
export { KsSwiftUIKeyboard } from './tv-keyboard/KsSwiftUIKeyboard';
export {
  KsTVosKeyboardWrapper,
  type KsTVosKeyboardWrapperProps,
  type TextProcessing,
  type TVosKeyboardHandle,
} from './tv-keyboard/KsTVosKeyboardWrapper';

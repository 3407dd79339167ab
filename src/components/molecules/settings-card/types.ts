import type { TextProps } from '../../atoms/Text';
import type { IconDrawing, IconSizeToken, SettingsCardStyle } from '../../theme';

interface SharedProps {
  /** Picks the card that draws and its record of `molecules.settingsCard`. */
  styleKey?: string;
  title?: string;
  subtitle?: string;
  customTitleTypography?: TextProps;
  customSubtitleTypography?: TextProps;
  customLabelTypography?: TextProps;
}

/** A row that leads somewhere. */
export interface NavigationCardProps extends SharedProps {
  /** Stands at the right, before the right icon. */
  label?: string;
  /** There is no left icon without it. */
  leftIcon?: string | null;
  /** Drawn in place of the named icon. */
  leftIconSvg?: IconDrawing;
  leftIconSize?: IconSizeToken | number;
  /** "continue" when absent; null hides it. */
  rightIcon?: string | null;
  rightIconSvg?: IconDrawing;
  rightIconSize?: IconSizeToken | number;
  disabled?: boolean;
  onPress?: () => void;
}

/** A row with a switch. */
export interface ToggleCardProps extends SharedProps {
  toggle?: boolean;
  onToggle?: (toggle: boolean) => void;
  activeText?: string;
  inactiveText?: string;
  /** The system's own switch. Apple's television has none. */
  useNativeSwitch?: boolean;
  isFocused?: boolean;
  /** Lets the texts take their focused typography too. */
  handleFocusTextStyle?: boolean;
  /** Laid over the theme's record; its text and wrapper styles entry by entry. */
  customStyle?: SettingsCardStyle;
}

export interface KsSettingsCardProps extends NavigationCardProps, ToggleCardProps {}

import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type {
  BorderToken,
  ColorToken,
  IconDrawing,
  IconSizeToken,
  SelectStyle,
  SpacingToken,
  TokenShorthand,
} from '../../theme';

export interface SelectOption {
  value: string | number;
  displayTitle: string;
  /** Shown when the list is set. */
  isSelected?: boolean;
}

export interface KsSelectProps {
  options: readonly SelectOption[];
  onOptionPress?: (value: SelectOption['value']) => void;
  /** Of the sheet or modal. */
  title?: string;
  /** A display title, shown whenever it changes to one that isn't empty. */
  value?: string;
  /** Shown while no option is marked as selected; the first option without it. */
  placeholder?: string;
  /** Wins over the record's. */
  mode?: SelectStyle['mode'];
  /** Key of `molecules.select`. */
  styleKey?: string;
  /** Key of `molecules.bottomSheet`. */
  bottomSheetStyleKey?: string;
  bottomInset?: number;
  bottomSheetMaxHeightPercent?: number;
  iconName?: string;
  iconWidth?: IconSizeToken;
  customIcon?: IconDrawing;
  selectionIconName?: string;
  selectionIconSize?: IconSizeToken;
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  padding?: TokenShorthand<SpacingToken>;
  borderWidth?: BorderToken;
  borderColorToken?: ColorToken;
  selectViewContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  scrollEnabled?: boolean;
  /** Place a floating list under the closed box, at this distance and as wide as the box. */
  enableOptionsContainerOffset?: boolean;
  optionsContainerOffset?: SpacingToken;
  enableOptionsWidthContainerMatching?: boolean;
}

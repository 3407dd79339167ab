import type { ImageResizeMode } from 'react-native';
import type { AnyNames, GradientDef, TokenNames, TokenShorthand } from '../tokens';
import type {
  FontWeight,
  HorizontalEdge,
  Justify,
  Length,
  Position,
  TextAlign,
  TextTransform,
  VerticalEdge,
} from './values';

export interface ButtonStyle<N extends TokenNames = AnyNames> {
  readonly textColor?: N['color'];
  readonly focusedTextColor?: N['color'];
  readonly typography?: N['typography'];
  readonly textSize?: N['textSize'];
  readonly lineHeight?: number;
  readonly letterSpacing?: number;
  readonly fontWeight?: FontWeight;
  readonly textAlign?: TextAlign;
  readonly backgroundColor?: N['color'];
  readonly focusedBackgroundColor?: N['color'];
  readonly backgroundGradient?: N['gradient'];
  readonly borderColor?: N['color'];
  readonly focusedBorderColor?: N['color'];
  readonly borderWidth?: number;
  /** Television: draws the focus border. */
  readonly showFocusBorder?: boolean;
  readonly borderRadius?: N['radius'];
  readonly padding?: TokenShorthand<N['spacing']>;
  /** Between icon and label, "xxs" when absent. */
  readonly gap?: N['spacing'];
  /** "md" when absent. */
  readonly iconSize?: N['iconSize'];
  readonly justifyContent?: Justify;
  readonly width?: Length;
}

export interface ContainerStyle<N extends TokenNames = AnyNames> {
  /** The first draws the rail in a plain box, the second over the sponsor's image. */
  readonly containerStyle?: 'containerStyle1' | 'containerStyle2';
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  /** Native catalog rails: added below the rail. */
  readonly paddingBottom?: N['spacing'];
  /** How the sponsor's image fills the rail, "cover" when absent. */
  readonly imageResizeMode?: ImageResizeMode;
}

export interface TagStyle<N extends TokenNames = AnyNames> {
  /** "primary" when absent. */
  readonly backgroundColor?: N['color'];
  /** Colour of the box over the whole card in whose middle a centred tag stands. */
  readonly containerBackgroundColor?: N['color'];
  readonly textColor?: N['color'];
  readonly typography?: N['typography'];
  readonly textSize?: N['textSize'];
  readonly textTransformStyle?: TextTransform;
  readonly textAlign?: TextAlign;
  readonly additionalTextStyles?: { readonly letterSpacing?: number; readonly fontWeight?: FontWeight };
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly radius?: TokenShorthand<N['radius']>;
  readonly borderColorToken?: N['color'];
  readonly borderWidth?: N['border'] | number;
  /** "absolute" pins the tag to a corner of its parent. */
  readonly position?: Position;
  readonly xPosition?: HorizontalEdge | 'center';
  readonly yPosition?: VerticalEdge;
  /** Absolute without corner offsets. */
  readonly center?: boolean;
  readonly enableIcon?: boolean;
  readonly iconName?: string;
  readonly iconSize?: N['iconSize'];
  readonly iconWidth?: number;
  readonly iconHeight?: number;
  readonly iconColor?: N['color'];
  /** Hides the text. */
  readonly iconOnly?: boolean;
  /** "xs" when absent. */
  readonly iconGap?: N['spacing'];
  readonly needLinearGradient?: boolean;
  readonly backgroundGradient?: GradientDef<N['color']>;
  /** Key of the library's tag texts, for a tag whose caller gives no text. */
  readonly tagType?: string;
}

export interface TextInputStyle<N extends TokenNames = AnyNames> {
  readonly backgroundColor?: N['color'];
  readonly borderRadius?: N['radius'];
  readonly borderWidth?: N['border'];
  readonly borderColor?: N['color'];
  readonly borderColorFocus?: N['color'];
  readonly borderColorError?: N['color'];
  readonly typography?: N['typography'];
  readonly textSize?: N['textSize'];
  readonly letterSpacing?: number;
  readonly lineHeight?: number;
  readonly inputColor?: N['color'];
  /** Label and placeholder. */
  readonly labelColor?: N['color'];
  /** Vertical, then horizontal: not a shorthand. */
  readonly padding?: readonly N['spacing'][];
}

export interface ProgressBarStyle<N extends TokenNames = AnyNames> {
  /** "footer" lets a card footer draw the bar. */
  readonly type?: 'footer';
  readonly backgroundColor?: N['color'];
  readonly progressColor?: N['color'];
  readonly radius?: TokenShorthand<N['radius']>;
  readonly fillRadius?: N['radius'];
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly height?: number;
  readonly position?: Position;
  readonly yPosition?: VerticalEdge;
  readonly animatedProgressBar?: boolean;
}

export interface SwitchStyle<N extends TokenNames = AnyNames> {
  readonly trackColor?: { readonly true?: N['color']; readonly false?: N['color'] };
  readonly thumbColor?: N['color'];
  readonly width?: number;
  readonly height?: number;
  readonly thumbSize?: number;
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly radius?: TokenShorthand<N['radius']>;
}

/** The first of these that is set is drawn. */
export interface AppBackgroundStyle<N extends TokenNames = AnyNames> {
  readonly backgroundGradient?: N['gradient'];
  /** Name of a vector image. */
  readonly backgroundSvgImage?: string;
  readonly backgroundColor?: N['color'];
}

/** Row of the television category list. */
export interface VerticalListItemStyle<N extends TokenNames = AnyNames> {
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly backgroundColorToken?: N['color'];
  readonly focusedBackgroundColorToken?: N['color'];
  readonly borderLeftWidth?: number;
  readonly borderLeftColorToken?: N['color'];
  readonly borderLeftRadius?: N['radius'];
  readonly borderRightRadius?: N['radius'];
  /** At the row's end, only while focused. */
  readonly iconName?: string;
  readonly iconSize?: number;
  readonly textColorToken?: N['color'];
  readonly focusedTextColorToken?: N['color'];
  readonly textSizeToken?: N['textSize'];
  readonly typography?: N['typography'];
  readonly focusedTypographyToken?: N['typography'];
  readonly supportsFocusedTypography?: boolean;
}

export interface ImageStyle<N extends TokenNames = AnyNames> {
  /** Of the box until the picture is there; "surfaceTint" when absent. */
  readonly placeholderColor?: N['color'];
}

export interface AtomStyles<N extends TokenNames = AnyNames> {
  readonly buttons?: Readonly<Record<string, ButtonStyle<N>>>;
  readonly containerStyle?: Readonly<Record<string, ContainerStyle<N>>>;
  readonly tags?: Readonly<Record<string, TagStyle<N>>>;
  readonly textInputs?: Readonly<Record<string, TextInputStyle<N>>>;
  readonly progressBar?: Readonly<Record<string, ProgressBarStyle<N>>>;
  readonly switches?: Readonly<Record<string, SwitchStyle<N>>>;
  readonly appBackground?: Readonly<Record<string, AppBackgroundStyle<N>>>;
  /** One record for all pictures. */
  readonly image?: ImageStyle<N>;
  readonly verticalListItem?: Readonly<Record<string, VerticalListItemStyle<N>>>;
}

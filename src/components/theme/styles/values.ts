import type { FlexStyle, TextStyle as NativeTextStyle } from 'react-native';
import type { AnyNames, TokenNames, TokenShorthand } from '../tokens';

// The kinds of value that several style records share.

export type Percentage = `${number}%`;
export type Length = number | Percentage;
export type AspectRatio = `${number}:${number}`;
export type FontWeight = NativeTextStyle['fontWeight'];
export type TextAlign = NativeTextStyle['textAlign'];
export type TextTransform = NativeTextStyle['textTransform'];
export type Justify = FlexStyle['justifyContent'];
export type Align = FlexStyle['alignItems'];
export type HorizontalEdge = 'left' | 'right';
export type VerticalEdge = 'top' | 'bottom';
export type Position = 'absolute' | 'relative' | 'static';

/** What a record hands to the text atom. It holds only what it sets. */
export interface TextStyle<N extends TokenNames = AnyNames> {
  readonly textColorToken?: N['color'];
  readonly focusedTextColor?: N['color'];
  readonly focusedTextColorToken?: N['color'];
  readonly typographyToken?: N['typography'];
  /** Only taken while `supportsFocusedTypography` is set. */
  readonly focusedTypographyToken?: N['typography'];
  readonly supportsFocusedTypography?: boolean;
  readonly textSizeToken?: N['textSize'];
  readonly lineHeight?: number;
  readonly letterSpacing?: number;
  readonly fontWeight?: FontWeight;
  readonly numberOfLines?: number;
  readonly textAlign?: TextAlign;
  readonly textTransformStyle?: TextTransform;
}

/** An icon with its place: what a record hands to the icon component. */
export interface IconStyle<N extends TokenNames = AnyNames> {
  readonly iconName?: string;
  readonly size?: N['iconSize'] | number;
  readonly position?: Position;
  readonly center?: boolean;
  readonly xPosition?: HorizontalEdge;
  readonly yPosition?: VerticalEdge;
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly backgroundColor?: N['color'];
  /** Colour of the box over the whole card that the icon stands in. */
  readonly containerBackgroundColor?: N['color'];
  readonly borderRadius?: TokenShorthand<N['radius']>;
  readonly showOnFocusStatus?: 'focused';
}

/** How a rail draws its cards. */
export interface CardListStyle<N extends TokenNames = AnyNames> {
  /** Key of `molecules.cards`. */
  readonly cardTemplate?: string;
  /** Names a card record as well; the rails read `cardTemplate` alone. */
  readonly cardStyleKey?: string;
  /** Key of `molecules.sectionHeaders`. */
  readonly sectionHeaderTemplate?: string;
  readonly hasFocusBorder?: boolean;
  /** Cards across the screen. A fraction lets a part of one more show. */
  readonly noOfCardsVisible?: number;
  readonly resourceSeparatorWidth?: N['spacing'] | number;
}

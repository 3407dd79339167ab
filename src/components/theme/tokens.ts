import type { AnyNames, TokenNames } from '../../types';

// The token side of a theme set. Style records and components name tokens; only these tables hold numbers and colours.

/** One token, or one to four in the order top, right, bottom, left. See `token-styles.ts` for what a missing side takes. */
export type TokenShorthand<T extends string = string> = T | readonly (T | null)[];

export interface GradientStop<Color extends string = string> {
  /** Colour token. */
  readonly c: Color;
  /** Opacity from 0 to 1, 1 when absent. */
  readonly o?: number;
}

export interface GradientPoint {
  readonly x?: number;
  readonly y?: number;
}

/** One gradient layer. A gradient token holds a list of them, the first at the bottom. */
export interface GradientDef<Color extends string = string> {
  readonly colors: readonly GradientStop<Color>[];
  readonly locations?: readonly number[];
  /** Degrees, clockwise from "to the top". 0 counts as no angle. */
  readonly angle?: number;
  readonly start?: GradientPoint;
  readonly end?: GradientPoint;
}

export interface Shadow {
  readonly xOffset: number;
  readonly yOffset: number;
  readonly blurRadius: number;
  readonly spreadRadius: number;
  readonly color: string;
}

export interface ThemeTokens {
  readonly colors: Readonly<Record<string, string>>;
  readonly textSizes: Readonly<Record<string, number>>;
  readonly borders?: Readonly<Record<string, number>>;
  readonly spacings: Readonly<Record<string, number>>;
  readonly sizes: Readonly<Record<string, number>>;
  readonly iconSizes: Readonly<Record<string, number>>;
  readonly radius: Readonly<Record<string, number>>;
  readonly shadows: Readonly<Record<string, Shadow>>;
  readonly gradients: Readonly<Record<string, readonly GradientDef[]>>;
}

export interface TypographyEntry<TextSize extends string = string> {
  readonly fontFamily: string;
  /** A text-size token; a plain number is taken as it stands. */
  readonly fontSize: TextSize | number;
  readonly fontWeight?: string | number;
  readonly lineHeight?: number;
  readonly letterSpacing?: number;
}

/** Typography entries by group and size: `body.medium` is the entry "medium" of the group "body". */
export type TypographySet<TextSize extends string = string> = Readonly<
  Record<string, Readonly<Record<string, TypographyEntry<TextSize>>>>
>;

type Keys<T> = keyof T & string;

/** The names of one theme set, derived from its data. */
export interface NamesOf<Tokens extends ThemeTokens, Typography extends TypographySet> extends TokenNames {
  color: Keys<Tokens['colors']>;
  textSize: Keys<Tokens['textSizes']>;
  border: Keys<NonNullable<Tokens['borders']>>;
  spacing: Keys<Tokens['spacings']>;
  size: Keys<Tokens['sizes']>;
  iconSize: Keys<Tokens['iconSizes']>;
  radius: Keys<Tokens['radius']>;
  gradient: Keys<Tokens['gradients']>;
  typography: { [Group in Keys<Typography>]: `${Group}.${Keys<Typography[Group]>}` }[Keys<Typography>];
}

export type { AnyNames, TokenNames };

// What a component, which is drawn with every theme set, may ask for.
export type ColorToken = AnyNames['color'];
export type TextSizeToken = AnyNames['textSize'];
export type BorderToken = AnyNames['border'];
export type SpacingToken = AnyNames['spacing'];
export type SizeToken = AnyNames['size'];
export type IconSizeToken = AnyNames['iconSize'];
export type RadiusToken = AnyNames['radius'];
export type GradientToken = AnyNames['gradient'];
export type TypographyToken = AnyNames['typography'];

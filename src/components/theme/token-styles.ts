import { hexToRgba } from '../../utils';
import type { ScaledTheme } from './scaled-theme';
import type {
  BorderToken,
  GradientDef,
  RadiusToken,
  SpacingToken,
  TextSizeToken,
  TokenShorthand,
  TypographyEntry,
  TypographyToken,
} from './tokens';

type Groups<K extends keyof ScaledTheme> = Partial<Pick<ScaledTheme, K>> | null | undefined;
type Values = Readonly<Record<string, number | undefined>>;
type Sides<T> = readonly [top: T, right: T, bottom: T, left: T];

/** A side that is left out takes top, top and right, in this order; one that is present but empty stays empty. */
function expandSides<T extends string>(tokens: readonly (T | null)[]): Sides<T | null | undefined> {
  const [top, right = top, bottom = top, left = right] = tokens;
  return [top, right, bottom, left];
}

function sideValues<T extends string>(
  tokens: readonly (T | null)[],
  group: Readonly<Partial<Record<T, number>>>,
): Sides<number | undefined> {
  const [top, right, bottom, left] = expandSides(tokens);
  const value = (token: T | null | undefined) => (token ? group[token] : 0);
  return [value(top), value(right), value(bottom), value(left)];
}

/** The whole points of a single token: 0 when no token is given, nothing when the group lacks it. */
function wholeValue<T extends string>(
  token: T | null | undefined,
  group: Readonly<Partial<Record<T, number>>>,
): number | undefined {
  if (!token) return 0;
  const value = group[token];
  return value === undefined ? undefined : Math.floor(value);
}

const isList = <T extends string>(tokens: TokenShorthand<T> | null | undefined): tokens is readonly (T | null)[] =>
  Array.isArray(tokens);

export function getTypography(
  token: TypographyToken | null | undefined,
  theme: Groups<'typography'>,
): TypographyEntry | undefined {
  if (!token || !theme) return undefined;
  const [group, size] = token.split('.');
  return theme.typography?.[group]?.[size];
}

/** The font size of a text: its size token first, then its typography. Nothing when neither gives one. */
export function getTextSize(
  theme: Groups<'textSizes' | 'typography'>,
  textSizeToken?: TextSizeToken | null,
  typographyToken?: TypographyToken | null,
): number | undefined {
  const textSizes: Values | undefined = theme?.textSizes;
  const own = textSizeToken ? textSizes?.[textSizeToken] : undefined;
  if (own !== undefined) return own;
  const fontSize = getTypography(typographyToken, theme)?.fontSize;
  return typeof fontSize === 'string' ? textSizes?.[fontSize] : fontSize;
}

export interface PaddingStyle {
  padding?: number;
  paddingTop?: number;
  paddingRight?: number;
  paddingBottom?: number;
  paddingLeft?: number;
}

export function getPaddingStyle(
  tokens: TokenShorthand<SpacingToken> | null | undefined,
  theme: Groups<'spacings'>,
): PaddingStyle {
  if (!theme?.spacings) return {};
  if (!isList(tokens)) return { padding: wholeValue(tokens, theme.spacings) };
  const [paddingTop, paddingRight, paddingBottom, paddingLeft] = sideValues(tokens, theme.spacings);
  return { paddingTop, paddingRight, paddingBottom, paddingLeft };
}

export interface MarginStyle {
  margin?: number;
  marginTop?: number;
  marginRight?: number;
  marginBottom?: number;
  marginLeft?: number;
  bottom?: number;
  left?: number;
}

/**
 * A list's bottom and left come out as position offsets unless `offsets` is false: the looks of rails and cards are
 * tuned to it.
 */
export function getMarginStyle(
  tokens: TokenShorthand<SpacingToken> | null | undefined,
  theme: Groups<'spacings'>,
  offsets = true,
): MarginStyle {
  if (!theme?.spacings) return {};
  if (!isList(tokens)) return { margin: wholeValue(tokens, theme.spacings) };
  const [marginTop, marginRight, bottom, left] = sideValues(tokens, theme.spacings);
  return offsets
    ? { marginTop, marginRight, bottom, left }
    : { marginTop, marginRight, marginBottom: bottom, marginLeft: left };
}

export interface BorderRadiusStyle {
  borderRadius?: number;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomRightRadius?: number;
  borderBottomLeftRadius?: number;
}

/** A corner of 0, without a token or with one that the theme lacks takes the fallback. */
export function getBorderRadiusStyle(
  tokens: TokenShorthand<RadiusToken> | null | undefined,
  theme: Groups<'radius'>,
  fallback?: number,
): BorderRadiusStyle {
  const group = theme?.radius;
  if (!group || !tokens) return { borderRadius: fallback };
  if (!isList(tokens)) return { borderRadius: wholeValue(tokens, group) || fallback };
  const [topLeft, topRight, bottomRight, bottomLeft] = expandSides(tokens).map(
    (token) => wholeValue(token, group) || fallback,
  );
  return {
    borderTopLeftRadius: topLeft,
    borderTopRightRadius: topRight,
    borderBottomRightRadius: bottomRight,
    borderBottomLeftRadius: bottomLeft,
  };
}

export interface BorderWidthStyle {
  borderTopWidth?: number;
  borderRightWidth?: number;
  borderBottomWidth?: number;
  borderLeftWidth?: number;
}

/** Lists only: a single border token gives no widths. */
export function getBorderWidthStyle(
  tokens: TokenShorthand<BorderToken> | null | undefined,
  theme: Groups<'borders'>,
): BorderWidthStyle {
  if (!theme?.borders || !isList(tokens)) return {};
  const [borderTopWidth, borderRightWidth, borderBottomWidth, borderLeftWidth] = sideValues(tokens, theme.borders);
  return { borderTopWidth, borderRightWidth, borderBottomWidth, borderLeftWidth };
}

/** Left plus right of a spacing list; a single token gives 0. */
export function getTotalHorizontalPaddingValue(
  tokens: TokenShorthand<SpacingToken> | null | undefined,
  theme: Groups<'spacings'>,
): number {
  if (!theme?.spacings || !isList(tokens)) return 0;
  const [, right = 0, , left = 0] = sideValues(tokens, theme.spacings);
  return left + right;
}

/** What a linear-gradient view takes. */
export interface LinearGradientProps {
  colors: string[];
  locations?: readonly number[];
  angle?: number;
  useAngle?: boolean;
  start?: { x: number; y: number };
  end?: { x: number; y: number };
}

const toPoint = (point: GradientDef['start']) => point && { x: point.x ?? 0, y: point.y ?? 0 };

export function getOriginalGradientProps(
  definition: GradientDef | null | undefined,
  theme: Groups<'colors'>,
): LinearGradientProps {
  const colors: Readonly<Record<string, string | undefined>> | undefined = theme?.colors;
  if (!definition?.colors?.length || !colors) return { colors: [] };
  return {
    colors: definition.colors.map(({ c, o = 1 }) => hexToRgba(colors[c], o)),
    locations: definition.locations,
    angle: definition.angle,
    useAngle: !!definition.angle,
    start: toPoint(definition.start),
    end: toPoint(definition.end),
  };
}

export function getSizeFromPercentage(percentage: number, total: number): number {
  return percentage < 0 || percentage > 100 ? total : (percentage / 100) * total;
}

/** The colour of what a picture will cover. */
export const getPlaceholderColor = ({ atoms, colors }: ScaledTheme): string | undefined =>
  colors[atoms.image?.placeholderColor ?? 'surfaceTint'];

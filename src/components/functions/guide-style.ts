/*
 * Converts a guide style written in theme tokens into the plain config of the native grid. The
 * exported function at the end splits the style into a channel part and a programme part, and each
 * goes down through one converter per nested style, all reading the same theme. A missing nested
 * style defaults to an empty one, so its converter still returns an object, mostly of undefined
 * values. Texts and icons don't come from the theme and are handed down beside it. The overall
 * height is the one value passed through theme.scale here, with 0 for a missing height.
 */
import type {
  ChannelCardStyle,
  ChannelsStripeStyle,
  EpgGridConfig,
  HeaderCardStyle,
  LiveProgramIcon,
  ProgramCardStyle,
  ProgramStripeStyle,
  SelectedChannelIndicatorStyle,
  TimeIndicatorStyle,
} from '../../platform/guide';
import type { EpgStyle, RadiusToken, ScaledTheme, SpacingToken, TextSizeToken, TypographyToken } from '../theme';
import { getTextSize, getTypography } from '../theme';

export interface EpgStrings {
  /** Above the column of channels. */
  channelHeaderText?: string;
  /** Where a channel has no programme. */
  noProgramText?: string;
}
/**
 * Handed through to the programme card as it is, without a lookup in the theme.
 */
export interface EpgIcons {
  liveProgramIcon?: LiveProgramIcon;
}

/**
 * These parts are optional in EpgStyle, so undefined is stripped before their members can be named
 * as parameter types.
 */
type ChannelsStyle = NonNullable<EpgStyle['channelsStripeStyle']>;
type ProgramsStyle = NonNullable<EpgStyle['programStripeStyle']>;

// "85:64" in a theme is "85x64" for the views.
const ratioText = (ratio = '1:1') => ratio.replace(':', 'x');
/**
 * Line height and letter spacing may be something other than a number in a typography; such values
 * are dropped, while 0 passes.
 */
const numberOrNothing = (value: unknown) => (typeof value === 'number' ? value : undefined);
/**
 * Keeps the order and number of the tokens: ['xs', 'sm'] with spacings of 10 and 12 gives [10,
 * 12]. Anything but an array gives undefined.
 */
const valuesOf = (padding: readonly SpacingToken[] | undefined, { spacings }: ScaledTheme) =>
  Array.isArray(padding) ? padding.map((token: SpacingToken) => spacings[token]) : undefined;

/** Views take a radius that's there for their own choice, so one that the theme lacks is left out. */
const cornersOf = (token: RadiusToken | undefined, { radius }: ScaledTheme) => {
  const borderRadius = token && radius[token];
  // Compares with undefined and not for truth, so that a radius of 0 is still passed on. The key
  // itself has to be absent, which is why an empty object is spread.
  return borderRadius === undefined ? {} : { borderRadius };
};

/**
 * Gathers the font values of one text. The typography token gives the base, and the text's own
 * size token and line height are considered beside it.
 */
function fontOf(theme: ScaledTheme, token?: TypographyToken, textSizeToken?: TextSizeToken, ownLineHeight?: number) {
  // May be undefined, so weight, family and spacing are then undefined as well.
  const typography = getTypography(token, theme);
  return {
    fontSize: getTextSize(theme, textSizeToken, token),
    fontWeight: typography?.fontWeight,
    fontFamily: typography?.fontFamily,
    lineHeight: ownLineHeight ?? numberOrNothing(typography?.lineHeight),
    letterSpacing: numberOrNothing(typography?.letterSpacing),
  };
}

/**
 * A colour without a token stays in the result as an undefined key, whereas the radius is left out
 * altogether. Ratios that aren't given become "1x1", and imageWidth is a plain number that is
 * passed on unscaled.
 */
const transformChannelCardStyleToStyle = (
  style: ChannelsStyle['channelCardStyle'] = {},
  theme: ScaledTheme,
): ChannelCardStyle => ({
  backgroundColor: style.backgroundColor && theme.colors[style.backgroundColor],
  ...cornersOf(style.borderRadius, theme),
  aspectRatio: ratioText(style.aspectRatio),
  imageAspectRatio: ratioText(style.imageAspectRatio),
  imageWidth: style.imageWidth,
  padding: valuesOf(style.padding, theme),
});

/**
 * The width is a border token, not a spacing, and is undefined when the theme has no borders.
 */
const transformSelectedChannelIndicatorStyleToStyle = (
  style: ChannelsStyle['selectedChannelIndicatorStyle'] = {},
  theme: ScaledTheme,
): SelectedChannelIndicatorStyle => ({
  backgroundColor: style.backgroundColor && theme.colors[style.backgroundColor],
  ...cornersOf(style.borderRadius, theme),
  width: style.width && theme.borders?.[style.width],
});

/**
 * The two nested objects are present even if the style names neither of them.
 */
const transformChannelsStripeStyleToStyle = (style: ChannelsStyle = {}, theme: ScaledTheme): ChannelsStripeStyle => ({
  backgroundColor: style.backgroundColor && theme.colors[style.backgroundColor],
  showChannelLogo: style.showChannelLogo,
  channelCardStyle: transformChannelCardStyleToStyle(style.channelCardStyle, theme),
  selectedChannelIndicatorStyle: transformSelectedChannelIndicatorStyleToStyle(
    style.selectedChannelIndicatorStyle,
    theme,
  ),
});

/**
 * Title and time are resolved separately by fontOf and then written out under their own prefixes,
 * because the view takes both fonts in one flat record. A new font value therefore has to be added
 * to fontOf and to both groups here.
 */
function transformProgramCardStyleToStyle(
  style: ProgramsStyle['programCardStyle'] = {},
  theme: ScaledTheme,
  icons?: EpgIcons,
): ProgramCardStyle {
  // The size of the live icon is looked up among the text sizes, so it follows the same scale of
  // tokens as the text.
  const { colors, textSizes } = theme;
  // A line height token is used as the number itself, not looked up; 0 overrides the typography.
  const title = fontOf(theme, style.titleTypography, style.titleTextSizeToken, style.titleLineHeightToken);
  const time = fontOf(theme, style.timeTypography, style.timeTextSizeToken, style.timeLineHeightToken);
  return {
    backgroundColor: style.backgroundColor && colors[style.backgroundColor],
    activeBackgroundColor: style.activeBackgroundColor && colors[style.activeBackgroundColor],
    ...cornersOf(style.borderRadius, theme),
    titleColor: style.titleColor && colors[style.titleColor],
    titleFontSize: title.fontSize,
    titleFontWeight: title.fontWeight,
    titleFontFamily: title.fontFamily,
    titleLineHeight: title.lineHeight,
    titleLetterSpacing: title.letterSpacing,
    timeColor: style.timeColor && colors[style.timeColor],
    timeFontSize: time.fontSize,
    timeFontWeight: time.fontWeight,
    timeFontFamily: time.fontFamily,
    timeLineHeight: time.lineHeight,
    timeLetterSpacing: time.letterSpacing,
    liveProgramIcon: icons?.liveProgramIcon,
    liveProgramIconSize: style.liveProgramIconSize && textSizes[style.liveProgramIconSize],
    padding: valuesOf(style.padding, theme),
  };
}

/**
 * The header has a single text, so the result of fontOf is spread without a prefix and its key
 * names must match those of HeaderCardStyle.
 */
const transformHeaderCardStyleToStyle = (
  style: ProgramsStyle['headerCardStyle'] = {},
  theme: ScaledTheme,
  strings?: EpgStrings,
): HeaderCardStyle => ({
  backgroundColor: style.backgroundColor && theme.colors[style.backgroundColor],
  ...cornersOf(style.borderRadius, theme),
  ...fontOf(theme, style.typography, style.headerTextSizeToken, style.headerLineHeightToken),
  color: style.color && theme.colors[style.color],
  channelHeaderText: strings?.channelHeaderText,
  padding: valuesOf(style.padding, theme),
});

/**
 * Two token groups are in play: the line's width comes from the borders, the size of its head from
 * the sizes.
 */
const transformTimeIndicatorStyleToStyle = (
  style: ProgramsStyle['timeIndicatorStyle'] = {},
  theme: ScaledTheme,
): TimeIndicatorStyle => ({
  color: style.color && theme.colors[style.color],
  width: style.width && theme.borders?.[style.width],
  headSize: style.headSize && theme.sizes[style.headSize],
});

/**
 * Strings go only to the header card and icons only to the programme card; the time indicator
 * needs neither.
 */
const transformProgramStripeStyleToStyle = (
  style: ProgramsStyle = {},
  theme: ScaledTheme,
  strings?: EpgStrings,
  icons?: EpgIcons,
): ProgramStripeStyle => ({
  backgroundColor: style.backgroundColor && theme.colors[style.backgroundColor],
  programCardStyle: transformProgramCardStyleToStyle(style.programCardStyle, theme, icons),
  headerCardStyle: transformHeaderCardStyleToStyle(style.headerCardStyle, theme, strings),
  timeIndicatorStyle: transformTimeIndicatorStyleToStyle(style.timeIndicatorStyle, theme),
});

/** The look of the guide, as its view takes it: without tokens. */
export const transformEpgStyleToGridConfig = (
  style: EpgStyle,
  theme: ScaledTheme,
  strings?: EpgStrings,
  icons?: EpgIcons,
): EpgGridConfig => ({
  channelsStripeStyle: transformChannelsStripeStyleToStyle(style.channelsStripeStyle, theme),
  programStripeStyle: transformProgramStripeStyleToStyle(style.programStripeStyle, theme, strings, icons),
  pixelRatioPerMs: style.pixelRatioPerMs,
  height: theme.scale(style.height ?? 0),
  horizontalGap: style.horizontalGap && theme.borders?.[style.horizontalGap],
  verticalGap: style.verticalGap && theme.borders?.[style.verticalGap],
  refreshTimeMs: style.refreshTimeMs,
  noProgramText: strings?.noProgramText,
});

import { FOCUS_FRAME_WIDTH } from '../../../../platform/focus';
import type { CardFooterStyle, ScaledTheme, TextStyle } from '../../../theme';

const NO_STYLE: CardFooterStyle = {};

/** For boxes in a footer: a single line is cut where its box ends, so that must not grow with the line. */
export const FULL_WIDTH = { alignSelf: 'stretch' } as const;

export const getFooterStyle = (theme: ScaledTheme, footerTemplate?: string): CardFooterStyle =>
  (footerTemplate && theme.molecules.cardFooter?.[footerTemplate]) || NO_STYLE;

/** Keeps texts that have no distance of their own clear of the frame that a television draws around the picture. */
export const getFrameRoom = ({ padding, footerCalculatedHeight }: CardFooterStyle): number =>
  padding || footerCalculatedHeight ? 0 : FOCUS_FRAME_WIDTH;

/** For lines that take nothing else from their record. */
export const plainTextStyle = ({ textColorToken, typographyToken, numberOfLines }: TextStyle = {}) => ({
  textColorToken,
  typographyToken,
  numberOfLines,
});

/** The colour of a line that changes with the card's focus. */
export const focusColor = ({ textColorToken, focusedTextColorToken }: TextStyle, focused: boolean) =>
  (focused && focusedTextColorToken) || textColorToken;

/** For descriptions, whose colour and typeface may change with the card's focus. */
export const focusedTextStyle = (style: TextStyle = {}, focused: boolean) => ({
  ...plainTextStyle(style),
  textSizeToken: style.textSizeToken,
  supportsFocusedTypography: style.supportsFocusedTypography,
  focusedTypographyToken: style.focusedTypographyToken,
  focusedTextColor: style.focusedTextColorToken,
  isFocused: focused,
});

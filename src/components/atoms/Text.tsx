import { createContext, useContext } from 'react';
import { Text as HostText, type TextProps as HostTextProps, StyleSheet, type TextStyle } from 'react-native';
import { device } from '../../platform/device';
import { fontStack } from '../../platform/fonts';
import { MeasuredText } from '../../platform/text-lines';
import {
  type ColorToken,
  getTextSize,
  getTypography,
  memoByTheme,
  type ScaledTheme,
  type TextSizeToken,
  type TypographyToken,
  useTheme,
} from '../theme';

export interface TextProps extends HostTextProps {
  typographyToken?: TypographyToken;
  textColorToken?: ColorToken;
  /** Wins over the font size of the typography. */
  textSizeToken?: TextSizeToken;
  isFocused?: boolean;
  focusedTextColor?: ColorToken;
  supportsFocusedTypography?: boolean;
  focusedTypographyToken?: TypographyToken;
  lineHeight?: number;
  letterSpacing?: number;
  fontWeight?: TextStyle['fontWeight'];
  textAlign?: TextStyle['textAlign'];
  textTransformStyle?: TextStyle['textTransform'];
}

/** What is written in no colour of its own, or in one that the edition lacks. */
export const defaultTextColor = ({ colors }: Pick<ScaledTheme, 'colors'>): string | undefined =>
  colors.text1 ?? colors.onPrimary;

/** What is written in no type style, or in a record's that the edition lacks, takes the face of its running text. */
const PLAIN_TYPOGRAPHY = 'body.medium';
const PLAIN_SIZE = 14;
/** Read from the other side of the room. */
const PLAIN_TELEVISION_SIZE = 24;
const plainSize = ({ scale }: ScaledTheme) => scale(device.isTV ? PLAIN_TELEVISION_SIZE : PLAIN_SIZE);

const TIGHTEST_LINE = 1.1;
const NORMAL_LINE = 1.2;

/** A text inside a text inherits what it does not set, so only the outermost one takes defaults. */
const InsideText = createContext(false);

/** Records give some lines fewer points than their letters take on a large screen, which would cut the letters off. */
const roomyLine = (lineHeight: number | undefined, fontSize: number | undefined) =>
  lineHeight && fontSize && lineHeight < fontSize * TIGHTEST_LINE ? fontSize * NORMAL_LINE : lineHeight;

const textStyle = memoByTheme(
  (
    theme,
    nested: boolean,
    typographyToken?: TypographyToken,
    textColorToken?: ColorToken,
    textSizeToken?: TextSizeToken,
    lineHeight?: number,
    letterSpacing?: number,
    fontWeight?: TextStyle['fontWeight'],
    textAlign?: TextStyle['textAlign'],
    textTransform?: TextStyle['textTransform'],
  ) => {
    const typography = getTypography(typographyToken, theme);
    const { fontFamily } = typography ?? (nested ? undefined : getTypography(PLAIN_TYPOGRAPHY, theme)) ?? {};
    const fontSize = getTextSize(theme, textSizeToken, typographyToken) ?? (nested ? undefined : plainSize(theme));
    const style: Record<string, unknown> = {
      color: (textColorToken && theme.colors[textColorToken]) ?? (nested ? undefined : defaultTextColor(theme)),
      fontFamily: fontFamily && fontStack(fontFamily),
      fontSize,
      fontWeight: fontWeight ?? typography?.fontWeight,
      lineHeight: roomyLine(lineHeight ?? typography?.lineHeight, fontSize),
      letterSpacing: letterSpacing ?? typography?.letterSpacing,
      textAlign,
      textTransform,
    };
    // An absent entry would still hide what an enclosing text or the platform gives.
    for (const key of Object.keys(style)) if (style[key] === undefined) delete style[key];
    return StyleSheet.create({ text: style as TextStyle }).text;
  },
);

export function Text({
  typographyToken,
  textColorToken,
  textSizeToken,
  isFocused,
  focusedTextColor,
  supportsFocusedTypography,
  focusedTypographyToken,
  lineHeight,
  letterSpacing,
  fontWeight,
  textAlign,
  textTransformStyle,
  style,
  children,
  ...hostProps
}: TextProps) {
  const theme = useTheme();
  const nested = useContext(InsideText);
  const themed = textStyle(
    theme,
    nested,
    (isFocused && supportsFocusedTypography && focusedTypographyToken) || typographyToken,
    (isFocused && focusedTextColor) || textColorToken,
    textSizeToken,
    lineHeight,
    letterSpacing,
    fontWeight,
    textAlign,
    textTransformStyle,
  );
  const holdsElements = typeof children === 'object' && children !== null;
  const Host = hostProps.onTextLayout ? MeasuredText : HostText;
  return (
    <Host {...hostProps} style={style ? [themed, style] : themed}>
      {holdsElements && !nested ? <InsideText.Provider value={true}>{children}</InsideText.Provider> : children}
    </Host>
  );
}

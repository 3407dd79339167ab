import { createContext, useContext } from 'react';
import { Text as HostText, type TextProps as HostTextProps, StyleSheet, type TextStyle } from 'react-native';
import {
  type ColorToken,
  getTextSize,
  getTypography,
  memoByTheme,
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

/** A text inside a text inherits what it does not set, so only the outermost one takes a default colour. */
const InsideText = createContext(false);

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
    const style: Record<string, unknown> = {
      color: textColorToken ? theme.colors[textColorToken] : nested ? undefined : theme.colors.text1,
      fontFamily: typography?.fontFamily,
      fontSize: getTextSize(theme, textSizeToken, typographyToken),
      fontWeight: fontWeight ?? typography?.fontWeight,
      lineHeight: lineHeight ?? typography?.lineHeight,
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
  return (
    <HostText {...hostProps} style={style ? [themed, style] : themed}>
      {holdsElements && !nested ? <InsideText.Provider value={true}>{children}</InsideText.Provider> : children}
    </HostText>
  );
}

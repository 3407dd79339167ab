/*
 * Renders a text invisibly in its large style, reads the laid-out lines, and switches to the small
 * style if they show that the text is too long. It fades in after that first measurement, so the
 * viewer doesn't see the change of size. The choice isn't taken back: a new text needs a new
 * instance, which a key on the text gives.
 */
import { useState } from 'react';
import type { TextLayoutEvent, TextStyle } from 'react-native';
import { type ColorToken, Text, type TextSizeToken, type TypographyToken } from '../../components';
import { MovingView } from '../../platform/animation';
import { device } from '../../platform/device';

const FADE_DELAY_MS = 50;
const FADE_MS = 150;

interface TextLook {
  textColorToken?: ColorToken;
  typographyToken?: TypographyToken;
  textSizeToken?: TextSizeToken;
  lineHeight?: number;
  numberOfLines?: number;
}

interface Props {
  text: string;
  bigTextStyle?: TextLook;
  smallTextStyle?: TextLook;
  maxNumberOfLines?: number;
  textAlign?: TextStyle['textAlign'];
}

/** A title in large letters, or in smaller ones when it doesn't fit. It shows as soon as that's decided. */
export function AutoTextSize({
  text,
  bigTextStyle,
  smallTextStyle,
  maxNumberOfLines = 3,
  textAlign = 'center',
}: Props) {
  const [isBig, setIsBig] = useState(true);
  const [isMeasured, setIsMeasured] = useState(false);
  const fit = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    const shown = lines.slice(0, maxNumberOfLines).map((line) => line.text);
    // There are two signs of a bad fit: too many lines where they are unlimited, or, where they
    // are capped, drawn lines that don't add up to the whole text.
    if (lines.length > maxNumberOfLines || shown.join('').trim() !== text.trim()) setIsBig(false);
    setIsMeasured(true);
  };
  // Apple's devices report only the lines that they may draw.
  const maxLines = isBig && device.system === 'ios' ? undefined : maxNumberOfLines;
  return (
    <MovingView
      style={{
        opacity: isMeasured ? 1 : 0,
        transitionProperty: 'opacity',
        transitionDelay: FADE_DELAY_MS,
        transitionDuration: FADE_MS,
      }}
    >
      <Text
        {...(isBig ? bigTextStyle : smallTextStyle)}
        numberOfLines={maxLines}
        textAlign={textAlign}
        onTextLayout={fit}
      >
        {text}
      </Text>
    </MovingView>
  );
}

/*
 * Draws the rank numbers 1 to 10 by stroking one centre line twice, and names them ic_number_1 to
 * ic_number_10 for the icon maps. The wide stroke comes first and the narrow one covers its
 * middle: 14 against 10 leaves a rim of 2 on either side.
 */
import { StyleSheet } from 'react-native';
import type { IconDrawing, IconMap } from '../../components';
import { Path, Svg } from '../../platform/vector';

const HEIGHT = 71;
const WIDTH = 51;
/**
 * Two digits need a wider box: the line of the ten reaches 85, and half its stroke makes that 92.
 */
const TEN_WIDTH = 96;
const OUTLINE = '#F5F5F5';
const INSIDE = '#080D2C';

/** Centre lines of the rank numbers 1 to 10. */
const LINES = [
  'M14 21L29 9V62',
  'M9 25A16.5 16.5 0 0 1 42 25C42 39 9 48 9 62H43',
  'M10 9H41L25 30C36 30 42 37 42 46C42 56 35 62 25.5 62C16 62 10 58 8.5 51',
  'M34 62V9L8 47H44',
  'M41 9H14L11.5 33C15 29.5 20 28 25 28C36 28 42.5 35 42.5 45C42.5 55.5 35 62 25 62C16 62 10 58 8.5 52',
  'M36 9C20 17 8.5 30 8.5 45A17 17 0 1 0 42.5 45A17 17 0 0 0 10 38',
  'M8 9H43L21 62',
  'M25.5 9A13 12.5 0 1 0 25.5 34A13 12.5 0 1 0 25.5 9ZM25.5 34A16.5 14 0 1 0 25.5 62A16.5 14 0 1 0 25.5 34Z',
  'M15 62C31 54 42.5 41 42.5 26A17 17 0 1 0 8.5 26A17 17 0 0 0 41 33',
  'M12 21L27 9V62M67 9A18 18 0 0 0 49 27V44A18 18 0 0 0 85 44V27A18 18 0 0 0 67 9Z',
];

function numeral(line: string, boxWidth: number): IconDrawing {
  const stroke = { d: line, fill: 'none', strokeLinejoin: 'round', strokeLinecap: 'round' } as const;
  // A colour in the style changes the rim only; the inside stays dark.
  return ({ width = boxWidth, height = HEIGHT, style }) => (
    <Svg width={width} height={height} viewBox={`0 0 ${boxWidth} ${HEIGHT}`} style={style}>
      <Path {...stroke} stroke={StyleSheet.flatten(style)?.color ?? OUTLINE} strokeWidth={14} />
      <Path {...stroke} stroke={INSIDE} strokeWidth={10} />
    </Svg>
  );
}

/** The numbers that stand beside the cards of a ranking. */
export const numerals: IconMap = Object.fromEntries(
  LINES.map((line, index) => [`ic_number_${index + 1}`, numeral(line, index === 9 ? TEN_WIDTH : WIDTH)]),
);

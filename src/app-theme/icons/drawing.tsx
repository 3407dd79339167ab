import { StyleSheet } from 'react-native';
import type { IconDrawing, IconMap } from '../../components';
import { Path, Svg } from '../../platform/vector';

/** One icon: a filled path and the colour it takes when its caller names none. */
export interface Glyph {
  readonly path: string;
  readonly color: string;
  /** Width and height of the box that the path is drawn in, 24 by 24 when absent. */
  readonly box?: readonly [number, number];
}

// Names that share a glyph share its drawing.
const drawings = new WeakMap<Glyph, IconDrawing>();

function drawingOf(glyph: Glyph): IconDrawing {
  const known = drawings.get(glyph);
  if (known) return known;
  const { path, color, box = [24, 24] } = glyph;
  const Drawing: IconDrawing = ({ width = box[0], height = box[1], style }) => (
    <Svg width={width} height={height} viewBox={`0 0 ${box[0]} ${box[1]}`} style={style}>
      <Path d={path} fill={StyleSheet.flatten(style)?.color ?? color} />
    </Svg>
  );
  drawings.set(glyph, Drawing);
  return Drawing;
}

export const toIconMap = (glyphs: Readonly<Record<string, Glyph>>): IconMap =>
  Object.fromEntries(Object.entries(glyphs).map(([name, glyph]) => [name, drawingOf(glyph)]));

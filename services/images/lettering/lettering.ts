/*
 * Sets titles as SVG path data, so that no renderer needs the fonts. `letter` tries one to eight
 * lines; for each count `broken` chooses the breaks and the sizes follow from the box, and the
 * count that wins is drawn by `outline` from the bottom line up. Widths are measured in heights of
 * a capital, so multiplying by a size gives the width in the box's units. Fonts are read on first
 * use and kept for the life of the process.
 */
import { createRequire } from 'node:module';
import { type Font, readFont } from './font';

// Paths of packages, from wherever the program was started.
const { resolve } = createRequire(`${process.cwd()}/package.json`);

interface Face {
  file: string;
  upper?: boolean;
  /** Space between letters, in heights of a capital. */
  tracking?: number;
  /** Distance of lines, in heights of a capital. */
  leading: number;
  /** Every line is as wide as the widest. */
  justified?: boolean;
}

export const faces = {
  monument: {
    file: 'barlow-condensed/files/barlow-condensed-latin-800-normal',
    upper: true,
    leading: 1.16,
    justified: true,
  },
  tall: {
    file: 'barlow-condensed/files/barlow-condensed-latin-600-normal',
    upper: true,
    tracking: 0.05,
    leading: 1.28,
  },
  prestige: { file: 'barlow/files/barlow-latin-400-normal', upper: true, tracking: 0.24, leading: 1.62 },
  friendly: { file: 'barlow/files/barlow-latin-900-normal', tracking: -0.02, leading: 1.36 },
  future: { file: 'inter/files/inter-latin-200-normal', upper: true, tracking: 0.42, leading: 1.75 },
  racing: { file: 'barlow-condensed/files/barlow-condensed-latin-800-italic', upper: true, leading: 1.2 },
  plain: { file: 'inter/files/inter-latin-700-normal', tracking: -0.02, leading: 1.5 },
  classic: { file: 'playfair-display/files/playfair-display-latin-800-normal', leading: 1.5 },
  letter: { file: 'playfair-display/files/playfair-display-latin-700-italic', leading: 1.5 },
  glamour: { file: 'abril-fatface/files/abril-fatface-latin-400-normal', leading: 1.42 },
  toy: { file: 'righteous/files/righteous-latin-400-normal', leading: 1.4 },
  small: { file: 'barlow/files/barlow-latin-600-normal', upper: true, tracking: 0.32, leading: 1.6 },
} satisfies Record<string, Face>;
export type FaceName = keyof typeof faces;

const fonts = new Map<string, Font>();
const fontOf = ({ file }: Face): Font => {
  const known = fonts.get(file) ?? readFont(resolve(`@fontsource/${file}.woff`));
  fonts.set(file, known);
  return known;
};

interface Line {
  text: string;
  /** In heights of a capital. */
  width: number;
}

const measure = (text: string, face: Face): Line => {
  const font = fontOf(face);
  const letters = [...text];
  const width = letters.reduce(
    (sum, letter, index) => sum + (font.glyph(letter)?.advance ?? 0) + font.kerning(letter, letters[index + 1] ?? ' '),
    0,
  );
  return { text, width: width / font.capHeight + (letters.length - 1) * (face.tracking ?? 0) };
};

/** The outline of a line whose capitals are `size` high and stand on `y`. */
function outline({ text }: Line, face: Face, x: number, y: number, size: number): string {
  const font = fontOf(face);
  const scale = size / font.capHeight;
  const letters = [...text];
  let at = x;
  let d = '';
  for (const [index, letter] of letters.entries()) {
    const glyph = font.glyph(letter);
    if (!glyph) continue;
    for (const [command, ...values] of glyph.commands) {
      // Font y points up and the picture's down, hence the subtraction: with capitals of 700 units
      // and size 70, a point at 700 over a baseline of 600 lands at 530.
      const placed = values.map((value, place) => (place % 2 ? y - value * scale : at + value * scale).toFixed(1));
      d += command + placed.join(' ');
    }
    at += (glyph.advance + font.kerning(letter, letters[index + 1] ?? ' ')) * scale + (face.tracking ?? 0) * size;
  }
  return d;
}

/** Words in so many lines, the widest as short as can be. */
function broken(words: string[], count: number, face: Face): Line[] {
  const memory = new Map<string, Line[]>();
  const widest = (lines: Line[]) => Math.max(...lines.map(({ width }) => width));
  const best = (from: number, lines: number): Line[] => {
    const key = `${from} ${lines}`;
    const known = memory.get(key);
    if (known) return known;
    let found = [measure(words.slice(from).join(' '), face)];
    if (lines > 1) {
      // Leaves a word for each further line: 5 words in 3 lines allow a first line of 1 to 3.
      for (let to = from + 1; to <= words.length - lines + 1; to++) {
        const option = [measure(words.slice(from, to).join(' '), face), ...best(to, lines - 1)];
        // The first option replaces the single line from above whatever its width, since that has
        // the wrong number of lines. Later ones must be narrower, so a tie keeps the earlier
        // break.
        if (to === from + 1 || widest(option) < widest(found)) found = option;
      }
    }
    memory.set(key, found);
    return found;
  };
  return best(0, count);
}

export interface Box {
  x: number;
  /** Where the last line stands. */
  bottom: number;
  width: number;
  /**
   * From the top of the first line's capitals to `bottom`; tails of letters hang below it.
   */
  height: number;
  align: 'left' | 'center';
}

export interface Lettering {
  /** Outlines of all letters. */
  d: string;
  top: number;
  /** Of the widest line. */
  width: number;
}

const MAX_STRETCH = 2.1;

/** Sets a title as large as its box allows, in as many lines as that takes. */
export function letter(title: string, name: FaceName, box: Box, largest = Number.POSITIVE_INFINITY): Lettering {
  const face: Face = faces[name];
  const words = (face.upper ? title.toUpperCase() : title).split(' ');
  let chosen: { lines: { line: Line; size: number }[]; height: number; score: number } | undefined;
  for (let count = 1; count <= Math.min(words.length, 8); count++) {
    const lines = broken(words, count, face);
    const widest = Math.max(...lines.map(({ width }) => width));
    // In a box 600 wide, justified lines of widths 6 and 2 get sizes 100 and 210: the short one
    // would need 300 to fill the box, but stops at MAX_STRETCH times the widest one's size.
    const sizes = lines.map(({ width }) =>
      face.justified ? Math.min(box.width / width, (box.width / widest) * MAX_STRETCH) : box.width / widest,
    );
    const height = sizes.reduce((sum, size, index) => sum + size * (index === 0 ? 1 : face.leading), 0);
    // One factor for all lines keeps their proportions, and it never enlarges them.
    const shrink = Math.min(1, box.height / height, largest / Math.max(...sizes));
    const area = sizes.reduce((sum, size, index) => sum + size * shrink * size * shrink * lines[index].width, 0);
    // Size squared times width is the area that the lines cover. More lines have to gain over 8
    // percent: after a score of 10000, 10700 isn't enough.
    if (!chosen || area > chosen.score * 1.08) {
      const sized = lines.map((line, index) => ({ line, size: sizes[index] * shrink }));
      chosen = { lines: sized, height: height * shrink, score: area };
    }
  }
  if (!chosen) return { d: '', top: box.bottom, width: 0 };
  let y = box.bottom;
  let d = '';
  for (const { line, size } of chosen.lines.toReversed()) {
    const left = box.align === 'left' ? box.x : box.x + (box.width - line.width * size) / 2;
    d += outline(line, face, left, y, size);
    // The step up uses the size of the lower line, as the sum for `height` does, so that `top`
    // fits what is drawn.
    y -= size * face.leading;
  }
  return {
    d,
    top: box.bottom - chosen.height,
    width: Math.max(...chosen.lines.map(({ line, size }) => line.width * size)),
  };
}

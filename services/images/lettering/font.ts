/*
 * Turns a WOFF file with TrueType outlines into glyph outlines, advance widths and kerning, all in
 * font units. Loading is synchronous and unpacks the tables, builds the character map and gathers
 * the kerning tables; an outline is decoded when its character is first asked for. The map gives a
 * glyph number, which finds the bytes in `glyf` and the advance in `hmtx`. Results are kept per
 * font, so callers share the glyph objects and must not change them.
 */
import { readFileSync } from 'node:fs';
import { inflateSync } from 'node:zlib';
import { kerningOf } from './kerning';

interface Glyph {
  /** The outline as path commands in font units, with y pointing up. */
  commands: [command: 'M' | 'L' | 'Q' | 'Z', ...numbers: number[]][];
  advance: number;
}

export interface Font {
  unitsPerEm: number;
  capHeight: number;
  /** Nothing for a character that the font lacks. */
  glyph(character: string): Glyph | undefined;
  kerning(left: string, right: string): number;
}

interface Point {
  x: number;
  y: number;
  onCurve: boolean;
}

/** The tables of a WOFF file, unpacked. */
function unpack(file: Buffer): Map<string, Buffer> {
  const tables = new Map<string, Buffer>();
  for (let index = 0; index < file.readUInt16BE(12); index++) {
    const entry = 44 + index * 20;
    const [offset, packed, length] = [4, 8, 12].map((at) => file.readUInt32BE(entry + at));
    const bytes = file.subarray(offset, offset + packed);
    // WOFF leaves a table as it is where packing wouldn't shorten it, so equal lengths mean plain
    // bytes, which inflating would fail on.
    tables.set(file.toString('latin1', entry, entry + 4), packed < length ? inflateSync(bytes) : bytes);
  }
  return tables;
}

/** Glyph numbers by character code, from the table's first Unicode map of format 4. */
function characterMap(cmap: Buffer): Map<number, number> {
  const found = new Map<number, number>();
  const offsets = Array.from({ length: cmap.readUInt16BE(2) }, (_, index) => cmap.readUInt32BE(8 + index * 8));
  const map = offsets.map((offset) => cmap.subarray(offset)).find((table) => table.readUInt16BE(0) === 4);
  if (!map) return found;
  // This is twice the number of segments, hence the steps of 2. Four arrays of this size follow
  // each other, with 2 spare bytes after the first, so the starts begin at 16 + size.
  const size = map.readUInt16BE(6);
  for (let segment = 0; segment < size; segment += 2) {
    const end = map.readUInt16BE(14 + segment);
    const start = map.readUInt16BE(16 + size + segment);
    const delta = map.readUInt16BE(16 + size * 2 + segment);
    const rangeAt = 16 + size * 3 + segment;
    const range = map.readUInt16BE(rangeAt);
    for (let code = start; code <= end && code < 0xffff; code++) {
      const direct = range === 0 ? code : map.readUInt16BE(rangeAt + range + (code - start) * 2);
      // The sum wraps at 16 bits, which is how a delta read as unsigned can lower a code: 65 with
      // delta 65507 gives 65572, and so glyph 36.
      if (direct !== 0) found.set(code, (direct + delta) & 0xffff);
    }
  }
  return found;
}

/** Points between two curve points are implied where the font leaves them out. */
function contourCommands(points: Point[]): Glyph['commands'] {
  const between = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, onCurve: true });
  const first = points.findIndex(({ onCurve }) => onCurve);
  const turned =
    first < 0 ? [between(points[0], points[1]), ...points] : [...points.slice(first), ...points.slice(0, first)];
  const start = turned[0];
  const commands: Glyph['commands'] = [['M', start.x, start.y]];
  let control: Point | undefined;
  // The start comes round again at the end, so that a control point still waiting gets its curve.
  for (const point of [...turned.slice(1), start]) {
    if (point.onCurve) {
      commands.push(control ? ['Q', control.x, control.y, point.x, point.y] : ['L', point.x, point.y]);
      control = undefined;
    } else {
      // Two controls in a row: with (10, 0) waiting and (20, 10) next, a curve ends at (15, 5) and
      // (20, 10) waits in turn.
      const middle = control && between(control, point);
      if (control && middle) commands.push(['Q', control.x, control.y, middle.x, middle.y]);
      control = point;
    }
  }
  return [...commands, ['Z']];
}

/**
 * `at` walks through the bytes once: contour ends, instructions, flags, then every x and every y.
 * Where a part begins is known only after the one before is read, so the order can't change.
 */
function simpleOutline(glyph: Buffer, contours: number): Glyph['commands'] {
  const ends = Array.from({ length: contours }, (_, index) => glyph.readUInt16BE(10 + index * 2));
  const count = (ends.at(-1) ?? -1) + 1;
  let at = 10 + contours * 2;
  at += 2 + glyph.readUInt16BE(at);
  const flags: number[] = [];
  while (flags.length < count) {
    const flag = glyph[at++];
    flags.push(flag);
    if (flag & 8) flags.push(...new Array(glyph[at++]).fill(flag));
  }
  const coordinates = (short: number, same: number) => {
    let value = 0;
    return flags.map((flag) => {
      // A short step is one byte, with its sign in the `same` bit. For long ones that bit means no
      // step and no bytes, so the value stays.
      if (flag & short) value += flag & same ? glyph[at++] : -glyph[at++];
      else if (!(flag & same)) {
        value += glyph.readInt16BE(at);
        at += 2;
      }
      return value;
    });
  };
  const xs = coordinates(2, 16);
  const ys = coordinates(4, 32);
  const points = flags.map((flag, index): Point => ({ x: xs[index], y: ys[index], onCurve: (flag & 1) === 1 }));
  // Ends are inclusive: 3 and 7 give points 0 to 3 and 4 to 7.
  return ends.flatMap((end, index) => contourCommands(points.slice((ends[index - 1] ?? -1) + 1, end + 1)));
}

/** Reads the outlines of a TrueType font in a WOFF file. */
export function readFont(path: string): Font {
  const tables = unpack(readFileSync(path));
  // An empty buffer stands for a missing table. That suits GPOS, whose absence means no kerning;
  // without head, hhea, cmap or OS/2 the reads below throw a RangeError.
  const table = (name: string) => tables.get(name) ?? Buffer.alloc(0);
  const [head, loca, glyf, hmtx] = ['head', 'loca', 'glyf', 'hmtx'].map(table);
  const longOffsets = head.readUInt16BE(50) === 1;
  const metrics = table('hhea').readUInt16BE(34);
  const numbers = characterMap(table('cmap'));
  const kerning = kerningOf(table('GPOS'));

  const bytesOf = (number: number) => {
    // Short offsets are stored halved. A glyph ends where the next begins, so equal offsets mean
    // one without an outline, such as a space.
    const offset = (index: number) => (longOffsets ? loca.readUInt32BE(index * 4) : loca.readUInt16BE(index * 2) * 2);
    return glyf.subarray(offset(number), offset(number + 1));
  };

  const outline = (number: number): Glyph['commands'] => {
    const glyph = bytesOf(number);
    if (glyph.length === 0) return [];
    const contours = glyph.readInt16BE(0);
    return contours < 0 ? composedOutline(glyph) : simpleOutline(glyph, contours);
  };

  /** Letters with accents are put together from others, each moved. */
  const composedOutline = (glyph: Buffer): Glyph['commands'] => {
    const parts: Glyph['commands'] = [];
    let at = 10;
    let flags: number;
    do {
      flags = glyph.readUInt16BE(at);
      const words = (flags & 1) === 1;
      const [dx, dy] = words
        ? [glyph.readInt16BE(at + 4), glyph.readInt16BE(at + 6)]
        : [glyph.readInt8(at + 4), glyph.readInt8(at + 5)];
      for (const [command, ...values] of outline(glyph.readUInt16BE(at + 2))) {
        parts.push([command, ...values.map((value, index) => value + (index % 2 ? dy : dx))]);
      }
      at += (words ? 8 : 6) + (flags & 8 ? 2 : 0) + (flags & 64 ? 4 : 0) + (flags & 128 ? 8 : 0);
    } while (flags & 32);
    return parts;
  };

  const numberOf = (character: string) => numbers.get(character.codePointAt(0) ?? 0) ?? 0;
  const pairs = new Map<string, number>();
  const glyphs = new Map<string, Glyph | undefined>();
  const read = (character: string): Glyph | undefined => {
    const number = numbers.get(character.codePointAt(0) ?? 0);
    if (number === undefined) return undefined;
    // Glyphs past the last metrics record share its advance: with 3 records, glyph 10 reads record
    // 2.
    return { commands: outline(number), advance: hmtx.readUInt16BE(Math.min(number, metrics - 1) * 4) };
  };

  return {
    unitsPerEm: head.readUInt16BE(18),
    capHeight: table('OS/2').readInt16BE(88),
    glyph: (character) => {
      if (!glyphs.has(character)) glyphs.set(character, read(character));
      return glyphs.get(character);
    },
    kerning: (left, right) => {
      const known = pairs.get(left + right);
      if (known !== undefined) return known;
      const change = kerning(numberOf(left), numberOf(right));
      pairs.set(left + right, change);
      return change;
    },
  };
}

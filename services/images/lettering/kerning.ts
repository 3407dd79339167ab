/**
 * Finds the kerning of glyph pairs in a GPOS table, in font units. `kerningOf` gathers the pair
 * tables of every lookup once and returns a function that asks them in order; the first that knows
 * the pair decides, and 0 stands for none. Coverage tells whether a table deals with the left
 * glyph, and the change then comes from a list of pairs or from a grid of classes.
 */
const ADVANCE = 4;
const EXTENSION = 9;
const PAIRS = 2;

const bits = (value: number) => value.toString(2).replaceAll('0', '').length;

/** The place of a glyph among those that a table covers, -1 for others. */
function placeIn(coverage: Buffer, glyph: number): number {
  const ranges = coverage.readUInt16BE(0) === 2;
  for (let index = 0; index < coverage.readUInt16BE(2); index++) {
    const at = 4 + index * (ranges ? 6 : 2);
    const first = coverage.readUInt16BE(at);
    if (!ranges && first === glyph) return index;
    if (ranges && first <= glyph && glyph <= coverage.readUInt16BE(at + 2)) {
      // A range from glyph 40 that starts at place 7 puts glyph 43 at place 10.
      return coverage.readUInt16BE(at + 4) + glyph - first;
    }
  }
  return -1;
}

function classOf(classes: Buffer, glyph: number): number {
  if (classes.readUInt16BE(0) === 1) {
    const index = glyph - classes.readUInt16BE(2);
    return index >= 0 && index < classes.readUInt16BE(4) ? classes.readUInt16BE(6 + index * 2) : 0;
  }
  for (let at = 4; at < 4 + classes.readUInt16BE(2) * 6; at += 6) {
    if (classes.readUInt16BE(at) <= glyph && glyph <= classes.readUInt16BE(at + 2)) return classes.readUInt16BE(at + 4);
  }
  return 0;
}

/** The change of the left letter's width before the right one, or nothing where the table doesn't know the pair. */
function pairIn(table: Buffer, left: number, right: number): number | undefined {
  const place = placeIn(table.subarray(table.readUInt16BE(2)), left);
  const formats = [table.readUInt16BE(4), table.readUInt16BE(6)];
  if (place < 0 || !(formats[0] & ADVANCE)) return undefined;
  // Each set bit of a format stands for one 2-byte number, in the order of the bits. Format 5 has
  // one number before the advance, which therefore lies at byte 2, and with an empty second format
  // the values take 4 bytes.
  const advanceAt = bits(formats[0] & (ADVANCE - 1)) * 2;
  const size = (bits(formats[0]) + bits(formats[1])) * 2;
  if (table.readUInt16BE(0) === 2) {
    const [first, second] = [8, 10].map((at) => table.subarray(table.readUInt16BE(at)));
    // The grid has a row per left class: with 5 right classes, classes 2 and 3 give record 13.
    // Even a 0 found here ends the search in later tables.
    const pair = classOf(first, left) * table.readUInt16BE(14) + classOf(second, right);
    return table.readInt16BE(16 + pair * size + advanceAt);
  }
  const pairs = table.subarray(table.readUInt16BE(10 + place * 2));
  for (let at = 2; at < 2 + pairs.readUInt16BE(0) * (size + 2); at += size + 2) {
    if (pairs.readUInt16BE(at) === right) return pairs.readInt16BE(at + 2 + advanceAt);
  }
  return undefined;
}

/** Reads how much closer pairs of letters stand, from a font's positioning table. */
export function kerningOf(positions: Buffer): (left: number, right: number) => number {
  if (positions.length === 0) return () => 0;
  const lookups = positions.subarray(positions.readUInt16BE(8));
  const tables: Buffer[] = [];
  for (let index = 0; index < lookups.readUInt16BE(0); index++) {
    const lookup = lookups.subarray(lookups.readUInt16BE(2 + index * 2));
    for (let place = 0; place < lookup.readUInt16BE(4); place++) {
      const table = lookup.subarray(lookup.readUInt16BE(6 + place * 2));
      const extended = lookup.readUInt16BE(0) === EXTENSION;
      const kind = extended ? table.readUInt16BE(2) : lookup.readUInt16BE(0);
      // An extension only wraps a table of another kind, reached by a 32-bit offset.
      if (kind === PAIRS) tables.push(extended ? table.subarray(table.readUInt32BE(4)) : table);
    }
  }
  return (left, right) => {
    for (const table of tables) {
      const change = pairIn(table, left, right);
      if (change !== undefined) return change;
    }
    return 0;
  };
}

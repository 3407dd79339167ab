/** A number from a text, the same on every machine. */
export function hash(text: string): number {
  let value = 2166136261;
  for (const character of text) value = Math.imul(value ^ (character.codePointAt(0) ?? 0), 16777619);
  value = Math.imul(value ^ (value >>> 15), 2246822507);
  return (value ^ (value >>> 13)) >>> 0;
}

export type Random = (from?: number, to?: number) => number;

/** Numbers that look random and are the same for the same start. */
export function randomFrom(start: number): Random {
  let state = start;
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return from + (((value ^ (value >>> 14)) >>> 0) / 4294967296) * (to - from);
  };
}

/** A soft line through random heights between -1 and 1; each octave adds finer bumps. */
export function wave(seed: number, octaves = 4): (x: number) => number {
  const heights = new Map<number, number>();
  const height = (x: number, octave: number) => {
    const key = seed + octave * 7919 + x * 104729;
    const known = heights.get(key) ?? randomFrom(key)(-1, 1);
    heights.set(key, known);
    return known;
  };
  return (x) => {
    let sum = 0;
    let size = 1;
    for (let octave = 0; octave < octaves; octave++) {
      const at = x * 2 ** octave;
      const left = Math.floor(at);
      const share = (at - left) ** 2 * (3 - 2 * (at - left));
      sum += size * (height(left, octave) * (1 - share) + height(left + 1, octave) * share);
      size *= 0.48;
    }
    return sum / 1.9;
  };
}

// A vector animation: bars that rise and fall like music.

const SIZE = 48;
/**
 * Bars centred at 10, 24 and 38 cover 6–14, 20–28 and 34–42, with 6 free between them and at both
 * edges.
 */
const BAR_WIDTH = 8;
/**
 * At 30 frames a second this is one second. Three heights stand at frames 0, 10 and 20, and the
 * first returns at 30.
 */
const FRAMES = 30;
/**
 * A Lottie property that doesn't change over time.
 */
const still = (value: number | readonly number[]) => ({ a: 0, k: value });
/**
 * Slows down towards each height and starts gently from it, alike for all three scale axes.
 */
const ease = { i: { x: [0.5, 0.5, 0.5], y: [1, 1, 1] }, o: { x: [0.5, 0.5, 0.5], y: [0, 0, 0] } };

/** `heights`, in percent, follow each other in equal steps and end where they began. */
const bar = (ind: number, x: number, heights: readonly number[]) => ({
  ty: 4,
  nm: `Bar ${ind}`,
  ind,
  ip: 0,
  op: FRAMES,
  st: 0,
  sr: 1,
  bm: 0,
  ddd: 0,
  ks: {
    o: still(100),
    r: still(0),
    p: still([x, SIZE - 6, 0]),
    a: still([0, 0, 0]),
    s: {
      a: 1,
      k: [...heights, heights[0]].map((height, step) => ({
        ...ease,
        t: (step * FRAMES) / heights.length,
        s: [100, height, 100],
      })),
    },
  },
  shapes: [
    {
      ty: 'gr',
      nm: 'Bar',
      it: [
        { ty: 'rc', d: 1, s: still([BAR_WIDTH, SIZE - 12]), p: still([0, -(SIZE - 12) / 2]), r: still(2) },
        { ty: 'fl', c: still([1, 1, 1, 1]), o: still(100), r: 1 },
        { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
});

/**
 * Layers and animation share FRAMES as their end, so a loop has no gap.
 */
export const nowPlayingAnimation = {
  v: '5.9.0',
  fr: 30,
  ip: 0,
  op: FRAMES,
  w: SIZE,
  h: SIZE,
  nm: 'Now playing',
  ddd: 0,
  assets: [],
  layers: [bar(1, 10, [40, 100, 60]), bar(2, 24, [100, 35, 80]), bar(3, 38, [60, 90, 30])],
};

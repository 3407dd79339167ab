// Vector animations: three arrowheads that light up one after another, and the seconds of a step beside them.

import { SEEK_STEP_SECONDS } from '../../../types';

type Point = readonly [number, number];

const still = (value: number | readonly number[]) => ({ a: 0, k: value });
const WHITE = still([1, 1, 1, 1]);
const transform = (position: Point = [0, 0], scale: Point = [100, 100]) => ({
  o: still(100),
  r: still(0),
  p: still([...position, 0]),
  a: still([0, 0, 0]),
  s: still([...scale, 100]),
});

/** A closed path. A point may bring the directions in which the line arrives and leaves. */
const outline = (points: readonly (readonly [...Point, Point?, Point?])[]) => ({
  ty: 'sh',
  ks: still({
    c: true,
    v: points.map(([x, y]) => [x, y]),
    i: points.map(([, , arrives = [0, 0]]) => arrives),
    o: points.map(([, , , leaves = [0, 0]]) => leaves),
  } as never),
});

/** White shapes. A line around them with round joints softens their corners. */
const filled = (nm: string, outlines: readonly object[], softness = 0) => ({
  ty: 'gr',
  nm,
  it: [
    ...outlines,
    ...(softness ? [{ ty: 'st', c: WHITE, o: still(100), w: still(softness), lc: 2, lj: 2 }] : []),
    { ty: 'fl', c: WHITE, o: still(100), r: 1 },
    { ty: 'tr', ...transform(), sk: still(0), sa: still(0) },
  ],
});

const ARROWHEAD = outline([
  [-28, -42],
  [32, 0],
  [-28, 42],
]);
// The seconds of a step, drawn as outlines so that no font is loaded for them. They stand on the line 0.
const ONE = outline([
  [-35, 0],
  [-35, -53],
  [-49, -48],
  [-49, -60],
  [-29, -71],
  [-20, -71],
  [-20, 0],
]);
const FIVE = outline([
  [9, -71],
  [47, -71],
  [47, -58],
  [21, -58],
  [20, -46],
  [28, -48, [-3, -1.5], [13, 0]],
  [51, -24, [0, -14], [0, 15]],
  [27, 1, [14, 0], [-13, 0]],
  [4, -17, [2, 11]],
  [18, -19, [0, 0], [1, 5]],
  [27, -11, [-5, 0], [6, 0]],
  [36, -24, [0, 8], [0, -8]],
  [26, -36, [6, 0], [-4, 0]],
  [18, -32, [2, -3]],
  [5, -33],
]);
const ZERO = [
  outline([
    [28, -72, [-15, 0], [15, 0]],
    [52, -35.5, [0, -23], [0, 23]],
    [28, 1, [15, 0], [-15, 0]],
    [4, -35.5, [0, 23], [0, -23]],
  ]),
  // The other way round, which leaves a hole.
  outline([
    [28, -60, [6, 0], [-6, 0]],
    [19, -35.5, [0, -17], [0, 17]],
    [28, -11, [-6, 0], [6, 0]],
    [37, -35.5, [0, 17], [0, -17]],
  ]),
];
const DIGITS = { 10: [ONE, ...ZERO], 15: [ONE, FIVE] }[SEEK_STEP_SECONDS.touch];

const ease = { i: { x: [0.833], y: [0.833] }, o: { x: [0.167], y: [0.167] } };
const lightsUpAt = (frame: number) => ({
  a: 1,
  k: [
    { ...ease, t: frame, s: [0] },
    { ...ease, t: frame + 7, s: [100] },
    { ...ease, t: frame + 16, s: [100] },
    { t: frame + 24, s: [0] },
  ],
});

const ALWAYS = { ip: 0, op: 36, st: 0, sr: 1, bm: 0, ddd: 0 };

const arrowhead = (ind: number, nm: string, x: number, direction: 1 | -1, litAt: number) => ({
  ...ALWAYS,
  ind,
  nm,
  ty: 4,
  parent: 1,
  ks: { ...transform([x * direction, 0], [100 * direction, 100]), o: lightsUpAt(litAt) },
  shapes: [filled('Arrowhead', [ARROWHEAD], 14)],
});

/** 1 points forward, -1 back. */
const seekAnimation = (nm: string, direction: 1 | -1) => ({
  v: '5.9.0',
  fr: 29.97,
  ip: 0,
  op: 35,
  w: 240,
  h: 88,
  nm,
  ddd: 0,
  assets: [],
  layers: [
    { ...ALWAYS, ind: 1, nm: 'Null 1', ty: 3, ks: { ...transform([120, 44], [40, 40]), o: still(0) } },
    arrowhead(2, '1 Outlines 3', 0, direction, 2),
    arrowhead(3, '1 Outlines 6', 90, direction, 6),
    arrowhead(4, '1 Outlines 4', 180, direction, 9),
    {
      ...ALWAYS,
      ind: 5,
      nm: '10',
      ty: 4,
      parent: 1,
      ip: 12,
      ks: transform([-120 * direction, 32], [90, 90]),
      shapes: [filled('Seconds', DIGITS)],
    },
    {
      ...ALWAYS,
      ind: 6,
      nm: 'White Solid 2',
      ty: 1,
      sw: 240,
      sh: 88,
      sc: '#ffffff',
      ks: { ...transform(), o: still(0) },
    },
  ],
});

export const seekRewindAnimation = seekAnimation('Backward', -1);
export const seekForwardAnimation = seekAnimation('Comp 1', 1);

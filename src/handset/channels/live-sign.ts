// The vector animation that marks what is on air: a red dot from which a ring spreads.

const SIDE = 48;
const FRAMES = 60;
const RED = [0.894, 0.129, 0.129, 1];

const still = (k: number | readonly number[]) => ({ a: 0, k });
const moving = (from: readonly number[], to: readonly number[]) => ({
  a: 1,
  k: [
    { t: 0, s: from, i: { x: [0.6], y: [1] }, o: { x: [0.2], y: [0] } },
    { t: FRAMES, s: to },
  ],
});

/** A disc in the middle; its size and opacity may change during a round. */
const disc = (ind: number, diameter: number, scale: object, opacity: object) => ({
  ddd: 0,
  ind,
  ty: 4,
  sr: 1,
  ks: { o: opacity, r: still(0), p: still([SIDE / 2, SIDE / 2, 0]), a: still([0, 0, 0]), s: scale },
  shapes: [
    {
      ty: 'gr',
      it: [
        { ty: 'el', p: still([0, 0]), s: still([diameter, diameter]) },
        { ty: 'fl', c: still(RED), o: still(100), r: 1 },
        { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
  ip: 0,
  op: FRAMES,
  st: 0,
});

export const liveProgramIcon = {
  type: 'lottie' as const,
  lottie: JSON.stringify({
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: FRAMES,
    w: SIDE,
    h: SIDE,
    assets: [],
    layers: [
      disc(1, 22, still([100, 100, 100]), still(100)),
      disc(2, 44, moving([50, 50, 100], [100, 100, 100]), moving([60], [0])),
    ],
  }),
};

/*
 * Supplies the scenery that scenes share: skies, lights, clouds, trees, figures, water and beams.
 * Most helpers gather many small shapes into one path string and hand it to the Painter once, so a
 * wood or a field of stars costs few elements. Nothing is kept between calls; the result depends
 * on the arguments and on the Painter's random numbers and terrain. Callers decide the depth by
 * the order in which they call.
 */
import { HEIGHT, line, type Painter, type Point } from '../painter';
import type { Random } from '../random';

type Fill = number | string;

/** A sky from its top to the horizon, with the light behind the subject. */
export function sky(p: Painter, horizon: number, top = 0.12, low = 0.78) {
  // At 55% of the way down to the horizon the tone has made 42% of its change, so the rest gathers
  // near the horizon. The defaults give about 0.4 there, and below the horizon the tone stays
  // level.
  p.rect(
    0,
    0,
    p.width,
    HEIGHT,
    p.linear([0, top], [(horizon / HEIGHT) * 0.55, top + (low - top) * 0.42], [horizon / HEIGHT, low], [1, low]),
  );
}

export function sun(p: Painter, x: number, y: number, r: number, color: Fill = 1) {
  p.glow(x, y, r * 4.6, color, 0.55);
  p.circle(x, y, r, p.linear([0, color], [1, color, 0.82]));
}

export function stars(p: Painter, count: number, below: number, color: Fill = 1) {
  const dots = (size: number, share: number) => {
    const places: string[] = [];
    p.along(1000, (x, random) => {
      for (let index = 0; index < count * share; index++) {
        // The power pulls stars towards the top: a draw of 0.5 becomes 0.38, or y 159 when below
        // is 420. The count applies to each step of 1000 units, so the total grows with the number
        // of steps.
        places.push(`M${(x + random(0, 1000)).toFixed(0)} ${(random() ** 1.4 * below).toFixed(0)}h0`);
      }
    });
    p.stroke(places.join(''), color, size, `stroke-linecap="round" opacity="${size > 3 ? 0.95 : 0.55}"`);
  };
  dots(2.2, 0.8);
  dots(4.2, 0.2);
}

/** Puffs side by side on a flat foot. */
export function cloud(
  p: Painter,
  x: number,
  y: number,
  width: number,
  fill: Fill,
  opacity = 1,
  random: Random = p.random,
) {
  const puffs = 6 + Math.floor(random(0, 3));
  const height = (share: number) => width * 0.2 * Math.sin(share * Math.PI) ** 0.8;
  let d = `M${(x - width / 2).toFixed(0)} ${y.toFixed(0)}`;
  let from: Point = [x - width / 2, y];
  for (let index = 1; index <= puffs; index++) {
    const share = index / puffs;
    // The sine makes middle puffs the tallest, and the last point is put back on y so the foot
    // closes level.
    const to: Point = [x - width / 2 + width * share, index === puffs ? y : y - height(share) * random(0.75, 1.15)];
    // An arc needs a radius of at least half its chord; 0.56 stays just above that, so each puff
    // is nearly a half circle.
    const radius = Math.hypot(to[0] - from[0], to[1] - from[1]) * 0.56;
    d += `A${radius.toFixed(0)} ${radius.toFixed(0)} 0 0 1 ${to[0].toFixed(0)} ${to[1].toFixed(0)}`;
    from = to;
  }
  p.path(
    `${d}Q${x.toFixed(0)} ${(y + width * 0.03).toFixed(0)} ${(x - width / 2).toFixed(0)} ${y.toFixed(0)}Z`,
    fill,
    `opacity="${opacity}"`,
  );
}

/** A fir with hanging branches; many stand in one path. */
function fir(x: number, y: number, height: number, random: Random): string {
  const tiers = 6;
  const left: Point[] = [];
  const right: Point[] = [];
  for (let tier = 1; tier <= tiers; tier++) {
    const at = y - height + (height * 0.92 * tier) / tiers;
    const reach = height * 0.2 * (tier / tiers) ** 0.85 * random(0.82, 1.15);
    // Each tier adds a branch tip, then a notch further in and slightly higher, which makes the
    // branches seem to hang. The last tier ends 0.08 of the height above the foot, where the trunk
    // starts.
    left.push([x - reach, at], [x - reach * 0.42, at - height * 0.022]);
    right.push([x + reach, at + random(-3, 3)], [x + reach * 0.42, at - height * 0.022]);
  }
  const trunk: Point[] = [
    [x + height * 0.018, y - height * 0.08],
    [x + height * 0.018, y + 6],
    [x - height * 0.018, y + 6],
  ];
  // The outline runs down the right side, round the trunk and back up the left, so the left
  // points, gathered top down, have to be reversed.
  return `M${line([x, y - height], ...right, ...trunk, ...left.reverse())}Z`;
}

export function firs(
  p: Painter,
  groundAt: (x: number) => number,
  step: number,
  height: number,
  fill: Fill,
  keepClear = 0,
) {
  let d = '';
  p.along(step, (x, random) => {
    const at = x + random(-0.5, 0.5) * step;
    const size = height * random(0.55, 1.15);
    // The test uses the shifted position, so it is the trunk that keeps clear; branches may still
    // reach in. Adding 8 sinks the foot below the ground line.
    if (Math.abs(at - p.x) > keepClear) d += fir(at, groundAt(at) + 8, size, random);
  });
  p.path(d || 'M0 0', fill);
}

/** Somebody seen from behind, standing at (x, y). */
export function person(p: Painter, x: number, y: number, height: number, fill: Fill, coat = 1) {
  const h = height;
  const side = (sign: number) =>
    [
      [0.035 * sign, -0.84],
      [0.115 * sign, -0.8],
      [0.14 * sign * coat, -0.6],
      [0.13 * sign * coat, -0.38],
      [0.085 * sign, -0.36],
      [0.075 * sign, 0],
      [0.018 * sign, 0],
      [0.008 * sign, -0.34],
    ].map(([dx, dy]): Point => [x + dx * h, y + dy * h]);
  p.path(line(...side(1), ...side(-1).reverse()), fill);
  p.ellipse(x, y - 0.915 * h, 0.058 * h, 0.072 * h, fill);
}

export function birds(p: Painter, x: number, y: number, spread: number, count: number, color: Fill) {
  let d = '';
  for (let index = 0; index < count; index++) {
    const size = p.random(9, 19);
    const at = [x + p.random(-spread, spread), y + p.random(-spread, spread) * 0.4];
    d += `M${(at[0] - size).toFixed(0)} ${at[1].toFixed(0)}q${(size * 0.6).toFixed(0)} ${(-size * 0.6).toFixed(0)} ${size.toFixed(0)} 0q${(size * 0.4).toFixed(0)} ${(-size * 0.6).toFixed(0)} ${size.toFixed(0)} 0`;
  }
  p.stroke(d, color, 3.2, 'stroke-linecap="round"');
}

/** Light broken on water: short strokes below a light, wider towards the viewer. */
export function glitter(p: Painter, x: number, from: number, to: number, width: number, color: Fill, opacity = 0.8) {
  for (const [thick, share] of [
    [3, 0.4],
    [5.5, 0.7],
    [9, 1],
  ]) {
    let d = '';
    for (let y = from + p.random(4, 12); y < to; y += p.random(0.5, 1.6) * thick * 3) {
      const depth = (y - from) / (to - from);
      // Each thickness covers its own stretch of depth, with some overlap: the thin strokes up to
      // 0.4, the middle ones 0.25 to 0.7, the thick ones 0.55 to 1.
      if (depth > share || depth < share - 0.45) continue;
      const length = width * (0.18 + depth) * p.random(0.3, 1);
      const start = x - length / 2 + p.random(-0.5, 0.5) * width * (0.1 + depth * 0.9);
      d += `M${start.toFixed(0)} ${y.toFixed(0)}h${length.toFixed(0)}`;
    }
    if (d) p.stroke(d, color, thick, `stroke-linecap="round" opacity="${opacity * (1.1 - share * 0.5)}"`);
  }
}

/** Water from the horizon down, darker towards the viewer. */
export function water(p: Painter, horizon: number, far = 0.55, near = 0.06) {
  p.rect(0, horizon, p.width, HEIGHT - horizon + 2, p.linear([0, far], [0.35, (far + near) / 2.1], [1, near]));
  for (let band = 0; band < 5; band++) {
    // Gaps between swells widen towards the viewer: the bands fall at 0.06, 0.145, 0.32, 0.585 and
    // 0.94 of the water's height.
    const y = horizon + (HEIGHT - horizon) * (0.06 + band * band * 0.045 + band * 0.04);
    const swell = p.land(40 + band, y, 5 + band * 5, 120 + band * 90, 3);
    p.ground(swell, p.linear([0, far * (0.85 - band * 0.12), 0.5], [0.3, near, 0.12], [1, near, 0]), 24);
  }
}

/** Beams that widen away from a point; angles in degrees, 90 is down. */
export function beams(
  p: Painter,
  from: Point,
  angles: number[],
  width: number,
  length: number,
  color: Fill,
  opacity: number,
) {
  const light = p.around(from, length, [0, color, opacity], [0.5, color, opacity * 0.45], [1, color, 0]);
  const end = (angle: number): Point => {
    const radians = (angle * Math.PI) / 180;
    return [from[0] + Math.cos(radians) * length, from[1] + Math.sin(radians) * length];
  };
  // The width is half the spread: an angle of 76 with width 5 covers 71 to 81 degrees. The light
  // fades to nothing at the full length, which hides the straight far edge.
  const rays = angles.map((angle) => `M${line(from, end(angle - width), end(angle + width))}Z`);
  p.path(rays.join(''), light);
}

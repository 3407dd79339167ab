/*
 * Paints four scenes with human figures as layers of flat shapes and gradients on a Painter. Two
 * of them share one head builder, which joins a face and a hair outline into a single clip and
 * paints hills or a skyline inside it, with the seed choosing the hair. The other two draw dark
 * silhouettes from simple proportions. Later calls cover earlier ones, so backdrop, light, figures
 * and closing shade must stay in that order.
 */
import { blob, HEIGHT, line, type Painter, type Point } from '../painter';
import { beams, birds, firs, sky, stars } from './things';

// A face in profile, looking right; the head is about 100 units high.
const FACE: Point[] = [
  [-34, 176],
  [2, 150],
  [15, 132],
  [17, 112],
  [6, 92],
  [-2, 66],
  [3, 36],
  [20, 13],
  [46, 4],
  [68, 8],
  [83, 22],
  [88, 38],
  [87, 48],
  [92, 58],
  [99, 68],
  [98, 73],
  [90, 75],
  [91, 81],
  [94, 85],
  [90, 89],
  [92, 94],
  [88, 99],
  [89, 108],
  [82, 116],
  [66, 117],
  [54, 124],
  [53, 140],
  [66, 155],
  [96, 168],
  [112, 188],
  [100, 214],
  [-44, 214],
];

/**
 * These share the face's coordinates, so hair and face line up without any offset. Each outline
 * runs from the brow back over the crown, the opposite way round to the face, and a new one should
 * keep that direction.
 */
const hair: Point[][] = [
  // Gathered in a knot.
  [
    [86, 28],
    [74, 2],
    [46, -10],
    [22, -2],
    [6, 14],
    [-16, 12],
    [-27, 28],
    [-18, 46],
    [-4, 48],
    [0, 74],
    [14, 90],
    [30, 74],
    [40, 52],
    [60, 38],
  ],
  // Short, with a fringe.
  [
    [92, 30],
    [86, 6],
    [60, -10],
    [28, -6],
    [4, 16],
    [-8, 48],
    [-2, 84],
    [14, 96],
    [26, 76],
    [36, 58],
    [52, 40],
    [72, 32],
  ],
  // Long, over the shoulder.
  [
    [88, 26],
    [72, -4],
    [42, -12],
    [10, 4],
    [-10, 40],
    [-18, 90],
    [-34, 140],
    [-30, 178],
    [2, 184],
    [24, 150],
    [30, 108],
    [38, 62],
    [60, 38],
  ],
  // A flat cap.
  [
    [116, 30],
    [100, 24],
    [84, -2],
    [48, -12],
    [12, 0],
    [-4, 24],
    [-2, 38],
    [40, 34],
    [88, 32],
  ],
];

/**
 * Puts the drawing's point [46, 62] on (x, y) and scales around it; a turn of -1 mirrors left and
 * right. With x 500, y 300, size 2 and turn -1, the point [98, 73] lands on 500 - 104 = 396 and
 * 300 + 22 = 322.
 */
const placed = (points: readonly Point[], x: number, y: number, size: number, turn: 1 | -1): Point[] =>
  points.map(([px, py]) => [x + (px - 46) * size * turn, y + (py - 62) * size]);

function thoughtHills(p: Painter, x: number, y: number, size: number) {
  for (const [index, tone] of [0.62, 0.42, 0.24, 0.08].entries()) {
    const land = p.land(30 + index, y + (17 + index * 24) * size, (13 - index) * size, 70 * size, 5);
    // Trees stand only on the two nearest ridges. They go down before their own ridge is filled,
    // so the ground can cover their feet.
    if (index > 1) firs(p, land, 10 * size, 27 * size, tone);
    p.ground(land, p.linear([0, tone], [0.3, tone + 0.12]), 10);
  }
}

function thoughtCity(p: Painter, x: number, y: number, size: number) {
  for (const [row, tone] of [0.56, 0.34, 0.1].entries()) {
    let towers = '';
    let lights = '';
    // The step is one unit more than the tower width in each row (11 against 10, 14 against 13, 17
    // against 16), which leaves a thin gap between neighbours.
    for (let at = -70; at < 70; at += 11 + row * 3) {
      const [left, top] = [x + at * size, y + (p.random(2, 42) + row * 26) * size];
      // The bases at 190 units lie below the lowest point of the head, 214 - 62 = 152, so the clip
      // hides them.
      towers += `M${left.toFixed(0)} ${(y + 190 * size).toFixed(0)}V${top.toFixed(0)}h${((10 + row * 3) * size).toFixed(0)}V${(y + 190 * size).toFixed(0)}Z`;
      for (let floor = 1; floor < 9; floor++) {
        if (p.random() < 0.5)
          lights += `M${(left + (2 + p.random(0, 6)) * size).toFixed(0)} ${(top + floor * 7 * size).toFixed(0)}h0`;
      }
    }
    p.path(towers, tone);
    // Each light is a zero-length line, which shows up only because of the square cap: it becomes
    // a square 2.1 * size wide.
    if (row > 0) p.stroke(lights, '#ffe0a3', 2.1 * size, 'stroke-linecap="square"');
  }
}

/** A head whose inside is another place: what this person is thinking of. */
function head(p: Painter, x: number, y: number, size: number, turn: 1 | -1, style: number) {
  // The hair is reversed so that both outlines run the same way round. Under SVG's default nonzero
  // rule, opposite directions would cancel and leave a hole where hair and face overlap.
  // toReversed copies, so the shared list stays as it is. The style must not be negative, or the
  // remainder could fall outside the list.
  const shape =
    blob(0.9, ...placed(FACE, x, y, size, turn)) +
    blob(1, ...placed(hair[style % hair.length].toReversed(), x, y, size, turn));
  const inside = p.clip(shape);
  p.path(shape, 0.05);
  p.group(`clip-path="${inside}"`, () => {
    // Placed outline points reach from -90 to 70 units across and from -74 to 152 down. A backdrop
    // of 130 to either side, from -80 to 170, therefore fills the head in both directions of turn.
    const [top, height] = [y - 80 * size, 250 * size];
    p.rect(x - 130 * size, top, 260 * size, height, p.linear([0, 0.06], [0.38, 0.5], [0.62, 0.92], [1, 0.3]));
    p.circle(x - 6 * size * turn, y + 10 * size, 29 * size, p.linear([0, 1], [0.7, 0.84]));
    p.glow(x - 6 * size * turn, y + 10 * size, 96 * size, 1, 0.5);
    if (style % 3 === 2) thoughtCity(p, x, y, size);
    else thoughtHills(p, x, y, size);
    // The face turns away from the light.
    p.rect(
      x - 130 * size,
      top,
      260 * size,
      height,
      p.slanted([1, 0], [0, 0, turn > 0 ? 0.62 : 0], [0.5, 0, 0.05], [1, 0, turn > 0 ? 0 : 0.62]),
    );
  });
}

export function portrait(p: Painter) {
  p.fill([0, 0.9], [0.6, 0.7], [1, 0.36]);
  p.glow(p.x + 80, p.y, 700, 1, 0.9);
  p.circle(p.x + 24, p.y + 10, 300, 0.56, 'opacity=".55"');
  p.circle(p.x + 24, p.y + 10, 300, p.linear([0, 0.6], [1, 0.94]), 'opacity=".7"');
  birds(p, p.x + 300, p.y - 190, 130, 6, 0.2);
  head(p, p.x - 14, p.y + 50, 4.2, 1, p.seed % hair.length);
  p.rect(0, 640, p.width, 360, p.linear([0, 0, 0], [1, 0, 0.85]));
}

export function duo(p: Painter) {
  p.fill([0, 0.3], [0.5, 0.84], [1, 0.3]);
  p.glow(p.x, p.y + 20, 760, 1, 0.9);
  p.circle(p.x, p.y + 10, 200, p.linear([0, 1], [1, 0.74]));
  // Below a width of 860 the pair shrinks and moves together by the same factor. At 645 it is
  // 0.75, so the offset of 196 becomes 147.
  const near = Math.min(1, p.width / 860);
  head(p, p.x - 196 * near, p.y + 60, 3.3 * near, 1, p.seed % 4);
  // The second head takes the next style, so the two never share their hair. Style 4 wraps round
  // to the first hair and, as 4 % 3 is 1, gets hills.
  head(p, p.x + 196 * near, p.y + 40, 3.4 * near, -1, (p.seed % 4) + 1);
  p.rect(0, 620, p.width, 380, p.linear([0, 0, 0], [1, 0, 0.88]));
}

export function crowd(p: Painter) {
  p.fill([0, 0.04], [0.6, 0.4], [1, 0.05]);
  const rig = 96;
  p.rect(0, rig - 12, p.width, 10, 0.01);
  p.rect(0, rig + 16, p.width, 5, 0.01);
  p.along(150, (x, random, index) => {
    // Lamps away from the centre tilt more: at 400 units to the right the angle is 90 - 20 = 70,
    // before up to 15 of scatter either way.
    const angle = 90 - (x - p.x) * 0.05 + random(-15, 15);
    beams(p, [x, rig + 24], [angle], 5.5, 900, index % 2 ? 1 : 0.72, 0.62);
    p.circle(x, rig + 26, 13, 1);
  });
  const stage = 690;
  p.glow(p.x, stage - 120, 520, 1, 0.75);
  p.path(line([p.x - 560, stage], [p.x + 560, stage], [p.x + 660, stage + 60], [p.x - 660, stage + 60]), 0.1);
  // Players on the stage, small against the light.
  for (const [dx, size] of [
    [-210, 150],
    [-80, 162],
    [60, 158],
    [215, 148],
  ]) {
    // The feet stand at 696, just inside the stage floor that starts at 690. Everything else is a
    // share of size measured up from there; the head tops out at 0.985, so size is nearly the full
    // height.
    const [x, y] = [p.x + dx, stage + 6];
    p.circle(x, y - size * 0.9, size * 0.085, 0.01);
    p.path(
      line(
        [x - size * 0.12, y - size * 0.78],
        [x + size * 0.12, y - size * 0.78],
        [x + size * 0.1, y - size * 0.4],
        [x + size * 0.11, y],
        [x + size * 0.03, y],
        [x, y - size * 0.34],
        [x - size * 0.03, y],
        [x - size * 0.11, y],
        [x - size * 0.1, y - size * 0.4],
      ),
      0.01,
    );
    p.stroke(
      `${x - size * 0.34} ${y - size * 0.36}L${x + size * 0.3} ${y - size * 0.66}`,
      0.01,
      size * 0.05,
      'stroke-linecap="round"',
    );
  }
  for (const [row, tone] of [0.24, 0.1, 0.01].entries()) {
    let heads = '';
    let arms = '';
    const size = 27 + row * 14;
    p.along(size * 2.1, (x, random) => {
      const y = 800 + row * 78 + random(-14, 14);
      // The head is an ellipse made of two half arcs, followed by a hump for the shoulders that
      // rises from the bottom edge to y + size. The hump is 3.4 sizes wide while people stand 2.1
      // apart, so the row closes into one mass.
      heads += `M${x.toFixed(0)} ${y.toFixed(0)}m${-size} 0a${size} ${size * 1.16} 0 1 1 ${size * 2} 0a${size} ${size * 1.16} 0 1 1 ${-size * 2} 0M${(x - size * 1.7).toFixed(0)} ${HEIGHT}q0 ${-(HEIGHT - y - size).toFixed(0)} ${(size * 1.7).toFixed(0)} ${-(HEIGHT - y - size).toFixed(0)}t${(size * 1.7).toFixed(0)} ${(HEIGHT - y - size).toFixed(0)}Z`;
      if (random() < 0.4) {
        const reach = random(90, 170) * (0.8 + row * 0.25);
        arms += `M${(x + size * 1.2).toFixed(0)} ${(y + size).toFixed(0)}q${random(-6, 24).toFixed(0)} ${(-reach * 0.5).toFixed(0)} ${random(-14, 22).toFixed(0)} ${(-reach).toFixed(0)}`;
      }
    });
    // Arms go down before the heads of the same row, which then cover their lower ends.
    if (arms) p.stroke(arms, tone, 14 + row * 5, 'stroke-linecap="round"');
    p.path(heads, tone);
  }
}

export function starlit(p: Painter) {
  sky(p, 780, 0.02, 0.66);
  stars(p, 260, 760);
  // The milky way leans over the hill.
  p.group(`transform="rotate(-32 ${p.x.toFixed(0)} 400)" opacity=".5"`, () => {
    p.ellipse(p.x, 400, 1100, 120, p.radial([0, 1, 0.55], [0.6, 0.7, 0.2], [1, 0.7, 0]));
  });
  const [x, y] = [p.x + 110, p.y - 90];
  for (const [width, length, opacity] of [
    [40, 520, 0.22],
    [22, 430, 0.4],
    [9, 330, 0.9],
  ]) {
    // The tail's direction, 0.86 across and 0.5 up, has a length of about 0.995. Its tip therefore
    // lies almost where the gradient fades to nothing, and no hard point shows. The wide, faint
    // layer comes first and the narrow, bright one last.
    const tail = p.around([x, y], length, [0, 1, opacity], [1, 1, 0]);
    p.path(
      line(
        [x - width * 0.5, y - width * 0.6],
        [x + length * 0.86, y - length * 0.5],
        [x + width * 0.4, y + width * 0.6],
      ),
      tail,
    );
  }
  p.glow(x, y, 150, 1, 1);
  p.circle(x, y, 16, '#ffffff');
  p.ground(p.land(2, 800, 40, 330), 0.2);
  // The crest is at 800 under p.x and y grows downwards: 300 units to the side the ground is 10
  // squared times 0.42, or 42, lower.
  const hill = (at: number) => 800 + ((at - p.x) / 30) ** 2 * 0.42;
  p.ground(hill, p.linear([0, 0.1], [1, 0]));
  // Height scales the whole figure and skirt is half the hem's width as a share of it. The feet
  // sink 4 units into the hill so that no gap shows on the slope.
  const small = (at: number, height: number, skirt: number) => {
    const foot = hill(at) + 4;
    p.circle(at, foot - height * 0.86, height * 0.13, 0);
    p.path(
      line(
        [at - height * 0.1, foot - height * 0.74],
        [at + height * 0.1, foot - height * 0.74],
        [at + height * skirt, foot - height * 0.22],
        [at + height * 0.07, foot - height * 0.2],
        [at + height * 0.07, foot],
        [at - height * 0.07, foot],
        [at - height * 0.07, foot - height * 0.2],
        [at - height * skirt, foot - height * 0.22],
      ),
      0,
    );
  };
  small(p.x - 88, 132, 0.24);
  small(p.x - 30, 104, 0.16);
  p.stroke(`${p.x + 10} ${hill(p.x) - 66}L${p.x + 92} ${hill(p.x) - 128}`, 0, 24, 'stroke-linecap="butt"');
  // All three legs start inside the thick tube. They end 6 below the crest, which is still under
  // the surface at p.x + 70, where the hill has dropped only about 2.3.
  p.stroke(
    `${p.x + 38} ${hill(p.x) - 84}L${p.x + 16} ${hill(p.x) + 6}M${p.x + 38} ${hill(p.x) - 84}L${p.x + 70} ${hill(p.x) + 6}M${p.x + 38} ${hill(p.x) - 84}V${hill(p.x) + 6}`,
    0,
    5,
  );
}

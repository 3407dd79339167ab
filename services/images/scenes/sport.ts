/*
 * Paints three sports scenes on a Painter from back to front: backdrop, stands, playing surface,
 * markings, then a figure with a ball. Two of them are one shared painter given different posts
 * and ball widths, while the court has its own layout but borrows the same stands and figure.
 * Later calls cover earlier ones, so the order of calls is the order of depth. Horizontal
 * positions are measured from p.x, whereas many heights are plain canvas numbers, so moving one
 * element often means moving its neighbours by hand.
 */
import { letter } from '../lettering/lettering';
import { HEIGHT, line, type Painter, type Point } from '../painter';
import { beams, sky } from './things';

/** Lamps on a mast, with their glare. */
function floodlight(p: Painter, x: number, y: number, size: number, lean: number) {
  // The mast widens from 14 at the lamps to 28 at its foot, 430 lower, all times size. It stays
  // outside the rotated group, so it remains upright when the head leans.
  p.path(
    line([x - 7 * size, y], [x + 7 * size, y], [x + 14 * size, y + 430 * size], [x - 14 * size, y + 430 * size]),
    0.02,
  );
  p.glow(x, y - 40 * size, 430 * size, 1, 0.75);
  p.group(`transform="rotate(${lean} ${x.toFixed(0)} ${y.toFixed(0)})"`, () => {
    p.rect(x - 96 * size, y - 92 * size, 192 * size, 100 * size, 0.02, 'rx="6"');
    let lamps = '';
    for (let row = 0; row < 3; row++) {
      // Zero-length segments with round caps show as dots as wide as the stroke. The offsets -2.5
      // to 2.5 centre six lamps on x, from -75 to 75 at size 1.
      for (let column = 0; column < 6; column++)
        lamps += `M${(x + (column - 2.5) * 30 * size).toFixed(0)} ${(y - (76 - row * 32) * size).toFixed(0)}h0`;
    }
    p.stroke(lamps, '#ffffff', 23 * size, 'stroke-linecap="round"');
  });
}

function stands(p: Painter, horizon: number) {
  p.path(
    line(
      [-10, horizon - 190],
      [p.x - 300, horizon - 96],
      [p.x + 300, horizon - 96],
      [p.width + 10, horizon - 190],
      [p.width + 10, horizon + 20],
      [-10, horizon + 20],
    ),
    p.linear([0, 0.04], [1, 0.22]),
  );
  let people = '';
  for (let row = 0; row < 9; row++) {
    for (let x = 6 + (row % 2) * 7; x < p.width; x += 16) {
      // Beyond 300 from p.x the rows climb with the sloping top of the stand: 1000 away gives
      // (1000 - 300) * 0.13 = 91 higher. Nearer in, the lift is 0.
      const lift = Math.max(0, Math.abs(x - p.x) - 300) * 0.13;
      if (p.random() < 0.8) people += `M${x} ${(horizon - 84 - lift + row * 11).toFixed(0)}h0`;
    }
  }
  p.stroke(people, 0.7, 7, 'stroke-linecap="round" opacity=".55"');
}

const HORIZON = 560;

/** A player from behind, hands on hips, with a number on the shirt. */
function player(p: Painter, x: number, y: number, height: number, arms = true) {
  // Body measures are fractions of the height, counted upwards from feet at y, so the whole figure
  // scales with one number.
  const at = (dx: number, dy: number): Point => [x + dx * height, y - dy * height];
  const limb = (width: number, ...points: Point[]) =>
    p.stroke(line(...points), 0.02, width * height, 'stroke-linecap="round" stroke-linejoin="round"');
  p.circle(...at(0, 0.92), height * 0.062, 0.02);
  limb(0.062, at(-0.055, 0.42), at(-0.085, 0.22), at(-0.09, 0.03));
  limb(0.062, at(0.055, 0.42), at(0.085, 0.22), at(0.09, 0.03));
  p.path(
    line(
      at(-0.09, 0.52),
      at(0.09, 0.52),
      at(0.125, 0.33),
      at(0.01, 0.33),
      at(0, 0.4),
      at(-0.01, 0.33),
      at(-0.125, 0.33),
    ),
    0.05,
  );
  p.path(
    line(at(-0.13, 0.81), at(-0.04, 0.85), at(0.04, 0.85), at(0.13, 0.81), at(0.095, 0.48), at(-0.095, 0.48)),
    p.linear([0, 0.12], [1, 0.02]),
  );
  if (arms) {
    limb(0.05, at(-0.12, 0.78), at(-0.2, 0.64), at(-0.1, 0.54));
    limb(0.05, at(0.12, 0.78), at(0.2, 0.64), at(0.1, 0.54));
  }
  const number = {
    x: x - height * 0.05,
    bottom: y - height * 0.6,
    width: height * 0.1,
    height: height * 0.11,
    align: 'center',
  } as const;
  // The seed picks the shirt number: 22 % 9 is 4, which prints 5, and whole seeds from 0 up give 1
  // to 9.
  p.path(letter(String((p.seed % 9) + 1), 'monument', number).d, 0.95);
}

const rugbyPosts = ({ x }: Painter) =>
  `${x - 74} ${HORIZON + 40}V${HORIZON - 250}M${x + 74} ${HORIZON + 40}V${HORIZON - 250}M${x - 74} ${HORIZON - 58}H${x + 74}`;
const footballGoal = ({ x }: Painter) => `${x - 120} ${HORIZON + 40}V${HORIZON - 66}H${x + 120}V${HORIZON + 40}`;

/** A ground under its lights, with somebody about to take a kick. */
const ground = (posts: (p: Painter) => string, ballWidth: number) => (p: Painter) => {
  const horizon = HORIZON;
  sky(p, horizon, 0.02, 0.42);
  p.glow(p.x, horizon - 60, 800, 0.7, 0.6);
  stands(p, horizon);
  p.rect(0, horizon + 6, p.width, HEIGHT, p.linear([0, 0.62], [1, 0.2]));
  for (let strip = -9; strip < 9; strip += 2) {
    // Strip edges meet at y 330, above the horizon, which gives the perspective. One index step is
    // 94.4 wide at y 566 and 272 at y 1010; stepping the index by 2 leaves a plain strip between
    // mown ones.
    const x = (index: number, y: number) => p.x + index * (y - 330) * 0.4;
    p.path(
      line(
        [x(strip, horizon + 6), horizon + 6],
        [x(strip + 1, horizon + 6), horizon + 6],
        [x(strip + 1, 1010), 1010],
        [x(strip, 1010), 1010],
      ),
      1,
      'opacity=".09"',
    );
  }
  p.stroke(
    `${p.x - 480} ${HEIGHT}L${p.x - 160} ${horizon + 6}M${p.x + 480} ${HEIGHT}L${p.x + 160} ${horizon + 6}M0 ${horizon + 110}H${p.width}`,
    '#ffffff',
    6,
    'opacity=".7"',
  );
  p.stroke(posts(p), '#ffffff', 9);
  floodlight(p, p.x - 400, 210, 0.86, -9);
  floodlight(p, p.x + 410, 190, 0.92, 9);
  floodlight(p, p.x + 860, 130, 1.1, 12);
  floodlight(p, p.x - 860, 130, 1.1, -12);
  p.ellipse(p.x + 10, 862, 100, 13, 0, 'opacity=".5"');
  player(p, p.x + 10, 862, 270);
  // Turning about the ball's own centre tilts it in place. A half-width of 25 against 16 makes a
  // leaning oval; 16 against 16 is a circle, which the turn leaves unchanged.
  p.group(`transform="rotate(24 ${(p.x + 122).toFixed(0)} 846)"`, () => {
    p.ellipse(p.x + 122, 846, ballWidth, 16, '#ffffff');
  });
};

export const stadium = ground(rugbyPosts, 25);
export const goal = ground(footballGoal, 16);

export function court(p: Painter) {
  const horizon = 520;
  p.fill([0, 0.02], [0.52, 0.26], [1, 0.1]);
  stands(p, horizon);
  const boards = (index: number, y: number) => p.x + index * (y - 260) * 0.24;
  p.rect(0, horizon + 6, p.width, HEIGHT, p.linear([0, 0.56], [1, 0.3]));
  for (let strip = -14; strip < 14; strip += 2) {
    p.path(
      line(
        [boards(strip, horizon + 6), horizon + 6],
        [boards(strip + 1, horizon + 6), horizon + 6],
        [boards(strip + 1, 1010), 1010],
        [boards(strip, 1010), 1010],
      ),
      0.1,
      'opacity=".12"',
    );
  }
  p.ellipse(p.x, horizon + 190, 330, 92, 'none', 'stroke="#ffffff" stroke-width="8" opacity=".85"');
  p.stroke(`0 ${horizon + 104}H${p.width}`, '#ffffff', 6, 'opacity=".7"');
  beams(p, [p.x, -200], [76, 90, 104], 5, 1200, 1, 0.5);
  const rim: Point = [p.x + 40, p.y - 60];
  // The height cancels out rim[1], so the post ends at horizon + 196 wherever the rim hangs.
  p.rect(rim[0] + 74, rim[1] - 4, 11, horizon + 200 - rim[1], 0.97);
  p.rect(rim[0] + 44, rim[1] - 4, 36, 8, 0.97);
  let net = '';
  // Cords start 11 apart and gather to 7, with odd ones pushed right and even ones left so that
  // neighbours cross. A negative odd index gives -1, which still counts as true.
  for (let index = -4; index <= 4; index++)
    net += `M${rim[0] + index * 11} ${rim[1] + 8}L${rim[0] + index * 7 + (index % 2 ? 8 : -8)} ${rim[1] + 96}`;
  p.stroke(net, '#ffffff', 3, 'opacity=".7"');
  p.ellipse(rim[0], rim[1], 46, 13, 'none', 'stroke="#ff7a45" stroke-width="9"');
  const ball: Point = [rim[0] - 90, rim[1] - 96];
  p.glow(ball[0], ball[1], 190, 1, 0.55);
  p.circle(ball[0], ball[1], 46, p.slanted([0.6, 0.9], [0, 1], [0.6, 0.86], [1, 0.4]));
  p.stroke(
    `${ball[0] - 44} ${ball[1] - 8}Q${ball[0]} ${ball[1] - 30} ${ball[0] + 44} ${ball[1] + 8}M${ball[0] - 12} ${ball[1] - 44}Q${ball[0] + 16} ${ball[1]} ${ball[0] - 6} ${ball[1] + 45}`,
    0.2,
    4,
    'opacity=".6"',
  );
  // The hanging arms are switched off because the next stroke draws raised ones. Its ends at
  // horizon - 6 and horizon - 4 sit by this figure's shoulders, so they must follow any change of
  // place or height.
  player(p, p.x - 130, horizon + 250, 330, false);
  p.stroke(
    `${p.x - 96} ${horizon - 6}L${p.x - 62} ${horizon - 96}M${p.x - 164} ${horizon - 4}L${p.x - 96} ${horizon - 106}`,
    0.02,
    24,
    'stroke-linecap="round"',
  );
}

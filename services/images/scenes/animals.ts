/*
 * Draws a bear, a duck and three otters from path data and simple shapes, laid out around the
 * painter's point p.x, p.y. Each scene paints from back to front, so the order of calls is also
 * the order of depth: sky and ground, then bodies, then faces, hats and whatever is held in front.
 * The bear and the otters share the same meadow and the same eyes, while the duck brings its own
 * sky and water.
 */
import { type Painter } from '../painter';
import { cloud, sky, sun } from './things';

function meadow(p: Painter) {
  sky(p, 700, 0.56, 0.99);
  sun(p, p.x + 250, 210, 66);
  cloud(p, p.x - 300, 260, 360, '#ffffff', 0.75);
  cloud(p, p.x + 560, 330, 420, '#ffffff', 0.7);
  cloud(p, p.x - 760, 380, 420, '#ffffff', 0.6);
  p.ground(p.land(1, 690, 50, 420, 2), 0.66);
  p.ground(p.land(2, 780, 40, 380, 2), 0.5);
}

/**
 * The gap runs from the middle of the face to one eye, so the bear's 84 sets its eyes 168 apart.
 * Eyes and cheeks are mirrored by side, but the white glint keeps its shift of r * 0.3 to the
 * right in both, as if one light fell on them.
 */
function eyes(p: Painter, x: number, y: number, gap: number, r: number) {
  for (const side of [-1, 1]) {
    p.ellipse(x + side * gap, y, r, r * 1.2, '#1b1720');
    p.circle(x + side * gap + r * 0.3, y - r * 0.42, r * 0.36, '#ffffff');
    p.ellipse(x + side * gap * 1.75, y + r * 2, r * 1.25, r * 0.8, '#ff8f8f', 'opacity=".45"');
  }
}

export function bear(p: Painter) {
  meadow(p);
  // The head and shoulders follow y, while the lower edge of the body stays at 1010. A change of
  // p.y therefore stretches the body instead of lifting it off the bottom of the picture.
  const [x, y] = [p.x, p.y + 70];
  const [fur, shade, snout] = ['#a8683a', '#8a5230', '#f3d3a6'];
  p.path(
    `M${x - 250} 1010C${x - 270} ${y + 260} ${x - 160} ${y + 130} ${x} ${y + 130}S${x + 270} ${y + 260} ${x + 250} 1010Z`,
    p.linear([0, fur], [1, shade]),
  );
  p.path(`M${x - 128} 1010V${y + 300}Q${x} ${y + 244} ${x + 128} ${y + 300}V1010Z`, '#ffffff');
  p.stroke(`${x - 118} ${y + 304}L${x - 96} ${y + 168}M${x + 118} ${y + 304}L${x + 96} ${y + 168}`, '#ffffff', 20);
  // The centres of the ears lie just inside the outline of the head, so the head has to come after
  // them to hide their inner halves.
  for (const side of [-1, 1]) {
    p.circle(x + side * 148, y - 132, 66, shade);
    p.circle(x + side * 148, y - 128, 36, snout);
  }
  p.ellipse(x, y, 214, 190, p.linear([0, '#b9764a'], [1, fur]));
  p.ellipse(x, y + 68, 96, 74, snout);
  p.ellipse(x, y + 32, 30, 21, '#2b1a16');
  p.stroke(
    `${x} ${y + 52}V${y + 74}M${x - 40} ${y + 78}Q${x - 20} ${y + 104} ${x} ${y + 76}Q${x + 20} ${y + 104} ${x + 40} ${y + 78}`,
    '#2b1a16',
    8,
    'stroke-linecap="round"',
  );
  eyes(p, x, y - 26, 84, 19);
  // A baker's hat, and the one big bun.
  p.path(
    `M${x - 92} ${y - 160}C${x - 190} ${y - 214} ${x - 128} ${y - 318} ${x - 50} ${y - 286}C${x - 20} ${y - 350} ${x + 70} ${y - 340} ${x + 74} ${y - 280}C${x + 160} ${y - 290} ${x + 176} ${y - 196} ${x + 92} ${y - 160}Z`,
    p.linear([0, '#ffffff'], [1, '#e9e2da']),
  );
  // The band reaches from y - 184 to y - 140 and so covers the flat lower edge of the hat at y -
  // 160.
  p.rect(x - 96, y - 184, 192, 44, '#ffffff', 'rx="14"');
  const bun = y + 330;
  p.path(
    `M${x - 130} ${bun + 60}C${x - 150} ${bun - 50} ${x - 70} ${bun - 88} ${x} ${bun - 88}S${x + 150} ${bun - 50} ${x + 130} ${bun + 60}Z`,
    p.linear([0, '#f7b65a'], [1, '#c9742c']),
  );
  p.stroke(
    `${x - 66} ${bun - 40}l26 34M${x - 4} ${bun - 56}l20 40M${x + 56} ${bun - 44}l14 36`,
    '#fff0cf',
    11,
    'stroke-linecap="round"',
  );
  // The paws come after the bun and sit on its two lower corners, which makes the bear seem to
  // hold it.
  for (const side of [-1, 1]) p.ellipse(x + side * 132, bun + 22, 52, 42, fur);
}

export function duck(p: Painter) {
  sky(p, 620, 0.6, 0.99);
  sun(p, p.x - 270, 210, 62);
  cloud(p, p.x + 330, 240, 400, '#ffffff', 0.8);
  cloud(p, p.x - 620, 330, 420, '#ffffff', 0.7);
  p.ground(p.land(1, 640, 40, 300, 2), '#7cc06a');
  p.rect(0, 690, p.width, 320, p.linear([0, 0.62], [1, 0.26]));
  for (let reed = 0; reed < 9; reed++) {
    // Even reeds go left and odd ones right, from 360 to 632 away from the middle, which leaves
    // the space around the duck free.
    const at = p.x + (reed % 2 ? 1 : -1) * (360 + reed * 34);
    p.stroke(
      `${at} 800Q${at + 10} 620 ${at + p.random(-24, 30)} ${p.random(430, 540).toFixed(0)}`,
      '#4c8f4a',
      9,
      'stroke-linecap="round"',
    );
  }
  const [x, y] = [p.x - 10, p.y + 250];
  const [down, shade] = ['#ffd83d', '#f2a51f'];
  p.ellipse(x + 10, y + 160, 330, 30, 0.2, 'opacity=".35"');
  p.path(
    `M${x - 250} ${y - 6}C${x - 300} ${y - 60} ${x - 310} ${y - 96} ${x - 286} ${y - 108}C${x - 220} ${y - 60} ${x - 130} ${y - 40} ${x - 40} ${y - 70}L${x + 190} ${y - 70}C${x + 290} ${y + 10} ${x + 250} ${y + 160} ${x + 60} ${y + 164}H${x - 90}C${x - 200} ${y + 160} ${x - 244} ${y + 90} ${x - 250} ${y - 6}Z`,
    p.linear([0, down], [1, shade]),
  );
  p.path(
    `M${x - 150} ${y + 6}C${x - 60} ${y - 34} ${x + 60} ${y - 20} ${x + 70} ${y + 40}C${x + 30} ${y + 112} ${x - 110} ${y + 104} ${x - 150} ${y + 6}Z`,
    shade,
    'opacity=".6"',
  );
  // The face, the beak and the hat all count from this centre, so the whole head moves when these
  // two numbers change.
  const [hx, hy] = [x + 96, y - 170];
  p.circle(hx, hy, 146, p.linear([0, '#ffe566'], [1, down]));
  p.path(
    `M${hx + 86} ${hy + 6}C${hx + 150} ${hy - 12} ${hx + 220} ${hy + 2} ${hx + 236} ${hy + 28}C${hx + 200} ${hy + 62} ${hx + 130} ${hy + 70} ${hx + 86} ${hy + 52}Z`,
    p.linear([0, '#ff9a3d'], [1, '#e8641b']),
  );
  p.stroke(
    `${hx + 96} ${hy + 30}Q${hx + 170} ${hy + 38} ${hx + 226} ${hy + 28}`,
    '#b5440f',
    6,
    'stroke-linecap="round"',
  );
  p.ellipse(hx + 44, hy - 22, 19, 24, '#1b1720');
  p.circle(hx + 51, hy - 32, 7, '#ffffff');
  p.ellipse(hx + 20, hy + 40, 28, 18, '#ff8f8f', 'opacity=".5"');
  // The captain's hat is one size too big.
  p.path(
    `M${hx - 176} ${hy - 78}Q${hx - 150} ${hy - 226} ${hx} ${hy - 250}Q${hx + 150} ${hy - 226} ${hx + 168} ${hy - 78}Q${hx} ${hy - 130} ${hx - 176} ${hy - 78}Z`,
    p.linear([0, 0.3], [1, 0.06]),
  );
  p.stroke(`${hx - 168} ${hy - 84}Q${hx} ${hy - 134} ${hx + 162} ${hy - 84}`, '#ffe9a0', 14, 'stroke-linecap="round"');
  p.circle(hx, hy - 176, 32, '#ffe9a0');
  p.stroke(
    `${hx} ${hy - 194}V${hy - 160}M${hx - 15} ${hy - 170}Q${hx} ${hy - 148} ${hx + 15} ${hy - 170}`,
    0.1,
    6,
    'stroke-linecap="round"',
  );
  // Each t mirrors the control point before it, so the seven arcs of 120 swing up and down in
  // turn, from x - 360 to x + 480.
  p.stroke(
    `${x - 360} ${y + 176}q60 -26 120 0t120 0t120 0t120 0t120 0t120 0`,
    '#ffffff',
    8,
    'opacity=".6" stroke-linecap="round"',
  );
}

export function otter(p: Painter) {
  meadow(p);
  p.rect(0, 820, p.width, 190, p.linear([0, '#4fb3d9'], [1, '#1f6f9e']));
  const one = (x: number, y: number, size: number, fur: string, light: string) => {
    // Scales a length drawn for size 1: s(140) is 114.8 for an otter of size 0.82. The centre x, y
    // is passed in unscaled, so size changes the otter but not its place.
    const s = (value: number) => value * size;
    p.path(
      `M${x - s(130)} ${y + s(430)}C${x - s(170)} ${y + s(210)} ${x - s(120)} ${y + s(90)} ${x} ${y + s(80)}S${x + s(170)} ${y + s(210)} ${x + s(130)} ${y + s(430)}Z`,
      fur,
    );
    p.ellipse(x, y + s(280), s(76), s(140), light);
    for (const side of [-1, 1]) p.circle(x + side * s(112), y - s(70), s(30), fur);
    p.ellipse(x, y, s(140), s(122), fur);
    p.ellipse(x, y + s(46), s(92), s(64), light);
    p.ellipse(x, y + s(16), s(24), s(17), '#2b1a16');
    p.stroke(
      `${x - s(24)} ${y + s(56)}Q${x} ${y + s(78)} ${x + s(24)} ${y + s(56)}`,
      '#2b1a16',
      s(7),
      'stroke-linecap="round"',
    );
    p.stroke(
      `${x - s(60)} ${y + s(36)}h${-s(70)}M${x - s(60)} ${y + s(50)}l${-s(66)} ${s(16)}M${x + s(60)} ${y + s(36)}h${s(70)}M${x + s(60)} ${y + s(50)}l${s(66)} ${s(16)}`,
      '#ffffff',
      s(3.5),
      'opacity=".7"',
    );
    eyes(p, x, y - s(24), s(58), s(13));
  };
  one(p.x - 236, p.y + 210, 0.82, '#8b5e3c', '#e8c9a0');
  one(p.x + 240, p.y + 230, 0.74, '#9a6b45', '#f0d5ae');
  // The largest otter comes last, so it lies in front wherever it meets its neighbours.
  one(p.x, p.y + 70, 1.18, '#70472c', '#e3bf94');
  // They carry a sofa, or it carries them.
  const y = 800;
  p.rect(p.x - 380, y - 70, 760, 130, '#d9503f', 'rx="40"');
  p.rect(p.x - 420, y - 110, 100, 180, '#c2402f', 'rx="44"');
  p.rect(p.x + 320, y - 110, 100, 180, '#c2402f', 'rx="44"');
  p.stroke(
    `${p.x - 460} ${y + 92}q50 -24 100 0t100 0t100 0t100 0t100 0t100 0t100 0t100 0t100 0`,
    '#ffffff',
    8,
    'opacity=".6" stroke-linecap="round"',
  );
}

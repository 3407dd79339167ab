/*
 * Paints eight scenes of water, from open sea to a swimming pool seen from above, each a separate
 * function that draws on the Painter it receives. Where there is a horizon, the work runs from sky
 * and lights through clouds to water or land, with the subject set in at the depth where later
 * shapes may hide its lower edge. Ground and hill functions serve twice, once to paint a surface
 * and once to seat things on it, so both uses must share the same function. Subjects are built
 * from offsets around a local anchor, so moving the anchor moves the whole object.
 */
import { blob, HEIGHT, line, type Painter, type Point } from '../painter';
import { beams, birds, cloud, firs, glitter, person, sky, stars, sun, water } from './things';

export function sea(p: Painter) {
  const horizon = 590;
  sky(p, horizon, 0.16, 0.9);
  // With radius 108 and a centre 66 above the horizon, the lowest 42 of the disc dip below it. The
  // water painted later covers that part, so the sun appears to be setting.
  sun(p, p.x, horizon - 66, 108);
  cloud(p, p.x - 360, 250, 560, 1, 0.16);
  cloud(p, p.x + 420, 380, 460, 1, 0.2);
  p.rect(0, horizon - 3, p.width, 5, 1, 'opacity=".5"');
  water(p, horizon);
  glitter(p, p.x, horizon + 4, 960, 420, 1);
  // A small boat with somebody standing in it.
  const y = 740;
  const x = p.x - 40;
  // The figure goes in before the hull, because its feet at y + 4 lie below the hull's upper edge
  // and are covered by it.
  person(p, x - 10, y + 4, 120, 0.02);
  p.stroke(`${x + 8} ${y - 62}L${x + 118} ${y - 122}`, 0.02, 4);
  p.path(
    `M${x - 130} ${y - 18}Q${x - 110} ${y + 34} ${x - 60} ${y + 36}H${x + 74}Q${x + 126} ${y + 30} ${x + 146} ${y - 26}Q${x} ${y + 12} ${x - 130} ${y - 18}Z`,
    0.02,
  );
  p.ellipse(x, y + 44, 170, 12, 0, 'opacity=".45"');
  birds(p, p.x + 190, 330, 130, 6, 0.1);
}

export function ship(p: Painter) {
  const horizon = 640;
  sky(p, horizon, 0.02, 0.56);
  stars(p, 80, 420);
  sun(p, p.x + 210, 200, 54);
  cloud(p, p.x - 260, 380, 620, 0.5, 0.35);
  cloud(p, p.x + 460, 460, 560, 0.5, 0.3);
  water(p, horizon, 0.42, 0.02);
  // The reflection shares its x with the light in the sky; move one and the other has to follow.
  glitter(p, p.x + 210, horizon + 6, 940, 170, 1, 0.5);
  const x = p.x - 20;
  const y = horizon + 46;
  p.glow(x, y - 90, 420, 0.96, 0.42);
  // Offsets are counted up from y, and each deck flares by 8 at its foot. The upper deck reaches
  // down to y - 136 while the lower starts at y - 140, and the hull covers the lower one's foot in
  // turn, so no gaps open between them.
  const deck = (left: number, right: number, top: number, height: number) =>
    p.path(
      line(
        [x + left, y - top],
        [x + right, y - top],
        [x + right + 8, y - top + height],
        [x + left - 8, y - top + height],
      ),
      0.07,
    );
  deck(-150, 150, 196, 60);
  deck(-200, 190, 140, 70);
  p.path(
    `M${x - 300} ${y - 78}H${x + 318}L${x + 270} ${y + 10}Q${x + 262} ${y + 24} ${x + 240} ${y + 24}H${x - 250}Q${x - 278} ${y + 20} ${x - 284} ${y}Z`,
    p.linear([0, 0.1], [1, 0.01]),
  );
  p.path(line([x + 40, y - 196], [x + 52, y - 268], [x + 116, y - 268], [x + 126, y - 196]), 0.05);
  p.path(
    line([x + 48, y - 246], [x + 51, y - 232 - 10], [x + 118, y - 242], [x + 121, y - 224], [x + 46, y - 224]),
    0.9,
  );
  p.rect(x - 112, y - 270, 6, 78, 0.05);
  // Each row gives its height above y, first window, count and spacing. The top row runs from -136
  // to 129, inside a deck of -150 to 150, so a change of count or spacing must be checked against
  // the deck.
  for (const [top, left, count, gap] of [
    [176, -136, 12, 23],
    [120, -186, 16, 23],
    [58, -262, 24, 22],
  ]) {
    let lit = '';
    let dim = '';
    for (let index = 0; index < count; index++) {
      const window = `M${x + left + index * gap} ${y - top}h12v${top > 100 ? 15 : 9}h-12Z`;
      // Lit and dark windows collect in two strings, so a row needs just two paths.
      if (p.random() < 0.82) lit += window;
      else dim += window;
    }
    p.path(lit, '#ffdf9e');
    // A row may have no dark window: with 12 at a chance of 0.82 each, that happens about 9 times
    // in 100. The bare move then keeps the path from being empty.
    p.path(dim || 'M0 0', 0.3);
  }
  // Warm light from the windows starts at y + 28, just under the hull's lowest edge at y + 24.
  glitter(p, x, y + 28, 930, 480, '#ffd48a', 0.55);
  p.mist(horizon, 120, 0.7, 0.3);
}

/** A merchantman under full sail. */
export function sails(p: Painter) {
  const horizon = 660;
  sky(p, horizon, 0.2, 0.94);
  sun(p, p.x + 120, horizon - 110, 120);
  cloud(p, p.x - 380, 300, 620, 1, 0.22);
  cloud(p, p.x + 480, 230, 560, 1, 0.2);
  water(p, horizon);
  glitter(p, p.x + 120, horizon + 6, 960, 360, 1, 0.8);
  const [x, y] = [p.x - 10, horizon + 50];
  // Each mast gives its offset from x, its height, and the measure from which its sail widths are
  // taken.
  for (const [mast, height, wide] of [
    [-150, 380, 104],
    [-6, 450, 128],
    [140, 350, 98],
  ]) {
    // The mast ends at y - 30, below the deck line, and the hull painted later hides that end.
    p.rect(x + mast - 4, y - height - 60, 8, height + 30, 0.03);
    let top = y - height - 36;
    // Each sail takes a share of the mast's height and of its full width, growing downwards. On
    // the 450 mast they are 90, 135 and 153 tall with gaps of 9, so they run from y - 486 to y -
    // 90 and stop short of the deck.
    for (const [rows, share] of [
      [0.2, 0.62],
      [0.3, 0.84],
      [0.34, 1],
    ]) {
      const [half, tall] = [wide * share * 0.62, height * rows];
      // The right edge swells outwards and the left edge curves the same way, so the sail looks
      // filled from the left. The foot arches up in the middle.
      p.path(
        `M${x + mast - half} ${top}H${x + mast + half}C${x + mast + half + 34} ${top + tall * 0.4} ${x + mast + half + 30} ${top + tall * 0.8} ${x + mast + half + 6} ${top + tall}Q${x + mast} ${top + tall - 22} ${x + mast - half} ${top + tall}Q${x + mast - half + 24} ${top + tall * 0.5} ${x + mast - half} ${top}Z`,
        p.slanted([1, 0.3], [0, 0.5], [0.7, 0.92], [1, 0.7]),
      );
      top += tall + 9;
    }
  }
  p.stroke(`${x + 226} ${y - 62}L${x + 350} ${y - 118}`, 0.03, 8);
  p.path(`M${x + 154} ${y - 330}L${x + 340} ${y - 116}L${x + 176} ${y - 130}Z`, 0.84);
  p.path(
    `M${x - 300} ${y - 108}L${x - 262} ${y - 100}L${x - 250} ${y - 62}H${x + 216}Q${x + 250} ${y - 66} ${x + 272} ${y - 76}Q${x + 240} ${y + 10} ${x + 190} ${y + 22}H${x - 224}Q${x - 276} ${y - 10} ${x - 300} ${y - 108}Z`,
    p.linear([0, 0.12], [1, 0]),
  );
  p.stroke(`${x - 276} ${y - 42}H${x + 240}`, 0.8, 6, 'opacity=".7"');
  birds(p, p.x - 200, 260, 130, 6, 0.12);
}

export function lighthouse(p: Painter) {
  const horizon = 690;
  sky(p, horizon, 0.04, 0.66);
  stars(p, 60, 360);
  cloud(p, p.x - 430, 420, 600, 0.92, 0.22);
  cloud(p, p.x + 400, 520, 640, 0.92, 0.26);
  water(p, horizon, 0.5, 0.02);
  const lamp: Point = [p.x, p.y - 110];
  // The angles 172 and 4 send one beam almost level to each side, each 13 degrees wide. They go in
  // before the tower, so the lamp room covers the point where they meet.
  beams(p, lamp, [172, 4], 6.5, 1500, 1, 0.78);
  p.glow(lamp[0], lamp[1], 420, 1, 0.75);
  const foot = 770;
  const [x, top] = lamp;
  p.path(
    line([x - 31, top + 34], [x + 31, top + 34], [x + 60, foot], [x - 60, foot]),
    p.slanted([1, 0], [0, 0.95], [0.45, 0.8], [1, 0.16]),
  );
  for (const [from, to] of [
    [0.2, 0.36],
    [0.55, 0.72],
  ]) {
    // Repeats the tower's taper, from 31 at the top to 60 at the foot, so the bands meet its
    // edges: a share of 0.2 gives a half-width of 36.8. Change the tower's corners and these
    // numbers must change too.
    const at = (share: number): Point => [31 + 29 * share, top + 34 + (foot - top - 34) * share];
    const [a, b] = [at(from), at(to)];
    p.path(
      line([x - a[0], a[1]], [x + a[0], a[1]], [x + b[0], b[1]], [x - b[0], b[1]]),
      p.slanted([1, 0], [0, 0.5], [1, 0.06]),
    );
  }
  p.rect(x - 46, top + 24, 92, 13, 0.04);
  p.rect(x - 25, top - 26, 50, 52, '#fff4cf');
  p.path(line([x - 36, top - 24], [x, top - 66], [x + 36, top - 24]), 0.04);
  // Three bars, each 4 wide, fall on the left edge, the middle and the right edge of the 50-wide
  // lamp room.
  for (const bar of [-25, -2, 21]) p.rect(x + bar, top - 26, 4, 52, 0.04);
  const rock = p.land(3, 0, 1, 90, 4);
  // Larger y is lower, so the land falls away on both sides with the square of the distance: 300
  // out adds 144. The drop stops growing at 330, about 454 out, and the rock term roughens the
  // line.
  const shore = (at: number) => 764 + Math.min(330, Math.abs(at - p.x) * 0.0016 * Math.abs(at - p.x)) + rock(at) * 34;
  p.ground(shore, p.linear([0, 0.12], [0.12, 0.02], [1, 0]));
  // The walls take their height from the shore under x + 130, while the right foot uses the ground
  // further along, where the slope has dropped.
  p.path(
    line(
      [x + 96, shore(x + 130) + 6],
      [x + 96, shore(x + 130) - 52],
      [x + 140, shore(x + 130) - 84],
      [x + 184, shore(x + 130) - 50],
      [x + 184, shore(x + 150) + 20],
    ),
    0.02,
  );
  p.rect(x + 122, shore(x + 130) - 42, 18, 20, '#ffd98f');
  let foam = '';
  for (let index = 0; index < 26; index++)
    foam += `M${(p.x + p.random(-1, 1) * 560).toFixed(0)} ${p.random(860, 985).toFixed(0)}q30 -16 ${p.random(50, 110).toFixed(0)} 0`;
  p.stroke(foam, 0.95, 4, 'opacity=".35" stroke-linecap="round"');
  glitter(p, lamp[0], horizon + 6, 900, 260, 1, 0.4);
}

export function island(p: Painter) {
  const horizon = 640;
  sky(p, horizon, 0.42, 0.98);
  sun(p, p.x - 210, 330, 64);
  cloud(p, p.x + 260, 230, 520, 1, 0.6);
  cloud(p, p.x - 480, 190, 420, 1, 0.4);
  water(p, horizon, 0.74, 0.2);
  const bumps = p.land(3, 0, 1, 80, 4);
  // Builds a function giving the surface y at any x: a dome that peaks at p.x + shift and reaches
  // horizon + 14 at width to either side. The floor at 0 matters, since a negative number raised
  // to 1.2 is NaN. The bumps fade by the same share, so the edges end level.
  const hill = (width: number, height: number, shift: number) => (x: number) => {
    const share = (x - p.x - shift) / width;
    return (
      horizon + 14 - Math.max(0, 1 - share * share) ** 1.2 * height + bumps(x) * 10 * Math.max(0, 1 - share * share)
    );
  };
  // Width and shift must match those given to the hill, so that the outline starts and ends at its
  // foot and closes along a level line.
  const body = (at: (x: number) => number, width: number, shift: number, tone: number) => {
    const points: Point[] = [];
    for (let x = p.x + shift - width; x <= p.x + shift + width; x += 10) points.push([x, at(x)]);
    p.path(line(...points), p.linear([0, tone + 0.12], [1, tone]));
  };
  const back = hill(250, 290, 60);
  body(back, 250, 60, 0.34);
  const front = hill(420, 150, -30);
  body(front, 420, -30, 0.14);
  let houses = '';
  let roofs = '';
  let windows = '';
  for (let index = 0; index < 13; index++) {
    const x = p.x - 300 + index * 44 + p.random(-12, 12);
    // Seating houses 8 to 46 below the front hill's outline puts them on its face instead of its
    // skyline. Their x stays well within that hill's width.
    const y = front(x) + p.random(8, 46);
    houses += `M${x.toFixed(0)} ${y.toFixed(0)}h30v26h-30Z`;
    // The roof overhangs the 30-wide wall by 4 on both sides, with its peak at x + 15, the middle
    // of the wall.
    roofs += `M${(x - 4).toFixed(0)} ${y.toFixed(0)}l19 -17l19 17Z`;
    windows += `M${(x + 6).toFixed(0)} ${(y + 8).toFixed(0)}h7v9h-7ZM${(x + 18).toFixed(0)} ${(y + 8).toFixed(0)}h7v9h-7Z`;
  }
  p.path(houses, 0.97);
  p.path(roofs, 0.52);
  p.path(windows, 0.1);
  glitter(p, p.x - 210, horizon + 20, 950, 300, 1, 0.7);
  // This pale strip lies over the seam where the foot of the island, at horizon + 14, meets the
  // water.
  p.ellipse(p.x - 20, horizon + 22, 440, 12, 1, 'opacity=".45"');
  const [bx, by] = [p.x + 190, 800];
  p.path(`M${bx - 74} ${by}H${bx + 78}L${bx + 54} ${by + 26}H${bx - 50}Z`, 0.05);
  p.path(`M${bx + 2} ${by - 8}V${by - 142}L${bx + 72} ${by - 8}Z`, 0.98);
  p.path(`M${bx - 6} ${by - 8}V${by - 118}L${bx - 54} ${by - 8}Z`, 0.86);
  birds(p, p.x + 60, 300, 150, 7, 0.15);
}

export function underwater(p: Painter) {
  p.fill([0, 0.92], [0.22, 0.6], [0.6, 0.24], [1, 0.02]);
  p.glow(p.x, -60, 900, 1, 0.8);
  beams(p, [p.x + 20, -160], [62, 74, 83, 92, 104, 117], 2.6, 1150, 1, 0.42);
  // The near bed is worked out here but painted after the whale and the fish, so it lies in front
  // of them; the weed later takes its roots from the same curve.
  const bed = p.land(2, 900, 40, 340);
  p.ground(p.land(1, 820, 60, 420), p.linear([0, 0.2], [1, 0.05]));
  // A whale passes, lit from above.
  const [x, y] = [p.x, p.y + 90];
  const body = `M${x - 330} ${y + 8}C${x - 300} ${y - 74} ${x - 120} ${y - 104} ${x + 40} ${y - 74}C${x + 170} ${y - 50} ${x + 250} ${y - 20} ${x + 316} ${y - 44}C${x + 350} ${y - 92} ${x + 392} ${y - 106} ${x + 430} ${y - 100}C${x + 420} ${y - 58} ${x + 396} ${y - 34} ${x + 366} ${y - 20}C${x + 400} ${y + 6} ${x + 412} ${y + 34} ${x + 404} ${y + 62}C${x + 366} ${y + 52} ${x + 336} ${y + 28} ${x + 312} ${y + 4}C${x + 200} ${y + 40} ${x + 60} ${y + 84} ${x - 90} ${y + 84}C${x - 240} ${y + 86} ${x - 330} ${y + 60} ${x - 330} ${y + 8}Z`;
  p.path(body, p.linear([0, 0.56], [0.4, 0.2], [1, 0.04]));
  p.path(
    `M${x - 326} ${y + 22}C${x - 240} ${y + 40} ${x - 150} ${y + 42} ${x - 60} ${y + 34}C${x - 90} ${y + 84} ${x - 300} ${y + 98} ${x - 326} ${y + 22}Z`,
    0.6,
    'opacity=".5"',
  );
  p.path(
    `M${x - 120} ${y + 46}C${x - 110} ${y + 110} ${x - 60} ${y + 168} ${x + 2} ${y + 184}C${x - 6} ${y + 130} ${x - 20} ${y + 84} ${x - 50} ${y + 44}Z`,
    0.08,
  );
  p.circle(x - 246, y + 10, 6, 0.02);
  let school = '';
  for (let index = 0; index < 42; index++) {
    const angle = p.random(0, 6.3);
    // The square root spreads the fish evenly over a disc instead of crowding its centre.
    // Stretching by 1.5 and 0.5 then flattens the disc to 285 by 95 from centre to edge.
    const reach = Math.sqrt(p.random()) * 190;
    const [fx, fy, size] = [
      p.x - 150 + Math.cos(angle) * reach * 1.5,
      p.y - 120 + Math.sin(angle) * reach * 0.5,
      p.random(9, 17),
    ];
    // The path runs along the back, out round the tail and home along the belly. The body is twice
    // the size and the tail adds 0.7, so a size of 9 gives a fish about 24 long.
    school += `M${fx.toFixed(0)} ${fy.toFixed(0)}q${size.toFixed(0)} ${(-size * 0.5).toFixed(0)} ${(size * 2).toFixed(0)} 0l${(size * 0.7).toFixed(0)} ${(-size * 0.4).toFixed(0)}v${(size * 0.8).toFixed(0)}l${(-size * 0.7).toFixed(0)} ${(-size * 0.4).toFixed(0)}q${(-size).toFixed(0)} ${(size * 0.5).toFixed(0)} ${(-size * 2).toFixed(0)} 0Z`;
  }
  p.path(school, 0.94, 'opacity=".75"');
  p.ground(bed, p.linear([0, 0.08], [1, 0]));
  let weed = '';
  p.along(58, (at, random) => {
    // Roots start 12 below the bed's line so that none float where it slopes. The sign of sway
    // decides which way a strand bends, and its tip ends at 0.6 of that.
    const [base, height, sway] = [bed(at) + 12, random(90, 300), random(-50, 50)];
    weed += `M${(at - 9).toFixed(0)} ${base.toFixed(0)}C${(at + sway).toFixed(0)} ${(base - height * 0.4).toFixed(0)} ${(at - sway).toFixed(0)} ${(base - height * 0.7).toFixed(0)} ${(at + sway * 0.6).toFixed(0)} ${(base - height).toFixed(0)}C${(at - sway + 20).toFixed(0)} ${(base - height * 0.66).toFixed(0)} ${(at + sway + 22).toFixed(0)} ${(base - height * 0.4).toFixed(0)} ${(at + 12).toFixed(0)} ${base.toFixed(0)}Z`;
  });
  p.path(weed, 0.03);
  const bubbles = Array.from(
    { length: 40 },
    () => `M${(p.x + p.random(-1, 1) * 620).toFixed(0)} ${p.random(120, 880).toFixed(0)}h0`,
  );
  p.stroke(bubbles.join(''), 1, 7, 'stroke-linecap="round" opacity=".4"');
}

export function storm(p: Painter) {
  const horizon = 800;
  sky(p, horizon, 0.1, 0.8);
  p.glow(p.x + 40, horizon - 70, 520, 1, 0.7);
  // Stacks rows of cloud from the tallest to the lowest, so each new row covers the foot of the
  // one behind. With 3 rows the peaks are about 378, 252 and 126 above y before the random shift,
  // and the rows narrow as they come forward.
  const heap = (x: number, y: number, width: number, tone: number, rows: number) => {
    for (let row = 0; row < rows; row++) {
      const share = row / rows;
      const points: Point[] = [];
      const reach = width * (1 - share * 0.42);
      for (let index = 0; index <= 9; index++) {
        const along = index / 9 - 0.5;
        points.push([
          x + along * reach + p.random(-20, 20),
          y - 420 * (1 - share) * (1 - (along * 2) ** 2) * 0.9 + p.random(-30, 30),
        ]);
      }
      p.path(
        blob(1.35, ...points, [x + reach * 0.5, y + 40], [x - reach * 0.5, y + 40]),
        p.linear([0, tone + 0.42 - share * 0.18], [0.55, tone + 0.1], [1, tone]),
      );
    }
  };
  heap(p.x - 420, 420, 900, 0.16, 2);
  heap(p.x + 470, 380, 860, 0.13, 2);
  heap(p.x, 470, 980, 0.06, 3);
  // A dark veil fades out between y 440 and 640 and softens the undersides of the clouds. The
  // lightning is painted after it and starts at 470, so it seems to come out of the veil.
  p.rect(0, 440, p.width, 200, p.linear([0, 0.06, 0.95], [1, 0.2, 0]));
  const bolt = (x: number, y: number, to: number, width: number, color: string) => {
    const points: Point[] = [[x, y]];
    // Each step falls by at least 26, so the loop ends; the last point may pass the target by less
    // than one step. From 470 to 790 the main bolt takes 6 to 13 steps.
    while (points[points.length - 1][1] < to) {
      const [px, py] = points[points.length - 1];
      points.push([px + p.random(-44, 44), py + p.random(26, 62)]);
    }
    p.stroke(line(...points), color, width, 'stroke-linejoin="round" stroke-linecap="round"');
    return points;
  };
  p.glow(p.x + 40, 620, 330, 1, 0.85);
  const main = bolt(p.x + 40, 470, horizon - 10, 9, '#ffffff');
  // The branch leaves from the middle point of the main bolt, which is why bolt returns its
  // points. That list holds the starting point at least, so there is a point to take.
  const fork = main[Math.floor(main.length / 2)];
  bolt(fork[0], fork[1], fork[1] + 120, 4, '#ffffff');
  let rain = '';
  p.along(34, (x, random) => {
    const y = random(470, 760);
    rain += `M${x.toFixed(0)} ${y.toFixed(0)}l-16 ${random(50, 100).toFixed(0)}`;
  });
  p.stroke(rain, 1, 2.5, 'opacity=".3"');
  const land = p.land(6, 850, 26, 360);
  firs(p, land, 90, 110, 0.02, 100);
  const [x, y] = [p.x - 90, land(p.x - 90) + 8];
  p.path(line([x - 44, y], [x - 44, y - 44], [x, y - 78], [x + 44, y - 44], [x + 44, y]), 0.01);
  p.rect(x - 10, y - 36, 18, 18, '#ffdc8c');
  // Painting the ground last buries the feet of the trees and the house, which were set 8 below
  // its line.
  p.ground(land, 0.01);
}

export function lanes(p: Painter) {
  p.fill([0, 0.78], [0.5, 0.5], [1, 0.12]);
  const vanish: Point = [p.x, -420];
  // Lanes run towards a point 420 above the canvas, so they narrow gently: one lane is 69.3 wide
  // at y 0 and 234.3 at y 1000.
  const at = (index: number, y: number) => vanish[0] + index * (y - vanish[1]) * 0.165;
  let ripples = '';
  for (let index = 0; index < 110; index++) {
    const [x, y] = [p.random(0, p.width), p.random(0, HEIGHT)];
    // Ripples grow from 20 at the top to 90 at y 1000, in keeping with the widening lanes.
    const size = 20 + y * 0.07;
    ripples += `M${x.toFixed(0)} ${y.toFixed(0)}q${(size * 0.5).toFixed(0)} ${(-size * 0.36).toFixed(0)} ${size.toFixed(0)} 0t${size.toFixed(0)} 0`;
  }
  p.stroke(ripples, 1, 4, 'opacity=".26" stroke-linecap="round"');
  for (let index = -9; index <= 9; index++) {
    // Ropes lie on half indexes, which leaves whole indexes as lane centres for the swimmers.
    const [top, bottom] = [at(index + 0.5, 0), at(index + 0.5, HEIGHT)];
    p.stroke(
      `${top.toFixed(0)} 0L${bottom.toFixed(0)} 1000`,
      index % 2 ? 0.98 : 0.9,
      11,
      'stroke-dasharray="30 16" opacity=".9"',
    );
  }
  // All offsets are multiplied by size and measured from a point near the neck. The fading wake is
  // painted first, then back, arms and head, and the splash goes over the leading hand.
  const swimmer = (lane: number, y: number, size: number) => {
    const x = at(lane, y);
    p.path(
      blob(
        1,
        [x - 26 * size, y + 60 * size],
        [x, y + 30 * size],
        [x + 26 * size, y + 60 * size],
        [x + 58 * size, y + 330 * size],
        [x, y + 250 * size],
        [x - 58 * size, y + 330 * size],
      ),
      p.linear([0, 1, 0.75], [1, 1, 0]),
    );
    p.path(
      blob(
        1,
        [x - 34 * size, y + 16 * size],
        [x + 34 * size, y + 16 * size],
        [x + 18 * size, y + 130 * size],
        [x - 18 * size, y + 130 * size],
      ),
      '#8a4b32',
    );
    p.stroke(
      `${x + 26 * size} ${y + 18 * size}Q${x + 74 * size} ${y - 20 * size} ${x + 40 * size} ${y - 78 * size}M${x - 28 * size} ${y + 28 * size}Q${x - 70 * size} ${y + 70 * size} ${x - 44 * size} ${y + 120 * size}`,
      '#8a4b32',
      17 * size,
      'stroke-linecap="round"',
    );
    p.circle(x, y - 8 * size, 24 * size, 0.02);
    p.ellipse(x + 40 * size, y - 84 * size, 30 * size, 12 * size, '#ffffff', 'opacity=".8"');
  };
  swimmer(0, p.y - 20, 1.35);
  swimmer(-1, p.y + 130, 1.3);
  swimmer(1, p.y + 200, 1.4);
  swimmer(2, p.y + 60, 1.25);
  swimmer(-2, p.y + 260, 1.4);
  // The closing wash lightens the far end, leaves the water clear at 0.4 and darkens the near end;
  // it must stay last to tint the swimmers too.
  p.rect(0, 0, p.width, HEIGHT, p.linear([0, 1, 0.3], [0.4, 0, 0], [1, 0, 0.65]));
}

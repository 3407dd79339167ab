/*
 * Paints the landscapes, from mountains and snow to a railway and balloons, working from the sky
 * forward. Ground comes from p.land as a function from x to a height, so the same function that
 * shapes a hill also tells where a cabin, a walker or a furrow meets it. Things that stand on such
 * ground are mostly painted just before it, and the ground then covers their feet; swapping those
 * calls would leave them floating. The ridges helper supplies the distant hills for many of the
 * scenes, and heights grow downwards throughout.
 */
import { mix } from '../color';
import { HEIGHT, line, type Painter, type Point } from '../painter';
import { birds, cloud, firs, person, sky, stars, sun } from './things';

/**
 * Paints one hill line for each tone, evenly spread between from and to: 740 to 860 with three
 * tones gives 740, 800 and 860. Later lines are lower in relief and have shorter waves.
 */
const ridges = (p: Painter, from: number, to: number, tones: number[], height: number) =>
  tones.forEach((tone, index) => {
    // The Math.max keeps a single tone from dividing zero by zero; its line then lies at from.
    const y = from + ((to - from) * index) / Math.max(1, tones.length - 1);
    const land = p.land(index, y, height * (1 - index * 0.13), 520 - index * 70, 6);
    p.ground(land, p.linear([0, tone], [0.4, tone + 0.06], [1, tone + 0.1]));
    // Mist goes over the foot of each ridge before the next one is painted, which sets the lines
    // apart.
    p.mist(y + 105, 190, 0.82, 0.2);
  });

export function mountains(p: Painter) {
  const horizon = 660;
  sky(p, horizon, 0.3, 0.92);
  sun(p, p.x + 60, p.y - 40, 74);
  cloud(p, p.x - 260, 210, 340, 1, 0.16);
  cloud(p, p.x + 380, 300, 420, 1, 0.13);
  // The peak that carries the picture, with a lit and a shaded side.
  const top: Point = [p.x - 40, p.y - 60];
  // Nine points from just below the peak out to the foot, with sign choosing the side. The power
  // of 0.9 makes the slope fall a little faster near the top, and the random shifts roughen it.
  // The peak itself is left out because both outlines add it themselves.
  const side = (sign: number, reach: number): Point[] =>
    Array.from({ length: 9 }, (_, index): Point => {
      const share = (index + 1) / 9;
      return [
        top[0] + sign * reach * share + p.random(-14, 14),
        top[1] + (horizon + 60 - top[1]) * share ** 0.9 + p.random(-16, 16),
      ];
    });
  const [left, right] = [side(-1, 480), side(1, 430)];
  // The outline goes down the right side, under the mountain at 820 and back up the left. The left
  // points were made from the top down, so they have to be reversed.
  p.path(line(top, ...right, [top[0], 820], ...left.reverse()), p.linear([0, 0.5], [1, 0.72]));
  const ridge = Array.from(
    { length: 7 },
    (_, index): Point => [top[0] + p.random(-34, 26) + index * 9, top[1] + 30 + index * 62],
  );
  // The lighter face lies between the first seven points of the right slope and the uneven ridge,
  // which is reversed to lead back up to the peak.
  p.path(line(top, ...right.slice(0, 7), ...ridge.reverse()), 0.86, 'opacity=".5"');
  p.mist(horizon - 20, 260, 0.9, 0.6);
  ridges(p, 740, 860, [0.42, 0.28, 0.14], 84);
  const near = p.land(9, 930, 50, 300);
  // The firs take their footing from near and come before it, so the ground hides where they
  // begin.
  firs(p, near, 46, 150, 0.03);
  p.ground(near, 0.02);
  birds(p, p.x + 150, p.y + 40, 120, 7, 0.1);
}

export function snow(p: Painter) {
  sky(p, 640, 0.05, 0.62);
  stars(p, 90, 460);
  sun(p, p.x + 170, 210, 46);
  ridges(p, 520, 600, [0.55, 0.44], 150);
  const back = p.land(4, 665, 26, 300);
  firs(p, back, 38, 190, 0.2, 120);
  p.ground(back, p.linear([0, 0.84], [1, 0.6]));
  const hill = p.land(5, 735, 26, 420, 3);
  // The cabin is sunk 16 below the line of the hill. The hill is painted after it and covers that
  // strip, so no gap shows where the ground slopes.
  const base = hill(p.x) + 16;
  // A cabin with somebody at home.
  p.glow(p.x, base - 50, 300, '#ffc46b', 0.55);
  p.path(
    line([p.x - 84, base], [p.x - 84, base - 78], [p.x, base - 146], [p.x + 84, base - 78], [p.x + 84, base]),
    0.04,
  );
  p.path(
    line(
      [p.x - 108, base - 66],
      [p.x, base - 160],
      [p.x + 108, base - 66],
      [p.x + 92, base - 62],
      [p.x, base - 138],
      [p.x - 92, base - 62],
    ),
    0.97,
  );
  p.rect(p.x + 36, base - 176, 20, 60, 0.04);
  for (const x of [-52, 16]) p.rect(p.x + x, base - 62, 36, 38, '#ffd58a');
  p.ground(hill, p.linear([0, 0.96], [0.5, 0.74], [1, 0.42]));
  const near = p.land(6, 900, 34, 360, 3);
  firs(p, near, 150, 330, 0.02, 190);
  p.ground(near, p.linear([0, 0.66], [1, 0.2]));
  // A line of no length with round caps is drawn as a dot as wide as its stroke. The same trick
  // makes the sparks in the forest and the leaves of the tree.
  const flakes = Array.from(
    { length: 130 },
    () => `M${p.random(0, p.width).toFixed(0)} ${p.random(0, HEIGHT).toFixed(0)}h0`,
  );
  // Ninety small flakes and, in the next call, forty larger and fainter ones give the snowfall its
  // depth.
  p.stroke(flakes.slice(40).join(''), 1, 4, 'stroke-linecap="round" opacity=".6"');
  p.stroke(flakes.slice(0, 40).join(''), 1, 9, 'stroke-linecap="round" opacity=".35"');
}

export function forest(p: Painter) {
  p.fill([0, 0.22], [0.45, 0.8], [0.75, 0.55], [1, 0.1]);
  p.glow(p.x, p.y + 60, 620, 1, 0.85);
  const floor = p.land(2, 820, 18, 300, 3);
  // From back to front the trunks stand further apart and get thicker, darker and lower.
  const layers = [
    { step: 46, width: 15, tone: 0.62, foot: 700 },
    { step: 84, width: 28, tone: 0.4, foot: 760 },
    { step: 170, width: 52, tone: 0.17, foot: 850 },
  ];
  for (const [index, { step, width, tone, foot }] of layers.entries()) {
    let trunks = '';
    p.along(step, (x, random) => {
      const at = x + random(-0.4, 0.4) * step;
      // Keeps a clearing around the subject that grows with the layer: about 58 to each side in
      // the first, 85 in the second and 145 in the third.
      if (Math.abs(at - p.x) < step * 0.7 + 26) return;
      const thick = width * random(0.6, 1.2);
      const lean = random(-26, 26);
      // The top is shifted by lean while the foot stays at the trunk's place, and the lowest part
      // flares to twice its width like roots.
      trunks += `M${line([at + lean - thick * 0.4, -10], [at + lean + thick * 0.4, -10], [at + thick / 2, foot - 60], [at + thick, foot + 30], [at - thick, foot + 30], [at - thick / 2, foot - 60])}Z`;
      for (const side of [-1, 1]) {
        const y = random(120, 560);
        trunks += `M${line([at, y], [at + side * thick * 4, y - thick * 2.6], [at, y + thick * 0.6])}Z`;
      }
    });
    p.path(trunks, p.linear([0, tone * 0.5], [0.6, tone], [1, tone * 0.8]));
    p.mist(foot - 40, 260, 0.9, 0.34 - index * 0.1);
  }
  // The floor comes next and covers the feet; the shadow is painted after the floor, or it would
  // vanish under it.
  person(p, p.x, 835, 150, 0.02);
  p.ground(floor, p.linear([0, 0.12], [1, 0]));
  p.path(line([p.x - 16, 832], [p.x + 16, 832], [p.x + 90, HEIGHT], [p.x - 110, HEIGHT]), 0, 'opacity=".5"');
  const sparks = Array.from(
    { length: 46 },
    () => `M${(p.x + p.random(-1, 1) * 520).toFixed(0)} ${p.random(260, 900).toFixed(0)}h0`,
  );
  p.stroke(sparks.join(''), 1, 7, 'stroke-linecap="round" opacity=".9"');
  // Crowns close the picture at its top.
  let crowns = '';
  p.along(90, (x, random) => {
    crowns += `M${(x - 90).toFixed(0)} -5h180l${random(-50, -20).toFixed(0)} ${random(60, 130).toFixed(0)}l-70 ${random(-30, 40).toFixed(0)}Z`;
  });
  p.path(crowns, 0.03, 'opacity=".75"');
}

export function desert(p: Painter) {
  sky(p, 600, 0.34, 0.95);
  sun(p, p.x, p.y, 128);
  cloud(p, p.x - 330, 320, 460, 1, 0.22);
  const dunes: [y: number, height: number, length: number, lit: number, shade: number][] = [
    [590, 40, 520, 0.8, 0.62],
    [680, 70, 640, 0.68, 0.42],
    [800, 90, 760, 0.52, 0.2],
    [930, 70, 700, 0.26, 0.03],
  ];
  for (const [index, [y, height, length, lit, shade]] of dunes.entries()) {
    const crest = p.land(index, y, height, length, 2);
    p.ground(crest, p.linear([0, lit], [0.9, shade]));
    // The side away from the sun begins at the crest and curves down.
    const from = p.x - 60 + index * 90;
    const edge: Point[] = [];
    // Running 40 past the right edge carries the shade out of the picture.
    for (let x = from; x < p.width + 40; x += 40) edge.push([x, crest(x)]);
    // With fewer than three points, as when from lies close to the right edge, there is no shape
    // worth painting.
    if (edge.length > 2) {
      // The lower border drops further below the crest with each step, 26 at the first point and
      // 170 at the tenth. It is reversed so that the path returns to its start.
      const below = edge.map(([x], step): Point => [x - 30, crest(x) + 26 + step * 16]).reverse();
      p.path(line(...edge, ...below), shade, 'opacity=".55"');
    }
    // The walkers belong to the second dune and are painted within its turn, so the two nearer
    // dunes can still cover them. Their sizes repeat as 46, 52 and 58.
    if (index === 1) {
      for (let walker = 0; walker < 6; walker++) {
        const x = p.x - 90 + walker * 34;
        person(p, x, crest(x) + 3, 46 + (walker % 3) * 6, 0.03, 1.25);
      }
    }
  }
}

export function field(p: Painter) {
  sky(p, 560, 0.42, 0.95);
  sun(p, p.x - 150, p.y + 60, 62);
  cloud(p, p.x + 180, 230, 460, 1, 0.5);
  cloud(p, p.x - 420, 170, 380, 1, 0.35);
  cloud(p, p.x + 640, 330, 360, 1, 0.35);
  ridges(p, 550, 600, [0.62, 0.52], 50);
  const hill = p.land(5, 670, 46, 620, 2);
  // The height is read under the house at p.x + 40, not at the subject, and 6 is added so that the
  // hill painted later covers the foot of the walls.
  const base = hill(p.x + 40) + 6;
  const at = p.x + 40;
  p.path(
    line([at - 62, base], [at - 62, base - 66], [at - 10, base - 108], [at + 62, base - 66], [at + 62, base]),
    0.06,
  );
  p.path(
    line(
      [at - 74, base - 58],
      [at - 10, base - 118],
      [at + 76, base - 60],
      [at + 62, base - 52],
      [at - 10, base - 100],
      [at - 62, base - 50],
    ),
    0.02,
  );
  p.rect(at - 20, base - 44, 22, 26, 1);
  p.circle(at + 128, base - 84, 56, 0.12);
  p.circle(at + 160, base - 60, 42, 0.12);
  p.rect(at + 130, base - 50, 9, 56, 0.08);
  p.ground(hill, p.linear([0, 0.56], [0.7, 0.24]));
  // Furrows run towards the house.
  let furrows = '';
  // Thirty-three lines start 14 apart at the house and end 110 apart at 1010; that spreading makes
  // the field seem to lie flat.
  for (let index = -16; index <= 16; index++) {
    furrows += `M${(at + index * 14).toFixed(0)} ${(hill(at + index * 14) + 16).toFixed(0)}Q${(at + index * 34).toFixed(0)} 800 ${(at + index * 110).toFixed(0)} 1010`;
  }
  p.stroke(furrows, 0.86, 5, 'opacity=".28"');
  const near = p.land(8, 940, 22, 260);
  p.ground(near, 0.05);
  let blades = '';
  p.along(15, (x, random) => {
    const y = near(x) + 6;
    // Each blade is rooted 6 below the ground line and has the same tone as the ground, so the two
    // merge into one dark edge.
    blades += `M${(x - 4).toFixed(0)} ${y.toFixed(0)}l${random(-6, 10).toFixed(0)} ${(-random(26, 78)).toFixed(0)}l7 ${random(26, 70).toFixed(0)}Z`;
  });
  p.path(blades, 0.05);
}

/** An old tree with a swing, against the evening. */
export function tree(p: Painter) {
  sky(p, 700, 0.34, 0.97);
  sun(p, p.x + 70, 470, 150);
  cloud(p, p.x - 420, 250, 460, 1, 0.2);
  ridges(p, 640, 720, [0.62, 0.46], 60);
  // A shallow mound with its top at 800 under p.x; 340 to either side it has sunk by 30.
  const hill = (x: number) => 800 + ((x - p.x) / 34) ** 2 * 0.3;
  const [x, y] = [p.x - 40, 806];
  p.path(
    `M${x - 74} ${y + 20}C${x - 34} ${y - 60} ${x - 44} ${y - 190} ${x - 60} ${y - 290}L${x - 170} ${y - 400}L${x - 150} ${y - 414}L${x - 34} ${y - 330}L${x - 10} ${y - 470}H${x + 18}L${x + 20} ${y - 340}L${x + 250} ${y - 372}L${x + 254} ${y - 352}L${x + 44} ${y - 280}C${x + 30} ${y - 180} ${x + 30} ${y - 70} ${x + 70} ${y + 20}Z`,
    0.04,
  );
  const crown: [dx: number, dy: number, r: number][] = [
    [-190, -430, 104],
    [-90, -520, 122],
    [40, -560, 132],
    [170, -500, 118],
    [264, -410, 92],
    [0, -440, 128],
    [110, -410, 96],
    [-260, -380, 66],
  ];
  let leaves = '';
  for (let leaf = 0; leaf < 120; leaf++) {
    // Going round the eight circles gives each of them 15 leaves.
    const [dx, dy, r] = crown[leaf % crown.length];
    // The reach stays close to the full radius, so the dots sit on the rim and break up the round
    // outline of the crown.
    const [angle, reach] = [p.random(0, 6.3), r * p.random(0.92, 1.05)];
    leaves += `M${(x + dx + Math.cos(angle) * reach).toFixed(0)} ${(y + dy + Math.sin(angle) * reach).toFixed(0)}h0`;
  }
  p.stroke(leaves, 0.05, 24, 'stroke-linecap="round"');
  // The first layer is the full dark crown; the next two are smaller, lighter and moved up and to
  // the left, towards the light on the leaves. Each layer goes over all circles before the next
  // begins, otherwise a dark circle would cover its neighbour's highlight.
  for (const [layer, [tone, shrink]] of [
    [0.05, 1],
    [0.14, 0.78],
    [0.26, 0.46],
  ].entries()) {
    for (const [dx, dy, r] of crown) {
      p.circle(x + dx - layer * 12, y + dy - layer * 20, r * shrink, tone, layer > 0 ? 'opacity=".55"' : '');
    }
  }
  // Somebody small on the swing.
  const [sx, sy] = [x + 196, y - 86];
  // Both ropes end at y - 358, on the long right-hand branch. They lean by 24 and 26, so the swing
  // is caught on its way out.
  p.stroke(`${sx - 20} ${sy}L${sx - 44} ${y - 358}M${sx + 22} ${sy + 4}L${sx - 4} ${y - 358}`, 0.05, 4);
  p.path(line([sx - 30, sy], [sx + 34, sy + 6], [sx + 34, sy + 13], [sx - 30, sy + 7]), 0.03);
  p.circle(sx - 2, sy - 78, 17, 0.02);
  p.path(
    line(
      [sx - 16, sy - 58],
      [sx + 12, sy - 58],
      [sx + 18, sy - 2],
      [sx + 66, sy + 6],
      [sx + 84, sy + 42],
      [sx + 74, sy + 46],
      [sx + 54, sy + 18],
      [sx - 18, sy + 4],
    ),
    0.02,
  );
  p.ground(hill, p.linear([0, 0.14], [1, 0]));
  birds(p, p.x + 330, 300, 90, 5, 0.12);
}

/** A dahlia: rings of petals, each smaller and lighter than the one below. */
function bloom(p: Painter, x: number, y: number, r: number, color: string) {
  p.ellipse(x + r * 0.1, y + r * 0.2, r * 1.1, r * 1.1, p.radial([0.5, 0, 0.5], [1, 0, 0]));
  for (const [ring, reach] of [1, 0.78, 0.56, 0.36, 0.18].entries()) {
    let petals = '';
    // The rings have 15, 13, 11, 9 and 7 petals, since a smaller ring has less room.
    const count = 15 - ring * 2;
    for (let petal = 0; petal < count; petal++) {
      // Adding ring / 2 turns the odd rings by half a petal, so their petals don't all start in
      // line with those below.
      const angle = ((petal + ring / 2) / count) * Math.PI * 2;
      // Gives a point by its turn from the petal's middle and its share of the ring's reach. The
      // factor 0.94 flattens the flower slightly, and the tip at 1.06 goes just past the ring.
      const at = (turn: number, share: number): string =>
        `${(x + Math.cos(angle + turn) * r * reach * share).toFixed(0)} ${(y + Math.sin(angle + turn) * r * reach * share * 0.94).toFixed(0)}`;
      petals += `M${at(0, 0.1)}Q${at(-0.3, 0.72)} ${at(0, 1.06)}Q${at(0.3, 0.72)} ${at(0, 0.1)}Z`;
    }
    // Odd rings are mixed with white, by 0.13 and then 0.27; even ones with a dark red, by 0.26,
    // 0.14 and 0.02. The alternation keeps neighbouring rings apart.
    p.path(petals, mix(color, ring % 2 ? '#ffffff' : '#2a0612', ring % 2 ? 0.06 + ring * 0.07 : 0.26 - ring * 0.06));
  }
}

export function garden(p: Painter) {
  p.fill([0, 0.4], [0.5, 0.82], [1, 0.3]);
  p.glow(p.x, p.y + 40, 560, 1, 0.9);
  const leaf = (x: number, y: number, length: number, turn: number, tone: number, vein: number) => {
    const w = length * 0.24;
    // The leaf is drawn upwards from 0 0, then rotated about that base and only then moved to its
    // place, so a turn of 180 makes it hang down.
    p.group(`transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})"`, () => {
      p.path(
        `M0 0C${w} ${-length * 0.3} ${w} ${-length * 0.72} 0 ${-length}C${-w} ${-length * 0.72} ${-w} ${-length * 0.3} 0 0Z`,
        tone,
      );
      p.stroke(`0 0L0 ${(-length * 0.94).toFixed(0)}`, vein, 2.5, 'opacity=".5"');
    });
  };
  for (const [ring, tone] of [
    [0.56, 0.58],
    [0.34, 0.36],
    [0.1, 0.14],
  ].entries()) {
    const y = 560 + ring * 190;
    p.along(120 - ring * 4, (x, random) => {
      for (let index = 0; index < 3; index++) {
        leaf(
          x + random(-40, 40),
          y + random(60, 150),
          random(190, 330) * (1 + ring * 0.12),
          random(-58, 58),
          tone[0] + random(-0.05, 0.06),
          tone[1] + 0.22,
        );
      }
    });
    // The blooms come between the second and third rings of leaves, so they lie on the foliage
    // behind and the nearest leaves may overlap them. All three share the colour picked by the
    // seed: seed 6 gives the third.
    if (ring === 1) {
      const color = ['#d7263d', '#f7a8b8', '#ffb703', '#f8f1e5'][p.seed % 4];
      bloom(p, p.x - 250, 640, 78, color);
      bloom(p, p.x + 270, 590, 92, color);
      bloom(p, p.x + 8, 500, 176, color);
    }
  }
  // Leaves hang in from above, out of focus.
  for (const side of [-1, 1]) {
    for (let index = 0; index < 4; index++) {
      const x = side < 0 ? index * 46 - 20 : p.width - index * 46 + 20;
      // The bases lie 30 above the picture, out of sight, and the sign of side tilts the leaves on
      // both edges inwards.
      leaf(x, -30, 330 - index * 42, 180 + side * (14 + index * 13), 0.12 + index * 0.05, 0.2);
    }
  }
  for (let index = 0; index < 5; index++) {
    const [x, y] = [p.x + p.random(-220, 220), p.y + p.random(-130, 160)];
    p.ellipse(x, y, 13, 9, 0.08);
    p.ellipse(x - 4, y - 11, 11, 6, 1, 'opacity=".8"');
  }
}

export function road(p: Painter) {
  const horizon = 520;
  sky(p, horizon, 0.2, 0.95);
  sun(p, p.x, horizon - 34, 90);
  cloud(p, p.x - 330, 260, 520, 1, 0.2);
  cloud(p, p.x + 360, 180, 420, 1, 0.16);
  ridges(p, horizon - 8, horizon + 26, [0.58, 0.42], 76);
  p.rect(0, horizon + 40, p.width, HEIGHT, p.linear([0, 0.5], [0.35, 0.24], [1, 0.05]));
  // The road comes over a rise before it reaches the viewer.
  const edge = (side: number) =>
    `C${(p.x + side * 16).toFixed(0)} 620 ${(p.x + side * 60).toFixed(0)} 680 ${(p.x + side * 30).toFixed(0)} 700`;
  p.path(
    `M${p.x - 3} ${horizon + 38}${edge(-1)}L${p.x + 30} 700C${p.x + 60} 680 ${p.x + 16} 620 ${p.x + 3} ${horizon + 38}Z`,
    0.3,
  );
  // The near stretch begins at 690, 10 above the end of the far one at 700, so the two overlap
  // without a seam.
  p.path(
    line([p.x - 34, 690], [p.x + 34, 690], [p.x + 470, HEIGHT + 10], [p.x - 430, HEIGHT + 10]),
    p.linear([0, 0.28], [1, 0.02]),
  );
  for (let index = 0; index < 6; index++) {
    // The power squeezes the dashes together at the rise and stretches them towards the viewer,
    // from about 5 long at the first to about 43 at the last.
    const [from, to] = [index / 6, index / 6 + 0.085].map((share) => share ** 1.7);
    const y = (share: number) => 694 + share * 330;
    const wide = (share: number) => 2 + share * 17;
    p.path(
      line(
        [p.x - wide(from), y(from)],
        [p.x + wide(from), y(from)],
        [p.x + wide(to) + 4, y(to)],
        [p.x - wide(to) + 4, y(to)],
      ),
      0.96,
    );
  }
  for (let index = 0; index < 5; index++) {
    // Offset, height and foot of each pole all grow with this one factor. The first pole is 44
    // high and stands 62 to the right; the fifth, at about 13, is some 573 high and 808 away.
    const depth = 1.9 ** index;
    const [x, height] = [p.x + 62 * depth, 44 * depth];
    const foot = horizon + 44 + 20 * depth;
    p.rect(x, foot - height, 3 + depth * 0.9, height, 0.04);
    p.rect(x - height * 0.13, foot - height * 0.93, height * 0.3, 2 + depth * 0.7, 0.04);
  }
  birds(p, p.x - 120, 380, 110, 5, 0.1);
}

export function rails(p: Painter) {
  const horizon = 470;
  p.fill([0, 0.02], [0.47, 0.34], [1, 0]);
  stars(p, 50, 300);
  ridges(p, horizon, horizon + 34, [0.24, 0.12], 110);
  p.rect(0, horizon + 60, p.width, HEIGHT, p.linear([0, 0.14], [1, 0.02]));
  p.glow(p.x, horizon + 40, 640, 1, 0.55);
  p.glow(p.x, horizon + 40, 250, 1, 0.9);
  // The train, almost hidden behind its own lights.
  p.path(`M${p.x - 62} ${horizon + 88}v-118q0 -34 34 -40h56q34 6 34 40v118Z`, 0.04);
  p.rect(p.x - 38, horizon - 44, 76, 36, 0.6, 'rx="8"');
  for (const side of [-1, 1]) {
    p.glow(p.x + side * 38, horizon + 42, 120, 1, 1);
    p.circle(p.x + side * 38, horizon + 42, 14, '#ffffff');
  }
  let sleepers = '';
  for (let index = 0; index < 17; index++) {
    // The power bunches the sleepers near the train and spreads them towards the viewer: the first
    // lies at 562, the last at about 958.
    const depth = (index / 17) ** 2.1;
    const y = horizon + 92 + depth * 450;
    const wide = 66 + depth * 620;
    sleepers += `M${(p.x - wide).toFixed(0)} ${y.toFixed(0)}h${(wide * 2).toFixed(0)}v${(4 + depth * 26).toFixed(0)}h${(-wide * 2).toFixed(0)}Z`;
  }
  p.path(sleepers, p.linear([0, 0.62], [0.5, 0.2], [1, 0.05]));
  // Each rail widens from 5 at the train to 50 at the bottom, mirrored by side.
  for (const side of [-1, 1]) {
    p.path(
      line(
        [p.x + side * 34, horizon + 88],
        [p.x + side * 39, horizon + 88],
        [p.x + side * 430, HEIGHT + 10],
        [p.x + side * 380, HEIGHT + 10],
      ),
      p.linear([0, 1], [0.5, 0.72], [1, 0.3]),
    );
  }
  for (const [x, size] of [
    [-250, 1],
    [330, 1.5],
  ]) {
    // A larger signal also stands lower, which makes it seem nearer.
    const foot = horizon + 80 + size * 40;
    p.rect(p.x + x, foot - 300 * size, 8 * size, 300 * size, 0.01);
    p.rect(p.x + x - 16 * size, foot - 320 * size, 40 * size, 84 * size, 0.01, 'rx="9"');
    p.glow(p.x + x + 4 * size, foot - 298 * size, 90 * size, 0.85, 0.9);
    p.circle(p.x + x + 4 * size, foot - 298 * size, 11 * size, 0.9);
  }
}

export function bridge(p: Painter) {
  sky(p, 600, 0.24, 0.9);
  sun(p, p.x - 70, p.y - 20, 60);
  ridges(p, 500, 640, [0.66, 0.5, 0.36], 190);
  const deck = 560;
  const arches = 190;
  // Piers stand in the valley's haze; the arches between them follow from one path.
  let wall = `M-20 ${deck - 26}H${p.width + 20}V${deck + 10}`;
  const places: number[] = [];
  p.along(arches, (x) => places.push(x));
  // The path has already run along the top of the deck to the right, so the piers are added from
  // right to left on the way back.
  for (const x of places.toReversed()) {
    wall += `H${(x + 20 + arches / 2).toFixed(0)}`;
    // Draws a pier 40 wide around x + 95, then an arch whose crown reaches deck + 36. The arch
    // ends at x - 75, which is the right side of the pier for a place 190 further left, so the
    // pieces join only while arches serves as both step and width.
    wall += `V${HEIGHT}H${(x + arches / 2 - 20).toFixed(0)}V${deck + 120}C${(x + arches / 2 - 20).toFixed(0)} ${deck + 8} ${(x - arches / 2 + 20).toFixed(0)} ${deck + 8} ${(x - arches / 2 + 20).toFixed(0)} ${deck + 120}`;
  }
  p.path(`${wall}V${deck + 10}H-20Z`, p.linear([0, 0.08], [0.4, 0.2], [1, 0.5]));
  // The figures stand slightly below the top of the wall, and the rail painted next runs across in
  // front of them.
  for (const [index, x] of [-60, -18, 22, 150].entries()) person(p, p.x + x, deck - 24, 62 + (index % 2) * 9, 0.04);
  p.rect(-10, deck - 32, p.width + 20, 7, 0.05);
  p.mist(800, 420, 0.88, 0.75);
  const near = p.land(7, 905, 60, 300);
  firs(p, near, 60, 170, 0.05);
  p.ground(near, 0.03);
  birds(p, p.x + 170, 300, 130, 6, 0.12);
}

export function balloons(p: Painter) {
  sky(p, 760, 0.52, 0.98);
  cloud(p, p.x - 300, 300, 460, 1, 0.65);
  cloud(p, p.x + 360, 500, 520, 1, 0.55);
  cloud(p, p.x + 700, 240, 380, 1, 0.5);
  const balloon = (x: number, y: number, r: number, tones: [number, number]) => {
    // Only distances across are scaled by w; the heights stay the same. Narrower copies painted
    // over wider ones therefore meet at the top and show as upright stripes in two alternating
    // tones.
    const shape = (w: number) =>
      `M${x - r * w} ${y}C${x - r * w} ${y - r * 1.34} ${x + r * w} ${y - r * 1.34} ${x + r * w} ${y}C${x + r * w} ${y + r * 0.62} ${x + r * 0.26 * w} ${y + r * 1.05} ${x + r * 0.2 * w} ${y + r * 1.25}H${x - r * 0.2 * w}C${x - r * 0.26 * w} ${y + r * 1.05} ${x - r * w} ${y + r * 0.62} ${x - r * w} ${y}Z`;
    for (const [index, w] of [1, 0.72, 0.4, 0.13].entries()) p.path(shape(w), tones[index % 2]);
    p.path(shape(1), p.slanted([1, 0.6], [0, '#ffffff', 0.3], [0.5, '#ffffff', 0], [1, 0, 0.4]));
    p.stroke(
      `${x - r * 0.18} ${y + r * 1.25}L${x - r * 0.12} ${y + r * 1.56}M${x + r * 0.18} ${y + r * 1.25}L${x + r * 0.12} ${y + r * 1.56}`,
      0.05,
      r * 0.025,
    );
    p.rect(x - r * 0.16, y + r * 1.54, r * 0.32, r * 0.24, 0.08, `rx="${(r * 0.05).toFixed(0)}"`);
  };
  balloon(p.x + 330, 240, 62, [0.16, 0.9]);
  balloon(p.x - 300, 420, 78, [0.98, 0.46]);
  // The largest balloon belongs to the subject and comes after the two small ones, so it would lie
  // in front if they met.
  balloon(p.x, p.y - 40, 172, [0.5, 0.98]);
  ridges(p, 780, 900, [0.5, 0.34, 0.18], 90);
}

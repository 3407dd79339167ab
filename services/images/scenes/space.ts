/*
 * Paints three space scenes: a ringed planet, a kettle on a moon and a globe with linked places.
 * Each fixes a centre and a radius or base line first and derives the remaining coordinates from
 * them, so a subject can be moved by changing one point. Clips keep surface detail inside the
 * round bodies. Depth comes from paint order alone, with far parts drawn first.
 */
import { blob, line, type Painter, type Point } from '../painter';
import { stars } from './things';

export function planet(p: Painter) {
  p.fill([0, 0.01], [0.6, 0.14], [1, 0.03]);
  p.glow(p.x - 300, 820, 700, 0.5, 0.45);
  stars(p, 200, 1000);
  const [x, y, r] = [p.x + 30, p.y + 40, 236];
  p.glow(x, y, r * 1.75, 0.7, 0.6);
  const ring = (front: boolean) => {
    // The sweep flag picks the half: 1 runs over the top and is the far side, 0 runs underneath
    // and is the near side. The planet has to be painted between the two calls, or the ring would
    // not seem to pass around it.
    const half = `M${x - r * 1.8} ${y}A${r * 1.8} ${r * 0.42} 0 0 ${front ? 0 : 1} ${x + r * 1.8} ${y}`;
    p.group(`transform="rotate(-17 ${x.toFixed(0)} ${y.toFixed(0)})"`, () => {
      p.stroke(half, 0.86, 34, 'opacity=".5"');
      p.stroke(half, 1, 13, 'opacity=".85"');
    });
  };
  ring(false);
  p.circle(x, y, r, p.slanted([0.55, 0.85], [0, 0.94], [0.45, 0.52], [1, 0.06]));
  const disc = p.clip(`M${x - r} ${y}a${r} ${r} 0 1 1 ${r * 2} 0a${r} ${r} 0 1 1 ${-r * 2} 0`);
  p.group(`clip-path="${disc}"`, () => {
    p.group(`transform="rotate(-17 ${x.toFixed(0)} ${y.toFixed(0)})"`, () => {
      for (let band = 0; band < 9; band++) {
        // Bands are 0.23 of the radius apart, about 54 units, and the random share moves each one
        // within its own slot, so they never change order.
        const at = y - r + (band + p.random(0.1, 0.7)) * r * 0.23;
        p.ellipse(x + p.random(-60, 60), at, r * 1.2, p.random(7, 26), band % 2 ? 1 : 0.2, 'opacity=".2"');
      }
    });
    // The shadow is larger than the planet and set off to the lower right. The clip cuts away what
    // would spill into the sky and leaves the upper left lit.
    p.circle(x + r * 0.52, y + r * 0.5, r * 1.16, p.radial([0.6, 0, 0.85], [1, 0, 0]));
  });
  ring(true);
  p.circle(x - 340, y - 190, 44, p.slanted([0.7, 0.8], [0, 1], [1, 0.2]));
  p.circle(x + 420, y + 250, 20, p.slanted([0.7, 0.8], [0, 0.9], [1, 0.1]));
  // A station crosses in front, too small to help.
  const [sx, sy] = [x - 150, y + 330];
  p.group(`transform="rotate(-14 ${sx.toFixed(0)} ${sy.toFixed(0)})"`, () => {
    p.rect(sx - 40, sy - 13, 80, 26, 0.98, 'rx="12"');
    p.rect(sx - 5, sy - 52, 10, 104, 0.8);
    for (const side of [-1, 1]) {
      // A rectangle starts at its left edge, so the left panel begins at -(52 + 90) = -142 to
      // mirror the right one at 52.
      p.rect(sx + (side < 0 ? -142 : 52), sy - 23, 90, 46, 0.5);
      p.stroke(
        `${sx + side * 97} ${sy - 23}V${sy + 23}M${sx + side * 74} ${sy - 23}V${sy + 23}M${sx + side * 120} ${sy - 23}V${sy + 23}`,
        0.95,
        2,
      );
    }
    p.circle(sx + 26, sy, 6, '#ff7a59');
  });
}

/** Somebody has left a kettle on. */
export function moon(p: Painter) {
  p.fill([0, 0.02], [0.7, 0.34], [1, 0.4]);
  stars(p, 170, 700);
  const home: Point = [p.x - 200, 260];
  p.glow(home[0], home[1], 240, 0.9, 0.6);
  p.circle(home[0], home[1], 84, p.slanted([0.7, 0.9], [0, '#8fe3ff'], [1, '#1b5fb8']));
  p.path(
    blob(
      1,
      [home[0] - 50, home[1] - 20],
      [home[0] - 10, home[1] - 50],
      [home[0] + 16, home[1] - 16],
      [home[0] - 24, home[1] + 14],
    ),
    '#7fd07a',
  );
  p.path(blob(1, [home[0] + 10, home[1] + 24], [home[0] + 48, home[1] + 10], [home[0] + 40, home[1] + 52]), '#7fd07a');
  // The crest is at 690 under p.x, and the ground is 34 lower 300 units to either side.
  const hill = (x: number) => 690 + ((x - p.x) / 30) ** 2 * 0.34;
  p.ground(hill, p.linear([0, 0.96], [0.5, 0.74], [1, 0.46]));
  for (const [dx, dy, r] of [
    [-330, 70, 62],
    [230, 60, 46],
    [60, 190, 90],
    [-150, 170, 40],
    [420, 170, 74],
    [-560, 190, 80],
  ]) {
    const [x, y] = [p.x + dx, hill(p.x + dx) + dy];
    p.ellipse(x, y, r, r * 0.36, 0.62);
    // The lighter floor shares its bottom edge with the rim, at 0.1 + 0.26 = 0.36 of r, so the
    // darker tone shows mainly as a crescent along the top.
    p.ellipse(x, y + r * 0.1, r * 0.86, r * 0.26, 0.8);
  }
  const [x, y] = [p.x - 30, 600];
  p.ellipse(x, y + 112, 190, 20, 0.3, 'opacity=".5"');
  p.path(
    `M${x + 122} ${y - 20}C${x + 190} ${y - 30} ${x + 190} ${y - 100} ${x + 238} ${y - 118}L${x + 252} ${y - 92}C${x + 216} ${y - 70} ${x + 220} ${y + 20} ${x + 120} ${y + 58}Z`,
    '#c92f45',
  );
  p.stroke(
    `${x - 96} ${y - 50}C${x - 120} ${y - 210} ${x + 120} ${y - 210} ${x + 96} ${y - 50}`,
    '#33203a',
    22,
    'stroke-linecap="round"',
  );
  // The body comes after spout and handle to cover their ends. The handle stops at y - 50, 16
  // units below the body's top edge.
  p.path(
    `M${x - 112} ${y - 66}H${x + 112}C${x + 168} ${y} ${x + 160} ${y + 90} ${x + 122} ${y + 112}H${x - 122}C${x - 160} ${y + 90} ${x - 168} ${y} ${x - 112} ${y - 66}Z`,
    p.slanted([1, 0.3], [0, '#ff7a7a'], [0.5, '#ea3f55'], [1, '#a81f39']),
  );
  p.ellipse(x, y - 68, 112, 20, '#ff9c96');
  p.circle(x, y - 92, 17, '#33203a');
  p.ellipse(x - 86, y + 4, 15, 44, '#ffffff', 'opacity=".5"');
  for (const [index, size] of [30, 44, 62, 84].entries()) {
    // Each puff is 62 higher, larger and fainter than the last, and odd ones shift 26 to the
    // right, which makes the steam waver.
    p.glow(x + 264 + index * 12 + (index % 2) * 26, y - 146 - index * 62, size, '#ffffff', 0.6 - index * 0.11);
  }
  // The rocket is very small.
  const [rx, ry] = [p.x - 290, 668];
  p.path(
    `M${rx} ${ry - 150}C${rx + 44} ${ry - 110} ${rx + 46} ${ry - 40} ${rx + 32} ${ry}H${rx - 32}C${rx - 46} ${ry - 40} ${rx - 44} ${ry - 110} ${rx} ${ry - 150}Z`,
    '#fff4dc',
  );
  p.path(
    line([rx - 36, ry - 50], [rx - 72, ry + 22], [rx - 30, ry]) +
      `ZM${line([rx + 36, ry - 50], [rx + 72, ry + 22], [rx + 30, ry])}`,
    0.5,
  );
  p.circle(rx, ry - 78, 18, '#58b7e8');
  p.path(`M${rx - 26} ${ry - 122}Q${rx} ${ry - 170} ${rx + 26} ${ry - 122}Z`, 0.5);
}

export function globe(p: Painter) {
  p.fillSlanted([0.7, 1], [0, 0.03], [0.55, 0.3], [1, 0.06]);
  const [x, y, r] = [p.x, p.y + 60, 330];
  p.glow(x, y, 760, 0.6, 0.6);
  p.circle(x, y, r, p.slanted([0.6, 0.9], [0, 0.62], [0.6, 0.26], [1, 0.04]));
  const disc = p.clip(`M${x - r} ${y}a${r} ${r} 0 1 1 ${r * 2} 0a${r} ${r} 0 1 1 ${-r * 2} 0`);
  p.group(`clip-path="${disc}"`, () => {
    // Dots where there is land.
    const land = p.land(5, 0, 1, 0.7, 3);
    let dots = '';
    for (let latitude = -76; latitude <= 76; latitude += 7) {
      const ring = Math.cos((latitude * Math.PI) / 180);
      // Meridians close up towards the poles, so the step widens to keep the dots evenly spread: 7
      // degrees near the equator, and at most 7 / 0.3, about 23.
      for (let longitude = -86; longitude <= 86; longitude += 7 / Math.max(0.3, ring)) {
        // Two slow waves are added to the land curve, and sums above 0.12 are skipped as water.
        if (
          land(p.x + Math.sin(longitude * 0.045 + 2) * 2 + latitude * 0.03) +
            Math.cos(latitude * 0.08 + longitude * 0.05) * 0.5 >
          0.12
        )
          continue;
        // This is the globe seen from far away: the sine of the longitude, narrowed by the cosine
        // of the latitude. Staying within 86 degrees keeps to the near side.
        dots += `M${(x + Math.sin((longitude * Math.PI) / 180) * ring * r).toFixed(0)} ${(y - Math.sin((latitude * Math.PI) / 180) * r).toFixed(0)}h0`;
      }
    }
    p.stroke(dots, 1, 11, 'stroke-linecap="round" opacity=".75"');
  });
  let lines = '';
  for (const share of [0.34, 0.7, 1])
    lines += `M${x} ${y - r}a${r * share} ${r} 0 0 1 0 ${r * 2}a${r * share} ${r} 0 0 1 0 ${-r * 2}`;
  for (const share of [-0.6, -0.2, 0.2, 0.6]) {
    // Half the chord at that height, so the line ends on the rim: a share of 0.6 gives 0.8 * 330 =
    // 264.
    const half = Math.sqrt(1 - share * share) * r;
    lines += `M${x - half} ${y + share * r}h${half * 2}`;
  }
  p.stroke(lines, 0.95, 2.5, 'opacity=".4"');
  // Shares of the radius from the centre. Each pair must stay within a distance of 1 to lie on the
  // globe, and the links below refer to them by index, so their order matters.
  const places: Point[] = [
    [-0.5, -0.34],
    [0.42, -0.5],
    [0.2, 0.3],
    [-0.3, 0.52],
    [0.66, 0.2],
  ];
  const at = places.map(([px, py]): Point => [x + px * r, y + py * r]);
  let arcs = '';
  for (const [from, to] of [
    [0, 1],
    [0, 2],
    [1, 4],
    [3, 2],
  ]) {
    const [a, b] = [at[from], at[to]];
    // The control point is 130 above the higher end. A quadratic curve goes only halfway to it at
    // its middle, so the arcs rise less than that.
    arcs += `M${line(a)}Q${((a[0] + b[0]) / 2).toFixed(0)} ${(Math.min(a[1], b[1]) - 130).toFixed(0)} ${line(b)}`;
  }
  p.stroke(arcs, '#ffffff', 5, 'opacity=".95" stroke-linecap="round"');
  for (const [px, py] of at) {
    p.glow(px, py, 50, '#ffffff', 0.9);
    p.circle(px, py, 9, '#ffffff');
  }
  // The ends are slightly too far apart for these radii, so SVG enlarges the ellipse until exactly
  // half of it joins them. Sweep 0 takes the lower half, in front of the globe.
  p.stroke(`${x - r * 1.5} ${y + 90}A${r * 1.5} ${r * 0.5} -12 0 0 ${x + r * 1.5} ${y - 60}`, 0.9, 7, 'opacity=".5"');
}

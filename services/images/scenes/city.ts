/*
 * Paints a skyline, a street in perspective, a lit doorway and a window seen from inside a room,
 * each laid out from p.x and mostly from back to front. Repeated shapes such as windows, panels
 * and rain are first gathered into one path string and then painted by a single call in one
 * colour. The skyline gets its rows of houses from buildings, which asks litWindows for the
 * windows of each house; the street works out its own walls, because every point there depends on
 * its distance.
 */
import { HEIGHT, line, type Painter } from '../painter';
import type { Random } from '../random';
import { person, sky, stars, sun } from './things';

/** A row of houses with some of their windows lit. */
function buildings(
  p: Painter,
  foot: number,
  width: number,
  heights: [number, number],
  tone: number,
  lights: number,
  windowTone: number | string,
) {
  let walls = '';
  let windows = '';
  p.along(width, (x, random, index) => {
    const wide = width * random(0.86, 1.12);
    // The bell curve raises houses near the subject: the factor is 1.55 at p.x, about 1.2 at 330
    // away and close to 1 at the far ends.
    const height = random(...heights) * (1 + 0.55 * Math.exp(-(((x - p.x) / 330) ** 2)));
    const top = foot - height;
    // The walls run down to HEIGHT rather than to foot, so no gap opens under a row; foot only
    // sets where the heights are measured from.
    walls += `M${x.toFixed(0)} ${HEIGHT}V${top.toFixed(0)}h${wide.toFixed(0)}V${HEIGHT}Z`;
    if (index % 3 === 0)
      walls += `M${(x + wide * 0.2).toFixed(0)} ${top.toFixed(0)}v-34h${(wide * 0.44).toFixed(0)}v34Z`;
    // Houses 1, 5, 9 and so on carry a mast. House 9 is also a multiple of three, so it gets both
    // the roof block and the mast.
    if (index % 4 === 1) walls += `M${(x + wide / 2 - 2).toFixed(0)} ${top.toFixed(0)}v-90h4v90Z`;
    if (lights > 0) windows += litWindows(x + 10, top + 18, wide - 20, foot - top, lights, random);
  });
  p.path(walls, p.linear([0, tone], [1, tone + 0.16]));
  if (windows) p.path(windows, windowTone);
}

/**
 * Windows of 9 by 13 stand on a grid of 19 by 27, and share is the chance that one of them is lit.
 * Stopping at width - 9 keeps the last column inside the wall: a width of 84 gives columns at 0,
 * 19, 38 and 57.
 */
const litWindows = (x: number, y: number, width: number, height: number, share: number, random: Random) => {
  let d = '';
  for (let down = 0; down < height; down += 27) {
    for (let across = 0; across < width - 9; across += 19) {
      if (random() < share) d += `M${(x + across).toFixed(0)} ${(y + down).toFixed(0)}h9v13h-9Z`;
    }
  }
  return d;
};

export function skyline(p: Painter) {
  sky(p, 720, 0.04, 0.82);
  stars(p, 50, 320);
  sun(p, p.x + 20, p.y + 10, 150);
  // The rows go from far to near, each lower, wider and darker than the last, with mist laid
  // between them. The far row has no lights, so its window path stays empty and is skipped.
  buildings(p, 760, 74, [150, 330], 0.42, 0, 0);
  p.mist(700, 300, 0.86, 0.4);
  buildings(p, 820, 104, [170, 360], 0.18, 0.16, 0.9);
  p.mist(830, 260, 0.7, 0.4);
  buildings(p, 940, 150, [90, 250], 0.02, 0.28, '#ffe0a3');
  p.rect(0, 760, p.width, 240, p.linear([0, 0, 0], [1, 0, 0.75]));
}

export function street(p: Painter) {
  const horizon = 600;
  sky(p, horizon, 0.05, 0.78);
  stars(p, 40, 260);
  p.glow(p.x, horizon - 20, 520, 1, 0.85);
  // The scale of things at distance z: half size at 2, double at 0.5. Multiplying every offset
  // from p.x and the horizon by it makes all lines run to one vanishing point.
  const depth = (z: number) => 1 / z;
  const wall = (side: number, from: number, to: number, height: number, tone: number) => {
    const x = (z: number) => p.x + side * 250 * depth(z);
    const top = (z: number) => horizon - height * depth(z);
    const foot = (z: number) => horizon + 105 * depth(z);
    p.path(
      line([x(from), top(from)], [x(to), top(to)], [x(to), foot(to)], [x(from), foot(from)]),
      p.linear([0, tone], [1, tone + 0.1]),
    );
    let lit = '';
    let dark = '';
    for (let floor = 0; floor < Math.floor(height / 74); floor++) {
      for (let column = 0; column < 4; column++) {
        // Steps evenly in 1 / z instead of z, because places on the screen follow 1 / z. Halfway
        // between 2.2 and 1.5 is therefore about 1.78, and the columns of one wall come out
        // equally wide.
        const at = (share: number) => 1 / (depth(from) + (depth(to) - depth(from)) * share);
        const [a, b] = [at(0.12 + column * 0.22), at(0.24 + column * 0.22)];
        // Floors count down from the roof, and a larger up lies lower, so 0 and 36 are the top and
        // bottom of a pane.
        const y = (z: number, up: number) => horizon - (height - 44 - floor * 74 - up) * depth(z);
        const pane = `M${line([x(a), y(a, 0)], [x(b), y(b, 0)], [x(b), y(b, 36)], [x(a), y(a, 36)])}Z`;
        if (p.random() < 0.42) lit += pane;
        else dark += pane;
      }
    }
    // With no panes of a kind, a lone move stands in for the path and draws nothing.
    p.path(dark || 'M0 0', tone + 0.14);
    p.path(lit || 'M0 0', '#ffd98c');
  };
  // Far walls come first so that nearer ones cover them. Each wall ends slightly short of where
  // the next begins, at 2.3 before 2.2 for example, which leaves a narrow slit between houses.
  for (const [index, z] of [3.4, 2.2, 1.45, 0.92, 0.58].entries()) {
    const next = [2.3, 1.5, 0.96, 0.6, 0.1][index];
    wall(-1, z, next, p.random(250, 430), 0.42 - index * 0.09);
    wall(1, z, next, p.random(250, 430), 0.4 - index * 0.09);
  }
  // The road starts where the farthest walls stand: at z = 3.4 their feet are 105 / 3.4, about 31,
  // below the horizon and 250 / 3.4, about 74, from the middle.
  p.path(
    line([p.x - 74, horizon + 31], [p.x + 74, horizon + 31], [p.x + 950, HEIGHT], [p.x - 950, HEIGHT]),
    p.linear([0, 0.66], [0.3, 0.24], [1, 0.02]),
  );
  p.path(
    line([p.x - 40, horizon + 31], [p.x + 40, horizon + 31], [p.x + 170, HEIGHT], [p.x - 170, HEIGHT]),
    p.linear([0, 1, 0.7], [1, 1, 0.05]),
  );
  for (const [side, z] of [
    [-1, 1.7],
    [1, 1.15],
    [-1, 0.72],
  ]) {
    const [x, foot, height] = [p.x + side * 190 * depth(z), horizon + 100 * depth(z), 250 * depth(z)];
    p.rect(x - 2.4 * depth(z), foot - height, 5 * depth(z), height, 0.01);
    // The arm reaches towards the road on both sides, so a right-hand lamp has to start its
    // rectangle 44 further left.
    p.rect(side < 0 ? x : x - 44 * depth(z), foot - height, 44 * depth(z), 4 * depth(z), 0.01);
    const lamp = x - side * 42 * depth(z);
    p.glow(lamp, foot - height + 8, 120 * depth(z), '#ffe1a0', 0.9);
    p.circle(lamp, foot - height + 8, 7 * depth(z), '#fffbe8');
  }
  person(p, p.x + 6, 850, 200, 0.01);
  p.path(line([p.x - 10, 848], [p.x + 24, 848], [p.x + 60, HEIGHT], [p.x - 50, HEIGHT]), 0, 'opacity=".55"');
}

export function doorway(p: Painter) {
  p.fill([0, 0.03], [0.7, 0.2], [1, 0.05]);
  const foot = 760;
  let panels = '';
  p.along(190, (x) => {
    if (Math.abs(x - p.x) > 100) panels += `M${(x - 74).toFixed(0)} 120h148v${foot - 200}h-148Z`;
  });
  p.stroke(panels || '0 0', 0.3, 5, 'opacity=".5"');
  p.rect(0, foot, p.width, HEIGHT - foot, p.linear([0, 0.16], [1, 0.01]));
  p.rect(0, foot - 22, p.width, 22, 0.08);
  const [wide, top] = [128, p.y - 190];
  p.glow(p.x, p.y + 130, 620, 0.9, 0.65);
  // The light widens towards the viewer and drifts right, its middle ending at p.x + 50. The
  // shadow of the figure ends around the same middle, so the two must be changed together.
  p.path(
    line([p.x - wide, foot], [p.x + wide, foot], [p.x + 520, HEIGHT + 10], [p.x - 420, HEIGHT + 10]),
    p.linear([0, 1, 0.95], [1, 0.6, 0.25]),
  );
  // The dark rectangle is 22 larger at the top and sides; the bright opening painted over it
  // leaves just the frame.
  p.rect(p.x - wide - 22, top - 22, wide * 2 + 44, foot - top + 22, 0.01);
  p.rect(p.x - wide, top, wide * 2, foot - top, p.linear([0, 0.82], [0.6, 1], [1, 0.94]));
  p.glow(p.x, p.y + 130, 240, '#ffffff', 0.7);
  // The open door itself, seen from its edge.
  p.path(
    line([p.x - wide, top], [p.x - wide - 108, top + 36], [p.x - wide - 108, foot + 66], [p.x - wide, foot]),
    p.slanted([1, 0], [0, 0.26], [1, 0.06]),
  );
  p.circle(p.x - wide - 92, p.y + 210, 8, 0.95);
  person(p, p.x + 12, foot + 40, 380, 0.01, 1.12);
  p.path(
    line([p.x - 18, foot + 38], [p.x + 42, foot + 38], [p.x + 170, HEIGHT + 10], [p.x - 70, HEIGHT + 10]),
    0,
    'opacity=".8"',
  );
}

export function window(p: Painter) {
  p.fill([0, 0.05], [0.7, 0.2], [1, 0.06]);
  const [wide, top, bottom] = [210, p.y - 240, p.y + 260];
  const left = p.x - wide;
  p.glow(p.x, p.y, 640, 0.92, 0.5);
  p.rect(left - 24, top - 24, wide * 2 + 48, bottom - top + 48, 0.02);
  p.rect(left, top, wide * 2, bottom - top, p.linear([0, 0.5], [0.7, 0.94], [1, 1]));
  // Hills and rain reach past the opening, so the clip cuts them at its edges. The bars come after
  // the group and lie over the view.
  const outside = p.clip(`M${left} ${top}h${wide * 2}V${bottom}H${left}Z`);
  p.group(`clip-path="${outside}"`, () => {
    p.circle(p.x + 80, p.y - 80, 54, '#ffffff', 'opacity=".85"');
    for (const [index, tone] of [0.74, 0.56, 0.4].entries()) {
      p.ground(p.land(index, bottom - 170 + index * 56, 60, 180), tone);
    }
    let rain = '';
    for (let index = 0; index < 40; index++)
      rain += `M${p.random(left, left + wide * 2).toFixed(0)} ${p.random(top, bottom).toFixed(0)}l-6 30`;
    p.stroke(rain, 1, 2.5, 'opacity=".5"');
  });
  for (const x of [p.x - 70, p.x + 70]) p.rect(x - 5, top, 10, bottom - top, 0.02);
  for (const y of [top + 150, top + 320]) p.rect(left, y - 5, wide * 2, 10, 0.02);
  // Its light lies on the floor.
  let panes = '';
  for (let column = 0; column < 3; column++) {
    for (let row = 0; row < 2; row++) {
      // Points shift 0.6 to the left for each unit down, so a pane 72 high slants by about 43.
      const x = (share: number, y: number) => p.x - 250 + share * 420 - (y - 810) * 0.6;
      const [a, b] = [column / 3 + 0.02, (column + 1) / 3 - 0.02];
      const [c, d] = [824 + row * 84, 824 + row * 84 + 72];
      panes += `M${line([x(a, c), c], [x(b, c), c], [x(b, d), d], [x(a, d), d])}Z`;
    }
  }
  // The loop above has only collected the panes; the floor must be painted before them or it would
  // cover their light.
  p.rect(0, 790, p.width, 210, p.linear([0, 0.14], [1, 0.02]));
  p.path(panes, 1, 'opacity=".34"');
  // Curtains, a chair and a cat who has seen everything.
  for (const side of [-1, 1]) {
    const x = p.x + side * (wide + 60);
    let folds = '';
    for (let fold = 0; fold < 4; fold++)
      folds += `M${(x + side * (fold * 34 - 80)).toFixed(0)} ${top - 50}C${x + side * (fold * 34 - 60)} ${p.y} ${x + side * (fold * 30 - 90)} ${bottom - 60} ${(x + side * (fold * 38 - 66)).toFixed(0)} 800h${side * 42}C${x + side * (fold * 30 - 40)} ${bottom - 60} ${x + side * (fold * 34 - 14)} ${p.y} ${(x + side * (fold * 34 - 44)).toFixed(0)} ${top - 50}Z`;
    p.path(folds, p.linear([0, 0.36], [1, 0.12]));
  }
  const [cx, cy] = [p.x + 112, bottom + 6];
  p.path(
    `M${cx - 42} ${cy}C${cx - 46} ${cy - 54} ${cx - 30} ${cy - 88} ${cx - 18} ${cy - 102}L${cx - 24} ${cy - 138}L${cx - 4} ${cy - 122}H${cx + 12}L${cx + 30} ${cy - 138}L${cx + 26} ${cy - 100}C${cx + 44} ${cy - 76} ${cx + 48} ${cy - 34} ${cx + 44} ${cy}C${cx + 80} ${cy - 2} ${cx + 86} ${cy + 30} ${cx + 70} ${cy + 62}C${cx + 74} ${cy + 26} ${cx + 62} ${cy + 12} ${cx + 30} ${cy + 8}Z`,
    0.01,
  );
  // The sill comes last and hides the line where the cat's body ends, while the part that hangs to
  // bottom + 68 shows below it.
  p.rect(left - 40, bottom, wide * 2 + 80, 22, 0.06);
}

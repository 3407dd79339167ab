/*
 * Draws a match picture in two calls: one paints the halves, stripes, beams and crests, the other
 * lays a darkening band with the names. Both split the title on ' v ' and use the same distance
 * from p.x, which keeps each name below its crest at any width. The names must come second,
 * because the first call fills the whole canvas.
 */
import { lightness } from '../color';
import { letter } from '../lettering/lettering';
import { HEIGHT, line, type Painter } from '../painter';
import { beams } from './things';

/**
 * The outline is drawn around the origin, 140 to each side, so a translate places it and a scale
 * makes a border of even proportion.
 */
const CREST =
  'M0 -150C60 -128 112 -122 140 -124V10C140 96 74 146 0 178C-74 146 -140 96 -140 10V-124C-112 -122 -60 -128 0 -150Z';

/**
 * Distance of each crest from p.x: a width of 1000 gives 245, and from about 1429 on it stays at
 * 350.
 */
const apart = (p: Painter) => Math.min(350, p.width * 0.245);

/** Two clubs meet: each half in a club's colours, their crests under the lights. */
export function versus(p: Painter, title: string) {
  const [ground, home, away] = p.look.colors;
  const [one, other = ''] = title.split(' v ');
  const lean = 120;
  p.rect(0, 0, p.width, HEIGHT, home);
  p.path(line([p.x + lean, -5], [p.width + 5, -5], [p.width + 5, 1005], [p.x - lean, 1005]), away);
  // Stripes run along each half.
  let stripes = '';
  for (let index = -14; index < 15; index += 1) {
    // The extra 60 each way opens the middle gap from 150 to 270, which keeps the stripes off the
    // dividing line.
    const x = p.x + index * 150 + (index < 0 ? -60 : 60);
    stripes += `M${line([x + lean, -5], [x + lean + 46, -5], [x - lean + 46, 1005], [x - lean, 1005])}Z`;
  }
  p.path(stripes, '#ffffff', 'opacity=".09"');
  p.rect(0, 0, p.width, HEIGHT, p.linear([0, ground, 0.1], [0.5, ground, 0.2], [1, ground, 0.96]));
  beams(p, [p.x - 520, -160], [62, 78], 6, 1300, '#ffffff', 0.45);
  beams(p, [p.x + 520, -160], [102, 118], 6, 1300, '#ffffff', 0.45);
  p.path(
    line([p.x + lean - 9, -5], [p.x + lean + 9, -5], [p.x - lean + 9, 1005], [p.x - lean - 9, 1005]),
    '#ffffff',
    'opacity=".85"',
  );
  const crest = (x: number, color: string, trim: string, name: string) => {
    const ink = lightness(color) > 0.72 ? '#10151f' : '#ffffff';
    p.group(`transform="translate(${x.toFixed(0)} ${p.y.toFixed(0)})"`, () => {
      // The layers depend on this order: shadow, a white copy at 1.1 that shows as a border, the
      // colour, the trim, then shading.
      p.path(CREST, '#000000', 'opacity=".35" transform="translate(10 20)"');
      p.path(CREST, '#ffffff', 'transform="scale(1.1)"');
      p.path(CREST, color);
      p.path('M-140 -60H140V-124C112 -122 60 -128 0 -150C-60 -128 -112 -122 -140 -124Z', trim, 'opacity=".92"');
      p.path(CREST, p.slanted([1, 1], [0, '#ffffff', 0.28], [0.5, '#ffffff', 0], [1, '#000000', 0.3]));
      const initials = name
        .split(' ')
        .map((word) => word[0])
        .join('');
      p.path(letter(initials, 'monument', { x: -76, bottom: 92, width: 152, height: 126, align: 'center' }).d, ink);
    });
  };
  crest(p.x - apart(p), home, away, one);
  crest(p.x + apart(p), away, home, other);
}

/** The clubs' names, each below its crest. */
export function clubNames(p: Painter, title: string) {
  const width = Math.min(apart(p) * 1.72, 620);
  p.rect(
    0,
    520,
    p.width,
    480,
    p.linear([0, p.look.colors[0], 0], [0.5, p.look.colors[0], 0.8], [1, p.look.colors[0], 1]),
  );
  for (const [index, name] of title.split(' v ').entries()) {
    const x = p.x + (index === 0 ? -1 : 1) * apart(p) - width / 2;
    const { d } = letter(name, 'racing', { x, bottom: 810, width, height: 190, align: 'center' }, 120);
    p.path(d, '#ffffff');
  }
  p.path(
    letter('v', 'letter', { x: p.x - 40, bottom: 790, width: 80, height: 60, align: 'center' }, 64).d,
    '#ffffff',
    'opacity=".8"',
  );
}

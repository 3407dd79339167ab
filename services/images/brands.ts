/*
 * Draws two kinds of marks through a Painter: a channel's name with part of it in a coloured
 * field, and a line sign for an avatar. Both place their shapes with groups, and nested transforms
 * combine.
 */
import { letter } from './lettering/lettering';
import { HEIGHT, type Painter } from './painter';

/** A channel's mark: the broadcaster's name, and the channel's in a field of its colours. */
export function channelMark(p: Painter, title: string, x: number, y: number, width: number) {
  // "North Sea Sport" gives "North" and a field with "Sea Sport"; a single word leaves the field's
  // text empty.
  const [name, ...rest] = title.split(' ');
  const field = rest.join(' ');
  const size = Math.min(width * 0.21, HEIGHT * 0.4);
  const left = letter(name, 'monument', { x, bottom: y + size / 2, width, height: size, align: 'left' }, size);
  const right = letter(field, 'monument', { x: 0, bottom: 0, width, height: size, align: 'left' }, size);
  const [gap, padding] = [size * 0.34, size * 0.42];
  const whole = left.width + gap + right.width + padding * 2;
  // Shrinks a mark that is too wide but never enlarges one: a whole of 1250 in a width of 1000
  // gives 0.8. The shift by y * (1 - scale) below keeps the line at y in place, as y * 0.2 + y *
  // 0.8 = y.
  const scale = Math.min(1, width / whole);
  p.group(
    `transform="translate(${(x + (width - whole * scale) / 2).toFixed(1)} ${(y * (1 - scale)).toFixed(1)}) scale(${scale.toFixed(3)})"`,
    () => {
      // These letters were laid out from x, and the outer group already moves by it, so it's taken
      // off here.
      p.group(`transform="translate(${-x} 0)"`, () => p.path(left.d, '#ffffff'));
      const at = left.width + gap;
      const box = `rx="${(size * 0.3).toFixed(0)}"`;
      p.rect(at, y - size, right.width + padding * 2, size * 2, p.slanted([1, 1], [0, 0.62], [1, 0.42]), box);
      p.group(`transform="translate(${(at + padding).toFixed(1)} ${(y + size / 2).toFixed(1)})"`, () =>
        p.path(right.d, '#ffffff'),
      );
    },
  );
}

// Drawn in a field of 100 by 100.
const signs: Record<string, string> = {
  anchor:
    'M50 30V82M34 44H66M50 30a8 8 0 1 0 0 -16a8 8 0 1 0 0 16M20 58C22 76 36 84 50 84S78 76 80 58M20 58l-6 10M20 58l11 5M80 58l6 10M80 58l-11 5',
  comet: 'M66 34a13 13 0 1 0 .1 0ZM54 56L18 86M46 42L24 60M64 64L48 84',
  fern: 'M30 88C40 62 52 40 74 14M38 70l-20 -6M38 70l20 6M46 54l-20 -8M46 54l21 8M54 40l-15 -8M54 40l17 6M63 28l-9 -6M63 28l11 3',
  kite: 'M58 12L82 42L50 66L28 30ZM58 12L50 66M28 30L82 42M50 66C44 74 56 78 46 84S36 86 30 92',
  lantern: 'M38 26H62L68 34V72L62 80H38L32 72V34ZM50 14V26M42 80V88H58V80M50 42C60 54 56 66 50 66S40 54 50 42Z',
  otter:
    'M24 50C24 26 38 20 50 20S76 26 76 50S64 82 50 82S24 74 24 50ZM26 32C16 30 18 18 28 22M74 32C84 30 82 18 72 22M40 46v1M60 46v1M44 58H56L50 64ZM50 64V70M32 60L14 58M68 60L86 58M32 66L16 70M68 66L84 70',
  pebble:
    'M18 66C16 50 34 42 50 44S84 52 82 66S66 82 50 82S20 80 18 66ZM34 42C34 28 48 22 58 26S70 40 64 46M44 24C46 16 56 16 58 24',
  wave: 'M10 70C26 70 30 28 56 28C74 28 80 44 72 52C66 58 56 54 58 46M56 28C40 44 44 70 90 70M10 84q10 -8 20 0t20 0t20 0t20 0',
};

/** A small sign on a bright field, for people who choose no photo. */
export function avatar(p: Painter, name: string) {
  p.fillSlanted([0.5, 1], [0, 0.78], [1, 0.4]);
  p.circle(p.x, HEIGHT * 0.5, 360, '#ffffff', 'opacity=".14"');
  // The field of 100 becomes 600 wide, so starting 300 to the left centres it on p.x.
  p.group(`transform="translate(${(p.x - 300).toFixed(0)} 200) scale(6)"`, () => {
    p.stroke(signs[name] ?? signs.wave, '#ffffff', 5.5, 'stroke-linecap="round" stroke-linejoin="round"');
  });
}

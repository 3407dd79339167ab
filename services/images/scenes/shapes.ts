/*
 * Draws two ornamental patterns, each built by repeating small motifs on a regular grid. The tiled
 * one gives every cell its own random source derived from the seed, while the looped one is fixed
 * geometry that uses no chance at all. Both collect or rotate simple path strings and rely on
 * paint order for their layering.
 */
import { HEIGHT, type Painter, type Point } from '../painter';
import { randomFrom } from '../random';

/** Quarter circles, arcs and dots on a grid, as on old book covers. */
export function shapes(p: Painter) {
  p.fill([0, 0.16], [1, 0.04]);
  const size = 200;
  const tones = [0.5, 0.94, 0.3, 0.72, 0.14, 0.5];
  p.along(size, (x, _, column) => {
    for (let row = 0; row < 5; row++) {
      // A cell's look depends only on the seed and its own position, not on how many draws other
      // cells made. Column 2, row 1 uses seed + 1226 + 7919. Inside a cell the order of draws
      // matters: tone, other, turn, kind.
      const random = randomFrom(p.seed + column * 613 + row * 7919);
      const [y, tone, other] = [row * size, tones[Math.floor(random(0, 6))], tones[Math.floor(random(0, 6))]];
      const turn = Math.floor(random(0, 4)) * 90;
      const left = x - size / 2;
      // The extra unit overlaps the next tile and hides hairline seams.
      p.rect(left, y, size + 1, size + 1, tone);
      p.group(`transform="rotate(${turn} ${(left + size / 2).toFixed(0)} ${y + size / 2})"`, () => {
        const kind = Math.floor(random(0, 5));
        if (kind === 0) p.path(`M${left} ${y}h${size}A${size} ${size} 0 0 1 ${left} ${y + size}Z`, other);
        if (kind === 1) p.path(`M${left} ${y}h${size}a${size / 2} ${size / 2} 0 0 1 ${-size} 0Z`, other);
        if (kind === 2)
          for (const r of [0.42, 0.27, 0.12])
            p.circle(left + size / 2, y + size / 2, size * r, r === 0.27 ? tone : other);
        if (kind === 3)
          for (const r of [1, 0.75, 0.5, 0.25])
            p.path(
              `M${left} ${y}h${size * r}A${size * r} ${size * r} 0 0 1 ${left} ${y + size * r}Z`,
              r === 1 || r === 0.5 ? other : tone,
            );
        if (kind === 4) p.path(`M${left} ${y}l${size} ${size}h${-size}Z`, other);
      });
    }
  });
  p.rect(0, 0, p.width, HEIGHT, p.slanted([0.5, 1], [0, '#ffffff', 0.14], [0.5, '#ffffff', 0], [1, 0, 0.5]));
}

/** White lines that loop around a field of dots, drawn in rice flour at a gate. */
export function kolam(p: Painter) {
  p.fillSlanted([0.3, 1], [0, 0.5], [0.55, 0.3], [1, 0.02]);
  p.glow(p.x, p.y + 60, 760, 0.72, 0.55);
  const [x, y, gap] = [p.x, p.y + 70, 74];
  const rings: string[] = [];
  const dots: string[] = [];
  const n = 4;
  for (let row = -n; row <= n; row++) {
    for (let column = -n; column <= n; column++) {
      if (Math.abs(row) + Math.abs(column) > n) continue;
      const at: Point = [x + column * gap, y + row * gap];
      dots.push(`M${at[0].toFixed(0)} ${at[1].toFixed(0)}h0`);
      // Every second dot gets a loop, like one colour of a chessboard. Negative sums work too,
      // since -0 === 0.
      if ((row + column) % 2 === 0) {
        const r = gap * 0.72;
        // The handles sit on the corners, so the loop is a rounded square reaching 0.875 of r both
        // ways on the diagonal. That is 46.6, more than half the gap of 74, so diagonal neighbours
        // cross.
        rings.push(
          `M${at[0].toFixed(0)} ${(at[1] - r).toFixed(0)}c${r} 0 ${r} 0 ${r} ${r}s0 ${r} ${-r} ${r}s${-r} 0 ${-r} ${-r}s0 ${-r} ${r} ${-r}Z`,
        );
      }
    }
  }
  p.stroke(rings.join(''), 0, 17, 'opacity=".22" transform="translate(5 9)"');
  p.stroke(rings.join(''), '#ffffff', 10, 'stroke-linejoin="round"');
  p.stroke(dots.join(''), 0.95, 20, 'stroke-linecap="round"');
  for (let petal = 0; petal < 16; petal++) {
    const turn = petal * 22.5;
    // At 407 the petals clear the outermost loops, which end at 296 + 53.
    const r = gap * 5.5;
    p.group(`transform="rotate(${turn} ${x.toFixed(0)} ${y.toFixed(0)})"`, () => {
      p.path(`M${x} ${y - r}c34 -28 34 -74 0 -112c-34 38 -34 84 0 112Z`, petal % 2 ? '#ffb703' : 0.94, 'opacity=".92"');
      p.stroke(`${x} ${y - r}c34 -28 34 -74 0 -112c-34 38 -34 84 0 112Z`, '#ffffff', 5);
    });
  }
}

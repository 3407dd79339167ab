/*
 * Paints a table from above, lowest layer first: boards and grain, then dishes with their food,
 * cutlery, and a wash of light and shade over everything. Small closures do the repeated work: one
 * lays a dish with its shadow, one spreads pieces across it, one draws a leaf. Dishes and cutlery
 * are placed from the middle plate, so moving that point moves the whole setting.
 */
import { blob, type Painter, type Point } from '../painter';

/** A laid table, seen from above. */
export function table(p: Painter) {
  p.fillSlanted([0.6, 1], [0, 0.34], [1, 0.16]);
  let grain = '';
  for (let y = -10; y < 1010; y += 62) {
    p.rect(0, y, p.width, 3, 0.04, 'opacity=".5"');
    for (let line = 0; line < 4; line++) {
      const x = p.random(0, p.width);
      grain += `M${x.toFixed(0)} ${(y + 8 + line * 13).toFixed(0)}q80 ${p.random(-9, 9).toFixed(0)} ${p.random(140, 360).toFixed(0)} 0`;
    }
  }
  p.stroke(grain, 0.05, 2.5, 'opacity=".35"');
  // The shadow goes down first, larger and shifted, then the rim, then the well at 0.8 of the
  // radius. The cap at 1 matters for bright plates: 0.99 * 1.02 would pass it.
  const round = (x: number, y: number, r: number, tone: number) => {
    p.ellipse(x + r * 0.12, y + r * 0.2, r * 1.08, r * 1.06, p.radial([0.7, 0, 0.6], [1, 0, 0]));
    p.circle(x, y, r, p.slanted([0.6, 1], [0, tone], [1, tone * 0.86]));
    p.circle(x, y, r * 0.8, p.slanted([0.6, 1], [0, tone * 0.84], [1, Math.min(1, tone * 1.02)]));
  };
  const scattered = (
    x: number,
    y: number,
    r: number,
    count: number,
    paint: (x: number, y: number, turn: number) => void,
  ) => {
    for (let index = 0; index < count; index++) {
      // Steps of 2.4 radians, close to the golden angle, keep pieces from lining up, and the
      // square root spreads them evenly by area. With 22 pieces and r 150, the first lies 22.6 out
      // and the last 148.3. Multiplying by 57 turns radians roughly into degrees.
      const [angle, reach] = [index * 2.4, Math.sqrt((index + 0.5) / count) * r];
      paint(x + Math.cos(angle) * reach, y + Math.sin(angle) * reach, angle * 57);
    }
  };
  const leaf = (x: number, y: number, size: number, turn: number, color: string | number) =>
    p.path(
      `M0 0C${size * 0.5} ${-size * 0.3} ${size * 0.5} ${-size * 0.8} 0 ${-size}C${-size * 0.5} ${-size * 0.8} ${-size * 0.5} ${-size * 0.3} 0 0Z`,
      color,
      `transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})"`,
    );

  const [x, y] = [p.x, p.y + 40];
  round(x, y, 262, 0.99);
  // Twelve points 30 degrees apart wobble between about 175 and 193 from the centre, inside the
  // plate's well of 209.6.
  const soup = Array.from({ length: 12 }, (_, index): Point => {
    const angle = (index * Math.PI) / 6;
    return [x + Math.cos(angle) * 186 * p.random(0.94, 1.04), y + Math.sin(angle) * 186 * p.random(0.94, 1.04)];
  });
  p.path(blob(1, ...soup), p.slanted([0.5, 1], [0, 0.66], [1, 0.46]));
  scattered(x, y, 150, 22, (px, py) => {
    p.circle(px + 3, py + 5, 20, 0, 'opacity=".25"');
    p.circle(px, py, 19, p.random() < 0.5 ? '#d9482b' : '#f0a030');
    p.ellipse(px - 6, py - 7, 6, 4, '#ffffff', 'opacity=".6"');
  });
  scattered(x, y, 140, 12, (px, py, turn) => leaf(px, py, 46, turn, p.random() < 0.5 ? '#4f8a3c' : '#7fb04f'));
  round(x + 370, y - 250, 120, 0.92);
  scattered(x + 370, y - 250, 74, 16, (px, py, turn) =>
    leaf(px, py, 40, turn, p.random() < 0.5 ? '#3f7a35' : '#8fbf5a'),
  );
  round(x - 390, y - 210, 128, 0.86);
  p.circle(x - 390, y - 210, 92, 0.1);
  p.circle(x - 404, y - 224, 84, p.linear([0, 0.3], [1, 0.06]));
  round(x + 420, y + 260, 138, 0.94);
  scattered(x + 420, y + 260, 74, 7, (px, py) => p.circle(px, py, 32, p.linear([0, '#ffe8b0'], [1, '#d98b3a'])));
  round(x - 400, y + 290, 112, 0.78);
  round(x + 820, y + 30, 190, 0.96);
  round(x - 850, y + 60, 190, 0.9);
  for (const [dx, tines] of [
    [-318, true],
    [306, false],
  ] as const) {
    const at = x + dx;
    p.rect(at - 7, y - 40, 14, 220, 0.97, 'rx="7"');
    if (tines) for (const shift of [-20, -7, 7, 20]) p.rect(at + shift - 3.5, y - 158, 7, 90, 0.97, 'rx="3"');
    if (tines) p.path(`M${at - 24} ${y - 84}h48q0 44 -17 54h-14q-17 -10 -17 -54Z`, 0.97);
    else p.path(`M${at - 9} ${y - 30}V${y - 170}q22 30 20 140Z`, 0.97);
  }
  p.rect(0, 0, p.width, 1000, p.slanted([0.6, 1], [0, '#ffffff', 0.12], [0.5, '#ffffff', 0], [1, 0, 0.5]));
}

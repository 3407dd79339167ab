import { line, type Painter, type Point } from '../painter';
import { stars } from './things';

export function planet(p: Painter) {
  p.fill([0, 0.01], [0.6, 0.14], [1, 0.03]);
  p.glow(p.x - 300, 820, 700, 0.5, 0.45);
  stars(p, 200, 1000);
  const [x, y, r] = [p.x + 30, p.y + 40, 236];
  p.glow(x, y, r * 1.75, 0.7, 0.6);
  const ring = (front: boolean) => {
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
        const at = y - r + (band + p.random(0.1, 0.7)) * r * 0.23;
        p.ellipse(x + p.random(-60, 60), at, r * 1.2, p.random(7, 26), band % 2 ? 1 : 0.2, 'opacity=".2"');
      }
    });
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
      for (let longitude = -86; longitude <= 86; longitude += 7 / Math.max(0.3, ring)) {
        if (
          land(p.x + Math.sin(longitude * 0.045 + 2) * 2 + latitude * 0.03) +
            Math.cos(latitude * 0.08 + longitude * 0.05) * 0.5 >
          0.12
        )
          continue;
        dots += `M${(x + Math.sin((longitude * Math.PI) / 180) * ring * r).toFixed(0)} ${(y - Math.sin((latitude * Math.PI) / 180) * r).toFixed(0)}h0`;
      }
    }
    p.stroke(dots, 1, 11, 'stroke-linecap="round" opacity=".75"');
  });
  let lines = '';
  for (const share of [0.34, 0.7, 1])
    lines += `M${x} ${y - r}a${r * share} ${r} 0 0 1 0 ${r * 2}a${r * share} ${r} 0 0 1 0 ${-r * 2}`;
  for (const share of [-0.6, -0.2, 0.2, 0.6]) {
    const half = Math.sqrt(1 - share * share) * r;
    lines += `M${x - half} ${y + share * r}h${half * 2}`;
  }
  p.stroke(lines, 0.95, 2.5, 'opacity=".4"');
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
    arcs += `M${line(a)}Q${((a[0] + b[0]) / 2).toFixed(0)} ${(Math.min(a[1], b[1]) - 130).toFixed(0)} ${line(b)}`;
  }
  p.stroke(arcs, '#ffffff', 5, 'opacity=".95" stroke-linecap="round"');
  for (const [px, py] of at) {
    p.glow(px, py, 50, '#ffffff', 0.9);
    p.circle(px, py, 9, '#ffffff');
  }
  p.stroke(`${x - r * 1.5} ${y + 90}A${r * 1.5} ${r * 0.5} -12 0 0 ${x + r * 1.5} ${y - 60}`, 0.9, 7, 'opacity=".5"');
}

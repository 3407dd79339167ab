import type { Gradient } from './types';

const percent = (fraction: number) => `${+(fraction * 100).toFixed(3)}%`;

/** Whether the direction depends on the shape of the box: it does between two points that lie askew. */
export const needsSize = ({ useAngle, start = { x: 0.5, y: 0 }, end = { x: 0.5, y: 1 } }: Gradient) =>
  !useAngle && start.x !== end.x && start.y !== end.y;

/**
 * The gradient as CSS text. CSS knows only directions through the middle of the box, which reach from corner to corner;
 * a gradient between two points becomes the direction of its line, with the stops moved to where the points lie on it.
 */
export function cssGradient(gradient: Gradient, width = 1, height = 1): string | undefined {
  const { colors, locations, useAngle, angle = 0, start = { x: 0.5, y: 0 }, end = { x: 0.5, y: 1 } } = gradient;
  if (colors.length === 0) return undefined;

  let degrees = angle;
  let from = 0;
  let to = 1;
  if (!useAngle) {
    const direction = Math.atan2((end.x - start.x) * width, (start.y - end.y) * height);
    const across = { x: Math.sin(direction), y: -Math.cos(direction) };
    const length = Math.abs(width * across.x) + Math.abs(height * across.y);
    const along = (point: { x: number; y: number }) =>
      0.5 + ((point.x - 0.5) * width * across.x + (point.y - 0.5) * height * across.y) / length;
    degrees = +((direction * 180) / Math.PI).toFixed(3);
    from = along(start);
    to = along(end);
  }

  const lastIndex = Math.max(colors.length - 1, 1);
  const stops = colors.map((color, index) => ({ color, at: locations?.[index] ?? index / lastIndex }));
  stops.sort((one, other) => one.at - other.at);
  // A single colour still needs two stops.
  if (stops.length === 1) stops.push(stops[0]);
  return `linear-gradient(${degrees}deg, ${stops
    .map(({ color, at }) => `${color} ${percent(from + at * (to - from))}`)
    .join(', ')})`;
}

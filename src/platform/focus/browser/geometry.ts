export type Direction = 'up' | 'down' | 'left' | 'right';
export type Rect = Pick<DOMRectReadOnly, 'left' | 'right' | 'top' | 'bottom'>;

// The same box with the direction of movement turned to "right", so that one set of rules serves all four.
const turned = (r: Rect, direction: Direction): Rect => {
  switch (direction) {
    case 'right':
      return r;
    case 'left':
      return { left: -r.right, right: -r.left, top: r.top, bottom: r.bottom };
    case 'down':
      return { left: r.top, right: r.bottom, top: r.left, bottom: r.right };
    case 'up':
      return { left: -r.bottom, right: -r.top, top: r.left, bottom: r.right };
  }
};

export const overlap = (a: Rect, b: Rect) =>
  a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;

/** Focused cards grow over their neighbours' edges, so only the middle counts. */
export const holdsCentre = (outer: Rect, inner: Rect) => {
  const x = (inner.left + inner.right) / 2;
  const y = (inner.top + inner.bottom) / 2;
  return outer.left < x && x < outer.right && outer.top < y && y < outer.bottom;
};

/** What stands in one line may differ by parts of a point. */
const IN_LINE = 1;

/** Whether a box lies further in the direction. Boxes may touch or overlap a little. */
export const isAhead = (direction: Direction, from: Rect, to: Rect): boolean => {
  const a = turned(from, direction);
  const b = turned(to, direction);
  return (a.left + IN_LINE < b.left || a.right <= b.left) && a.right + IN_LINE < b.right;
};

/**
 * How far a box ahead is, as a viewer sees it: straight ahead first. Sideways moves take nothing else, so that the end
 * of a row doesn't jump to another one.
 */
export const distanceAhead = (direction: Direction, from: Rect, to: Rect): number => {
  const a = turned(from, direction);
  const b = turned(to, direction);
  const along = Math.max(0, b.left - a.right);
  const gap = Math.max(0, b.top - a.bottom, a.top - b.bottom);
  if (gap > 0 && (direction === 'left' || direction === 'right')) return Number.POSITIVE_INFINITY;
  const shift = Math.abs((a.top + a.bottom - b.top - b.bottom) / 2);
  return along + 2 * gap + shift / 10;
};

interface RowPosition {
  /** The row's scroll offset now. */
  offset: number;
  viewport: number;
  content: number;
  tab: { x: number; width: number };
  /** Stays free beside the tab. */
  margin: number;
}

/** The scroll offset at which a tab stands wholly in view, moved as little as needed. */
export function offsetThatShows({ offset, viewport, content, tab, margin }: RowPosition): number {
  const [left, right] = [tab.x, tab.x + tab.width];
  let target = offset;
  if (left < offset + margin) target = Math.max(0, left - margin);
  else if (right > offset + viewport - margin) target = right - viewport + margin;
  return content > viewport ? Math.min(Math.max(target, 0), content - viewport) : target;
}

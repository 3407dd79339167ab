interface Measures {
  /** The thumb's middle, from the widget's left side. */
  thumb: number;
  width: number;
  totalWidth: number;
  /** Nearer to the left side the preview doesn't go. */
  startInset?: number;
}

/** Where the preview stands: over the thumb, or at the side that it would leave. */
export function keyframeLeft({ thumb, width, totalWidth, startInset = 0 }: Measures): number {
  const half = width / 2;
  if (totalWidth - thumb <= half) return totalWidth - width;
  return thumb > half + startInset ? thumb - half : startInset;
}

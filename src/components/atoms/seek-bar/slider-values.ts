const between = (value: number, lowest: number, highest: number) => Math.min(Math.max(value, lowest), highest);

/** How much of the track lies before a value, from 0 to 1. */
export function shareOfValue(value: number, minimum: number, maximum: number): number {
  return maximum > minimum ? between((value - minimum) / (maximum - minimum), 0, 1) : 0;
}

/** The value at a place of the track. Steps count from the minimum; a step of 0 is continuous. */
export function valueAtShare(share: number, minimum: number, maximum: number, step: number): number {
  const range = Math.max(maximum - minimum, 0);
  const exact = between(share, 0, 1) * range;
  return minimum + Math.min(step > 0 ? Math.round(exact / step) * step : exact, range);
}

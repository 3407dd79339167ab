import { useEffect, useReducer } from 'react';

/** Draws the component again at this interval, for what it works out from the clock. Without an interval it doesn't. */
export function useRedrawEvery(intervalMs: number | undefined, recordId?: string): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // A card that changed its record has just been drawn: its interval starts again.
  useEffect(() => {
    if (intervalMs === undefined) return undefined;
    const timer = setInterval(redraw, intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs, recordId]);
}

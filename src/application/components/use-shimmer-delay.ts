import { useEffect, useState } from 'react';

/** Whether a placeholder is to be shown: only for what takes its time, and then long enough not to flicker. */
export function useShimmerDelay(loading: boolean, delayMs = 500, minVisibleMs = 300): boolean {
  const [shownAt, setShownAt] = useState<number>();
  const isShown = shownAt !== undefined;
  useEffect(() => {
    if (loading === isShown) return;
    const wait = loading ? delayMs : Math.max(0, (shownAt ?? 0) + minVisibleMs - Date.now());
    const timer = setTimeout(() => setShownAt(loading ? Date.now() : undefined), wait);
    return () => clearTimeout(timer);
  }, [loading, isShown, shownAt, delayMs, minVisibleMs]);
  return isShown;
}

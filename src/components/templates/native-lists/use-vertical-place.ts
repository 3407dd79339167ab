import { useEffect, useMemo, useRef, useState } from 'react';

const SLIDE_MS = 300;
const SLIDE_DELAY_MS = 300;

/**
 * Where a list stands under the preview above it, as a fraction of its own height, which is that of the page. It begins
 * at `restFraction`, and goes there again whenever that changes. From the first moment on: a television gives the focus
 * to whatever it finds at the top.
 */
export function useVerticalPlace(restFraction: number) {
  const [place, setPlace] = useState({ fraction: restFraction, slideMs: 0 });
  const [rest, setRest] = useState(restFraction);
  if (rest !== restFraction) {
    setRest(restFraction);
    setPlace({ fraction: restFraction, slideMs: 0 });
  }
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const moves = useMemo(() => {
    const go = (fraction: number, slideMs: number) => {
      clearTimeout(timer.current);
      // the focus reports every card, and most don't move the list
      setPlace((last) => (last.fraction === fraction ? last : { fraction, slideMs }));
    };
    return {
      slideTo: (fraction: number) => go(fraction, SLIDE_MS),
      jumpTo: (fraction: number) => go(fraction, 0),
      /** Once the focus has come to rest. */
      slideLater: (fraction: number) => {
        clearTimeout(timer.current);
        timer.current = setTimeout(go, SLIDE_DELAY_MS, fraction, SLIDE_MS);
      },
    };
  }, []);

  const style = useMemo(
    () => ({
      top: `${place.fraction * 100}%` as const,
      transitionProperty: 'top' as const,
      transitionDuration: place.slideMs,
    }),
    [place],
  );
  return { style, fraction: place.fraction, ...moves };
}

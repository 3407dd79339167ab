import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useLatest } from '../../shared/use-latest';

const SLIDE_MS = 300;
const SLIDE_DELAY_MS = 300;

/**
 * Where a list stands under the preview above it, as a fraction of its own height. `restFraction` holds from the first
 * layout on, and again whenever it changes.
 */
export function useVerticalPlace(restFraction: number) {
  const [height, setHeight] = useState(0);
  const [place, setPlace] = useState({ fraction: restFraction, slideMs: 0 });
  const [rest, setRest] = useState(restFraction);
  if (rest !== restFraction) {
    setRest(restFraction);
    setPlace({ fraction: restFraction, slideMs: 0 });
  }
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const measure = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) setHeight(layout.height); // a covered page has none, and stays as it is
  }, []);
  const isMeasured = useLatest(height > 0);
  const moves = useMemo(() => {
    const go = (fraction: number, slideMs: number) => {
      clearTimeout(timer.current);
      // the focus reports every card, and most don't move the list
      if (isMeasured.current) setPlace((last) => (last.fraction === fraction ? last : { fraction, slideMs }));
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
  }, [isMeasured]);

  const style = useMemo(
    () => ({
      top: height * place.fraction,
      transitionProperty: 'top' as const,
      transitionDuration: place.slideMs,
    }),
    [height, place],
  );
  return { measure, style, ...moves };
}

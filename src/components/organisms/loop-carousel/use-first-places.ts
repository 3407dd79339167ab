import { useCallback, useEffect, useState } from 'react';
import { device } from '../../../platform/device';
import type { Loop } from './loop-indices';

/** By then the pictures of the first screen are there, and the row hasn't moved by itself yet. */
const OTHERS_AFTER_MS = 2000;

/**
 * The first banner and its neighbours are drawn at once. The others would take the line from the pictures in view, and
 * come a little later, or as soon as the row moves or a finger touches it.
 */
export function useFirstPlaces({ start }: Loop, cardsVisible = 1) {
  const [areAllDrawn, setAreAllDrawn] = useState(device.isTV);
  const drawAll = useCallback(() => setAreAllDrawn(true), []);
  useEffect(() => {
    const timer = setTimeout(drawAll, OTHERS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [drawAll]);

  const reach = Math.ceil(cardsVisible);
  const isDrawn = useCallback(
    (place: number) => areAllDrawn || Math.abs(place - start) <= reach,
    [areAllDrawn, start, reach],
  );
  return { isDrawn, drawAll };
}

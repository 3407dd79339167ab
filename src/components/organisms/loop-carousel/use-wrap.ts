import { useCallback, useEffect, useRef } from 'react';
import { device } from '../../../platform/device';
import type { AutoPlayInput } from './types';

/** A row that has rested so long on a copy moves on to the real banner. */
const REST_MS = 300;
const FOCUS_DELAY_MS = 100;

type WrapInput = Pick<AutoPlayInput, 'loop' | 'flatListRef' | 'currentIndexRef' | 'resourceCardRefs'>;

/** Takes an endless row from a copy to the banner that it stands for. Both look the same, so nobody sees it. */
export function useWrap({ loop, flatListRef, currentIndexRef, resourceCardRefs }: WrapInput) {
  const isHeld = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a jump that was due in another loop isn't any more.
  useEffect(() => () => clearTimeout(timer.current), [loop]);

  const jumpTo = useCallback(
    (place: number) => {
      try {
        flatListRef.current?.scrollToIndex({ index: place, animated: false });
        currentIndexRef.current = place;
      } catch {
        // The row has lost its layout, and will be placed anew with the next one.
      }
    },
    [flatListRef, currentIndexRef],
  );

  const onScroll = useCallback(
    (place: number) => {
      clearTimeout(timer.current);
      const original = loop.originalOf(place);
      if (original === undefined || device.isTV || isHeld.current) return;
      timer.current = setTimeout(() => jumpTo(original), REST_MS);
    },
    [loop, jumpTo],
  );
  // Under a finger the row may rest between two banners.
  const hold = useCallback(() => {
    isHeld.current = true;
    clearTimeout(timer.current);
  }, []);
  const release = useCallback(() => {
    isHeld.current = false;
    onScroll(currentIndexRef.current);
  }, [onScroll, currentIndexRef]);

  const onFocus = useCallback(
    (place: number) => {
      const original = loop.originalOf(place);
      if (original === undefined || !device.isTV) return;
      jumpTo(original);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => resourceCardRefs.current.get(original)?.requestTVFocus?.(), FOCUS_DELAY_MS);
    },
    [loop, jumpTo, resourceCardRefs],
  );
  return { onScroll, onFocus, hold, release };
}

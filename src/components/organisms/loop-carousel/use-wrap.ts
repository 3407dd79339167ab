import { useCallback, useEffect, useMemo, useRef } from 'react';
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

  const scrollTo = useCallback(
    (place: number, animated: boolean) => {
      try {
        flatListRef.current?.scrollToIndex({ index: place, animated });
        currentIndexRef.current = place;
      } catch {
        // The row has lost its layout, and will be placed anew with the next one.
      }
    },
    [flatListRef, currentIndexRef],
  );

  const onScroll = useCallback(
    (place: number) => {
      if (device.isTV) return; // the focus leads the row there, also while it scrolls
      clearTimeout(timer.current);
      const original = loop.originalOf(place);
      if (original === undefined || isHeld.current) return;
      timer.current = setTimeout(() => scrollTo(original, false), REST_MS);
    },
    [loop, scrollTo],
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

  /** A television's row follows the focus, to the start when it snaps, and goes round as soon as a copy has it. */
  const onFocus = useCallback(
    (place: number, snaps: boolean) => {
      if (!device.isTV) return;
      const original = loop.originalOf(place);
      if (original === undefined) {
        if (snaps) scrollTo(place, true);
        return;
      }
      scrollTo(original, false);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => resourceCardRefs.current.get(original)?.requestTVFocus?.(), FOCUS_DELAY_MS);
    },
    [loop, scrollTo, resourceCardRefs],
  );
  return useMemo(() => ({ onScroll, onFocus, hold, release }), [onScroll, onFocus, hold, release]);
}

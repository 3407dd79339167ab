import { type RefObject, useCallback, useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { outOfReach } from '../../../platform/out-of-reach';

interface Copy {
  view: View;
  /** Undoes that it can't be reached. */
  reach?: () => void;
}

/** Keyboards and screen readers skip the copies. But a tap counts on the one that stands in front until the row moves on. */
export function useCopies(currentIndexRef: RefObject<number>) {
  const copies = useRef(new Map<number, Copy>());

  const follow = useCallback((front: number) => {
    for (const [place, copy] of copies.current) {
      if (place !== front) copy.reach ??= outOfReach(copy.view) ?? undefined;
      else {
        copy.reach?.();
        copy.reach = undefined;
      }
    }
  }, []);
  const keep = useCallback(
    (place: number) => (view: View | null) => {
      if (view) copies.current.set(place, { view });
      else copies.current.delete(place);
      follow(currentIndexRef.current);
    },
    [follow, currentIndexRef],
  );
  return useMemo(() => ({ keep, follow }), [keep, follow]);
}

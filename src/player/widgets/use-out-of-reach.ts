import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { outOfReach } from '../../platform/out-of-reach';

/** Properties of a view that stays mounted while it can't be seen: keyboards and screen readers skip it then. */
export function useOutOfReach(isHidden: boolean) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (isHidden) return outOfReach(ref.current) ?? undefined;
  }, [isHidden]);
  return { ref, 'aria-hidden': isHidden };
}

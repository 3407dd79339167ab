import { useCallback, useRef } from 'react';

const REPEAT_GUARD_MS = 300;

/** Says whether a press counts: one that follows the last accepted one too soon is a slip of the finger. */
export function usePressGuard(): () => boolean {
  const acceptedAt = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(() => {
    const now = Date.now();
    if (now - acceptedAt.current < REPEAT_GUARD_MS) return false;
    acceptedAt.current = now;
    return true;
  }, []);
}

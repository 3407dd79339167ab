import { useEffect, useMemo, useRef } from 'react';

/**
 * Tells when focus enters and leaves a container. Attach the handlers to its view: focus events of everything inside
 * reach them. A move inside the container blurs one element and focuses the next, which is neither.
 */
export const useFocusWithin = (onEnter?: () => void, onLeave?: () => void) => {
  const state = useRef<{ inside: boolean; leaving?: ReturnType<typeof setTimeout> }>({ inside: false });
  const latest = useRef({ onEnter, onLeave });
  useEffect(() => {
    latest.current = { onEnter, onLeave };
  });
  useEffect(() => {
    const current = state.current;
    return () => clearTimeout(current.leaving);
  }, []);
  return useMemo(
    () => ({
      onFocus: () => {
        clearTimeout(state.current.leaving);
        if (state.current.inside) return;
        state.current.inside = true;
        latest.current.onEnter?.();
      },
      onBlur: () => {
        clearTimeout(state.current.leaving);
        state.current.leaving = setTimeout(() => {
          state.current.inside = false;
          latest.current.onLeave?.();
        }, 0);
      },
    }),
    [],
  );
};

import { useCallback, useEffect, useMemo, useRef } from 'react';
import { isArrow, useRemoteEvents } from '../../platform/focus';

const ASK_AGAIN_MS = 200;

/** Gives the focus to a page that may still be on its way, unless the viewer moves it first. */
export function useAwaitedPage(focusPage: () => void) {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stopAwaiting = useCallback(() => clearInterval(timer.current), []);
  useEffect(() => stopAwaiting, [stopAwaiting]);
  useRemoteEvents((event) => {
    if (isArrow(event)) stopAwaiting();
  });
  const awaitPage = useCallback(() => {
    stopAwaiting();
    timer.current = setInterval(focusPage, ASK_AGAIN_MS);
  }, [focusPage, stopAwaiting]);
  return useMemo(() => ({ awaitPage, stopAwaiting }), [awaitPage, stopAwaiting]);
}

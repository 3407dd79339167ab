import { useCallback, useEffect, useMemo, useRef } from 'react';
import { isArrow, useRemoteEvents } from '../../platform/focus';

const ASK_AGAIN_MS = 200;

/** Gives the focus to a page that may still be on its way, unless the viewer moves it first. */
export function useAwaitedPage(focusPage: () => void) {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const end = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopAwaiting = useCallback(() => {
    clearInterval(timer.current);
    clearTimeout(end.current);
  }, []);
  useEffect(() => stopAwaiting, [stopAwaiting]);
  useRemoteEvents((event) => {
    if (isArrow(event)) stopAwaiting();
  });
  const awaitPage = useCallback(() => {
    stopAwaiting();
    timer.current = setInterval(focusPage, ASK_AGAIN_MS);
  }, [focusPage, stopAwaiting]);
  /** The page has it. An Apple television sends it back when it's asked in the same moment, so it's asked once more. */
  const welcomePage = useCallback(() => {
    clearTimeout(end.current);
    end.current = setTimeout(stopAwaiting, 1.5 * ASK_AGAIN_MS);
  }, [stopAwaiting]);
  return useMemo(() => ({ awaitPage, welcomePage }), [awaitPage, welcomePage]);
}

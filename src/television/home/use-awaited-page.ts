import { useCallback, useEffect, useState } from 'react';
import { isArrow, useRemoteEvents } from '../../platform/focus';

const ASK_AGAIN_MS = 200;

/** Gives the focus to a page that may still be on its way, unless the viewer moves it first. */
export function useAwaitedPage(focusPage: () => void) {
  const [isAwaited, setIsAwaited] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setInterval(focusPage, ASK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [isAwaited, focusPage]);
  useRemoteEvents((event) => {
    if (isArrow(event)) setIsAwaited(false);
  });
  const awaitPage = useCallback(() => setIsAwaited(true), []);
  const stopAwaiting = useCallback(() => setIsAwaited(false), []);
  return { isAwaited, awaitPage, stopAwaiting };
}

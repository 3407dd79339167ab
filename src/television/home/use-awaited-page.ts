import { useCallback, useEffect, useRef, useState } from 'react';
import { isArrow, useRemoteEvents } from '../../platform/focus';

const ASK_AGAIN_MS = 200;
/** People choose a page and go on in it in one go: so soon a key isn't meant for the menu any more. */
const IN_ONE_GO_MS = 500;

/** Gives the focus to a page that may still be on its way, unless the viewer moves it first. */
export function useAwaitedPage(focusPage: () => void) {
  const [isAwaited, setIsAwaited] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setInterval(focusPage, ASK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [isAwaited, focusPage]);
  const chosenAt = useRef(0);
  useRemoteEvents((event) => {
    if (isArrow(event) && Date.now() - chosenAt.current > IN_ONE_GO_MS) setIsAwaited(false);
  });
  const awaitPage = useCallback(() => {
    chosenAt.current = Date.now();
    setIsAwaited(true);
  }, []);
  const stopAwaiting = useCallback(() => setIsAwaited(false), []);
  return { isAwaited, awaitPage, stopAwaiting };
}

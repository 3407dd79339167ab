import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useDrawerStore } from '../../components';
import { useRemoteEvents } from '../../platform/focus';

const ASK_AGAIN_MS = 200;

/** Gives the focus to a page that may still be on its way, unless the viewer presses another key first. */
export function useAwaitedPage(focusPage: () => void) {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stopAwaiting = useCallback(() => clearInterval(timer.current), []);
  useEffect(() => stopAwaiting, [stopAwaiting]);
  useRemoteEvents(({ eventType }) => {
    // Back leads to another page, which is awaited in its place.
    if (eventType !== 'menu') stopAwaiting();
  });
  const awaitPage = useCallback(() => {
    stopAwaiting();
    timer.current = setInterval(() => {
      if (useDrawerStore.getState().drawerStatus === 'closed') focusPage();
    }, ASK_AGAIN_MS);
  }, [focusPage, stopAwaiting]);
  return useMemo(() => ({ awaitPage, stopAwaiting }), [awaitPage, stopAwaiting]);
}

import { useCallback, useEffect, useRef } from 'react';
import { type HWEvent, TVEventHandler, useTVEventHandler } from 'react-native';

/** The remote controls of Apple's televisions are swiped over as well as pressed. */
const SWIPES: Readonly<Record<string, string>> = {
  swipeUp: 'up',
  swipeDown: 'down',
  swipeLeft: 'left',
  swipeRight: 'right',
};

const asPressed = (event: HWEvent): HWEvent => ({ ...event, eventType: SWIPES[event.eventType] ?? event.eventType });

/** Whether an event may have moved the focus. */
export const isArrow = ({ eventType }: HWEvent) => /^(long)?(up|down|left|right)$/i.test(eventType);

/** Whether the viewer may have moved the focus, by a key or by pointing at something. */
export const isMove = (event: HWEvent) => isArrow(event) || event.eventType === 'pan';

/** Tells what is done with the remote control. A swipe counts as the arrow key of its direction. */
export function useRemoteEvents(handler: (event: HWEvent) => void) {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useTVEventHandler(useCallback((event) => latest.current(asPressed(event)), []));
}

/** Runs in a moment, unless the viewer moves the focus before. Answers with what calls it off. */
export function runBeforeNextMove(run: () => void): () => void {
  const cancel = () => {
    clearTimeout(timer);
    subscription?.remove();
  };
  const timer = setTimeout(() => {
    cancel();
    run();
  });
  const subscription = TVEventHandler.addListener((event) => {
    if (isMove(asPressed(event))) cancel();
  });
  return cancel;
}

import { useEffect, useRef } from 'react';
import { playerStore } from '../../store/player-store';
import { keepControls } from '../local-events';

const DOUBLE_TAP_MS = 300;
/** Whoever moves the mouse to the picture and presses at once wants the controls, which have come by then. */
const ANSWER_MS = 1000;

function toggleControls(hideOnEnd: boolean) {
  const state = playerStore.getState();
  if (state.playerControlsDisabled) return;
  const staysHidden = hideOnEnd && state.isPlaybackEnded;
  state.setPlayerControlsVisibility(!staysHidden && !state.playerControlsVisible);
}

/**
 * Tells one tap on the picture, which shows or hides the controls, from two. A press by other means is always one. A
 * mouse brings them by moving, and keeps them.
 */
export function useTaps(onDoubleTap: (x: number, y: number) => void, hideOnEnd: boolean) {
  const lastTap = useRef(0);
  const single = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(single.current), []);
  const shownByMouse = useRef(0);
  const follow = () => {
    clearTimeout(single.current); // a press just before asked for the same
    if (playerStore.getState().playerControlsVisible) keepControls();
    else {
      shownByMouse.current = Date.now();
      toggleControls(hideOnEnd);
    }
  };
  const press = () => {
    // Some screen readers act out a tap besides.
    clearTimeout(single.current);
    toggleControls(hideOnEnd);
  };
  const tap = (x: number, y: number): void => {
    const now = Date.now();
    clearTimeout(single.current);
    if (now - lastTap.current >= DOUBLE_TAP_MS) {
      lastTap.current = now;
      const isAnswered = now - shownByMouse.current < ANSWER_MS;
      shownByMouse.current = 0;
      if (isAnswered) return;
      single.current = setTimeout(toggleControls, DOUBLE_TAP_MS, hideOnEnd);
      return;
    }
    lastTap.current = 0;
    if (!playerStore.getState().playerControlLockState) onDoubleTap(x, y);
  };
  return { tap, press, follow };
}

import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { PlayerLocalEventsType } from '../../events';
import { playerStore, usePlayerStore } from '../../store/player-store';
import { onLocalEvent } from '../local-events';

const HIDE_TIMEOUT_MS = 5000;
const FADE_MS = 250;
const BACKGROUND_OPACITY = 0.6;

interface Options {
  playerControlsHideTimeout?: number;
  /** Once the film has ended, the controls also leave a paused player. */
  hidePlayerControlsOnEnd?: boolean;
  /** Whether the viewer is among the controls without touching them. */
  isHeld?: () => boolean;
}

const startValues = () => ({
  fadeAnimation: new Animated.Value(0),
  shrinkAnimation: new Animated.Value(1),
  backgroundAnimation: new Animated.Value(0),
});

/** Fades the controls in and out with the store's flag, and clears the flag when the viewer has been still for a while. */
export function usePlayerControlsAnimation({
  playerControlsHideTimeout = HIDE_TIMEOUT_MS,
  hidePlayerControlsOnEnd = false,
  isHeld,
}: Options = {}) {
  const playerControlsVisible = usePlayerStore((state) => state.playerControlsVisible);
  const [values] = useState(startValues);

  useEffect(() => {
    const move = (value: Animated.Value, toValue: number, duration = FADE_MS) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER });
    const shown = playerControlsVisible ? 1 : 0;
    const animation = Animated.parallel([
      move(values.fadeAnimation, shown),
      // Hidden controls are out of the way at once, before they have faded.
      move(values.shrinkAnimation, shown, 0),
      move(values.backgroundAnimation, shown * BACKGROUND_OPACITY),
    ]);
    animation.start();
    return () => animation.stop();
  }, [playerControlsVisible, values]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hideLater = useCallback(() => {
    clearTimeout(timer.current);
    const hide = () => {
      const { playbackState, isPlaybackEnded, setPlayerControlsVisibility } = playerStore.getState();
      if (isHeld?.()) timer.current = setTimeout(hide, playerControlsHideTimeout);
      else if (playbackState !== 'PAUSED' || (hidePlayerControlsOnEnd && isPlaybackEnded))
        setPlayerControlsVisibility(false);
    };
    timer.current = setTimeout(hide, playerControlsHideTimeout);
  }, [playerControlsHideTimeout, hidePlayerControlsOnEnd, isHeld]);
  useEffect(() => {
    if (!playerControlsVisible) return;
    hideLater();
    const stopListening = onLocalEvent(PlayerLocalEventsType.ResetControlFadeTimer, hideLater);
    return () => {
      stopListening?.();
      clearTimeout(timer.current);
    };
  }, [playerControlsVisible, hideLater]);

  return { ...values, playerControlsVisible };
}

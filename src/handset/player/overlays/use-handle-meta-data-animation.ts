/*
 * Turns changes in the player store into two animated values, an opacity and a height. A
 * subscription outside React's rendering decides on each change whether to show or hide, so
 * position updates don't render the component.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { playerStore } from '../../../player';

const FADE_MS = 300;
const HOLD_MS = 5000;
/** The first second belongs to the picture. */
const EARLIEST_POSITION_MS = 1000;

const fade = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: FADE_MS, useNativeDriver: NATIVE_DRIVER });

/** Shows the rating for a while after each start. What takes its place meanwhile makes it begin again. */
function followPlayback(opacity: Animated.Value, height: Animated.Value): () => void {
  // True from the start of fading in until hidden, also while dismiss fades out.
  let isShowing = false;
  // Set after a full showing; a step from LOADED to STARTED clears it.
  let isDone = false;
  let hold: ReturnType<typeof setTimeout>;

  // Leaves isDone alone, so an interrupted rating returns with a full hold.
  const hide = () => {
    if (!isShowing) return;
    isShowing = false;
    clearTimeout(hold);
    fade(opacity, 0).start();
    height.setValue(0);
  };
  const dismiss = () =>
    fade(opacity, 0).start(({ finished }) => {
      // A fade that hide interrupts ends unfinished and must not count as shown.
      if (!finished) return;
      height.setValue(0);
      isShowing = false;
      isDone = true;
    });
  const show = () => {
    if (isShowing) return;
    isShowing = true;
    fade(opacity, 1).start();
    fade(height, 1).start();
    hold = setTimeout(dismiss, HOLD_MS);
  };

  const unsubscribe = playerStore.subscribe((state, before) => {
    if (before.playbackState === 'LOADED' && state.playbackState === 'STARTED') isDone = false;
    if (isDone) return;
    const isRunning = state.playbackState === 'STARTED' || state.playbackState === 'PAUSED';
    // What announces the next film takes the controls' place.
    const isCovered = state.playerControlsVisible || state.playerControlsDisabled || state.isAdPlaying;
    // Runs on each store change; the checks in hide and show make repeats harmless.
    if (!isRunning || isCovered) hide();
    else if (state.currentPosition > EARLIEST_POSITION_MS) show();
  });
  return () => {
    clearTimeout(hold);
    unsubscribe();
  };
}

/**
 * The lazy state keeps the same two values for the component's lifetime, so the subscription is
 * set up once per mount.
 */
export function useHandleMetaDataAnimation() {
  const [opacity] = useState(() => new Animated.Value(0));
  const [height] = useState(() => new Animated.Value(0));
  useEffect(() => followPlayback(opacity, height), [opacity, height]);
  return { animatedStyle: { opacity }, animatedHeight: { transform: [{ scaleY: height }] } };
}

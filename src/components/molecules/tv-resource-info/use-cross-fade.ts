import { useCallback, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../../platform/animation';

const DIMMED = 0.3;
const DIM_MS = 150;
const FADE_MS = 300;
/** While the focus runs along a rail, the old picture stays at least this long. */
const MIN_WAIT_MS = 300;

interface Pictures {
  current: string;
  /** Still loading, or fading in. */
  incoming: string;
}

type Step = { type: 'request'; address: string } | { type: 'drop' } | { type: 'swap' };

function reduce({ current, incoming }: Pictures, step: Step): Pictures {
  if (step.type === 'request') return { current, incoming: step.address };
  return { current: step.type === 'swap' ? incoming : current, incoming: '' };
}

/**
 * Replaces one picture by the next once that has loaded. The old one is dimmed meanwhile; at once, for a picture that
 * follows the hero's own rhythm, it vanishes.
 */
export function useCrossFade(address: string | undefined, atOnce: boolean) {
  const [pictures, step] = useReducer(reduce, { current: '', incoming: '' });
  const [currentOpacity] = useState(() => new Animated.Value(1));
  const [incomingOpacity] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const requestedAt = useRef(0);

  const animate = useCallback(
    (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: NATIVE_DRIVER }),
    [],
  );
  const stop = useCallback(() => {
    clearTimeout(timer.current);
    currentOpacity.stopAnimation();
    incomingOpacity.stopAnimation();
  }, [currentOpacity, incomingOpacity]);
  useEffect(() => stop, [stop]);

  const { current, incoming } = pictures;
  // With the new picture in its place, the old one's fade is over.
  useLayoutEffect(() => {
    currentOpacity.setValue(1);
    incomingOpacity.setValue(0);
  }, [current, currentOpacity, incomingOpacity]);
  useEffect(() => {
    if (!address || address === incoming) return;
    if (address === current) {
      // Back at the picture shown: the other one is no longer wanted.
      if (!incoming) return;
      stop();
      incomingOpacity.setValue(0);
      animate(currentOpacity, 1, DIM_MS).start();
      step({ type: 'drop' });
      return;
    }
    stop();
    incomingOpacity.setValue(0);
    if (!atOnce) animate(currentOpacity, DIMMED, DIM_MS).start();
    requestedAt.current = Date.now();
    step({ type: 'request', address });
  }, [address, current, incoming, atOnce, animate, stop, currentOpacity, incomingOpacity]);

  const fade = useCallback(() => {
    stop();
    const fades = [animate(currentOpacity, 0, atOnce ? 0 : FADE_MS), animate(incomingOpacity, 1, FADE_MS)];
    Animated.parallel(fades).start(({ finished }) => {
      if (finished) step({ type: 'swap' });
    });
  }, [animate, stop, atOnce, currentOpacity, incomingOpacity]);

  const onLoad = useCallback(() => {
    clearTimeout(timer.current);
    const wait = atOnce ? 0 : requestedAt.current + MIN_WAIT_MS - Date.now();
    if (wait > 0) timer.current = setTimeout(fade, wait);
    else fade();
  }, [atOnce, fade]);

  return { current, incoming, currentOpacity, incomingOpacity, onLoad };
}

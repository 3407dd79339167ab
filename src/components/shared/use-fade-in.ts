import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';

const FADE_MS = 300;

/** The style of an `Animated.View` that fades in once, beginning after the delay. */
export function useFadeIn(delayMs = 0): { opacity: Animated.Value } {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: delayMs,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, delayMs]);
  return { opacity };
}

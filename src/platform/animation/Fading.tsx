import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { FadingProps } from './fading-props';

/** Fades what it holds in and out. What has faded out is gone; what is shown at first is there at once. */
export function Fading({ shown, durationMs, style, ...view }: FadingProps) {
  const [opacity] = useState(() => new Animated.Value(shown ? 1 : 0));
  const [present, setPresent] = useState(shown);
  if (shown && !present) setPresent(true);

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: shown ? 1 : 0, duration: durationMs, useNativeDriver: true });
    // A fade-out that is interrupted leaves everything in place.
    fade.start(({ finished }) => finished && !shown && setPresent(false));
    return () => fade.stop();
  }, [shown, durationMs, opacity]);

  return present ? <Animated.View {...view} style={[style, { opacity }]} /> : null;
}

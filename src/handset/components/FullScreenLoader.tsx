import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';
import { BackgroundPicture } from './BackgroundPicture';
import { Spinner } from './Spinner';

const FADE_MS = 300;

/** Lies over everything else while the application starts or changes its shape. */
export function FullScreenLoader({ shown }: { shown: boolean }) {
  const [opacity] = useState(() => new Animated.Value(shown ? 1 : 0));
  const [present, setPresent] = useState(shown);
  if (shown && !present) setPresent(true);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: shown ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    // A fade-out that a new loader interrupts leaves it in place.
    fade.start(({ finished }) => finished && !shown && setPresent(false));
    return () => fade.stop();
  }, [shown, opacity]);

  if (!present) return null;
  return (
    <Animated.View testID="full-screen-loader" style={[styles.overlay, { opacity }]}>
      <BackgroundPicture />
      <Spinner />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, zIndex: 100 } });

import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '../../platform/animation';

const FADE_MS = 500;

interface Props {
  /** Whether `second` stands in the place of `first`. */
  isSecond: boolean;
  first: ReactNode;
  second: ReactNode;
}

/** Two things that take turns in one place, each fading out while the other one fades in. */
export function CrossFade({ isSecond, first, second }: Props) {
  const [progress] = useState(() => new Animated.Value(isSecond ? 1 : 0));
  const [settled, setSettled] = useState(isSecond);
  useEffect(() => {
    const fade = Animated.timing(progress, {
      toValue: isSecond ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    fade.start(({ finished }) => finished && setSettled(isSecond));
    return () => fade.stop();
  }, [isSecond, progress]);

  const isFading = settled !== isSecond;
  const layer = (isShown: boolean, opacity: Animated.AnimatedInterpolation<number>, content: ReactNode) =>
    isShown || isFading ? (
      <Animated.View
        style={[{ opacity }, !isShown && styles.leaving]}
        pointerEvents={isShown ? 'auto' : 'none'}
        aria-hidden={!isShown}
      >
        {content}
      </Animated.View>
    ) : null;
  return (
    <View>
      {layer(!isSecond, progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }), first)}
      {layer(isSecond, progress, second)}
    </View>
  );
}

// What leaves lies over the newcomer's place and no longer takes any.
const styles = StyleSheet.create({ leaving: { position: 'absolute', top: 0, left: 0, right: 0 } });

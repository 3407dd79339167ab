import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { TURN_MS, type TurningProps } from './turning-props';

/** Turns what it holds, round after round. */
export function Turning({ children, style }: TurningProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    const rounds = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: TURN_MS, easing, useNativeDriver: true }),
    );
    rounds.start();
    return () => rounds.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={[style, { transform: [{ rotate }] }]}>{children}</Animated.View>;
}

import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TURN_MS, type TurningProps } from './turning-props';

/** Turns what it holds, round after round: also while the page is busy with its start, since the browser does it alone. */
export const Turning = ({ children, style }: TurningProps) => <View style={[style, styles.turning]}>{children}</View>;

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: [{ from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } }],
    animationDuration: `${TURN_MS}ms`,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

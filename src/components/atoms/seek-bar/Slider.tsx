import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties, cubicBezier } from 'react-native-reanimated';
import { shareOfValue, valueAtShare } from './slider-values';

const THUMB_SIZE = 16;
const TRACK_HEIGHT = 4;
const DEFAULT_TRANSITION_MS = 300;
const SPRING = cubicBezier(0.3, 1.5, 0.6, 1);

export interface SliderProps {
  minimumValue: number;
  maximumValue: number;
  value: number;
  /** 0 is continuous. */
  step: number;
  /** The handlers get a list, whose first entry is the thumb's value. */
  onSlidingStart?: (values: number[]) => void;
  onValueChange?: (values: number[]) => void;
  onSlidingComplete?: (values: number[]) => void;
  /** Values at which marks stand on the track. */
  trackMarks?: readonly number[];
  renderTrackMarkComponent?: (index: number) => ReactNode;
  thumbTintColor: string;
  minimumTrackTintColor: string;
  maximumTrackTintColor: string;
  trackStyle?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
  animateTransitions: boolean;
  animationConfig?: { duration?: number };
  animationType?: 'spring' | 'timing';
}

/** A horizontal track whose thumb is dragged, or sent to where the track is touched. */
export function Slider({
  minimumValue,
  maximumValue,
  value,
  step,
  onSlidingStart,
  onValueChange,
  onSlidingComplete,
  trackMarks,
  renderTrackMarkComponent,
  thumbTintColor,
  minimumTrackTintColor,
  maximumTrackTintColor,
  trackStyle,
  thumbStyle,
  animateTransitions,
  animationConfig,
  animationType = 'timing',
}: SliderProps) {
  const width = useRef(0);
  const start = useRef({ pageX: 0, x: 0 });
  const [held, setHeld] = useState<number | null>(null);

  const percentageOf = (position: number) => shareOfValue(position, minimumValue, maximumValue) * 100;

  const valueAt = (event: GestureResponderEvent) => {
    const x = start.current.x + event.nativeEvent.pageX - start.current.pageX;
    return valueAtShare(width.current ? x / width.current : 0, minimumValue, maximumValue, step);
  };
  const moveTo = (next: number) => {
    if (next === (held ?? value)) return;
    setHeld(next);
    onValueChange?.([next]);
  };
  const release = (event: GestureResponderEvent) => {
    const last = valueAt(event);
    setHeld(null);
    onSlidingComplete?.([last]);
  };

  const percentage = percentageOf(held ?? value);
  const transition = (property: CSSTransitionProperties['transitionProperty']): CSSTransitionProperties | undefined =>
    animateTransitions && held === null
      ? {
          transitionProperty: property,
          transitionDuration: animationConfig?.duration ?? DEFAULT_TRANSITION_MS,
          transitionTimingFunction: animationType === 'spring' ? SPRING : 'ease-in-out',
        }
      : undefined;

  return (
    <View
      role="slider"
      aria-valuemin={minimumValue}
      aria-valuemax={maximumValue}
      aria-valuenow={held ?? value}
      style={styles.container}
      onLayout={(event) => {
        width.current = event.nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      // A list around the bar may not take the finger away from it.
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        start.current = { pageX: event.nativeEvent.pageX, x: event.nativeEvent.locationX };
        onSlidingStart?.([held ?? value]);
        moveTo(valueAt(event));
      }}
      onResponderMove={(event) => moveTo(valueAt(event))}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      <View style={[styles.track, { backgroundColor: maximumTrackTintColor }, trackStyle]} />
      <Animated.View
        style={[
          styles.track,
          { backgroundColor: minimumTrackTintColor },
          trackStyle,
          styles.played,
          { width: `${percentage}%` },
          transition('width'),
        ]}
      />
      {trackMarks?.map((mark, index) => (
        <View key={`${index}-${mark}`} style={[styles.mark, { left: `${percentageOf(mark)}%` }]}>
          {renderTrackMarkComponent?.(index)}
        </View>
      ))}
      <Animated.View
        style={[
          styles.thumb,
          { backgroundColor: thumbTintColor },
          thumbStyle,
          // The thumb's own width is taken off in proportion, so that it stays within the track at both ends.
          { left: `${percentage}%`, transform: [{ translateX: `${-percentage}%` }] },
          transition(['left', 'transform']),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { height: 40, justifyContent: 'center', cursor: 'pointer' },
  // Touches reach the container alone: their place is measured within it.
  track: { height: TRACK_HEIGHT, borderRadius: TRACK_HEIGHT / 2, pointerEvents: 'none' },
  played: { position: 'absolute', left: 0 },
  mark: { position: 'absolute', pointerEvents: 'none' },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    pointerEvents: 'none',
  },
});

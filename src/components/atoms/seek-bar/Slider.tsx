import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import { cubicBezier, MovingView } from '../../../platform/animation';
import { shareOfValue } from './slider-values';
import { type SlideHandlers, type SlideRange, useSlide } from './use-slide';

const THUMB_SIZE = 16;
const TRACK_HEIGHT = 4;
const DEFAULT_TRANSITION_MS = 300;
const SPRING = cubicBezier(0.3, 1.5, 0.6, 1);

export interface SliderProps extends SlideRange, SlideHandlers {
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
  accessibilityLabel?: string;
  /** How a value is read out that means little as a number. */
  describeValue?: (value: number) => string;
}

/** A horizontal track whose thumb is dragged, or sent to where the track is touched. */
export function Slider({
  minimumValue,
  maximumValue,
  value,
  step,
  stride,
  isFixed,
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
  accessibilityLabel,
  describeValue,
}: SliderProps) {
  const range = { minimumValue, maximumValue, value, step, stride, isFixed };
  const { shown, isHeld, area } = useSlide(range, { onSlidingStart, onValueChange, onSlidingComplete });
  const percentageOf = (position: number) => shareOfValue(position, minimumValue, maximumValue) * 100;
  const percentage = percentageOf(shown);
  const transition = (property: CSSTransitionProperties['transitionProperty']): CSSTransitionProperties | undefined =>
    animateTransitions && !isHeld
      ? {
          transitionProperty: property,
          transitionDuration: animationConfig?.duration ?? DEFAULT_TRANSITION_MS,
          transitionTimingFunction: animationType === 'spring' ? SPRING : 'ease-in-out',
        }
      : undefined;

  return (
    <View aria-label={accessibilityLabel} aria-valuetext={describeValue?.(shown)} style={styles.container} {...area}>
      <View style={[styles.track, { backgroundColor: maximumTrackTintColor }, trackStyle]} />
      <MovingView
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
      <MovingView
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
  // A browser takes a drag along the track for a swipe back to the page before, unless it's told not to.
  container: { height: 40, justifyContent: 'center', cursor: 'pointer', touchAction: 'none' } as ViewStyle,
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

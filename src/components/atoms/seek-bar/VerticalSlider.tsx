/*
 * Draws an upright track and leaves touches, keys and screen reader actions to `useSlide`. The
 * hook returns the value to show, which is the held one during a drag and the given one otherwise,
 * and the handlers that are spread on the outer view. The fill's height and the percentage read
 * out both derive from that value.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MovingView } from '../../../platform/animation';
import { shareOfValue } from './slider-values';
import { type SlideHandlers, type SlideRange, useSlide } from './use-slide';

const THICKNESS = 4;
/** How far beside the thin track a finger still finds it. */
const REACH = 20;

export interface VerticalSliderProps extends SlideRange, SlideHandlers {
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  /** Its height is the slider's length. */
  style?: StyleProp<ViewStyle>;
  trackStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** An upright track without a thumb, filled from below up to its value. */
export function VerticalSlider({
  minimumTrackTintColor,
  maximumTrackTintColor,
  style,
  trackStyle,
  accessibilityLabel,
  ...slide
}: VerticalSliderProps) {
  const { minimumValue, maximumValue } = slide;
  // One object serves as both range and handlers. The last argument counts from the bottom: on a
  // track 200 high from 0 to 10 in steps of 1, a touch 50 below the top gives 1 - 0.25 = 0.75,
  // thus 7.5, rounded to 8. While held, the fill has no transition and so keeps up with the
  // finger.
  const { shown, isHeld, area } = useSlide(slide, slide, true);
  return (
    <View
      aria-label={accessibilityLabel}
      aria-orientation="vertical"
      aria-valuetext={`${Math.round(shareOfValue(shown, minimumValue, maximumValue) * 100)}%`}
      style={[styles.container, style]}
      hitSlop={REACH}
      {...area}
    >
      <View style={styles.reach} />
      <View style={[styles.track, { backgroundColor: maximumTrackTintColor }, trackStyle]}>
        <MovingView
          style={[
            styles.filled,
            {
              backgroundColor: minimumTrackTintColor,
              height: `${shareOfValue(shown, minimumValue, maximumValue) * 100}%`,
            },
            !isHeld && styles.moving,
          ]}
        />
      </View>
    </View>
  );
}

/**
 * `reach` spans the container's whole height, so a touch on either has the same vertical place,
 * which `useSlide` relies on. The track lets touches through for the same reason.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', cursor: 'pointer', touchAction: 'none' } as ViewStyle,
  // Browsers know no hit slop.
  reach: { position: 'absolute', top: 0, bottom: 0, left: -REACH, right: -REACH },
  track: { flex: 1, width: THICKNESS, borderRadius: THICKNESS / 2, overflow: 'hidden', pointerEvents: 'none' },
  filled: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  moving: { transitionProperty: 'height', transitionDuration: 300 } as ViewStyle,
});

/*
 * Wraps the horizontal `Slider` in a view that can be styled and measured, passing `duration` as
 * its maximum and `currentPosition` as its value. Defaults fill in what `Slider` requires, and the
 * remaining properties, slide handlers included, are handed on.
 */
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../theme';
import { Slider, type SliderProps } from './Slider';

export interface KsSeekBarProps extends Partial<Omit<SliderProps, 'maximumValue' | 'value'>> {
  /** The bar's highest value, in the same unit as `currentPosition`. */
  duration?: number;
  currentPosition?: number;
  style?: StyleProp<ViewStyle>;
  onSliderLayout?: (event: LayoutChangeEvent) => void;
  /**
   * With 'none' the slider is also fixed, since blocking touches alone would still let keys and
   * screen readers move it.
   */
  pointerEvents?: ViewStyle['pointerEvents'];
}

export function KsSeekBar({
  duration = 0,
  minimumValue = 0,
  currentPosition = 0,
  step = 1,
  thumbTintColor,
  minimumTrackTintColor,
  maximumTrackTintColor = 'grey',
  animateTransitions = true,
  style,
  onSliderLayout,
  pointerEvents,
  ...slider
}: KsSeekBarProps) {
  // Tints that aren't given take this colour.
  const primary = useTheme().colors.primary ?? '';
  return (
    <View style={[pointerEvents && { pointerEvents }, style]} onLayout={onSliderLayout}>
      <Slider
        {...slider}
        isFixed={pointerEvents === 'none'}
        minimumValue={minimumValue}
        maximumValue={duration}
        value={currentPosition}
        step={step}
        thumbTintColor={thumbTintColor ?? primary}
        minimumTrackTintColor={minimumTrackTintColor || primary}
        maximumTrackTintColor={maximumTrackTintColor}
        animateTransitions={animateTransitions}
      />
    </View>
  );
}

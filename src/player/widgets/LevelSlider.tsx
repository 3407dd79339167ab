import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme, VerticalSlider, type VerticalSliderProps } from '../../components';
import { LinearGradient } from '../../platform/gradients';
import { PlayerControlButton, type PlayerControlButtonProps } from './buttons/PlayerControlButton';

export interface LevelSliderProps extends Omit<PlayerControlButtonProps, 'style'> {
  activeTrackTintColor?: string;
  inactiveTrackTintColor?: string;
  /** Its height is the slider's length. */
  sliderStyle?: StyleProp<ViewStyle>;
  trackStyle?: StyleProp<ViewStyle>;
}

interface Props extends LevelSliderProps, Pick<VerticalSliderProps, 'onSlidingStart' | 'onSlidingComplete'> {
  /** From 0 to 100. */
  level: number;
  onValueChange: (values: number[]) => void;
  /** Of the design; it's scaled to the screen. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
}

/** An upright slider under an icon. */
export function LevelSlider({
  level,
  onSlidingStart,
  onValueChange,
  onSlidingComplete,
  activeTrackTintColor,
  inactiveTrackTintColor,
  sliderStyle,
  trackStyle,
  height = 0,
  style,
  boxStyle,
  ...button
}: Props) {
  const { colors, scale } = useTheme();
  const isButton = Boolean(button.onPress);
  const clear = colors.transparent ?? 'transparent';
  return (
    <LinearGradient useAngle angle={180} colors={[clear, clear]} style={[{ height: scale(height) }, style]}>
      <PlayerControlButton {...button} focusable={isButton} aria-hidden={!isButton} />
      <View style={[styles.box, boxStyle]}>
        <VerticalSlider
          minimumValue={0}
          maximumValue={100}
          step={1}
          value={level}
          accessibilityLabel={button.accessibilityLabel}
          onSlidingStart={onSlidingStart}
          onValueChange={onValueChange}
          onSlidingComplete={onSlidingComplete}
          minimumTrackTintColor={activeTrackTintColor}
          maximumTrackTintColor={inactiveTrackTintColor}
          style={sliderStyle}
          trackStyle={trackStyle}
        />
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

import type { StyleProp, ViewStyle } from 'react-native';
import { useBrightnessControl } from '../playback/use-brightness-control';
import { useVolumeControl } from '../tracks/use-volume-control';
import { LevelSlider, type LevelSliderProps } from './LevelSlider';
import { keepControls } from './local-events';

interface BrightnessProps extends LevelSliderProps {
  style?: StyleProp<ViewStyle>;
  sliderContainerStyle?: StyleProp<ViewStyle>;
  brightnessContainerHeight?: number;
}

/** Draws nothing until the brightness is known. */
export function BrightnessSliderControl({
  style,
  sliderContainerStyle,
  brightnessContainerHeight,
  ...slider
}: BrightnessProps) {
  const { brightnessValue, updateBrightness } = useBrightnessControl();
  if (brightnessValue === null) return null;
  const change = ([level]: number[]) => {
    keepControls();
    if (level !== undefined) updateBrightness(level);
  };
  return (
    <LevelSlider
      {...slider}
      level={brightnessValue}
      onSlidingStart={keepControls}
      onValueChange={change}
      onSlidingComplete={change}
      height={brightnessContainerHeight}
      style={style}
      boxStyle={sliderContainerStyle}
    />
  );
}

interface VolumeProps extends LevelSliderProps {
  volumeContainerStyle?: StyleProp<ViewStyle>;
  volumeContainerHeight?: number;
}

/** Draws nothing until the volume is known. */
export function VolumeSliderControl({ volumeContainerStyle, volumeContainerHeight, ...slider }: VolumeProps) {
  const { volumeValue, updateVolume } = useVolumeControl();
  if (volumeValue === null) return null;
  return (
    <LevelSlider
      {...slider}
      level={volumeValue}
      onValueChange={([level]) => updateVolume(level)}
      height={volumeContainerHeight}
      style={volumeContainerStyle}
    />
  );
}

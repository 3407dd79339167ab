import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KsSeekBar, type TextProps, useLocalizedTexts } from '../../../components';
import { SEEK_STEP_SECONDS } from '../../../types';
import { formatTime } from '../../../utils';
import { useAdsStore } from '../../store/ads-store';
import { usePlayerStore } from '../../store/player-store';
import { Keyframe } from './Keyframe';
import { useSeekBar } from './use-seek-bar';

export interface SeekBarWidgetProps {
  trackStyle?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
  /** The played part; the theme's primary colour when absent. */
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  keyFrameStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  timeTextProps?: TextProps;
  enableKeyFramePreview?: boolean;
  seekBarContainerStyle?: StyleProp<ViewStyle>;
  seekBarLeftControlsContainerStyle?: StyleProp<ViewStyle>;
  seekBarRightControlsContainerStyle?: StyleProp<ViewStyle>;
  keyframeStartInset?: number;
  renderSeekBarTopControls?: () => ReactNode;
  /** While the bar is dragged without a preview, what stands beside it can say where the finger is, in milliseconds. */
  renderSeekBarLeftControls?: (draggedTo?: number) => ReactNode;
  renderSeekBarRightControls?: (draggedTo?: number) => ReactNode;
  /** Without it the bar is full and can't be moved. */
  seekEnabled?: boolean;
  renderTrackMarkComponent?: (index: number, mark: number | undefined, slidePosition: number) => ReactNode;
  /** Milliseconds. */
  trackMarks?: readonly number[];
  /** Marks the advertisements where no other marks are given. */
  enableAdCuePoints?: boolean;
}

export function SeekBarWidget({
  trackStyle,
  thumbStyle,
  minimumTrackTintColor,
  maximumTrackTintColor,
  keyFrameStyle,
  imageStyle,
  timeTextProps,
  enableKeyFramePreview,
  seekBarContainerStyle,
  seekBarLeftControlsContainerStyle,
  seekBarRightControlsContainerStyle,
  keyframeStartInset,
  renderSeekBarTopControls,
  renderSeekBarLeftControls,
  renderSeekBarRightControls,
  seekEnabled = true,
  renderTrackMarkComponent,
  trackMarks,
  enableAdCuePoints = false,
}: SeekBarWidgetProps) {
  const { getString } = useLocalizedTexts();
  const [keyFrameWidth, setKeyFrameWidth] = useState(0);
  const seekBar = useSeekBar({ keyFrameWidth, enableKeyFramePreview, keyframeStartInset });
  const isLive = usePlayerStore((state) => state.isLive);
  const controlsVisible = usePlayerStore((state) => state.playerControlsVisible);
  const cuepoints = useAdsStore((state) => state.adCuePoints?.cuepoints);

  const range = isLive ? seekBar.seekRange : { min: 0, max: seekBar.duration };
  const maximum = range?.max ?? 0;
  const marks = trackMarks ?? (enableAdCuePoints ? cuepoints : undefined);
  return (
    <View
      style={[styles.container, { pointerEvents: controlsVisible ? 'auto' : 'none' }]}
      onLayout={seekBar.onTotalContainerLayout}
    >
      <Keyframe
        visible={seekBar.keyframeVisible}
        picture={seekBar.keyframeBase64}
        position={seekBar.currentSeekPosition}
        style={[seekBar.keyframePositionStyle, keyFrameStyle]}
        imageStyle={imageStyle}
        timeTextProps={timeTextProps}
        resizeMode="contain"
        onWidth={setKeyFrameWidth}
      />
      {renderSeekBarTopControls?.()}
      <View style={[styles.row, seekBarContainerStyle]}>
        <View style={[styles.side, seekBarLeftControlsContainerStyle]}>
          {renderSeekBarLeftControls?.(seekBar.untoldPosition)}
        </View>
        <KsSeekBar
          duration={maximum}
          minimumValue={maximum && (range?.min ?? 0)}
          currentPosition={seekEnabled ? seekBar.currentPositionValue : maximum}
          // Without a length every place of the bar would mean the beginning.
          pointerEvents={controlsVisible && seekEnabled && maximum ? 'auto' : 'none'}
          stride={SEEK_STEP_SECONDS.touch * 1000}
          onSlidingStart={seekBar.onSlidingStart}
          onValueChange={seekBar.onValueChange}
          onSlidingComplete={seekBar.onSlidingComplete}
          onSliderLayout={seekBar.onSeekBarContainerLayout}
          accessibilityLabel={getString('names', 'place')}
          describeValue={formatTime}
          trackMarks={marks}
          renderTrackMarkComponent={(index) =>
            renderTrackMarkComponent?.(index, marks?.[index], seekBar.currentSeekPosition)
          }
          minimumTrackTintColor={minimumTrackTintColor}
          maximumTrackTintColor={maximumTrackTintColor}
          trackStyle={trackStyle}
          thumbStyle={thumbStyle}
          style={styles.bar}
        />
        <View style={[styles.side, seekBarRightControlsContainerStyle]}>
          {renderSeekBarRightControls?.(seekBar.untoldPosition)}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'flex-end' },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  side: { flexDirection: 'row', flexShrink: 0 },
  bar: { flex: 1 },
});

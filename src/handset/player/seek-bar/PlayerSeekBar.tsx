import { type TextProps, useKsSafeAreaInsets, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { PlayerWidgets, usePlayerStore } from '../../../player';
import { useAppSelector } from '../../../store';
import { isDvrEnabled } from '../../../utils';
import { SeekBarTopControls } from './SeekBarTopControls';
import {
  Alignment,
  containerStyle,
  KeyframeStyle,
  keyframeImageStyle,
  liveIndicatorStyle,
  seekBarContainerStyle,
  seekBarLeftControlsContainerStyle,
  seekBarRightControlsContainerStyle,
  sliderThumbStyle,
  TrackStyle,
} from './styles';

/** The seek bar between the time that has passed and the time to come, or the word that it's live. */
export function PlayerSeekBar() {
  const text = useText();
  const theme = useTheme();
  const { colors, selectDeviceType } = theme;
  const { insets } = useKsSafeAreaInsets();
  const isLive = usePlayerStore((state) => state.isLive);
  const isAtLiveEdge = usePlayerStore((state) => state.isLive && !state.enableLiveSeek);
  const isOnAir = usePlayerStore((state) => state.isLive && !state.liveEventChannelClosed);
  const seekMax = usePlayerStore((state) => state.seekRange?.max ?? 1);
  const canSeek = usePlayerStore((state) => !state.isLive || isDvrEnabled(state.resource));
  const hasKeyFrames = useAppSelector(({ appConfig }) => appConfig.configs?.enableKeyFrames === true);

  const timeText: TextProps = {
    typographyToken: 'title.xLarge',
    textColorToken: 'highlight4',
    textSizeToken: selectDeviceType({ Medium: 'xxs', Large: 'xxs' }, 'xs'),
    numberOfLines: 1,
  };
  const { LiveIndicatorWidget, SeekBar, Timer } = PlayerWidgets;
  return (
    <SeekBar
      trackStyle={TrackStyle(theme)}
      thumbStyle={sliderThumbStyle(theme, isAtLiveEdge)}
      minimumTrackTintColor={isAtLiveEdge ? colors.redVar2 : colors.primary}
      maximumTrackTintColor={colors.selection5}
      enableKeyFramePreview={hasKeyFrames}
      keyFrameStyle={KeyframeStyle(theme)}
      imageStyle={keyframeImageStyle(theme)}
      timeTextProps={timeText}
      keyframeStartInset={insets.left}
      seekEnabled={canSeek}
      seekBarContainerStyle={seekBarContainerStyle(theme)}
      seekBarLeftControlsContainerStyle={
        canSeek && seekBarLeftControlsContainerStyle(seekMax, theme, Alignment.FlexEnd, isLive)
      }
      seekBarRightControlsContainerStyle={seekBarRightControlsContainerStyle(seekMax, theme, Alignment.FlexStart)}
      renderSeekBarTopControls={() => <SeekBarTopControls />}
      renderSeekBarLeftControls={(draggedTo) => (
        <Timer key="elapsedTimer" type="elapsed" time={draggedTo} {...timeText} />
      )}
      renderSeekBarRightControls={(draggedTo) =>
        isOnAir ? (
          <LiveIndicatorWidget
            title={text('player.live')}
            textProps={{ ...timeText, textSizeToken: 'xs' }}
            containerStyle={containerStyle(theme)}
            liveIndicatorStyle={liveIndicatorStyle(theme)}
            liveIndicatorColor={colors.redVar2}
            dvrIndicatorColor={colors.highlight4}
          />
        ) : (
          <Timer key="remainingTimer" type="remaining" time={draggedTo} textAlign="right" {...timeText} />
        )
      }
    />
  );
}

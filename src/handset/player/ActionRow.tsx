import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { type SpacingToken, useIcons, useTheme } from '../../components';
import { useText } from '../../localization';
import { NATIVE_DRIVER } from '../../platform/animation';
import { PlayerWidgets, RestartMethod, usePlayerStore } from '../../player';
import { isDvrEnabled, isSeriesContentDetails } from '../../utils';
import { AudioTrackSelector } from './pickers/AudioTrackSelector';
import { SubtitlesSelector } from './pickers/SubtitlesSelector';
import { VideoQualitySelector } from './pickers/VideoQualitySelector';
import { BottomActionsContainer } from './seek-bar/containers';

const FADE_MS = 300;

/** The looks that all buttons of the row share. */
function useActionLook() {
  const { scale, selectDeviceType } = useTheme();
  const large = selectDeviceType({ Medium: 24, Large: 24 }, 22);
  return {
    buttonStyle: 'playerControlButton',
    padding: selectDeviceType<SpacingToken[]>({ Small: ['msm', 'sm', 'msm', 'sm'] }, ['space10', 'space10']),
    iconSize: scale(large),
    textSizeToken: selectDeviceType({ Small: 'xs' } as const, 'xxs'),
    typographyToken: 'title.xLarge',
    justifyContent: 'center',
  } as const;
}

/** Out of sight while the viewer looks for a place by its pictures. */
function useScrubFade() {
  const isScrubbing = usePlayerStore((state) => state.centerPlayerControlsVisible);
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const toValue = isScrubbing ? 0 : 1;
    Animated.timing(opacity, { toValue, duration: FADE_MS, useNativeDriver: NATIVE_DRIVER }).start();
  }, [isScrubbing, opacity]);
  return opacity;
}

/** The buttons under the seek bar. */
export function ActionRow({ canSeek }: { canSeek: boolean }) {
  const text = useText();
  const icons = useIcons();
  const look = useActionLook();
  const opacity = useScrubFade();
  const resource = usePlayerStore((state) => state.resource);
  const isLive = usePlayerStore((state) => state.isLive);
  const isChannelClosed = usePlayerStore((state) => state.liveEventChannelClosed);
  const Widgets = PlayerWidgets;

  const quality = (
    <Widgets.VideoQualityButton
      {...look}
      defaultIcon={icons.ic_video_quality}
      text={text('player.videoQuality')}
      VideoQualitySelectorUI={VideoQualitySelector}
    />
  );
  const tracks = (
    <>
      <Widgets.SubtitlesButton
        {...look}
        defaultIcon={icons.ic_subtitles}
        text={text('player.subtitles')}
        SubtitleSelectorUI={SubtitlesSelector}
      />
      <Widgets.AudioButton
        {...look}
        defaultIcon={icons.ic_audio}
        text={text('player.audio')}
        AudioSelectorUI={AudioTrackSelector}
      />
    </>
  );
  if (isLive) {
    return (
      <BottomActionsContainer>
        <Widgets.GoToLiveButton
          {...look}
          defaultIcon={icons.ic_live}
          text={text('player.goLive')}
          hide={!canSeek || isChannelClosed}
        />
        <Widgets.LiveRestartButton
          {...look}
          defaultIcon={icons.replay}
          text={text('player.watchFromStart')}
          hide={!canSeek || !isDvrEnabled(resource)}
        />
        {quality}
        {tracks}
      </BottomActionsContainer>
    );
  }
  return (
    <BottomActionsContainer style={{ opacity }}>
      <Widgets.RestartButton
        {...look}
        defaultIcon={icons.replay}
        text={text('player.restart')}
        restartMethod={RestartMethod.RESTART}
      />
      {quality}
      {isSeriesContentDetails(resource) && (
        <Widgets.EpisodesButton {...look} defaultIcon={icons.ic_episodes} text={text('player.episodes')} />
      )}
      {tracks}
      <Widgets.PlayNextButton {...look} defaultIcon={icons.ic_play_next} text={text('player.playNext')} />
    </BottomActionsContainer>
  );
}

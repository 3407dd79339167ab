import type { StyleProp, ViewStyle } from 'react-native';
import { useIcons, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import { useFullScreen } from '../../platform/full-screen';
import { PlayerWidgets, useAdsStore, usePlayerStore } from '../../player';
import { isLinear } from '../../utils';
import { ActionRow } from './ActionRow';
import { AdBottomPlayerControlsContainer } from './ads/AdBottomPlayerControlsContainer';
import { CurrentPlayingChannelLogo } from './CurrentPlayingChannelLogo';
import { hasNothingToControl } from './playback-phase';
import { doNeedToShowSeekFeatureOnPlayer, enableAdControlsForResourceType, PlaybackSource } from './player-rules';
import { BottomContainer, FullScreenButtonContainer } from './seek-bar/containers';
import { PlayerSeekBar } from './seek-bar/PlayerSeekBar';
import { channelLogoStyle } from './seek-bar/styles';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** The player is part of an upright screen and not full screen. */
  isPortrait?: boolean;
  onFullscreenToggle?: () => void;
  playbackSource?: PlaybackSource;
}

/** Everything below the picture's middle: the seek bar and the buttons under it, or what an advertisement has instead. */
export function BottomPlayerControlsContainer({
  style,
  isPortrait = false,
  onFullscreenToggle,
  playbackSource,
}: Props) {
  const text = useText();
  const theme = useTheme();
  const icons = useIcons();
  const { insets } = useKsSafeAreaInsets();
  const playbackState = usePlayerStore((state) => state.playbackState);
  const contentType = usePlayerStore((state) => state.resource?.contentType);
  const isSidePanelOpen = usePlayerStore((state) => state.sidePanelVisible);
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  const hasScreen = useFullScreen();

  if (hasNothingToControl(playbackState)) return null;
  if (isAdPlaying && enableAdControlsForResourceType(contentType, playbackSource)) {
    return <AdBottomPlayerControlsContainer style={style} />;
  }
  const canSeek = doNeedToShowSeekFeatureOnPlayer(contentType, playbackSource);
  const hasLogo = isLinear(contentType) && playbackSource !== PlaybackSource.FromSeries;
  const logoWidth = theme.scale(theme.selectDeviceType({ Large: 84, 'Extra-Large': 84 }, 74));
  return (
    <BottomContainer style={style} insets={insets} isPortrait={isPortrait}>
      {canSeek && <PlayerSeekBar />}
      {hasLogo && <CurrentPlayingChannelLogo width={logoWidth} style={channelLogoStyle(theme)} />}
      {!isSidePanelOpen && !isPortrait && (
        <FullScreenButtonContainer>
          <ActionRow canSeek={canSeek} />
          {(playbackSource === PlaybackSource.EPG || hasScreen !== undefined) && (
            <PlayerWidgets.FullscreenToggleButton
              defaultIcon={hasScreen === false ? icons.ic_maximize : icons.ic_minimize}
              accessibilityLabel={text(hasScreen === false ? 'names.fullScreen' : 'names.exitFullScreen')}
              padding={['sm', 'sm']}
              onPress={onFullscreenToggle}
            />
          )}
        </FullScreenButtonContainer>
      )}
    </BottomContainer>
  );
}

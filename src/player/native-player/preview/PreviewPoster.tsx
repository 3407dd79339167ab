/*
 * Draws a card with a poster lying over a film, and fades the poster away once the film has begun.
 * useEligibility decides when the film is mounted, Video holds the player and reports start,
 * progress and end, and those reports set the flags that place the film, hide the poster and show
 * the bar. Whether the film plays belongs to the owner: a press on the button asks through
 * setPlaybackState, and the answer comes back as isVideoPlaying.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocalizedTexts } from '../../../components';
import { Pressable } from '../../../platform/focus';
import { MuteIcon, PauseIcon, PlayIcon, UnmuteIcon } from './icons';
import { useEligibility } from './use-eligibility';
import { useVolumeControl } from './use-volume-control';
import { fadeOut, Video } from './Video';

/**
 * Each progress report moves the bar to its new place over this time, so that it glides instead of
 * jumping.
 */
const PROGRESS_MS = 500;
const ICON_SIZE = 24;

export interface PreviewPosterProps extends Omit<PressableProps, 'style' | 'children'> {
  posterUri: string;
  videoUri: string;
  isFocused: boolean;
  /** How long the card has the focus before the film is fetched. */
  focusDelayMs?: number;
  repeat?: boolean;
  showProgress?: boolean;
  showVolume?: boolean;
  showPlayPause?: boolean;
  /**
   * Doubles as the style key that gets 0, so 'bottom' pins the track with bottom: 0.
   */
  progressPosition?: 'top' | 'bottom';
  tintColor?: string;
  muteButtonStyle?: StyleProp<ViewStyle>;
  pauseButtonStyle?: StyleProp<ViewStyle>;
  progressContainerStyle?: StyleProp<ViewStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
  overlayView?: ReactNode;
  /** What the overlay lies on. */
  overlayPosition?: 'Video' | 'Poster';
  /**
   * With the default false the film is still fetched when due, but not told to play.
   */
  isVideoPlaying?: boolean;
  setPlaybackState?: (isPlaying: boolean, isViewersChoice: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** A picture that turns into a film once the card has had the focus for a while. */
export function PreviewPoster({
  posterUri,
  videoUri,
  isFocused,
  focusDelayMs = 1000,
  repeat = true,
  showProgress = true,
  showVolume = true,
  showPlayPause = true,
  progressPosition = 'bottom',
  tintColor = 'white',
  muteButtonStyle,
  pauseButtonStyle,
  progressContainerStyle,
  progressBarStyle,
  overlayView,
  overlayPosition = 'Video',
  isVideoPlaying = false,
  setPlaybackState,
  style = styles.card,
  ...card
}: PreviewPosterProps) {
  const { getString } = useLocalizedTexts();
  // isEligible falls in the same render as the focus, which stops autoPlay at once; isDue falls
  // afterwards, and that unmounts the film.
  const { isEligible, isDue, isScreenCurrent } = useEligibility(isFocused, focusDelayMs);
  const { isMuted, toggleMute } = useVolumeControl();
  const [hasStarted, setHasStarted] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  const [posterOpacity] = useState(() => new Animated.Value(1));
  const [progress] = useState(() => new Animated.Value(0));
  // A film that has ended is taken out, which releases its player and brings the poster back.
  const isPlaced = isDue && !hasEnded;
  // isScreenCurrent is asked again here because isDue lags by a render when the page is left.
  const isShown = isPlaced && hasStarted && isScreenCurrent;

  // The reset waits until eligibility is lost. A film that has ended therefore stays away while
  // the card keeps the focus, and may play again at the next visit.
  useEffect(() => {
    if (isEligible) return () => setHasEnded(false);
    return undefined;
  }, [isEligible]);
  // Without this a film mounted later would count as started, and the poster would fade before
  // there is a picture behind it.
  useEffect(() => {
    if (!isPlaced) return;
    return () => setHasStarted(false);
  }, [isPlaced]);
  // setValue also stops a fade that is still running, so the poster is back in full at once.
  useEffect(() => {
    if (!isShown) return;
    fadeOut(posterOpacity);
    return () => posterOpacity.setValue(1);
  }, [isShown, posterOpacity]);

  // At 15 of 60 seconds progress is 0.25 and the bar 25% wide. A duration of 0 counts as no
  // progress, which avoids dividing by it.
  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  const PlaybackIcon = isVideoPlaying && isFocused ? PauseIcon : PlayIcon;
  const VolumeIcon = isMuted ? MuteIcon : UnmuteIcon;
  const icon = { width: ICON_SIZE, height: ICON_SIZE, color: tintColor };
  // Later children lie over earlier ones: film, 'Video' overlay, poster, 'Poster' overlay, then
  // bar and buttons. The poster thus covers a 'Video' overlay until it fades. The layer around the
  // playback button lets touches beside the button through to the card.
  return (
    <Pressable {...card} style={style}>
      {isPlaced && (
        <Video
          source={{ uri: videoUri, type: videoUri.includes('m3u8') ? 'HLS' : 'OTHER' }}
          repeat={repeat}
          muted={isMuted}
          autoPlay={isEligible && isVideoPlaying}
          onLoad={() => setHasStarted(true)}
          onEnd={() => setHasEnded(true)}
          onProgress={({ currentTime, duration }) =>
            Animated.timing(progress, {
              toValue: duration ? currentTime / duration : 0,
              duration: PROGRESS_MS,
              useNativeDriver: false, // a width can't be animated beside the script thread
            }).start()
          }
          style={styles.filling}
        />
      )}
      {overlayPosition === 'Video' && overlayView}
      <Animated.Image source={{ uri: posterUri }} style={[styles.filling, { opacity: posterOpacity }]} />
      {overlayPosition === 'Poster' && overlayView}
      {isShown && showProgress && (
        <View style={[styles.track, { [progressPosition]: 0 }, progressContainerStyle]}>
          <Animated.View style={[styles.bar, { backgroundColor: tintColor, width }, progressBarStyle]} />
        </View>
      )}
      {showVolume && (
        <Pressable
          accessibilityLabel={getString('names', 'sound')}
          style={[styles.mute, muteButtonStyle]}
          onPress={toggleMute}
        >
          <VolumeIcon {...icon} />
        </Pressable>
      )}
      {showPlayPause && (
        <View style={styles.middle} pointerEvents="box-none">
          <Pressable
            accessibilityLabel={getString('names', 'playOrPause')}
            style={[styles.playback, pauseButtonStyle]}
            onPress={() => setPlaybackState?.(!isVideoPlaying, true)}
          >
            <PlaybackIcon {...icon} />
          </Pressable>
        </View>
      )}
    </Pressable>
  );
}

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
/**
 * The component above takes its default style from here, which works because defaults are read at
 * render, after the module has loaded.
 */
const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden' },
  filling: StyleSheet.absoluteFill,
  track: { position: 'absolute', left: 0, right: 0, height: 5, backgroundColor: '#ffffff4d' },
  bar: { height: '100%' },
  mute: { position: 'absolute', top: 8, right: 8 },
  middle: { ...StyleSheet.absoluteFill, ...centred },
  playback: { width: 32, height: 32, borderRadius: 16, backgroundColor: '#00000080', ...centred },
});

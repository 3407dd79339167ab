/*
 * Plays one film in a native player that lives as long as the component keeps the same source and
 * repeat setting. The first effect creates the player, mutes it and only then puts it into state;
 * that lets the other effects set the sound and start playback, and lets the view attach by the
 * player's ID. Player events go out through the callbacks of the props, and cleanup gives the
 * player back.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest } from '../../../components';
import { NATIVE_DRIVER } from '../../../platform/animation';
import { createPlayer, type NativePlayer, type PlayerListener } from '../../../platform/player';
import { KsZorPlaybackView } from '../views';

const FADE_MS = 300;

export const fadeOut = (opacity: Animated.Value) =>
  Animated.timing(opacity, {
    toValue: 0,
    duration: FADE_MS,
    easing: Easing.out(Easing.ease),
    useNativeDriver: NATIVE_DRIVER,
  }).start();

interface VideoProps {
  source: { uri: string; type?: string; poster?: string };
  repeat?: boolean;
  muted?: boolean;
  autoPlay?: boolean;
  onProgress?: (progress: { currentTime: number; duration: number }) => void;
  /** The film has begun. */
  onLoad?: () => void;
  onEnd?: () => void;
  onError?: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Nobody is left to hear of failures here, so they are dropped. The listener is missing when the
 * player was never given one.
 */
function release(player: NativePlayer, listener?: PlayerListener): void {
  const ignore = () => undefined;
  player.stop().catch(ignore);
  if (listener) player.removeListener(listener);
  player.dispose().catch(ignore);
}

/** A small film inside a page, with a player of its own. */
export function Video(props: VideoProps) {
  const { source, repeat = false, muted = false, autoPlay = true, style } = props;
  const { uri, type = 'OTHER', poster } = source;
  // Callbacks are read through this, so a parent that passes new functions at each render doesn't
  // cause a new player to be made.
  const current = useLatest({ ...props, muted });
  const [player, setPlayer] = useState<NativePlayer>();
  const [posterOpacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    let isWanted = true;
    let held: NativePlayer | undefined;
    const fail = (error: unknown) => isWanted && current.current.onError?.(error);
    const listener: PlayerListener = {
      onProgressUpdate: (currentTime, duration) => current.current.onProgress?.({ currentTime, duration }),
      onStreamEnd: () => current.current.onEnd?.(),
      onError: fail,
      onStateChanged: (state) => {
        // Muting is repeated on loading with the value of that moment, which may have changed
        // since the player was made.
        if (state === 'LOADED') held?.muteAudio(current.current.muted).catch(fail);
        if (state !== 'STARTED') return;
        fadeOut(posterOpacity);
        current.current.onLoad?.();
      },
    };
    const open = async () => {
      const made = await createPlayer({
        mediaURL: uri,
        mediaType: type,
        repeatPlaybackOnStreamEnd: repeat,
        useCustomPlayerControls: false,
      });
      // Creation can't be called off, so a player that arrives after cleanup is released here.
      if (!isWanted) return release(made);
      // Must be set before the next await, or a cleanup during the muting would find nothing to
      // release.
      held = made;
      made.addListener(listener);
      // Waiting here keeps playInline, which needs the player in state, from starting a film
      // before it is muted.
      await made.muteAudio(current.current.muted);
      if (isWanted) setPlayer(made);
    };
    open().catch(fail);
    return () => {
      isWanted = false;
      setPlayer(undefined);
      if (held) release(held, listener);
    };
  }, [uri, type, repeat, current, posterOpacity]);

  useEffect(() => {
    player?.muteAudio(muted).catch((error) => current.current.onError?.(error));
  }, [player, muted, current]);
  // Cleanup pauses when autoPlay turns false; void keeps the promise from being returned to React.
  useEffect(() => {
    if (!player || !autoPlay) return;
    const fail = (error: unknown) => current.current.onError?.(error);
    player.playInline().catch(fail);
    return () => void player.pause().catch(fail);
  }, [player, autoPlay, current]);

  return (
    <View style={[styles.video, style]}>
      {poster && (
        <Animated.Image
          source={{ uri: poster }}
          resizeMode="cover"
          style={[styles.filling, { opacity: posterOpacity }]}
        />
      )}
      {player && KsZorPlaybackView && <KsZorPlaybackView playerID={player.getNativeID()} style={styles.filling} />}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { flex: 1, backgroundColor: 'black' },
  filling: StyleSheet.absoluteFill,
});

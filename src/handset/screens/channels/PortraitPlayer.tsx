import { memo, type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { viewNumber } from '../../../platform/native';
import { HandsetPlayer, type HandsetPlayerHandle, usePlayerStore } from '../../../player';
import { useAppSelector } from '../../../store';
import type { ResourceRecord } from '../../../types';
import type { PlaybackSource } from '../player/player-rules';

interface Props {
  resource?: ResourceRecord;
  muteAudioOnStart: boolean;
  playerRef: RefObject<HandsetPlayerHandle | null>;
  playbackAction?: string;
  playbackSource: PlaybackSource;
  autoPreview: boolean;
}

function Picture({ resource, muteAudioOnStart, playerRef, playbackAction, autoPreview }: Props) {
  const muted = usePlayerStore((state) => state.muted);
  const container = useRef<View>(null);
  const [containerId, setContainerId] = useState<number>();
  return (
    <View ref={container} style={styles.picture} onLayout={() => setContainerId(viewNumber(container.current))}>
      {containerId !== undefined && (
        <HandsetPlayer
          ref={playerRef}
          playerContainerViewId={containerId}
          resource={resource}
          isMuted={muteAudioOnStart && muted}
          shouldForceRestart={playbackAction === 'play-again'}
          livePlaybackMode="LIVE"
          autoPreview={autoPreview}
          disablePIP
        />
      )}
    </View>
  );
}

/** The player above the guide. Once it's there it changes channels through the player package, never by its properties. */
export const PortraitPlayer = memo(
  function PortraitPlayer(props: Props) {
    const isFullscreen = useAppSelector(({ browse }) => browse.isPlayerFullscreen);
    return (
      <View style={isFullscreen ? styles.fullscreen : styles.inline}>{props.resource && <Picture {...props} />}</View>
    );
  },
  () => true,
);

const styles = StyleSheet.create({
  inline: { width: '100%', aspectRatio: 16 / 9 },
  fullscreen: { ...StyleSheet.absoluteFill, width: '100%', zIndex: 10_000 },
  picture: { flex: 1, backgroundColor: 'black' },
});

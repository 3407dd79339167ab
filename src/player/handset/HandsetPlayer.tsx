import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LoaderComponentType, SeekType } from '../enums';
import { KsZorPlaybackView } from '../native-player';
import { playback } from '../playback/commands';
import type { PlayerStoreState } from '../store/player-state';
import {
  playerStore,
  updateEnableLiveSeekOffsetInSeconds,
  updateSeekStartEpochTimeMs,
  updateSeekType,
} from '../store/player-store';
import { useMutedStart } from './use-muted-start';
import { type PlayerHelperOptions, usePlayerHelper } from './use-player-helper';

export interface HandsetPlayerHandle {
  disposePlayerAndState: () => void;
}

export interface HandsetPlayerProps
  extends PlayerHelperOptions,
    Partial<Pick<PlayerStoreState, 'enableLiveSeekOffsetInSeconds' | 'seekType' | 'seekStartEpochTimeMs'>> {
  ref?: Ref<HandsetPlayerHandle>;
  /** Drawn over the picture while it loads. */
  LoaderComponent?: LoaderComponentType;
  isZoomed?: boolean;
  shouldForceRestart?: boolean;
  autoPreview?: boolean;
}

const styles = StyleSheet.create({
  PlayerContainer: { flex: 1 },
  PlayerView: { position: 'absolute', width: '100%', height: '100%', zIndex: 1 },
  LoaderWrapper: { ...StyleSheet.absoluteFill, zIndex: 4 },
});

/** The façade makes players only for views that are registered. */
const useRegisteredView = (viewId: number | undefined) => {
  useLayoutEffect(() => {
    if (typeof viewId !== 'number') return;
    const { setActivePlayerViewId, disposeActivePlayerViewId } = playerStore.getState();
    setActivePlayerViewId(viewId);
    return () => disposeActivePlayerViewId(viewId);
  }, [viewId]);
};

/** Asks for each record once; the request comes back to whichever player is mounted. */
const useRequestedResource = (props: HandsetPlayerProps) => {
  const { resource, shouldForceRestart, autoPreview, isMuted, livePlaybackMode } = props;
  const requestedId = useRef<string>(undefined);
  useEffect(() => {
    if (!resource || resource.id === requestedId.current) return;
    requestedId.current = resource.id;
    playback.changePlayingResource({
      resource,
      forceRestart: shouldForceRestart,
      autoPreview,
      livePlaybackMode,
      mutedOnStart: isMuted && playerStore.getState().muted,
    });
  }, [resource, shouldForceRestart, autoPreview, isMuted, livePlaybackMode]);
};

const useSeekSettings = (props: HandsetPlayerProps) => {
  const { enableLiveSeekOffsetInSeconds, seekType, seekStartEpochTimeMs } = props;
  const id = props.resource?.id ?? props.resourceId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each record begins with them
  useEffect(() => {
    if (enableLiveSeekOffsetInSeconds) updateEnableLiveSeekOffsetInSeconds(enableLiveSeekOffsetInSeconds);
    if (seekType === SeekType.LIVE_RESTART && !seekStartEpochTimeMs) {
      updateSeekType(SeekType.LINEAR); // nobody knows where the programme began
      return;
    }
    if (seekType) updateSeekType(seekType);
    if (seekStartEpochTimeMs !== undefined) updateSeekStartEpochTimeMs(seekStartEpochTimeMs);
  }, [enableLiveSeekOffsetInSeconds, seekType, seekStartEpochTimeMs, id]);
};

/** The picture of what's being watched, and everything that makes it move. It begins and ends with this component. */
export function HandsetPlayer(props: HandsetPlayerProps) {
  const { ref, LoaderComponent, isZoomed, isMuted } = props;
  useRegisteredView(props.playerContainerViewId);
  const { player, showOverallLoading, disposePlayerAndState } = usePlayerHelper(props);
  useRequestedResource(props);
  useSeekSettings(props);
  const playerID = useMutedStart(player, isMuted);
  useImperativeHandle(ref, () => ({ disposePlayerAndState }), [disposePlayerAndState]);

  return (
    <View style={styles.PlayerContainer}>
      {KsZorPlaybackView && <KsZorPlaybackView playerID={playerID} zoomed={isZoomed} style={styles.PlayerView} />}
      {showOverallLoading && LoaderComponent && (
        <View style={styles.LoaderWrapper}>
          <LoaderComponent />
        </View>
      )}
    </View>
  );
}

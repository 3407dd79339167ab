import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { useLatest } from '../../components';
import { PlayerEvents } from '../../types';
import { playerContext } from '../context';
import { getErrorCode } from '../native-player';
import { playerStore } from '../store/player-store';
import { announceNextEpisode } from '../up-next/announce-next-episode';
import { isUpNextContent } from './next-recommendations';
import { ReplayWidget } from './overlays/ReplayWidget';
import { SuggestedNextWidget } from './overlays/SuggestedNextWidget';
import { UpNextWidget } from './overlays/UpNextWidget';
import { PlayerView } from './PlayerView';
import { PlayerOverlays } from './player-overlays';
import type { PlayerEvent } from './shell-events';
import type { TvOSPlayerProps } from './types';
import { usePlayerEventListeners } from './use-player-event-listeners';
import { useShellContents } from './use-shell-contents';
import { useTelevisionPlayback } from './use-television-playback';
import { PlayerMetaDataView, PlayerOverlayView } from './views';

/** Plays one item on a television: the shell shows it, the application says what lies over it. */
export function TvOSPlayer(props: TvOSPlayerProps) {
  const { resource, playerData, container, overlayProps } = props;
  const { MetaDataComponent, UpNextComponent, SuggestedNextComponent } = props;
  const { recommendations, upNextItem, playlist } = playerData ?? {};
  const player = useTelevisionPlayback(props);
  const isLoaded = useShellContents(props, player);
  useEffect(() => {
    if (upNextItem) announceNextEpisode(player, upNextItem);
  }, [player, upNextItem]);

  const [overlays] = useState(() => new PlayerOverlays());
  const { isReplayShown, isPostPlayShown, isMetadataShown } = useStore(overlays.state);
  const countdown = useStore(overlays.next.state, (next) => next.countdown);
  useEffect(() => overlays.mount(), [overlays]);
  useEffect(
    () => overlays.configure({ resource, overlayProps, recommendations, upNextItem }),
    [overlays, resource, overlayProps, recommendations, upNextItem],
  );
  useEffect(() => {
    if (isLoaded) overlays.load();
  }, [overlays, isLoaded]);

  const onEvent = useLatest(props.onEvent);
  const [externalEvent, setExternalEvent] = useState<PlayerEvent>();
  const relay = useCallback(
    (event: PlayerEvent) => {
      setExternalEvent(event);
      if (event.name === PlayerEvents.DISMISSED_OVERLAY) overlays.dismiss(Boolean(event.value));
      if (event.name === PlayerEvents.OVERLAY_SHOWN) overlays.show();
      onEvent.current?.(event);
    },
    [onEvent, overlays],
  );
  usePlayerEventListeners(relay);
  useEffect(
    () =>
      playerStore.subscribe(({ isPlaybackEnded, playerError }, before) => {
        if (isPlaybackEnded && !before.isPlaybackEnded) relay({ name: PlayerEvents.PLAYBACK_ENDED, value: true });
        if (!playerError || playerError === before.playerError) return;
        onEvent.current?.({ name: PlayerEvents.PLAYBACK_ERROR, value: getErrorCode(playerError) });
      }),
    [relay, onEvent],
  );

  const overlay = { externalEvent, setExternalEvent, player };
  const stopCountdown = useCallback(
    (isCleared: boolean) => {
      if (isCleared) overlays.next.stopCountdown();
    },
    [overlays],
  );
  const isNextEpisode = isUpNextContent({ resource, upNextItem });
  const aspectRatio = playerContext.config?.playerAdditionalOptions?.suggestedNextProps?.aspectRatio;
  return (
    <>
      <PlayerView player={player} />
      {PlayerMetaDataView && MetaDataComponent && isMetadataShown && (
        <PlayerMetaDataView show>
          <MetaDataComponent resource={resource} />
        </PlayerMetaDataView>
      )}
      {PlayerOverlayView && isReplayShown && (
        <PlayerOverlayView showOverlay style={styles.overlay}>
          <ReplayWidget {...overlay} />
        </PlayerOverlayView>
      )}
      {PlayerOverlayView && isPostPlayShown && !isNextEpisode && recommendations && SuggestedNextComponent && (
        <PlayerOverlayView showOverlay style={styles.overlay}>
          <SuggestedNextWidget
            {...overlay}
            recommendations={recommendations}
            SuggestedNextComponent={SuggestedNextComponent}
            aspectRatio={aspectRatio}
          />
        </PlayerOverlayView>
      )}
      {PlayerOverlayView && isPostPlayShown && isNextEpisode && upNextItem && UpNextComponent && (
        <PlayerOverlayView showOverlay style={styles.overlay}>
          <UpNextWidget
            {...overlay}
            upNextItem={upNextItem}
            overlayProps={overlayProps}
            countdown={countdown}
            setClearCountDownTimer={stopCountdown}
            playList={playlist}
            UpNextComponent={UpNextComponent}
            container={container}
          />
        </PlayerOverlayView>
      )}
    </>
  );
}

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, zIndex: 200 } });

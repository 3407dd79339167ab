import { useEffect } from 'react';
import type { ResourceRecord } from '../../../api';
import { useLatest } from '../../../components';
import { PlayerEvents } from '../../../types';
import { usePlayback } from '../../playback/use-playback';
import { playerStore, usePlayerStore } from '../../store/player-store';
import { PlayerView } from '../PlayerView';
import { playerManager } from '../player-manager';
import { listenToShell, type PlayerEvent } from '../shell-events';

interface Props {
  resource: ResourceRecord;
  mediaUrl: string;
  onEvent: (event: PlayerEvent) => void;
  pausePlayer?: boolean;
}

/** Plays the film of a hero, again and again. */
export function TvOSPreviewPlayer({ resource, mediaUrl, onEvent, pausePlayer = false }: Props) {
  const identifier = `${resource.id}preview`;
  const { player, createPreviewPlayer, disposePlayer } = usePlayback(identifier);
  const latest = useLatest({ resource, mediaUrl });

  useEffect(() => {
    const { resource: previewed, mediaUrl: streamUrl } = latest.current;
    playerStore.getState().setResource(previewed);
    const mediaType = streamUrl.includes('m3u8') ? 'HLS' : 'OTHER';
    createPreviewPlayer({ streamUrl, resource: previewed, mediaType, identifier });
    return () => {
      disposePlayer({ resourceId: identifier });
      // The store may belong to the film that the viewer has opened.
      if (playerStore.getState().activePlayerIdentifiers.length === 0) playerStore.getState().reset();
    };
  }, [identifier, createPreviewPlayer, disposePlayer, latest]);

  useEffect(() => {
    if (!player) return;
    const id = player.getNativeID();
    void (pausePlayer ? playerManager.pause(id) : playerManager.play(id, false));
  }, [player, pausePlayer]);

  // Not before its first frame: until then the picture of the title stands in its place.
  const isShown = usePlayerStore((state) => state.playbackState === 'STARTED') && !!player;
  const playerError = usePlayerStore((state) => state.playerError);
  const isPlaybackEnded = usePlayerStore((state) => state.isPlaybackEnded);
  useEffect(() => {
    if (isShown) onEvent({ name: PlayerEvents.PLAYBACK_STARTED, value: true });
  }, [isShown, onEvent]);
  useEffect(() => {
    if (playerError) onEvent({ name: PlayerEvents.PLAYBACK_ERROR, value: playerError });
  }, [playerError, onEvent]);
  useEffect(() => {
    if (isPlaybackEnded) onEvent({ name: PlayerEvents.PLAYBACK_ENDED, value: true });
  }, [isPlaybackEnded, onEvent]);

  useEffect(() => {
    const relay = (name: PlayerEvents) => (value: unknown) => onEvent({ name, value });
    return listenToShell({
      [PlayerEvents.PLAYBACK_STARTED]: relay(PlayerEvents.PLAYBACK_STARTED),
      [PlayerEvents.PLAYER_DISMISSED]: relay(PlayerEvents.PLAYER_DISMISSED),
    });
  }, [onEvent]);

  return <PlayerView player={player} />;
}

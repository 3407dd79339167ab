import { useCallback, useMemo, useSyncExternalStore } from 'react';
import type { NativePlayer, NativePlayerConfig } from '../../platform/player';
import { PlayerEvents } from '../../types';
import { playerContext } from '../context';
import type { PlayerCreationRequest, PlayerDisposal, PlayerInstanceEntry, PreviewPlayerRequest } from '../types';
import { livePlayers } from './player-instances';
import { playerLifecycle } from './player-lifecycle';

export interface Playback {
  createPlayer: (request: PlayerCreationRequest) => void;
  createPreviewPlayer: (request: PreviewPlayerRequest) => void;
  disposePlayer: (disposal: PlayerDisposal) => void;
  /** This and what follows is absent while the record has no player. */
  player?: NativePlayer;
  config?: NativePlayerConfig;
  analyticsConfig?: PlayerInstanceEntry['analyticsConfig'];
}

const createPlayer: Playback['createPlayer'] = (request) => void playerLifecycle.createPlayer(request);
const createPreviewPlayer: Playback['createPreviewPlayer'] = (request) =>
  void playerLifecycle.createPreviewPlayer(request);
const disposePlayer: Playback['disposePlayer'] = (disposal) => void playerLifecycle.disposePlayer(disposal);

const subscribe = (onChange: () => void) =>
  playerContext.config?.eventEmitter?.on(PlayerEvents.PLAYER_INSTANCE_CHANGED, onChange) ?? (() => undefined);

/** The player of one record, for everything that steers it. */
export const usePlayback = (resourceId: string | undefined): Playback => {
  const getEntry = useCallback(() => livePlayers.of(resourceId), [resourceId]);
  const entry = useSyncExternalStore(subscribe, getEntry);
  return useMemo(
    () => ({
      createPlayer,
      createPreviewPlayer,
      disposePlayer,
      player: entry?.player,
      config: entry?.playerConfig,
      analyticsConfig: entry?.analyticsConfig,
    }),
    [entry],
  );
};

import { setSelectedResource, store } from '../../store';
import { playerContext } from '../context';
import { PlayerGlobalEventsType, type PlayerResourceChangePayload } from '../events';
import { playerStore } from '../store/player-store';
import { applyPlayerMutedOutput } from './muted-output';
import { livePlayers } from './player-instances';

const ignoreFailure = () => undefined;

function muteAudio(identifier: string, muted = true): void {
  const entry = livePlayers.entries.get(identifier);
  if (!entry) return;
  playerStore.getState().updateIsMuted(muted);
  applyPlayerMutedOutput(entry.player, muted).catch(ignoreFailure);
}
const toggleAudio = (identifier: string): void => muteAudio(identifier, !playerStore.getState().muted);

/** Announces another record to the mounted player, which has it played. */
function changePlayingResource(payload: PlayerResourceChangePayload): void {
  const { resource, forceRestart, autoPreview, mutedOnStart, livePlaybackMode } = payload;
  const { resource: previousResource } = playerStore.getState();
  const playing = previousResource && livePlayers.entries.get(previousResource.id);
  playing?.player.pause().catch(ignoreFailure);
  const emitter = playerContext.config?.eventEmitter;
  emitter?.emit(PlayerGlobalEventsType.ON_CHANGE_PLAYING_CONTENT, { previousResource, newResource: resource });
  store.dispatch(setSelectedResource(resource));
  emitter?.emit(PlayerGlobalEventsType.SetPlayerResource, {
    resource,
    forceRestart,
    autoPreview,
    mutedOnStart,
    livePlaybackMode,
  });
}

/** Goes on with another title, as its turn comes or as the viewer chooses. One that must be asked for opens the player anew. */
function goOnWith(payload: PlayerResourceChangePayload): void {
  const { mayGoOnWith, playerController } = playerContext.config ?? {};
  if (mayGoOnWith?.(payload.resource) ?? true) playback.changePlayingResource(payload);
  else playerController?.onPlayResource(payload.resource, 'up-next');
}

/** What can be done to what plays. */
export const playback = {
  muteAudio,
  toggleAudio,
  changePlayingResource,
  goOnWith,
};

import { setSelectedResource, store } from '../../store';
import { playerContext } from '../context';
import { PlayerGlobalEventsType, type PlayerResourceChangePayload } from '../events';
import { playerStore } from '../store/player-store';
import type { PlayerCreationRequest, PlayerDisposal, PreviewPlayerRequest } from '../types';
import { applyPlayerMutedOutput } from './muted-output';
import { livePlayers } from './player-instances';

// Every start of the application needs this file. What only a playback needs loads with the first one.
export const loadCreation = () => import('./creation');
const ignoreFailure = () => undefined;

/** The session of a record that only begins anew goes on. */
const disposeAll = (restarted?: string) => {
  playerStore.getState().removeActivePlayerIdentifier();
  livePlayers.dispose(undefined, restarted);
};

/** Takes the place of every other player, unless the request says otherwise. Completes once the work is queued. */
async function createPlayer(request: PlayerCreationRequest): Promise<void> {
  const { identifier = request.resource.id, isMultiplayer } = request;
  if (!isMultiplayer) disposeAll(identifier);
  playerStore.getState().addActivePlayerIdentifier(identifier);
  livePlayers.create(identifier, async (creation) => {
    const { createContentPlayer } = await loadCreation();
    await createContentPlayer({ ...request, identifier }, creation);
  });
}

async function createPreviewPlayer(request: PreviewPlayerRequest): Promise<void> {
  disposeAll();
  livePlayers.create(request.identifier, async (creation) => {
    const { createPreviewPlayer: create } = await loadCreation();
    await create(request, creation);
  });
}

/** Completes once the work is queued. */
async function disposePlayer({ resourceId }: PlayerDisposal = {}): Promise<void> {
  playerStore.getState().removeActivePlayerIdentifier(resourceId);
  livePlayers.dispose(resourceId);
}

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
  createPlayer,
  createPreviewPlayer,
  disposePlayer,
  muteAudio,
  toggleAudio,
  changePlayingResource,
  goOnWith,
};

import type { PlatformError } from '../../platform/player';
import { playerStore, updatePlayerError } from '../store/player-store';
import type { PlayerCreationRequest, PlayerDisposal, PreviewPlayerRequest } from '../types';
import { type Creation, livePlayers } from './player-instances';

// Every start of the application needs this file. What only a playback needs loads with the first one.
export const loadCreation = () => import('./creation');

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
  const make = async (creation: Creation) => {
    const { createPreviewPlayer: create } = await loadCreation();
    await create(request, creation);
  };
  // The picture of the title stays in its place: that's no failed playback.
  livePlayers.create(request.identifier, make, (failure) => updatePlayerError(failure as PlatformError));
}

/** Completes once the work is queued. */
async function disposePlayer({ resourceId }: PlayerDisposal = {}): Promise<void> {
  playerStore.getState().removeActivePlayerIdentifier(resourceId);
  livePlayers.dispose(resourceId);
}

/** How players begin and end. */
export const playerLifecycle = { createPlayer, createPreviewPlayer, disposePlayer };

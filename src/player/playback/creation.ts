import type { PlayerCreationRequest, PreviewPlayerRequest } from '../types';
import type { Creation } from './player-instances';

const refuse = async () => {
  throw new Error('There is no native player yet');
};
export const createContentPlayer: (request: PlayerCreationRequest, creation: Creation) => Promise<void> = refuse;
export const createPreviewPlayer: (request: PreviewPlayerRequest, creation: Creation) => Promise<void> = refuse;

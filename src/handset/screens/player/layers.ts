import type { PlayerLayers } from './slots';

/** What the template mounts; a layer that doesn't exist yet is left out. */
export const playerLayers: Partial<PlayerLayers> = {};

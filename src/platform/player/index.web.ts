/*
 * Makes players in the browser itself, with code fetched only when it's needed. Preparing loads
 * the engine and the player side by side; a later `createPlayer` reuses the module that was
 * imported then.
 */
import './register';
import type { NativePlayerConfig } from './contract/configuration';
import type { NativePlayer } from './contract/handle';
import { loadShaka } from './engine/shaka';
import { playerByNumber } from './players';

export * from './exports';

const loadBrowserPlayer = () => import('./browser-player');

/** Fetches the player ahead of a film. */
export const preparePlayer = async (): Promise<void> => {
  await Promise.all([loadShaka(), loadBrowserPlayer()]);
};

/** The player itself comes with the first film. */
export const createPlayer = async (config: NativePlayerConfig): Promise<NativePlayer> => {
  const { BrowserPlayer } = await loadBrowserPlayer();
  return new BrowserPlayer(config);
};

export const fetchPlayer = async (id: number): Promise<NativePlayer> => {
  const player = playerByNumber(id);
  // An unknown number rejects the promise instead of yielding undefined.
  if (!player) throw new Error(`There is no player ${id}`);
  return player;
};

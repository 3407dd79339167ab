import './register';
import type { NativePlayerConfig } from './contract/configuration';
import type { NativePlayer } from './contract/handle';
import { playerByNumber } from './players';

export * from './exports';

/** Fetches the player ahead of a film. */
export const preparePlayer = async (): Promise<void> => {
  await (await import('./browser-player')).warmUp();
};

/** The player itself comes with the first film. */
export const createPlayer = async (config: NativePlayerConfig): Promise<NativePlayer> => {
  const { BrowserPlayer } = await import('./browser-player');
  return new BrowserPlayer(config);
};

export const fetchPlayer = async (id: number): Promise<NativePlayer> => {
  const player = playerByNumber(id);
  if (!player) throw new Error(`There is no player ${id}`);
  return player;
};

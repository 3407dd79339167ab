import type { NativePlayerConfig } from './contract/configuration';
import type { NativePlayer } from './contract/handle';
import type { PictureHosts } from './views/picture-hosts';

interface BrowserPlayer extends NativePlayer {
  readonly config: NativePlayerConfig;
  readonly picture: PictureHosts;
}

/** The page's players under the numbers by which views ask for them. */
const players = new Map<number, BrowserPlayer>();

export const keepPlayer = (player: BrowserPlayer) => players.set(player.getNativeID(), player);
export const dropPlayer = (player: BrowserPlayer) => players.delete(player.getNativeID());
export const playerByNumber = (id: number) => players.get(id);
export const latestPlayer = () => [...players.values()].at(-1);

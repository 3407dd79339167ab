import { vi } from 'vitest';
import type { ResourceRecord } from '../src/api';
import type { NativePlayer } from '../src/platform/player';
import { PlayerSDKInstance } from '../src/player';
import type { PlayerInstanceEntry, PlayerSDKConfig } from '../src/player/types';
import { createEmitter } from '../src/utils';

type Operation = keyof NativePlayer;
/** The operations that a test cares about; the others complete with nothing. */
type Answers = { [Name in Operation]?: unknown };

export { type PostPlayState, usePostPlayStore } from '../src/player/up-next/post-play-store';

/** A native player that notes every call. */
export function fakePlayer(answers: Answers = {}): NativePlayer {
  const operations = new Map<string, unknown>();
  return new Proxy({} as NativePlayer, {
    get: (_, name: string) => {
      if (name === 'then') return undefined; // else it passes for a promise
      if (!operations.has(name)) {
        const answer = () => answers[name as Operation];
        // the only operation that answers at once
        operations.set(name, vi.fn(name === 'getNativeID' ? answer : async () => answer()));
      }
      return operations.get(name);
    },
  });
}

/** Lets the player package know a player as that of a record. */
export function givePlayer(resource: Pick<ResourceRecord, 'id'>, player: NativePlayer, name = resource.id): void {
  const players = PlayerSDKInstance.getPlayerInstances() as Map<string, PlayerInstanceEntry>;
  players.set(name, { player, resource } as PlayerInstanceEntry);
}

/** Configures the player package as far as a test needs it; the answer is the application's emitter. */
export function configurePlayer(config: Partial<PlayerSDKConfig> = {}) {
  const eventEmitter = createEmitter();
  PlayerSDKInstance.init({ ...config, eventEmitter } as PlayerSDKConfig);
  return eventEmitter;
}

export { playback } from '../src/player/playback/commands';
export { playerListener } from '../src/player/playback/player-listener';

import { useEffect } from 'react';
import type { ResourceRecord } from '../../api';
import { resourceToCastConfig } from '../configuration/cast-config';
import { livePlayers } from '../playback/player-instances';
import type { PlayerStoreState } from '../store/player-state';
import { playerStore } from '../store/player-store';
import { constructCastImageUrl } from './cast-image';
import { triggerCastMedia } from './trigger-cast-media';

const localPlayer = (id: string | undefined) => (id ? livePlayers.entries.get(id)?.player : undefined);

async function cast(resource: ResourceRecord): Promise<boolean> {
  const { livePlaybackMode } = playerStore.getState();
  const castConfig = await resourceToCastConfig(resource, livePlaybackMode, constructCastImageUrl(resource));
  return triggerCastMedia({ castConfig }, resource);
}

type PlayHere = (resource: ResourceRecord) => void;

/** Moves the current playback to a receiver as soon as one is connected, and back when the session ends. */
class CastHandover {
  /** A session has begun while somebody was watching. */
  private isArmed = false;
  /** Each is offered once in a session. */
  private offeredId?: string;
  /** The receiver has it, or is about to. */
  private isAway = false;

  constructor(private readonly playHere: PlayHere) {}

  readonly follow = (now: PlayerStoreState, before: PlayerStoreState): void => {
    const resource = now.resource ?? before.resource;
    const isReady = this.isArmed || now.isPlaybackResourceDependenciesReady;
    if (now.isCastSessionActive !== before.isCastSessionActive) {
      this.isArmed = now.isCastSessionActive;
      if (!now.isCastSessionActive) this.handBack(now.resource);
    }
    if (isReady && now.isCastSessionActive && resource?.id && resource.id !== this.offeredId) {
      void this.handOver(resource);
    }
  };

  private async handOver(resource: ResourceRecord) {
    const { id } = resource;
    this.offeredId = id;
    this.isAway = true;
    const player = localPlayer(id);
    // What was opened while the receiver was connected has no player here yet.
    const isWanted = !player || playerStore.getState().playbackState === 'STARTED';
    player?.pause().catch(() => undefined);
    const isCast = await cast(resource).catch(() => false);
    if (isCast || this.offeredId !== id) return;
    this.isAway = false;
    if (isWanted) this.playHere(resource);
  }

  private handBack(resource: ResourceRecord | undefined) {
    const { isAway } = this;
    this.offeredId = undefined;
    this.isAway = false;
    if (isAway && resource) this.playHere(resource);
  }
}

/** `playHere` goes on with what the receiver won't have, or has let go of. */
export function useChromeCasting(playHere: PlayHere): void {
  useEffect(() => playerStore.subscribe(new CastHandover(playHere).follow), [playHere]);
}

import { useEffect } from 'react';
import type { ResourceRecord } from '../../api';
import type { CastConfig } from '../../platform/player';
import { resourceToCastConfig } from '../configuration/cast-config';
import { livePlayers } from '../playback/player-instances';
import type { PlayerStoreState } from '../store/player-state';
import { playerStore } from '../store/player-store';
import { constructCastImageUrl } from './cast-image';
import { triggerCastMedia } from './trigger-cast-media';

const localPlayer = (id: string | undefined) => (id ? livePlayers.entries.get(id)?.player : undefined);

async function moveToReceiver(castConfig: CastConfig, resource: ResourceRecord): Promise<void> {
  const wasPlaying = playerStore.getState().playbackState === 'STARTED';
  const player = localPlayer(resource.id);
  player?.pause().catch(() => undefined);
  const isCast = await triggerCastMedia({ castConfig }, resource).catch(() => false);
  // The receiver won't have it: the film goes on here.
  if (!isCast && wasPlaying) player?.play().catch(() => undefined);
}

/** Moves the current playback to a receiver as soon as one is connected, and back when the session ends. */
class CastHandover {
  /** A session has begun while somebody was watching. */
  private isArmed = false;
  private handingOver?: string;
  private handedOver?: string;

  readonly follow = (now: PlayerStoreState, before: PlayerStoreState): void => {
    const resource = now.resource ?? before.resource;
    const isReady = this.isArmed || now.isPlaybackResourceDependenciesReady;
    if (now.isCastSessionActive !== before.isCastSessionActive) {
      this.isArmed = now.isCastSessionActive;
      if (!now.isCastSessionActive) this.handBack(now.resource?.id);
    }
    if (isReady && now.isCastSessionActive && resource?.id && resource.id !== this.handedOver) {
      void this.handOver(resource);
    }
  };

  private async handOver(resource: ResourceRecord) {
    const { id } = resource;
    if (id === this.handingOver) return;
    this.handingOver = id;
    try {
      const { livePlaybackMode } = playerStore.getState();
      const castConfig = await resourceToCastConfig(resource, livePlaybackMode, constructCastImageUrl(resource));
      this.handedOver = id;
      await moveToReceiver(castConfig, resource);
    } catch {
      // The next change of the playback tries again.
    }
    if (this.handingOver === id) this.handingOver = undefined;
  }

  private handBack(id: string | undefined) {
    this.handedOver = undefined;
    this.handingOver = undefined;
    localPlayer(id)
      ?.play()
      .catch(() => undefined);
  }
}

export function useChromeCasting(): void {
  useEffect(() => playerStore.subscribe(new CastHandover().follow), []);
}

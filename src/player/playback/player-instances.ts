import { KsAnalyticsInstance } from '../../analytics';
import { PlayerEvents } from '../../types';
import { operationQueue } from '../../utils';
import { playerContext } from '../context';
import { releasePlayer } from '../native-player/native-calls';
import { playerStore } from '../store/player-store';
import type { PlayerInstanceEntry } from '../types';
import { covertPlatformErrorToPlayerAnalyticsError, reportPlaybackFailure } from './failure';

const PLAYER_JOBS = 'player';

/** What a creation may ask while it goes on, and where it leaves its player. */
export interface Creation {
  /** False as soon as somebody has disposed of what isn't there yet. */
  isWanted(): boolean;
  record(entry: PlayerInstanceEntry): Promise<void>;
  /** Ends the player of a creation that has failed. */
  drop(entry: PlayerInstanceEntry): Promise<void>;
}

/** The live native players. They're made and ended strictly one after another. */
class LivePlayers {
  readonly entries = new Map<string, PlayerInstanceEntry>();
  private readonly creations = new Map<Creation, string>();

  /** The player of a record. Televisions name each by itself, as a film may follow itself. */
  of(resourceId: string | undefined): PlayerInstanceEntry | undefined {
    const isWanted = ({ resource, isPreview }: PlayerInstanceEntry) => !isPreview && resource.id === resourceId;
    return this.entries.get(resourceId ?? '') ?? [...this.entries.values()].find(isWanted);
  }

  private announce() {
    playerContext.config?.eventEmitter.emit(PlayerEvents.PLAYER_INSTANCE_CHANGED, this.entries);
  }

  /** A failure of `make` is shown to the viewer, unless nobody waits for this player any more. */
  create(identifier: string, make: (creation: Creation) => Promise<void>, fail = reportPlaybackFailure): void {
    const creation: Creation = {
      isWanted: () => this.creations.has(creation),
      record: async (entry) => {
        const former = this.entries.get(identifier);
        this.entries.set(identifier, entry);
        this.announce();
        if (former) await releasePlayer(former);
      },
      drop: async (entry) => {
        await releasePlayer(entry);
        if (this.entries.get(identifier) !== entry) return;
        this.entries.delete(identifier);
        this.announce();
      },
    };
    this.creations.set(creation, identifier);
    const job = async () => {
      try {
        if (creation.isWanted()) await make(creation);
      } catch (failure) {
        if (creation.isWanted()) fail(failure);
      }
      this.creations.delete(creation);
    };
    void operationQueue.enqueueOperation(job, PLAYER_JOBS, 'createPlayer');
  }

  /** Also calls off what's still being made. Without an identifier all players go. */
  dispose(identifier?: string, restarted?: string): void {
    for (const [creation, created] of this.creations) {
      if (identifier === undefined || created === identifier) this.creations.delete(creation);
    }
    // read now: by its turn the store may belong to the next film
    const { playerError } = playerStore.getState();
    const { playerSession } = KsAnalyticsInstance;
    for (const one of identifier === undefined ? [...this.entries.keys()] : [identifier]) {
      const job = async () => {
        const entry = this.entries.get(one);
        if (entry) {
          if (one !== restarted) void playerSession.disposeSession(one);
          await releasePlayer(entry);
          this.entries.delete(one);
        } else if (playerError) {
          const error = covertPlatformErrorToPlayerAnalyticsError(playerError);
          void playerSession.stopSession({ resourceId: one, error });
        }
        this.announce();
      };
      void operationQueue.enqueueOperation(job, PLAYER_JOBS, 'disposePlayer');
    }
  }
}

export const livePlayers = new LivePlayers();

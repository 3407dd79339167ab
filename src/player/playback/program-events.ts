import type { NativePlayer, ProgramEvent } from '../../platform/player';
import { playerStore } from '../store/player-store';
import { fetchTimeOfChange, handleProgramEvent } from './live-program';
import { numberOf } from './seek-range';

/** A stream may stop a moment before the time at which its end was told. */
const TOLERANCE_MS = 1000;

interface Coming {
  /** The time of day that the picture shows then. */
  epochMs: number;
  name: string;
  payload?: ProgramEvent;
}

/** For viewers who are behind, programmes and events begin and end when their own picture gets there. */
export class ProgramEvents {
  private coming: Coming[] = [];

  constructor(private readonly player: NativePlayer) {}

  hear = async (name: string, payload?: ProgramEvent): Promise<void> => {
    const { enableLiveSeek, playbackState, resource } = playerStore.getState();
    const isBehind = enableLiveSeek || playbackState === 'PAUSED';
    // That the recording takes the place of the stream holds for everybody at once.
    const edgeMs =
      isBehind && name !== 'liveEventProgressEnd' ? await this.readEdge().catch(() => undefined) : undefined;
    if (edgeMs === undefined) return handleProgramEvent(name, payload);
    const scheduledMs = await fetchTimeOfChange(name, payload).catch(() => undefined);
    if (playerStore.getState().resource?.id !== resource?.id) return;
    this.coming.push({ epochMs: Math.min(edgeMs, scheduledMs ?? edgeMs) - TOLERANCE_MS, name, payload });
    await this.follow().catch(() => undefined); // the picture may have come past it already
  };

  /** To be called while the picture moves. */
  follow = async (): Promise<void> => {
    if (this.coming.length === 0) return;
    const shownMs = numberOf(await this.player.getCurrentEpochTimeMs());
    if (shownMs !== undefined) this.release(shownMs);
  };

  /** The picture has come to its end. */
  end = (): void => this.release(Number.POSITIVE_INFINITY);

  private release(shownMs: number) {
    const reached = this.coming.filter(({ epochMs }) => epochMs <= shownMs);
    this.coming = this.coming.filter((event) => !reached.includes(event));
    for (const { name, payload } of reached) void handleProgramEvent(name, payload);
  }

  private async readEdge(): Promise<number | undefined> {
    const shownMs = numberOf(await this.player.getCurrentEpochTimeMs());
    const behindMs = numberOf(await this.player.getCurrentOffsetFromLiveEdgeMs());
    return shownMs === undefined || behindMs === undefined ? undefined : shownMs + behindMs;
  }
}

import { device } from '../../platform/device';
import type { NativePlayer, NumberAnswer } from '../../platform/player';
import { convertSecondsToMilliseconds, isConvertibleToNumber } from '../../utils';
import { SeekType } from '../enums';
import type { PlayerStoreState, SeekRange } from '../store/player-state';
import { playerStore } from '../store/player-store';

const NO_RANGE: SeekRange = { min: 0, max: 0 };

/** Some hosts answer with numeric text. */
export const numberOf = (answer: NumberAnswer | undefined): number | undefined =>
  isConvertibleToNumber(answer) ? Number(answer) : undefined;

const isSameRange = (one: SeekRange, other: SeekRange | undefined) => one.min === other?.min && one.max === other.max;

const isOnAir = ({ livePlaybackMode, liveEventChannelClosed }: PlayerStoreState) =>
  livePlaybackMode === 'LIVE' && !liveEventChannelClosed;

/** Whether the seek bar reaches back to the start of what's on, further than the player itself does. */
export const spansLiveRestart = (state: PlayerStoreState): boolean =>
  state.seekType === SeekType.LIVE_RESTART && isOnAir(state);

/** What the player can reach by itself. */
async function readPlayerRange(
  player: NativePlayer,
  state: PlayerStoreState,
  reportedDuration: number | undefined,
): Promise<SeekRange> {
  if (device.system === 'ios' && isOnAir(state)) {
    const upper = numberOf(await player.getUpperBound());
    const lower = numberOf(await player.getLowerBound());
    if (upper === undefined || lower === undefined) return NO_RANGE;
    return { min: convertSecondsToMilliseconds(lower), max: convertSecondsToMilliseconds(upper) };
  }
  const duration = reportedDuration ?? numberOf(await player.getCurrentWindowDurationMs()) ?? 0;
  return duration > 0 ? { min: 0, max: duration } : NO_RANGE;
}

/** From the start of what's on to the live edge; nothing while either end is unknown. */
async function readRestartRange(
  player: NativePlayer,
  startEpochMs: number | undefined,
  reportedDuration = 0,
): Promise<SeekRange | undefined> {
  const epochMs = numberOf(await player.getCurrentEpochTimeMs());
  const behindEdgeMs = numberOf(await player.getCurrentOffsetFromLiveEdgeMs());
  if (epochMs === undefined || behindEdgeMs === undefined || !startEpochMs) return undefined;
  const length = Math.max(0, epochMs - startEpochMs + Math.max(0, behindEdgeMs));
  return { min: 0, max: Math.max(length, reportedDuration) };
}

async function updateSeekRanges(player: NativePlayer, reportedDuration: number | undefined): Promise<void> {
  const before = playerStore.getState();
  const playerRange = await readPlayerRange(player, before, reportedDuration);
  // It grows with the programme, also while the player's own window only moves along.
  const restartRange = spansLiveRestart(before)
    ? await readRestartRange(player, before.seekStartEpochTimeMs, reportedDuration)
    : undefined;
  const range = restartRange ?? playerRange;
  if (isSameRange(range, before.seekRange) && isSameRange(playerRange, before.liveSeekableRange)) return;

  const { resource, updateLiveSeekableState, updateSeekRange } = playerStore.getState();
  if (resource !== before.resource) return; // the next film has a range of its own
  updateLiveSeekableState(playerRange, range.max - playerRange.max);
  updateSeekRange(range);
}

/** Finds out how far back and forward the viewer can go. What was known stays when the player doesn't answer. */
export async function calculateSeekRangeAndUpdateToStore(
  player: NativePlayer | undefined,
  reportedDuration?: number,
  force = false,
): Promise<void> {
  const { playbackState } = playerStore.getState();
  if (!player) return;
  if (!force && playbackState !== 'STARTED' && playbackState !== 'LOADED') return;
  await updateSeekRanges(player, reportedDuration).catch(() => undefined);
}

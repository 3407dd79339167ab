import type { NativePlayer, NumberAnswer } from '../../platform/player';
import { convertSecondsToMilliseconds } from '../../utils';
import { answered } from '../native-player/native-calls';
import { playerStore } from '../store/player-store';
import { calculateSeekRangeAndUpdateToStore, numberOf, spansLiveRestart } from './seek-range';

/** A player that has failed may not answer any more, and the viewer waits for the reason. */
const LAST_ANSWER_LIMIT_MS = 500;

/** AirPlay has let go of the picture: it goes on here. */
export async function resumePlaybackIfPlayerVisible(player: NativePlayer, isConnected?: boolean): Promise<void> {
  if (!isConnected) await player.play().catch(() => undefined);
}

/** Offers the way forward once the viewer is far enough behind what's on. */
export function updateToggleEnableLiveSeek(position: number, rangeEnd: number): void {
  const state = playerStore.getState();
  if (state.livePlaybackMode === 'CATCHUP' || state.liveEventChannelClosed) {
    state.updateEnableLiveSeek(false);
    state.updateIsLive(false);
    return;
  }
  const offsetMs = convertSecondsToMilliseconds(state.enableLiveSeekOffsetInSeconds ?? 0);
  state.updateEnableLiveSeek(rangeEnd - position > offsetMs);
}

/** The position between the start of what's on and the live edge. */
export async function getLiveRestartCurrentPosition(player: NativePlayer): Promise<number> {
  const behindEdgeMs = numberOf(await player.getCurrentOffsetFromLiveEdgeMs());
  if (behindEdgeMs === undefined) return 0;
  return (playerStore.getState().seekRange?.max ?? 0) - Math.max(0, behindEdgeMs);
}

/** Nothing when another film is on by the time of the answer. */
async function ask(question: Promise<NumberAnswer>): Promise<number | undefined> {
  const { resource } = playerStore.getState();
  const answer = numberOf(await question);
  return playerStore.getState().resource === resource ? answer : undefined;
}

/** A film that fails may be tried again from its place, and the last report can be older than the viewer's last jump. */
export async function keepLastPosition(player: NativePlayer): Promise<void> {
  const { playbackState, isLive } = playerStore.getState();
  // Until the first picture the place where the film was to begin holds.
  if (isLive || (playbackState !== 'STARTED' && playbackState !== 'PAUSED')) return;
  const position = await ask(answered(player.getCurrentTimeInWindowMs(), LAST_ANSWER_LIMIT_MS));
  if (position !== undefined) playerStore.setState({ currentPosition: position });
}

/** A film can wait, end or be wound before its first report. */
export async function noteLength(player: NativePlayer): Promise<void> {
  const duration = await ask(player.getCurrentWindowDurationMs());
  if (!duration) return;
  playerStore.setState({ duration });
  await calculateSeekRangeAndUpdateToStore(player, duration, true);
}

async function noteProgress(
  player: NativePlayer,
  reportedPosition: number,
  duration: number,
  playerContext?: unknown,
): Promise<void> {
  const before = playerStore.getState();
  if (before.seekingState === 'ACTIVE' || before.bufferingState === 'ACTIVE') return;

  const rangeEnd = before.seekRange?.max ?? 0;
  void calculateSeekRangeAndUpdateToStore(player, duration, true);
  const position = spansLiveRestart(before) ? await getLiveRestartCurrentPosition(player) : reportedPosition;
  // The next film may have begun meanwhile, or the viewer may have gone somewhere else.
  const { resource, seekedPosition } = playerStore.getState();
  if (resource !== before.resource || seekedPosition !== before.seekedPosition) return;
  updateToggleEnableLiveSeek(position, rangeEnd);
  playerStore.getState().onProgressUpdate(position, duration, playerContext);
}

/** Every report of a running film comes through here. */
export async function onProgressUpdate(
  player: NativePlayer,
  position: number,
  duration: number,
  playerContext?: unknown,
): Promise<void> {
  if (playerStore.getState().playbackState === 'STARTED') {
    await noteProgress(player, position, duration, playerContext);
  }
}

/** What is live goes on without a viewer who pauses, and the player reports only what runs. */
export async function noteProgressOfPaused(player: NativePlayer): Promise<void> {
  const position = await ask(player.getCurrentTimeInWindowMs());
  const duration = await ask(player.getCurrentWindowDurationMs());
  const { playbackState, playerContext } = playerStore.getState();
  if (playbackState !== 'PAUSED' || position === undefined || !duration) return;
  await noteProgress(player, position, duration, playerContext);
}

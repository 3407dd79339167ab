import { useMemo } from 'react';
import type { NativePlayer } from '../../platform/player';
import { SEEK_STEP_SECONDS } from '../../types';
import { SeekType } from '../enums';
import { playerStore } from '../store/player-store';
import { handleLiveRestartSeek } from './live-restart-seek';
import { getLiveRestartCurrentPosition } from './progress';
import { numberOf, spansLiveRestart } from './seek-range';
import { useCurrentPlayer } from './use-current-player';

const canGoForward = () => {
  const { seekType, livePlaybackMode, enableLiveSeek, liveEventChannelClosed } = playerStore.getState();
  if (seekType === SeekType.DISABLED) return false;
  const isLive = livePlaybackMode === 'LIVE' || livePlaybackMode === 'RESTART';
  return !isLive || enableLiveSeek || liveEventChannelClosed;
};

type Target = (position: number) => number;

/** A step that follows another one quickly begins where that leads. */
const stepFrom = (position: number) => playerStore.getState().seekedPosition ?? position;

async function stepWithinWindow(player: NativePlayer | undefined, targetFrom: Target) {
  const position = numberOf(await player?.getCurrentTimeInWindowMs()) ?? 0;
  const target = targetFrom(stepFrom(position));
  await player?.seek(target);
  playerStore.getState().updateSeekedPosition(target);
}

async function stepWithRestart(player: NativePlayer, targetFrom: Target) {
  const target = targetFrom(stepFrom(await getLiveRestartCurrentPosition(player)));
  await handleLiveRestartSeek(player, target);
  playerStore.getState().updateSeekedPosition(target);
}

/** A film that's still loading isn't at the viewer's place yet: a step from its beginning would lose that. */
const hasPlace = () => playerStore.getState().playbackState !== 'LOADING';

/** A step that the player refuses changes nothing. */
const quietly = (step: () => Promise<void>) => async () => {
  if (hasPlace()) await step().catch(() => undefined);
};

/** Steps back and forward through the content. */
export function useForwardRewind(seekIntervalInSeconds: number = SEEK_STEP_SECONDS.touch) {
  const player = useCurrentPlayer();
  return useMemo(() => {
    const step = seekIntervalInSeconds * 1000;
    const back: Target = (position) => Math.max(0, position - step);
    return {
      handleRewind: quietly(async () => {
        if (!spansLiveRestart(playerStore.getState())) await stepWithinWindow(player, back);
        else if (player) await stepWithRestart(player, back);
      }),
      handleForward: quietly(async () => {
        if (!canGoForward()) return;
        const state = playerStore.getState();
        if (!spansLiveRestart(state)) {
          const end = state.duration || Number.POSITIVE_INFINITY; // a player may not know it yet
          await stepWithinWindow(player, (position) => Math.min(end, position + step));
        } else if (player) {
          const end = state.seekRange?.max ?? 0;
          const toLiveEdge = numberOf(await player.getCurrentOffsetFromLiveEdgeMs()) ?? 0;
          await stepWithRestart(player, (position) => position + (position + step > end ? toLiveEdge : step));
        }
      }),
    };
  }, [player, seekIntervalInSeconds]);
}

import { useEffect, useLayoutEffect, useState } from 'react';
import { device } from '../../platform/device';
import type { NativePlayer } from '../../platform/player';
import { applyPlayerMutedOutput } from '../playback/muted-output';
import { playerStore, usePlayerStore } from '../store/player-store';

const NO_PLAYER = -1;
const MUTED_AGAIN: readonly string[] = ['LOADING', 'LOADED', 'STARTED'];
const ignoreFailure = () => undefined;
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** The number of the player that the view shows. One that starts muted is shown, and started, once nothing is heard. */
export const useMutedStart = (player: NativePlayer | undefined, isMuted: boolean | undefined): number => {
  const startsMuted = isMuted === true && !device.isTV;
  const [silentPlayer, setSilentPlayer] = useState<NativePlayer>();

  useLayoutEffect(() => {
    if (!player || !startsMuted) return;
    let isWanted = true;
    const start = async () => {
      await applyPlayerMutedOutput(player, playerStore.getState().muted).catch(ignoreFailure);
      if (device.system === 'android') await nextFrame();
      if (!isWanted) return;
      setSilentPlayer(player);
      await player.play().catch(ignoreFailure);
    };
    void start();
    return () => {
      isWanted = false;
    };
  }, [player, startsMuted]);

  useEffect(() => {
    if (player && isMuted === false && !device.isTV) applyPlayerMutedOutput(player, false).catch(ignoreFailure);
  }, [player, isMuted]);

  // A player that loads takes its sound back.
  const playbackState = usePlayerStore((state) => state.playbackState);
  useEffect(() => {
    if (player && isMuted && MUTED_AGAIN.includes(playbackState)) {
      applyPlayerMutedOutput(player, true).catch(ignoreFailure);
    }
  }, [player, isMuted, playbackState]);

  return player && (!startsMuted || player === silentPlayer) ? player.getNativeID() : NO_PLAYER;
};

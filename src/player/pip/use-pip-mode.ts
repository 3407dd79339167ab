/*
 * Carries events of the small window to the player and the store, and the state of the film back
 * to the window. One effect subscribes to the window's events and answers them with the player of
 * the moment; the others read the window's mode, arm or disarm the automatic switch and update its
 * buttons. The mode lives in the player store, from which the hook returns it.
 */
import { useEffect } from 'react';
import { useLatest } from '../../components';
import { moduleEvents } from '../../platform/native';
import { useCurrentPlayer } from '../playback/use-current-player';
import { useForwardRewind } from '../playback/use-forward-rewind';
import { useAdsStore } from '../store/ads-store';
import { playerStore, usePlayerStore } from '../store/player-store';
import { usePostPlayStore } from '../up-next/post-play-store';
import { getPipModule, PIPEvents } from './pip-module';

export interface PipOptions {
  /** The viewer has closed the small window. */
  onPIPExit?: () => void;
  /** The film goes on in the small window when the viewer leaves the application. */
  enableAutoPipSwitch?: boolean;
  /** The automatic switch needs an explicit false. */
  disablePIP?: boolean;
  /**
   * Even when true, the seek buttons are off while an ad plays.
   */
  pipSeekEnabled?: boolean;
}

/**
 * Without the module the store keeps its value, so on iOS the mode reported by the player isn't
 * overwritten.
 */
function readMode(): void {
  const pip = getPipModule();
  if (pip) playerStore.getState().setIsInPiPMode(pip.isPIPEnabled?.() ?? false);
}

/** Keeps the player and its small window in step. */
export function usePIPMode({ onPIPExit, enableAutoPipSwitch, disablePIP, pipSeekEnabled = true }: PipOptions = {}) {
  const isInPipMode = usePlayerStore((state) => state.isInPipMode);
  const playbackState = usePlayerStore((state) => state.playbackState);
  const hasError = usePlayerStore((state) => !!state.playerError);
  const isAdPlaying = useAdsStore((state) => state.isAdPlaying);
  const isPostPlay = usePostPlayStore((state) => state.postPlayThresholdReached);
  const player = useCurrentPlayer();
  const { handleForward, handleRewind } = useForwardRewind();
  // Lets the subscription below outlast a change of player or handlers and still act on the newest
  // ones.
  const current = useLatest({ player, handleForward, handleRewind, onPIPExit });

  useEffect(() => {
    const pip = getPipModule();
    if (disablePIP || !pip) return;
    const { setIsInPiPMode } = playerStore.getState();
    const playOrPause = () => {
      // Read at the press, since the effect doesn't run again when playbackState changes.
      const isPlaying = playerStore.getState().playbackState === 'STARTED';
      const { player: film } = current.current;
      (isPlaying ? film?.pause() : film?.play())?.catch(() => undefined);
    };
    const answers: Partial<Record<string, () => unknown>> = {
      [PIPEvents.PIP_ON_CLOSE]: () => {
        setIsInPiPMode(false);
        // A pause would bring the controls back over what is offered after a film.
        if (!playerStore.getState().isPlaybackEnded) current.current.player?.pause().catch(() => undefined);
        current.current.onPIPExit?.();
      },
      [PIPEvents.PIP_ON_MAXIMIZE]: () => setIsInPiPMode(false),
      [PIPEvents.PIP_REQUESTED]: () => setIsInPiPMode(true),
      [PIPEvents.PIP_ON_REWIND]: () => current.current.handleRewind(),
      [PIPEvents.PIP_ON_FAST_FORWARD]: () => current.current.handleForward(),
      [PIPEvents.PIP_ON_PLAY_PAUSE]: playOrPause,
      [PIPEvents.ON_RESUME]: readMode,
    };
    // Events without an entry in answers do nothing, and rejected answers are dropped.
    const events = moduleEvents('KsZorPip').addListener('lifecycleEvent', (event) => {
      Promise.resolve(answers[event]?.()).catch(() => undefined);
    });
    return () => events.remove();
  }, [disablePIP, current]);
  // A new film resets the store, also in the small window.
  useEffect(() => {
    if (!disablePIP && playbackState) readMode();
  }, [disablePIP, playbackState]);

  // With the switch enabled, disablePIP false and the film STARTED, the switch is armed; PAUSED
  // makes isHeld true and disarms it.
  const isHeld = playbackState === 'PAUSED' || playbackState === 'STOPPING' || hasError;
  const switchesByItself = !!enableAutoPipSwitch && disablePIP === false && !isHeld && !isPostPlay;
  useEffect(() => {
    const pip = getPipModule();
    if (!switchesByItself || !pip) return;
    pip.enableAutoPipSwitch?.();
    // Runs when the condition ends and on unmount, so the window can't open by itself after the
    // player page has gone.
    return () => pip.disableAutoPipSwitch?.();
  }, [switchesByItself]);

  const isPlaying = playbackState === 'STARTED';
  useEffect(() => {
    getPipModule()?.updatePipPlaybackState?.(isPlaying);
  }, [isPlaying]);
  const canSeek = pipSeekEnabled && !isAdPlaying;
  useEffect(() => {
    getPipModule()?.updatePipSeekActionsEnabled?.(canSeek);
  }, [canSeek]);

  return { isInPipMode };
}

import { useEffect, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useLatest } from '../../components';
import type { NativePlayer } from '../../platform/player';
import { playerStore } from '../store/player-store';

export const PreviousPlayerState = Object.freeze({ PLAYING: 'PLAYING', PAUSED: 'PAUSED' } as const);
export type PreviousPlayerState = (typeof PreviousPlayerState)[keyof typeof PreviousPlayerState];

/**
 * The player pauses itself when the application leaves the foreground, and begins nothing out of sight. What ran then,
 * or was about to, runs on return.
 */
export const useResumeOnReturn = (player: NativePlayer | undefined): void => {
  const current = useLatest(player);
  const previousPlayerState = useRef<PreviousPlayerState>(PreviousPlayerState.PLAYING);
  useEffect(() => {
    let last = AppState.currentState;
    const follow = (state: AppStateStatus) => {
      const { playbackState, isPlaybackEnded } = playerStore.getState();
      if (last !== 'background' && state !== 'active') {
        // asked again on the step from "inactive" to "background"
        previousPlayerState.current =
          playbackState === 'PAUSED' ? PreviousPlayerState.PAUSED : PreviousPlayerState.PLAYING;
      } else if (state === 'active' && last !== 'active' && !isPlaybackEnded) {
        if (previousPlayerState.current === PreviousPlayerState.PLAYING) current.current?.play().catch(() => undefined);
      }
      last = state;
    };
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  }, [current]);
};

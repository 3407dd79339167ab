import { useEffect } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import { PlayerEvents, PlayerMarkerType } from '../../types';
import { playerStore } from '../store/player-store';
import { listenToShell, type PlayerEvent } from './shell-events';

const RELAYED = [
  PlayerEvents.DISMISSED_OVERLAY,
  PlayerEvents.OVERLAY_SHOWN,
  PlayerEvents.PLAYER_DISMISS,
  PlayerEvents.PLAYBACK_STARTED,
  PlayerEvents.PLAYER_DISMISSED,
  PlayerEvents.REMOTE_BACK_PRESS,
  PlayerEvents.FINISH_AD_PRESENT,
] as const;

/** Hands on what the shell says, and notes the rest where the player's parts look for it. */
export function usePlayerEventListeners(relay: (event: PlayerEvent) => void): void {
  useEffect(() => {
    const { setPlayerControlsVisibility, toggleRemoteNavigationEventState } = playerStore.getState();
    return listenToShell({
      ...Object.fromEntries(RELAYED.map((name) => [name, (value: unknown) => relay({ name, value })])),
      [PlayerEvents.PLAYER_CONTROLS_VISIBLE]: (value) => setPlayerControlsVisibility(Boolean(value)),
      [PlayerEvents.TV_REMOTE_NAVIGATION_EVENT]: toggleRemoteNavigationEventState,
      [PlayerEvents.SKIP_ACTION]: (value) => {
        if (value === PlayerMarkerType.SkipIntro) void KsAnalyticsInstance.reportEvent('SKIP_INTRO');
      },
    });
  }, [relay]);
}

import { useEffect, useRef } from 'react';
import { useLatest } from '../../components';
import { useCurrentPlayer } from '../playback/use-current-player';
import { playerStore } from '../store/player-store';
import { keepControls } from './local-events';
import { sendOff } from './send-off';

/** Pauses the film while a picker is open over it, and lets it go on afterwards unless the viewer had paused it. */
export function useOnPlaybackPrefsChangeHandler(isPickerOpen: boolean): void {
  const player = useCurrentPlayer();
  const latest = useLatest(player);

  const wasOpen = useRef(false);
  const wasPaused = useRef(false);
  useEffect(() => {
    // A button that has just been drawn hasn't closed anything.
    if (isPickerOpen === wasOpen.current) return;
    wasOpen.current = isPickerOpen;
    keepControls();
    if (isPickerOpen) wasPaused.current = playerStore.getState().playbackState === 'PAUSED';
    if (wasPaused.current) return;
    if (isPickerOpen) sendOff(latest.current?.pause());
    else sendOff(latest.current?.play());
  }, [isPickerOpen, latest]);
}

import { useEffect, useState } from 'react';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceMarker } from '../../api';
import type { PlaybackState } from '../../platform/player';
import { PlayerMarkerType } from '../../types';
import { convertSecondsToMilliseconds } from '../../utils';
import { useCurrentPlayer } from '../playback/use-current-player';
import { playerStore, usePlayerStore } from '../store/player-store';
import { PlayerControlButton, type PlayerControlButtonProps } from '../widgets/buttons/PlayerControlButton';
import { useShowSkipMarker } from './use-show-skip-marker';

const DELAY_AFTER_START_MS = 300;

const REPORTS: Partial<Record<PlayerMarkerType, string>> = {
  [PlayerMarkerType.SkipIntro]: 'SKIP_INTRO',
  [PlayerMarkerType.SkipCredit]: 'SKIP_CREDITS',
};

const isRunning = (state: PlaybackState) => state === 'STARTED' || state === 'PAUSED';

/** The first picture of a film stands alone for a moment. */
function useHasStarted(): boolean {
  const [hasStarted, setHasStarted] = useState(() => isRunning(playerStore.getState().playbackState));
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const unsubscribe = playerStore.subscribe(({ playbackState }, before) => {
      if (playbackState === before.playbackState) return;
      clearTimeout(timer);
      if (before.playbackState !== 'LOADED') setHasStarted(isRunning(playbackState));
      else if (playbackState === 'STARTED') timer = setTimeout(() => setHasStarted(true), DELAY_AFTER_START_MS);
      else if (playbackState !== 'PAUSED') setHasStarted(false);
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, []);
  return hasStarted;
}

export interface SkipButtonProps extends PlayerControlButtonProps {
  getTitle?: (marker: ResourceMarker) => string | undefined;
}

/** Jumps to the end of an intro, a recap or the credits. */
export function SkipButton({ getTitle, ...button }: SkipButtonProps) {
  const markers = usePlayerStore((state) => state.resource?.markers);
  const { skipMarker } = useShowSkipMarker(markers);
  const hasStarted = useHasStarted();
  const player = useCurrentPlayer();
  if (!hasStarted || !skipMarker) return null;

  const skip = async () => {
    if (!player) return;
    const report = REPORTS[skipMarker.type];
    if (report) void KsAnalyticsInstance.reportEvent(report);
    const target = convertSecondsToMilliseconds(skipMarker.endTime);
    const { playbackState, updateSeekedPosition } = playerStore.getState();
    updateSeekedPosition(target);
    await player.seek(target);
    if (playbackState === 'PAUSED') await player.pause();
  };
  return (
    <PlayerControlButton
      {...button}
      overrideOnPress
      text={getTitle?.(skipMarker)?.toUpperCase()}
      onPress={() => void skip().catch(() => undefined)}
    />
  );
}

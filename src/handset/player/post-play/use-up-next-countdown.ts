import { useEffect, useState } from 'react';
import { PlayerGlobalEventsType, PlayerSDKInstance, playerStore, usePostPlayHelper } from '../../../player';

/** The seconds until the next item starts by itself, while they're counted. Only its own buttons are there then. */
export function useUpNextCountDown(hasNext: boolean): number | null {
  const [secondsLeft, setSecondsLeft] = useState<number | null>(null);
  const { postPlayThresholdReached } = usePostPlayHelper();

  useEffect(() => {
    const stopListening = PlayerSDKInstance.getEventEmitter()?.on(
      PlayerGlobalEventsType.UP_NEXT_COUNT_DOWN,
      (left?: number | null) => setSecondsLeft(left ?? null),
    );
    return () => stopListening?.();
  }, []);

  // Going back in the film stops the countdown, which tells nobody.
  const isCounted = hasNext && postPlayThresholdReached && secondsLeft !== null && secondsLeft >= 0;
  useEffect(() => {
    if (!isCounted) return;
    const { disablePlayerControlsToggle } = playerStore.getState();
    disablePlayerControlsToggle(true, false);
    return () => disablePlayerControlsToggle(false, false);
  }, [isCounted]);
  return isCounted ? secondsLeft : null;
}

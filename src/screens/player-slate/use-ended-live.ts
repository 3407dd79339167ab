import { useCallback, useEffect, useState } from 'react';
import { useLatest } from '../../components';
import { PlayerGlobalEventsType, PlayerSDKInstance } from '../../player';

interface Options {
  /** Viewers who came for one programme, and not for its channel, leave with it. */
  endsWithProgram?: () => boolean;
  onEnd?: () => void;
}

/** Whether the event or programme that was watched live is over. Its playback ends then, until the viewer begins anew. */
export function useEndedLive(options: Options = {}) {
  const [hasEnded, setHasEnded] = useState(false);
  const latest = useLatest(options);
  useEffect(() => {
    const end = () => {
      setHasEnded(true);
      latest.current.onEnd?.();
    };
    const emitter = PlayerSDKInstance.getEventEmitter();
    const subscriptions = [
      emitter?.on(PlayerGlobalEventsType.LIVE_ENDED, end),
      emitter?.on(PlayerGlobalEventsType.ON_CHANGE_NEXT_PROGRAM, () => {
        if (latest.current.endsWithProgram?.()) end();
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
    };
  }, [latest]);
  return { hasEnded, beginAnew: useCallback(() => setHasEnded(false), []) };
}

import { useEffect, useState } from 'react';
import type { ResourceRecord } from '../../../api';
import { useLatest } from '../../../components';
import { PlayerGlobalEventsType, PlayerSDKInstance } from '../../../player';
import { ResourceType } from '../../../types';
import { isAiringContent } from '../../../utils';
import type { PostPlayOverlayProps } from '../layer-props';
import { PlaybackSource } from '../player-rules';

/** Viewers who came for one programme, and not for its channel. */
const FROM_DETAILS: readonly (PlaybackSource | undefined)[] = [PlaybackSource.Details, PlaybackSource.FromSeries];

/** Whether a live event, or the programme that the viewer came for, is over. Its playback ends then. */
export function useEndedLive(record: ResourceRecord | undefined, overlay: PostPlayOverlayProps): boolean {
  const [hasEnded, setHasEnded] = useState(false);
  const latest = useLatest({ record, overlay });
  useEffect(() => {
    const end = () => {
      setHasEnded(true);
      latest.current.overlay.disposePlayer?.();
    };
    const emitter = PlayerSDKInstance.getEventEmitter();
    const subscriptions = [
      emitter?.on(PlayerGlobalEventsType.ON_CHANGE_NEXT_PROGRAM, () => {
        const {
          record: playing,
          overlay: { playbackSource },
        } = latest.current;
        if (isAiringContent(playing) && FROM_DETAILS.includes(playbackSource)) end();
      }),
      emitter?.on(PlayerGlobalEventsType.LIVE_ENDED, (ended?: ResourceRecord) => {
        if (ended?.contentType === ResourceType.LiveEvent) end();
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe?.();
    };
  }, [latest]);
  return hasEnded;
}

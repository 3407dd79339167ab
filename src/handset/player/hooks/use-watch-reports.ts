import { useCallback, useEffect, useRef } from 'react';
import type { ResourceRecord } from '../../../api';
import { segmentAnalyticsPlayerHelper } from '../../../overrides';
import {
  PlayerGlobalEventsType,
  PlayerSDKInstance,
  type PlayerStoreState,
  playerStore,
  usePlayerStore,
  usePostPlayHelper,
} from '../../../player';

interface Watched {
  resource?: ResourceRecord;
  store?: PlayerStoreState;
}

const BEFORE_START: readonly PlayerStoreState['playbackState'][] = ['IDLE', 'NONE', 'LOADING'];

/** Reports of each record, once, whether it was watched to its end or left before. */
export function useWatchReports(isCompletionTracked: boolean) {
  const isReported = useRef(false);

  const reportAbandon = useCallback(({ resource, store = playerStore.getState() }: Watched = {}) => {
    const left = resource ?? store.resource;
    if (isReported.current || !left?.id || BEFORE_START.includes(store.playbackState)) return;
    isReported.current = true;
    segmentAnalyticsPlayerHelper().onVideoAbandon({ resource: left, store });
  }, []);

  useEffect(
    () =>
      PlayerSDKInstance.getEventEmitter()?.on(
        PlayerGlobalEventsType.ON_CHANGE_PLAYING_CONTENT,
        ({ previousResource }: { previousResource?: ResourceRecord }) => {
          reportAbandon({ resource: previousResource });
          isReported.current = false;
        },
      ),
    [reportAbandon],
  );
  useEffect(() => () => reportAbandon(), [reportAbandon]);

  const { postPlayThresholdReached } = usePostPlayHelper();
  const hasEnded = usePlayerStore((state) => state.isPlaybackEnded);
  const isWatched = isCompletionTracked && (postPlayThresholdReached || hasEnded);
  useEffect(() => {
    if (!isWatched || isReported.current) return;
    isReported.current = true;
    segmentAnalyticsPlayerHelper().onVideoComplete();
  }, [isWatched]);

  return reportAbandon;
}

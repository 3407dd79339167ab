import { KsAnalyticsInstance, PlaybackSourceEnum } from '../../analytics';
import type { ResourceRecord } from '../../api';
import { playback } from '../playback/commands';
import { getLivePlaybackMode } from '../playback/live-mode';
import { selectQueueItemById, usePostPlayStore } from './post-play-store';

function report(item: ResourceRecord, isViewersChoice: boolean): void {
  if (isViewersChoice) {
    void KsAnalyticsInstance.setAttributesGroup('resource', item);
    void KsAnalyticsInstance.reportEvent('NEXT_EPISODE');
  } else {
    void KsAnalyticsInstance.setAttributesGroup('playback_source', { source: PlaybackSourceEnum.UPNEXT });
  }
}

/** Goes on with the next item, by itself or at the viewer's wish. */
export function playNextItem(isViewersChoice = false, item = usePostPlayStore.getState().nextItem): void {
  if (!item) return;
  report(item, isViewersChoice);
  playback.goOnWith({
    resource: item,
    forceRestart: false,
    livePlaybackMode: getLivePlaybackMode(item),
  });
}

export function playResourceFromQueue(id: string | undefined): void {
  const resource = id ? selectQueueItemById(id)(usePostPlayStore.getState()) : undefined;
  if (resource) playback.goOnWith({ resource, forceRestart: false });
}

import { useMemo } from 'react';
import type { ResourceRecord } from '../../api';
import { useLatest } from '../../components';
import type { ContainerIdName, PlayAction } from '../../navigation';
import { PlayerPreviewEvents } from '../../types';
import { DetailsSDKInstance } from '../details-sdk';

/** Starts the record from where the viewer left it, or from its beginning. */
export function usePlaybackButtons(
  resource: ResourceRecord | undefined,
  container?: ContainerIdName,
  progressOffset?: number,
  isPinRequired = false,
) {
  const latest = useLatest({ resource, container, progressOffset, isPinRequired });
  return useMemo(() => {
    const play = (action: PlayAction) => {
      const { current } = latest;
      if (!current.resource) return;
      const isAgain = action === 'play-again';
      const started = { ...current.resource, progressOffset: isAgain ? 0 : current.progressOffset };
      DetailsSDKInstance.getEventEmitter()?.emit(PlayerPreviewEvents.ENABLE_VIDEO_PREVIEW, false);
      const controller = DetailsSDKInstance.getPlayerController();
      controller?.onPlayResource(started, action, current.isPinRequired, current.container, 'details');
    };
    return { onPressPlay: () => play('start-watching'), onPlayFromStart: () => play('play-again') };
  }, [latest]);
}

import { useEffect } from 'react';
import type { ContentParams } from '../../navigation';
import { playerStore } from '../../player';
import { ResourceType } from '../../types';
import { isAiringContent, timeOf } from '../../utils';

type Played = Pick<ContentParams, 'resourceId' | 'resourceType'>;

/** What to go on with. Who watches a channel live stays with it when the programme is over that it was opened for. */
const getPlayed = ({ resource, livePlaybackMode = 'LIVE' }: ReturnType<typeof playerStore.getState>): Played => {
  const isOver = isAiringContent(resource) && timeOf(resource?.scheduledEndDate) < Date.now();
  return isOver && livePlaybackMode === 'LIVE' && resource?.channelId
    ? { resourceId: resource.channelId, resourceType: ResourceType.LiveChannel }
    : { resourceId: resource?.id, resourceType: resource?.contentType };
};

/** Has the address name what plays, so that a reload goes on with it and not with what the page was opened for. */
export function useAddressOfPlayed(navigation: { setParams(params: { played: Played }): void }): void {
  useEffect(() => {
    let lastId: string | undefined;
    return playerStore.subscribe((state) => {
      const played = getPlayed(state);
      if (!played.resourceId || played.resourceId === lastId) return;
      if (lastId) navigation.setParams({ played });
      lastId = played.resourceId;
    });
  }, [navigation]);
}

import { useEffect } from 'react';
import type { ContentParams } from '../../navigation';
import { playerStore } from '../../player';
import { ResourceType } from '../../types';
import { isAiringContent } from '../../utils';

type Played = Pick<ContentParams, 'resourceId' | 'resourceType'>;

/** Who watches a channel live goes on with it, and not with the programme that was on. */
const getPlayed = ({ resource, livePlaybackMode = 'LIVE' }: ReturnType<typeof playerStore.getState>): Played =>
  isAiringContent(resource) && livePlaybackMode === 'LIVE' && resource?.channelId
    ? { resourceId: resource.channelId, resourceType: ResourceType.LiveChannel }
    : { resourceId: resource?.id, resourceType: resource?.contentType };

interface Page {
  navigation: { setParams(params: { played: Played }): void };
  route: { params?: ContentParams };
}

/** Has the address name what plays, so that a reload goes on with it and not with what the page was opened for. */
export function useAddressOfPlayed({ navigation, route: { params } }: Page): void {
  const openedId = params?.resource?.id;
  useEffect(() => {
    let lastId: string | undefined;
    return playerStore.subscribe((state) => {
      const played = getPlayed(state);
      if (!played.resourceId || played.resourceId === lastId) return;
      // What the page was opened for is in its address, but for a channel.
      const isChannelOfPage = state.resource?.id === openedId && played.resourceId !== openedId;
      if (lastId || isChannelOfPage) navigation.setParams({ played });
      lastId = played.resourceId;
    });
  }, [navigation, openedId]);
}

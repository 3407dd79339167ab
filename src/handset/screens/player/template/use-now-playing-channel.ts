import { useEffect } from 'react';
import type { ResourceRecord } from '../../../../api';
import { setNowPlayingResource, setSelectedChannelId, store } from '../../../../store';
import { isLinear } from '../player-rules';

/** The guide follows the channel that is watched. */
export function useNowPlayingChannel(item: ResourceRecord | undefined): void {
  useEffect(() => {
    const channelId = item?.channelId || item?.programInfo?.channelId;
    if (!channelId || !isLinear(item?.contentType)) return;
    store.dispatch(setSelectedChannelId(channelId));
    store.dispatch(setNowPlayingResource(item));
  }, [item]);
}

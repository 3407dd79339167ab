import { useEffect } from 'react';
import type { ResourceRecord } from '../../../api';
import { resetNowPlayingResource, setNowPlayingResource, setSelectedChannelId, store } from '../../../store';
import { isLinear } from '../../../utils';

/** The guide follows the channel that is watched. */
export function useNowPlayingChannel(item: ResourceRecord | undefined): void {
  useEffect(() => {
    const channelId = item?.channelId || item?.programInfo?.channelId;
    if (!channelId || !isLinear(item)) return;
    store.dispatch(setSelectedChannelId(channelId));
    store.dispatch(setNowPlayingResource(item));
    return () => {
      // A slate that is closed leaves nothing behind for the player above the guide.
      if (store.getState().resources.nowPlayingResource === item) store.dispatch(resetNowPlayingResource());
    };
  }, [item]);
}

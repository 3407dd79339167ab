import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import type { ResourceRecord } from '../../../api';
import { StoreInitializer, setNowPlayingResource, store } from '../../../store';
import { useNowPlayingChannel } from './use-now-playing-channel';

StoreInitializer({}).init();

it('has the guide follow a channel, and takes back only what it said itself', () => {
  const programOf = (id: string) => ({ id, contentType: 'airing', channelId: `${id}-channel` }) as ResourceRecord;
  const nowPlaying = () => store.getState().resources.nowPlayingResource?.id;
  const evening = programOf('evening');
  const first = renderHook(() => useNowPlayingChannel(evening));
  first.unmount();
  expect(nowPlaying()).toBeUndefined();

  const night = programOf('night');
  const second = renderHook(() => useNowPlayingChannel(night));
  expect(nowPlaying()).toBe('night');
  expect(store.getState().epg.selectedChannelId).toBe('night-channel');
  store.dispatch(setNowPlayingResource(programOf('morning')));
  second.unmount();
  expect(nowPlaying()).toBe('morning');
});

import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { fakePlayer } from '../../../../test/playing';
import type { ResourceRecord } from '../../../api';
import { type PlayerStoreState, playerStore } from '../../../player';
import { useLiveEdge } from './use-live-edge';

const event = (isDvrEnabled: boolean) => ({ id: 'match', contentType: 'liveevent', isDvrEnabled }) as ResourceRecord;
const channel = { id: 'news', contentType: 'channel', isDvrEnabled: true } as ResourceRecord;

it.each<[string, Partial<PlayerStoreState>, number]>([
  ['a channel', { resource: channel, livePlaybackMode: 'LIVE' }, 2],
  ['an event without a beginning to go back to', { resource: event(false), livePlaybackMode: 'LIVE' }, 2],
  ['an event in which the viewer can seek', { resource: event(true), livePlaybackMode: 'LIVE' }, 1],
  ['an event from its start', { resource: event(true), livePlaybackMode: 'RESTART' }, 0],
  ['a film', { resource: { id: 'film', contentType: 'movie' } as ResourceRecord }, 0],
])('joins %s at its newest picture as often as the viewer has no other way there', (_, playing, times) => {
  playerStore.setState({ ...playerStore.getInitialState(), ...playing }, true);
  const player = fakePlayer();
  renderHook(() => useLiveEdge(player));
  for (const playbackState of ['LOADED', 'STARTED', 'PAUSED', 'STARTED'] as const)
    playerStore.setState({ playbackState });
  expect(player.seekToLiveEdge).toHaveBeenCalledTimes(times);
});

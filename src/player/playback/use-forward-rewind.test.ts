import { renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { configurePlayer, fakePlayer, givePlayer } from '../../../test/playing';
import type { ResourceRecord } from '../../api';
import { SEEK_STEP_SECONDS } from '../../types';
import type { PlayerStoreState } from '../store/player-state';
import { playerStore } from '../store/player-store';
import { useForwardRewind } from './use-forward-rewind';

const STEP_MS = SEEK_STEP_SECONDS.touch * 1000;
const film = { id: 'film' } as ResourceRecord;
const steps = (state: Partial<PlayerStoreState>, player = fakePlayer()) => {
  givePlayer(film, player);
  playerStore.setState({ resource: film, duration: 120_000, ...state });
  return { player, ...renderHook(() => useForwardRewind()).result.current };
};

beforeEach(() => {
  configurePlayer();
  playerStore.setState(playerStore.getInitialState(), true);
});

const behindLive: Partial<PlayerStoreState> = {
  seekType: 'live-restart',
  livePlaybackMode: 'LIVE',
  enableLiveSeek: true,
  liveSeekableStartPosition: 100_000,
  seekRange: { min: 0, max: 400_000 },
};

it.each<[string, 'handleRewind' | 'handleForward', Partial<PlayerStoreState>, number | undefined]>([
  ['not before the beginning', 'handleRewind', { seekedPosition: 10_000 }, 0],
  ['not past the end', 'handleForward', { seekedPosition: 110_000 }, 120_000],
  ['not beyond the live edge', 'handleForward', { seekedPosition: 9000, livePlaybackMode: 'LIVE' }, undefined],
  [
    'on in an event whose channel has closed',
    'handleForward',
    { seekedPosition: 9000, livePlaybackMode: 'LIVE', liveEventChannelClosed: true },
    9000 + STEP_MS,
  ],
  ['not where seeking is off', 'handleForward', { seekedPosition: 9000, seekType: 'disabled' }, undefined],
  ['back where seeking is off', 'handleRewind', { seekedPosition: 20_000, seekType: 'disabled' }, 20_000 - STEP_MS],
  ['not while the film loads', 'handleForward', { seekedPosition: 0, playbackState: 'LOADING' }, undefined],
  ['on before the length is known', 'handleForward', { seekedPosition: 60_000, duration: 0 }, 60_000 + STEP_MS],
  ['within a programme on air', 'handleForward', { ...behindLive, seekedPosition: 300_000 }, 200_000 + STEP_MS],
  ['to the live edge itself', 'handleForward', { ...behindLive, seekedPosition: 401_000 - STEP_MS }, 308_000 - STEP_MS],
])('steps %s', async (_, direction, state, target) => {
  const { player, ...handlers } = steps(state, fakePlayer({ getCurrentOffsetFromLiveEdgeMs: 7000 }));
  await handlers[direction]();
  expect(vi.mocked(player.seek).mock.calls).toEqual(target === undefined ? [] : [[target]]);
});

it('adds quick steps up, and begins where the player is when nothing is known', async () => {
  const { handleRewind, player } = steps({}, fakePlayer({ getCurrentTimeInWindowMs: '60000' }));
  await handleRewind();
  await handleRewind();
  expect(vi.mocked(player.seek).mock.calls).toEqual([[60_000 - STEP_MS], [60_000 - 2 * STEP_MS]]);
});

it('stays where it is when the player refuses', async () => {
  const player = fakePlayer();
  vi.mocked(player.seek).mockRejectedValue(new Error('no'));
  const { handleRewind } = steps({ seekedPosition: 60_000 }, player);
  await handleRewind();
  expect(playerStore.getState()).toMatchObject({ seekedPosition: 60_000, isSeeking: false });
});

import { renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../api';
import { playerStore } from '../../player';
import { useAddressOfPlayed } from './use-address-of-played';

const film = { id: 'film', contentType: 'movie' } as ResourceRecord;
const next = { id: 'next', contentType: 'movie' } as ResourceRecord;
const show = { id: 'show', contentType: 'airing', channelId: 'one' } as ResourceRecord;

const setParams = vi.fn();
const named = () => setParams.mock.lastCall?.[0].played.resourceId;
const open = (resource: ResourceRecord) => {
  renderHook(() => useAddressOfPlayed({ navigation: { setParams }, route: { params: { resource } } }));
  playerStore.setState({ resource });
};
beforeEach(() => {
  setParams.mockClear();
  playerStore.setState(playerStore.getInitialState(), true);
});

it('names what the player has gone on to', () => {
  open(film);
  expect(setParams).not.toHaveBeenCalled();
  playerStore.setState({ resource: next });
  expect(named()).toBe('next');
});

it('names the channel of a programme that is watched live, and the programme itself when it plays from its start', () => {
  open(show);
  expect(named()).toBe('one');
  playerStore.setState({ livePlaybackMode: 'RESTART' });
  expect(named()).toBe('show');
});

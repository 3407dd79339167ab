import { renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import type { ResourceRecord } from '../../api';
import { playerStore } from '../../player';
import { useAddressOfPlayed } from './use-address-of-played';

afterEach(() => void vi.useRealTimers());

const HOUR_MS = 3_600_000;

it('names what the player has gone on to, and the channel once the next programme has begun there', () => {
  vi.useFakeTimers({ now: 0 });
  const setParams = vi.fn();
  renderHook(() => useAddressOfPlayed({ setParams }));
  const named = () => setParams.mock.lastCall?.[0].played.resourceId;
  const play = (id: string, fields: object = {}) =>
    playerStore.setState({ resource: { id, ...fields } as ResourceRecord, currentPosition: 0 });
  const film = { contentType: 'movie' };
  const show = { contentType: 'airing', channelId: 'one', scheduledEndDate: new Date(HOUR_MS) };
  play('film', film);
  expect(named()).toBeUndefined(); // the page was opened for it
  play('next-film', film);
  expect(named()).toBe('next-film');
  play('show', show);
  expect(named()).toBe('show');
  vi.setSystemTime(2 * HOUR_MS);
  playerStore.setState({ currentPosition: 1000 });
  expect(named()).toBe('one');
  playerStore.setState({ livePlaybackMode: 'RESTART' }); // from its start it plays to its end
  expect(named()).toBe('show');
});

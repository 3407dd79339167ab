import { beforeEach, expect, it } from 'vitest';
import type { ResourceListReply, SeriesMetadata } from '../api';
import { DetailsSDKInstance } from './details-sdk';
import { alertPropertiesInitialState, setDefaultSeasonNumber, setSeasonList, useDetailsStore } from './details-store';
import type { DetailsSDKConfig } from './types';

const state = () => useDetailsStore.getState();
const seasons = [{ id: 'one' }] as SeriesMetadata[];
const known = () => ({
  trailers: [...state().trailers.keys()],
  seasonList: [...state().seasonList.keys()],
  defaultSeasonNumber: [...state().defaultSeasonNumber.keys()],
});

beforeEach(() => {
  state().resetCurrentDetails();
  DetailsSDKInstance.init({ mostPopularTemplate: 'popular', moreLikeThisTemplate: 'similar' } as DetailsSDKConfig);
  for (const id of ['a', 'b']) {
    setSeasonList(id, seasons);
    setDefaultSeasonNumber(id, 2);
    state().setTrailers(id, {} as ResourceListReply);
  }
});

it.each([
  ['one record', ['a', undefined], { trailers: ['b'], seasonList: ['a', 'b'], defaultSeasonNumber: ['a', 'b'] }],
  ['one series', [undefined, 'a'], { trailers: ['a', 'b'], seasonList: ['b'], defaultSeasonNumber: ['b'] }],
  ['both', ['a', 'b'], { trailers: ['b'], seasonList: ['a'], defaultSeasonNumber: ['a'] }],
] as const)('forgets %s and nothing else', (_name, ids, left) => {
  state().resetCurrentDetails(...ids);
  expect(known()).toEqual(left);
  expect(state().mostPopularTemplate).toBe('popular');
});

it('returns to the start when no record is named', () => {
  state().onOpenTab('CAST_CREW');
  state().setAlertProperties({ show: true });
  state().resetCurrentDetails();
  expect(known()).toEqual({ trailers: [], seasonList: [], defaultSeasonNumber: [] });
  expect(state()).toMatchObject({ isEpisodesOpen: false, alertProperties: alertPropertiesInitialState });
  expect(state().mostPopularTemplate).toBeUndefined();
});

it('forgets the templates that a new configuration lacks', () => {
  DetailsSDKInstance.init({ moreLikeThisTemplate: 'new' } as DetailsSDKConfig);
  expect(state()).toMatchObject({ mostPopularTemplate: undefined, moreLikeThisTemplate: 'new' });
});

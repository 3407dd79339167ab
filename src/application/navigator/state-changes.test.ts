/*
 * Runs one handler of route changes through three stubbed routes and reads back the playback
 * source that each of them hands to analytics.
 */
import { expect, it, vi } from 'vitest';
import { KsAnalyticsInstance } from '../../analytics';
import { navigationSDK } from '../../navigation';
import { createStateChangeHandler } from './state-changes';

it('tells analytics of a playback that an address or a link has begun, until the viewer is elsewhere', () => {
  const note = vi.spyOn(KsAnalyticsInstance, 'setAttributesGroup').mockResolvedValue();
  const current = vi.spyOn(navigationSDK, 'getCurrentRoute');
  const handleChange = createStateChangeHandler();
  const noted = (name: string, params?: object) => {
    note.mockClear();
    current.mockReturnValue({ name, key: name, params });
    handleChange();
    return note.mock.calls;
  };
  expect(noted('Player', { resourceId: 'night-ferry', resourceType: 'movie' })).toEqual([
    ['playback_source', { source: 'deeplink' }],
  ]);
  // 'homescreen' contains none of the listed parts, so the source falls back to the carousel.
  expect(noted('HomeScreen')).toEqual([['playback_source', { source: 'carousel' }]]);
  // The route before was HomeScreen, so the handler doesn't return early: it's the `resource` in
  // the params that keeps it from setting a source.
  expect(noted('Player', { resource: { id: 'night-ferry' } })).toEqual([]);
});

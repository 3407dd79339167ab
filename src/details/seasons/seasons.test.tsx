import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { broken, connectContentPlatform, success } from '../../../test/content-platform';
import { type FakeReply, fakeService } from '../../../test/fake-service';
import { adaptResource, type ResourceRecord } from '../../api';
import { store } from '../../store';
import { setDefaultSeasonNumber, useDetailsStore } from '../details-store';
import { useSeasonsAndEpisodes } from './use-seasons-and-episodes';

const record = (raw: object) => adaptResource(raw as never) as ResourceRecord;
const series = (id: string, cty = 'tvseries') => record({ id, cty });
const episode = record({ id: 'e9', cty: 'tvepisode', stl_id: 'a', snum: 2 });

let replies: Record<string, (seasonId?: string) => FakeReply | Promise<FakeReply>>;
let service: ReturnType<typeof fakeService>;
beforeAll(connectContentPlatform);
beforeEach(() => {
  vi.useFakeTimers();
  useDetailsStore.getState().resetCurrentDetails();
  const seasons = (id: string) => () => success([1, 2, 3].map((snum) => ({ id: `${id}${snum}`, snum })));
  const episodes = (season = '') => success(['e1', 'e2', 'e3'].map((id) => ({ id: season + id, cty: 'tvepisode' })));
  replies = {
    '/content/series/a/seasons': seasons('a'),
    '/content/series/b/seasons': seasons('b'),
    '/content/webseries/w/webseasons': seasons('w'),
    '/content/series/a/episodes': episodes,
    '/content/series/b/episodes': episodes,
    '/content/webseries/w/webepisodes': episodes,
    '/user/bookmark/series/a/episodes': () =>
      success([{ episodeId: 'a1e1', offset: 120 }, { episodeId: 'a1e2' }, { episodeId: 'a1e3', offset: 0 }]),
  };
  service = fakeService(({ path, params }) => replies[path]?.(params.seasonId) ?? { status: 404 });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const wait = (ms = 0) => act(() => vi.advanceTimersByTimeAsync(ms));
async function open(first: ResourceRecord) {
  const view = renderHook(
    (resource: ResourceRecord) => useSeasonsAndEpisodes({ resource, shouldMakeInitialApiCall: true }),
    { initialProps: first, wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  await wait();
  return { ...view, ids: () => view.result.current.episodes.map(({ id }) => id) };
}

it.each([
  ['the first season', series('a'), undefined, 'a1'],
  ['the season where the viewer goes on', series('a'), 3, 'a3'],
  ['the first for a season that doesn’t exist', series('a'), 9, 'a1'],
  ['the season of an episode', episode, 3, 'a2'],
  ['a series of the web', series('w', 'webseries'), undefined, 'w1'],
])('begins with %s, asked for once', async (_name, resource, season, selected) => {
  if (season) setDefaultSeasonNumber('a', season);
  const { result, ids } = await open(resource);
  expect(result.current).toMatchObject({ selectedSeasonId: selected, isLoading: false, errors: [] });
  expect(ids()).toEqual([`${selected}e1`, `${selected}e2`, `${selected}e3`]);
  expect(service.requests.filter(({ params }) => params.seasonId)).toHaveLength(1);
});

it('goes on to the season where the viewer is as soon as that is known, but not from one that they have chosen', async () => {
  const { result, ids, rerender } = await open(series('a'));
  expect(result.current.selectedSeasonId).toBe('a1');
  act(() => setDefaultSeasonNumber('a', 3));
  await wait();
  expect(ids()).toEqual(['a3e1', 'a3e2', 'a3e3']);
  rerender(series('b'));
  await wait();
  act(() => result.current.fetchEpisodes('b2'));
  act(() => setDefaultSeasonNumber('b', 3));
  await wait();
  expect(ids()).toEqual(['b2e1', 'b2e2', 'b2e3']);
});

it('tells how much of each episode was seen', async () => {
  const { result } = await open(series('a'));
  expect(result.current.episodes.map(({ progressOffset, isFullyWatched }) => [progressOffset, isFullyWatched])).toEqual(
    [
      [120, false],
      [0, true],
      [0, false],
    ],
  );
});

it('shows the episodes of the season that is chosen now, whichever come last', async () => {
  const { result, ids } = await open(series('a'));
  const late: Record<string, () => void> = {};
  const inTime = replies['/content/series/a/episodes'];
  replies['/content/series/a/episodes'] = (season = '') =>
    new Promise((resolve) => {
      late[season] = () => resolve(inTime(season));
    });
  const choose = (id: string) => act(async () => result.current.fetchEpisodes(id));
  await choose('a2');
  expect([ids(), result.current.isLoading]).toEqual([[], true]);
  await choose('a3');
  late.a3();
  await wait();
  late.a2();
  await wait();
  expect(ids()).toEqual(['a3e1', 'a3e2', 'a3e3']);
});

it('drops the seasons of a series that was left before they came', async () => {
  let answer = () => {};
  const inTime = replies['/content/series/a/seasons'];
  replies['/content/series/a/seasons'] = () =>
    new Promise((resolve) => {
      answer = () => resolve(inTime());
    });
  const { result, rerender } = await open(series('a'));
  rerender(series('b'));
  await wait();
  answer();
  await wait();
  expect(result.current.selectedSeasonId).toBe('b1');
  expect(result.current.seasonList?.map(({ id }) => id)).toEqual(['b1', 'b2', 'b3']);
});

it('asks again for seasons and episodes that failed to load', async () => {
  const { '/content/series/a/seasons': seasons, '/content/series/a/episodes': episodes } = replies;
  replies['/content/series/a/seasons'] = () => broken;
  replies['/content/series/a/episodes'] = () => broken;
  const { result, ids } = await open(series('a'));
  expect(result.current).toMatchObject({ isLoading: true, errors: ['SeriesMetadataFetchFailed'] });
  replies['/content/series/a/seasons'] = seasons;
  await wait(2000);
  expect(result.current).toMatchObject({ isLoading: true, selectedSeasonId: 'a1' });
  replies['/content/series/a/episodes'] = episodes;
  await wait(2000);
  expect([ids().length, result.current.isLoading]).toEqual([3, false]);
});

it('loads a long season to its end for lists that never ask for more', async () => {
  const pages = [['e1', 'e2'], ['e3', 'e4'], ['e5']];
  let isDown = true;
  service = fakeService(({ path, params }) => {
    if (!path.endsWith('/episodes') || !params.seasonId) return replies[path]?.() ?? { status: 404 };
    if (params.pageNumber === '2' && isDown) return broken;
    return success(pages[Number(params.pageNumber) - 1].map((id) => ({ id, cty: 'tvepisode' })));
  });
  const { result } = renderHook(
    () =>
      useSeasonsAndEpisodes({
        resource: series('a'),
        pageSize: 2,
        shouldMakeInitialApiCall: true,
        loadsWholeSeason: true,
      }),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  const ids = () => result.current.episodes.map(({ id }) => id);
  await wait();
  expect(ids()).toEqual(['e1', 'e2']);
  isDown = false;
  await wait(2000);
  expect(ids()).toEqual(['e1', 'e2', 'e3', 'e4', 'e5']);
  expect(service.requests.filter(({ params }) => params.seasonId)).toHaveLength(4);
});

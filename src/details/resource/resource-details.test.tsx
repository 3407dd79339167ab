import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { broken, connectContentPlatform, refused, success } from '../../../test/content-platform';
import { type FakeReply, fakeService } from '../../../test/fake-service';
import { UserType } from '../../types';
import { useDetailsStore } from '../details-store';
import { type ResourceDetailsOptions, useGetResourceDetails } from './use-get-resource-details';

const film = { id: 'film', cty: 'movie', lon: [{ lang: 'en', n: 'The film' }] };
const series = { id: 'series', cty: 'tvseries' };
const episode = { id: 'episode', cty: 'tvepisode', stl_id: 'series', snum: 3, epnum: 4 };

const CATALOG = '/content/urn/resource/catalog';
const FILM = `${CATALOG}/movie/film`;
const SERIES = `${CATALOG}/tvseries/series`;
const EPISODE = `${CATALOG}/tvepisode/episode`;
const SMART = '/user/smartwatch';
const BOOKMARK = '/user/bookmark/lookup';

let replies: Record<string, FakeReply | Promise<FakeReply>>;
let service: ReturnType<typeof fakeService>;

beforeAll(connectContentPlatform);
beforeEach(() => {
  vi.useFakeTimers();
  useDetailsStore.getState().resetCurrentDetails();
  replies = { [FILM]: success(film), [SERIES]: success(series), [EPISODE]: success(episode) };
  service = fakeService(({ path }) => replies[path] ?? { status: 404 });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const wait = (ms = 0) => act(() => vi.advanceTimersByTimeAsync(ms));
async function open(options: ResourceDetailsOptions) {
  const view = renderHook((props: ResourceDetailsOptions) => useGetResourceDetails(props), { initialProps: options });
  await wait();
  return view;
}
const ofFilm = { resourceId: 'film', resourceType: 'movie' };
const ofSeries = { resourceId: 'series', resourceType: 'tvseries', fetchSeriesDetailsFromDataStore: true };
const ofEpisode = { resourceId: 'episode', resourceType: 'tvepisode', fetchSeriesDetailsFromDataStore: true };
const byBookmark = { bookmarkFetchSource: 'BookmarkAPI' } as const;

describe('the record of a page and what its play button starts', () => {
  it.each<[string, ResourceDetailsOptions, Record<string, FakeReply>, object]>([
    [
      'a film from where it was left',
      ofFilm,
      { [`${SMART}/movie/film`]: success([{ ...film, offset: 9 }]) },
      { detailsResource: { id: 'film' }, playableResource: { id: 'film', progressOffset: 9 }, errors: undefined },
    ],
    [
      'a film that wasn’t begun',
      ofFilm,
      { [`${SMART}/movie/film`]: refused },
      { detailsResource: { id: 'film' }, playableResource: { id: 'film' }, errors: ['SmartWatchNotFound'] },
    ],
    [
      'a film for somebody without an account, about whom nothing is asked',
      { ...ofFilm, userType: UserType.Anonymous },
      { [`${SMART}/movie/film`]: success([{ ...film, offset: 9 }]) },
      { playableResource: { progressOffset: undefined }, errors: undefined },
    ],
    [
      'a series with the episode that comes next',
      ofSeries,
      { [`${SMART}/tvseries/series`]: success([episode]) },
      { detailsResource: { id: 'series' }, playableResource: { id: 'episode' }, seriesDetails: { id: 'series' } },
    ],
    [
      'an episode and its series',
      ofEpisode,
      { [`${SMART}/tvepisode/episode`]: success([episode]) },
      { detailsResource: { id: 'episode' }, playableResource: { id: 'episode' }, seriesDetails: { id: 'series' } },
    ],
    [
      'a series by its bookmark',
      { ...ofSeries, ...byBookmark },
      { [`${BOOKMARK}/series`]: success({ episodeId: 'episode', offset: 7 }) },
      { playableResource: { id: 'episode', progressOffset: 7 }, errors: undefined },
    ],
    [
      'a series whose bookmark names no episode',
      { ...ofSeries, ...byBookmark },
      { [`${BOOKMARK}/series`]: success({}) },
      { detailsResource: { id: 'series' }, playableResource: undefined, errors: ['BookmarkNotFound'] },
    ],
  ])('are %s', async (_name, options, more, expected) => {
    Object.assign(replies, more);
    const { result } = await open(options);
    expect(result.current).toMatchObject({ isLoading: false, isMissing: false, details: expected });
  });

  it('are kept apart from each other by their page: its data go with it', async () => {
    replies[`${SMART}/tvseries/series`] = success([episode]);
    const { unmount } = await open(ofSeries);
    expect(useDetailsStore.getState().defaultSeasonNumber.get('series')).toBe(3);
    unmount();
    expect(useDetailsStore.getState().defaultSeasonNumber.size).toBe(0);
  });
});

it('asks again for a record that failed to load, and not for one that doesn’t exist', async () => {
  replies[FILM] = broken;
  const { result } = await open(ofFilm);
  expect(result.current).toMatchObject({ details: { errors: ['ResourceFetchFailed'] }, isMissing: false });
  replies[FILM] = success(film);
  await wait(2000);
  expect(result.current.details.detailsResource?.getTitle()).toBe('The film');

  const missing = await open({ resourceId: 'gone', resourceType: 'movie' });
  await wait(60_000);
  expect(missing.result.current).toMatchObject({ isMissing: true, isLoading: false });
  expect(service.to(`${CATALOG}/movie/gone`)).toHaveLength(1);
});

it('keeps a newer load when an older one ends last', async () => {
  let answerFirst = (_reply: FakeReply) => {};
  replies[FILM] = new Promise((resolve) => {
    answerFirst = resolve;
  });
  const { result, rerender } = await open(ofFilm);
  rerender({ resourceId: 'series', resourceType: 'tvseries' });
  await wait();
  answerFirst(success(film));
  await wait();
  expect(result.current.details.detailsResource?.id).toBe('series');
});

it('learns after a while where the viewer has stopped meanwhile', async () => {
  const { result } = await open(ofFilm);
  replies[`${SMART}/movie/film`] = success([{ ...film, offset: 60 }]);
  void result.current.refreshBookmarkWithDelay(300);
  await wait(299);
  expect(result.current.details.playableResource?.progressOffset).toBeUndefined();
  await wait(1);
  expect(result.current.details.playableResource?.progressOffset).toBe(60);
});

import { act, renderHook, waitFor } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService } from '../../../test/fake-service';
import { configurePlayer } from '../../../test/playing';
import { APISDKInstance, adaptResource, type ResourceRecord, vantelAPI } from '../../api';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../../store';
import { ResourceType, UserType } from '../../types';
import { type EnrichmentOptions, useEnrichResourceWithBookmark } from './use-enrich-resource-with-bookmark';

const record = (id: string, contentType: string, more: Partial<ResourceRecord> = {}) =>
  ({ ...adaptResource({ id, cty: contentType } as never), ...more }) as ResourceRecord;
const film = record('film', 'movie');
const series = record('series', 'tvseries');
const inSeries = { seriesInfo: { seriesId: 'series' } as ResourceRecord['seriesInfo'] };

const success = (data: unknown): FakeReply => ({ body: { header: { code: 0 }, data } });
const refused: FakeReply = { body: { header: { code: 5 } } };
const broken: FakeReply = { status: 500 };
let replies: Record<string, FakeReply>;
let service: ReturnType<typeof fakeService>;

const BOOKMARK = '/user/bookmark/lookup/film';
const EPISODES = '/user/bookmark/series/series/episodes';
const SMART_WATCH = '/user/smartwatch/tvseries/series';
const CATALOG = '/content/urn/resource/catalog/';

beforeAll(() => {
  const [address, HOUR_MS] = ['https://cp.test', 3_600_000];
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({
    dataStoreEndpoint: address,
    bookmarksEndpoint: address,
    smartWatchServiceEndpoint: address,
  } as never);
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 100 * HOUR_MS }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 100 * HOUR_MS }));
});
beforeEach(() => {
  configurePlayer({ bookmarkSupportedContentTypes: [ResourceType.Movie, ResourceType.TVEpisode] });
  replies = {};
  service = fakeService(({ path }) => replies[path] ?? { status: 404 });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

async function enrich(options: EnrichmentOptions) {
  vi.useFakeTimers();
  const { result } = renderHook(() => useEnrichResourceWithBookmark(options));
  await act(() => vi.advanceTimersByTimeAsync(1500)); // a question that fails comes twice
  expect(result.current.isLoading).toBe(false);
  return result.current;
}

const byBookmark: EnrichmentOptions = { resource: series, bookmarkFetchSource: 'BookmarkAPI' };
it.each<[string, EnrichmentOptions, Record<string, FakeReply>, Partial<ResourceRecord> | undefined, string[]]>([
  [
    'where the viewer stopped',
    { resource: film },
    { [BOOKMARK]: success({ offset: 9 }) },
    { id: 'film', progressOffset: 9 },
    [],
  ],
  [
    'there also for a place that counts as none',
    { resource: { ...film, progressOffset: 0 } },
    { [BOOKMARK]: success({ offset: 9 }) },
    { progressOffset: 9 },
    [],
  ],
  [
    'at the beginning when the service fails',
    { resource: film },
    { [BOOKMARK]: broken },
    { id: 'film', isPlaceUnknown: true },
    ['BookMarkFetchFailed'],
  ],
  [
    'at the beginning when the service refuses',
    { resource: film },
    { [BOOKMARK]: refused },
    { id: 'film' },
    ['BookmarkNotFound'],
  ],
  [
    'with an episode at its own place',
    { resource: record('2', 'tvepisode', inSeries) },
    {
      [EPISODES]: success([
        { episodeId: '1', offset: 1 },
        { episodeId: '2', offset: 2 },
      ]),
    },
    { id: '2', progressOffset: 2 },
    [],
  ],
  [
    'with an episode nobody has begun',
    { resource: record('2', 'tvepisode', inSeries) },
    { [EPISODES]: success([]) },
    { id: '2' },
    [],
  ],
  ['with an episode of no series', { resource: record('2', 'tvepisode') }, {}, { id: '2' }, ['SeriesIdNotFound']],
  [
    'with the episode that the service names',
    { resource: series },
    { [SMART_WATCH]: success([{ id: 'third', cty: 'tvepisode', offset: 30 }]) },
    { id: 'third', progressOffset: 30 },
    [],
  ],
  [
    'with no episode when the service refuses',
    { resource: series },
    { [SMART_WATCH]: refused },
    undefined,
    ['SmartWatchNotFound'],
  ],
  [
    'with no episode when the service fails',
    { resource: series },
    { [SMART_WATCH]: broken },
    undefined,
    ['SmartWatchFetchFailed'],
  ],
  [
    'with the first numbered episode that has a place',
    byBookmark,
    {
      [EPISODES]: success([
        { episodeId: 'b', offset: 1 },
        { episodeId: '20', offset: 2 },
        { episodeId: '3', offset: 3 },
      ]),
      [`${CATALOG}tvepisode/3`]: success({ id: '3', cty: 'tvepisode' }),
    },
    { id: '3', progressOffset: 3 },
    [],
  ],
  ['with no episode while none has a place', byBookmark, { [EPISODES]: success([]) }, undefined, ['BookmarkNotFound']],
  [
    'with no episode when it is gone',
    byBookmark,
    { [EPISODES]: success([{ episodeId: '3' }]) },
    undefined,
    ['EpisodeNotFound'],
  ],
  [
    'with what is known by its identifier only',
    { resourceId: 'film', resourceType: 'movie' },
    { [`${CATALOG}movie/film`]: success({ id: 'film', cty: 'movie' }), [BOOKMARK]: success({ offset: 9 }) },
    { id: 'film', progressOffset: 9 },
    [],
  ],
  [
    'with nothing when the record is gone',
    { resourceId: 'film', resourceType: 'movie' },
    {},
    undefined,
    ['ResourceFetchFailed'],
  ],
])('goes on %s', async (_, options, answers, expected, errors) => {
  replies = answers;
  const result = await enrich({ userType: UserType.Authenticated, ...options });
  if (expected) expect(result.enrichedResource).toMatchObject(expected);
  else expect(result.enrichedResource).toBeUndefined();
  expect(result.errors).toEqual(errors);
});

it.each<[string, EnrichmentOptions, string[]]>([
  ['viewers without an account', { resource: film, userType: UserType.Anonymous }, []],
  ['a record that brings its place', { resource: { ...film, progressOffset: 120_000 } }, []],
  ['kinds that have no bookmarks', { resource: record('clip', 'trailer') }, []],
  ['screens that want none', { resource: film, enabled: false }, []],
])('asks nothing for %s', async (_, options, errors) => {
  const result = await enrich(options);
  expect(result.enrichedResource).toBe(options.resource);
  expect(result.errors).toEqual(errors);
  expect(service.requests).toHaveLength(0);
});

it('has no episode for viewers without an account', async () => {
  const result = await enrich({ resource: series, userType: UserType.NotAuthenticated });
  expect(result.enrichedResource).toBeUndefined();
  expect(result.errors).toEqual(['ResourceNotFound']);
});

it('lets only the latest lookup say what to play', async () => {
  let answerLate: (reply: FakeReply) => void = () => {};
  const late = new Promise<FakeReply>((resolve) => {
    answerLate = resolve;
  });
  fakeService(({ path }) => (path === BOOKMARK ? late : success({ offset: 5 })));
  const { result, rerender } = renderHook((resource) => useEnrichResourceWithBookmark({ resource }), {
    initialProps: film,
  });
  rerender(record('other', 'movie'));
  await waitFor(() => expect(result.current.enrichedResource?.id).toBe('other'));
  await act(async () => answerLate(success({ offset: 9 })));
  expect(result.current.enrichedResource).toMatchObject({ id: 'other', progressOffset: 5 });

  vi.useFakeTimers();
  const refresh = result.current.refreshEnrichedResource({ delay: 2000, resource: record('third', 'movie') });
  rerender(record('fourth', 'movie'));
  await act(() => vi.advanceTimersByTimeAsync(2000));
  await refresh;
  expect(result.current.enrichedResource?.id).toBe('fourth');

  rerender(series);
  await act(() => vi.advanceTimersByTimeAsync(0));
  expect(result.current).toMatchObject({ enrichedResource: undefined, errors: ['SmartWatchNotFound'] });
});

it('asks once more for a place that it could not get, so that the film need not begin anew', async () => {
  const begun = Date.now();
  fakeService(() => (Date.now() - begun < 500 ? broken : success({ offset: 9 })));
  expect((await enrich({ resource: film })).enrichedResource).toMatchObject({ progressOffset: 9 });
});

it('finds what to play as soon as the service is back', async () => {
  vi.useFakeTimers();
  const options = { resourceId: 'series', resourceType: 'tvseries' };
  replies = { [`${CATALOG}tvseries/series`]: broken };
  const { result } = renderHook(() => useEnrichResourceWithBookmark(options));
  await act(() => vi.advanceTimersByTimeAsync(100));
  expect(result.current).toMatchObject({ isLoading: false, errors: ['ResourceFetchFailed'] });
  replies = {
    [`${CATALOG}tvseries/series`]: success({ id: 'series', cty: 'tvseries' }),
    [SMART_WATCH]: success([{ id: 'third', cty: 'tvepisode', offset: 30 }]),
  };
  await act(() => vi.advanceTimersByTimeAsync(2100));
  expect(result.current).toMatchObject({ enrichedResource: { id: 'third' }, errors: [] });
});

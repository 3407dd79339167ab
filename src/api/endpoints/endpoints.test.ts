/*
 * Runs the endpoint groups of `APISDKInstance` through the real store against `fakeService`, and
 * checks both what they send and what they make of the answer. Two tables cover the requests, one
 * for reads and one for writes; the later groups cover empty, malformed and refused replies, and
 * the lists that need a second lookup. The endpoints are set up once, while the policy and tokens
 * in the shared store are renewed before each test. `start` is the common way in, and each test
 * calls `fakeService` before it so that the answer is ready.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService, type SeenRequest } from '../../../test/fake-service';
import { injectApiModule, resetPolicy, resetTokensState, setHnAuthToken, setOvatToken, store } from '../../store';
import type { ResourceRecord } from '../../types';
import { APISDKInstance } from '../client/api-sdk';
import { vantelAPI } from '../client/vantel-api';

const base = 'https://cp.test/base';
/**
 * Fills the required argument without choosing a style for any container.
 */
const getCardStyle = () => undefined;
/**
 * Wraps data in an envelope with code 0. `reply()` gives an envelope whose `data` is undefined,
 * which the tests use for an answer without data; `rest` adds fields beside it, such as `facet`.
 */
const reply = (data?: unknown, rest: object = {}): FakeReply => ({ body: { header: { code: 0 }, data, ...rest } });

// All groups share one base address, so requests are told apart by the path after `/base`. The
// `xClientId` given here is the `client` value `app` that the search, smart watch and cohort rows
// expect.
beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({
    catalogEndpoint: base,
    dataStoreEndpoint: base,
    epgEndpoint: base,
    recomendationsEndpoint: base,
    searchEndpoint: base,
    personalizationEndpoint: base,
    bookmarksEndpoint: base,
    favoriteEndpoint: base,
    userCohortEndpoint: base,
    smartWatchServiceEndpoint: base,
    storefrontEndpoint: base,
    xClientId: 'app',
  });
});

// The store outlives each test, so state left by the one before is cleared first. The resets must
// precede the two tokens, or they would wipe them. `viewer` is the value that the write tests look
// for in `x-authorization`.
beforeEach(() => {
  store.dispatch(resetPolicy());
  store.dispatch(resetTokensState());
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
});

// Puts back `console.error`, which one test replaces with a silent spy; otherwise later tests
// would run with it muted.
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

type Group = 'catalogApi' | 'storefrontApi' | 'dataStoreApi' | 'bookmarkApi' | 'favoritesApi' | 'personalizationApi';
type OtherGroup = 'recommendationsApi' | 'searchApi' | 'smartWatchApi' | 'epgApi' | 'userCohortApi';

/** Starts an endpoint by its name, as the table below gives it. */
async function start(group: Group | OtherGroup, endpoint: string, args?: unknown) {
  // The cast gives up the types of the individual endpoints, because the tables choose them by
  // string. A misspelt name or argument in a row therefore shows up when the test runs, not when
  // it compiles.
  const { endpoints } = APISDKInstance[group] as unknown as {
    endpoints: Record<string, { initiate: (args: unknown) => Parameters<typeof store.dispatch>[0] }>;
  };
  // A dispatched RTK Query mutation resolves to an object with `data` or `error` and doesn't
  // reject for a failed request, so the tests read `error` instead of catching.
  return (await store.dispatch(endpoints[endpoint].initiate(args))) as unknown as { data?: any; error?: any };
}

/**
 * Strings, not booleans, because the values are compared with parameters read back from the
 * request.
 */
const PURCHASABLE = { ipr: 'true', itvod: 'true' };
/**
 * The paging part of an expected query, as strings: `page(1, 10)` gives `pageNumber` '1' and
 * `pageSize` '10'.
 */
const page = (pageNumber: number, pageSize: number) => ({
  pageNumber: String(pageNumber),
  pageSize: String(pageSize),
});

describe('the request of', () => {
  // Each row holds the group, the endpoint, its arguments, the path after `/base` and the complete
  // query. Identifiers such as `a/b` and `$&` are there to show that they are encoded in the path,
  // and rows with few arguments show the defaults.
  it.each<[Group | OtherGroup, string, unknown, string, Record<string, string>]>([
    [
      'catalogApi',
      'getCatalog',
      { sfid: 's', getCardStyle },
      '/catalog/storefront/',
      { cPageNumber: '1', cPageSize: '10', sfid: 's' },
    ],
    [
      'catalogApi',
      'getCatalogFacade',
      { getCardStyle },
      '/catalog/storefront/landingscreen',
      { cPageNumber: '1', cPageSize: '10' },
    ],
    [
      'catalogApi',
      'getCollections',
      { collectionsId: 'a/b', getCardStyle },
      '/catalog/collection/a%2Fb/containers',
      page(1, 10),
    ],
    [
      'storefrontApi',
      'getStorefrontList',
      { ids: 'a,b', mode: 'detail', getCardStyle },
      '/storefront/list',
      { ids: 'a,b', mode: 'detail' },
    ],
    [
      'dataStoreApi',
      'getResource',
      { id: 'a/b', resourceType: 'movie' },
      '/content/urn/resource/catalog/movie/a%2Fb',
      PURCHASABLE,
    ],
    [
      'dataStoreApi',
      'getSeasons',
      { seriesId: 's', contentType: 'series', subContentType: 'seasons', sortOrder: 'asc' },
      '/content/series/s/seasons',
      { ...PURCHASABLE, ...page(1, 100), sortOrder: 'asc' },
    ],
    [
      'dataStoreApi',
      'getEpisodes',
      { seriesId: 's', seasonId: 's1', contentType: 'webseries', subContentType: 'webepisodes' },
      '/content/webseries/s/webepisodes',
      { ...PURCHASABLE, ...page(1, 100), seasonId: 's1' },
    ],
    [
      'dataStoreApi',
      'getBonusContents',
      { seriesId: 's' },
      '/content/series/s/bonus',
      { ...PURCHASABLE, ...page(1, 100) },
    ],
    [
      'dataStoreApi',
      'getContentIdsLookup',
      { assetIds: ['a', 'b'] },
      '/content',
      { mode: 'detail', st: 'published', dst: 'published', ids: 'a,b', ...page(1, 2) },
    ],
    [
      'dataStoreApi',
      'getContentIdsLookup',
      { assetIds: [], extraParams: { pageSize: 5 } },
      '/content',
      { mode: 'detail', st: 'published', dst: 'published', ids: '', ...page(1, 5) },
    ],
    [
      'dataStoreApi',
      'getUpNext',
      { id: 'a', cty: 'movie', providerName: '' },
      '/content/upnext',
      { id: 'a', cty: 'movie', pn: '', ...page(1, 10) },
    ],
    ['dataStoreApi', 'getSeeAllResources', { url: `${base}/list?rail=7` }, '/list', { rail: '7', ...page(1, 24) }],
    [
      'dataStoreApi',
      'getResourcesByQuery',
      { extraParams: { g: 'x', pageSize: 5 } },
      '/content/lookup',
      { g: 'x', ...page(1, 5) },
    ],
    ['dataStoreApi', 'getLiveAiring', undefined, '/content/airing/live', {}],
    ['dataStoreApi', 'fetchLiveEventsFeatured', { reg: 'nz' }, '/content/liveevent/featured', { reg: 'nz' }],
    ['dataStoreApi', 'fetchLiveEventsReplay', { pf: 'p' }, '/content/liveevent/replay', { pf: 'p' }],
    [
      'dataStoreApi',
      'getSystemMessages',
      { reg: 'nz', deviceType: 'tvos', stage: 'launch', deviceModel: 'm' },
      '/content/notification/active',
      { reg: 'nz', ntf_dt: 'tvos', ntf_stg: 'launch', ntf_dm: 'm' },
    ],
    ['bookmarkApi', 'getBookmark', { id: 'a/b' }, '/user/bookmark/lookup/a%2Fb', {}],
    [
      'bookmarkApi',
      'getSeriesBookmark',
      { id: '$&' },
      '/user/bookmark/series/%24%26/episodes',
      { includeWatchHistory: 'false' },
    ],
    ['favoritesApi', 'isFavorite', { id: 'a' }, '/user/favorite/lookup/a', {}],
    [
      'personalizationApi',
      'getPersonalization',
      { tags: ['favorite', 'recommended'], userId: 'u', extraParams: { timestamp: 7 } },
      '/catalog/user/content',
      { tags: 'favorite,recommended', userId: 'u', timestamp: '7' },
    ],
    ['recommendationsApi', 'getRecommendations', { query: 'q' }, '/recommend/lookup', { query: 'q' }],
    [
      'recommendationsApi',
      'getPopular',
      { pageSize: 10, pageNumber: 1 },
      '/recommendation/gateway/popular',
      page(1, 10),
    ],
    ['recommendationsApi', 'getTrending', { filter: 'f' }, '/recommendation/gateway/trending', { query: 'f' }],
    ['recommendationsApi', 'getMoreLikeThis', { id: 'x' }, '/recommendation/gateway/morelikethis/x', {}],
    [
      'searchApi',
      'getSearchResults',
      { term: 'night train', cty: '', extraParams: { pageSize: 20 } },
      '/content/search',
      { term: 'night train', mode: 'detail', st: 'published', ...PURCHASABLE, client: 'app', ...page(1, 20) },
    ],
    [
      'searchApi',
      'getNoSearchResults',
      { ids: 'a', page: 3 },
      '/content',
      { ids: 'a', ...PURCHASABLE, ...page(3, 50) },
    ],
    [
      'smartWatchApi',
      'smartWatchInfo',
      { contentId: 'a', contentType: 'tvseries' },
      '/user/smartwatch/tvseries/a',
      { client: 'app' },
    ],
    ['epgApi', 'getEpg', { start: '1', end: '2' }, '/content/epg', { start: '1', end: '2' }],
  ])('%s %s', async (group, endpoint, args, path, params) => {
    // An empty list will do as the answer, since only the request is examined here and the result
    // of `start` is ignored.
    const { requests } = fakeService(() => reply([]));
    await start(group, endpoint, args);
    // Rules out a retry or a follow-up lookup for the endpoints in this table.
    expect(requests).toHaveLength(1);
    expect(requests[0]).toMatchObject({ method: 'GET', path: `/base${path}` });
    // This comparison covers the whole query, unlike the partial one above. A parameter that the
    // row doesn't list fails the test, so `getCatalog` without a `tid` must not send one.
    expect(requests[0].params).toEqual(params);
  });

  // The last column is a partial request, so a row names only what it is about: the second
  // `putFavorite` row leaves out the method that the first has already checked. Here `url`
  // includes the query string.
  it.each<[Group | OtherGroup, string, unknown, Partial<SeenRequest>]>([
    [
      'favoritesApi',
      'putFavorite',
      { id: 'a' },
      { method: 'PUT', url: `${base}/user/favorite/create`, body: { itemId: 'a' } },
    ],
    [
      'favoritesApi',
      'putFavorite',
      { id: 'a', cty: 'movie', err_on_maxlimit: true },
      { url: `${base}/user/favorite/create?err_on_maxlimit=true`, body: { itemId: 'a', cty: 'movie' } },
    ],
    ['favoritesApi', 'deleteFavorite', { id: 'a' }, { method: 'DELETE', url: `${base}/user/favorite/delete/a` }],
    ['bookmarkApi', 'deleteBookmark', { id: 'a' }, { method: 'DELETE', url: `${base}/user/bookmark/delete/a` }],
    [
      'userCohortApi',
      'getUserCohort',
      { ids: ['a', 'b'] },
      { method: 'POST', url: `${base}/user/cohort?client=app`, body: { ids: ['a', 'b'] } },
    ],
  ])('%s %s, which writes', async (group, endpoint, args, expected) => {
    const { requests } = fakeService(() => reply());
    await start(group, endpoint, args);
    expect(requests).toHaveLength(1);
    // Each write must also carry the viewer's token, so that check is added here and not repeated
    // in the rows.
    expect(requests[0]).toMatchObject({ ...expected, headers: { 'x-authorization': 'viewer' } });
  });
});

describe('the result', () => {
  it('keeps the envelope around the records of a list', async () => {
    // Sits beside `data` in the reply, to show that adapting the records leaves the rest of the
    // envelope alone.
    const facet = { field: 'cty', terms: [{ term: 'movie', count: 1 }] };
    fakeService(() => reply([{ id: 'a' }], { facet }));
    const { data } = await start('searchApi', 'getSearchResults', { term: 'a' });
    // The record has gained `analyticsParams`, with a position that counts from 0.
    expect(data).toMatchObject({
      header: { code: 0 },
      facet,
      data: [{ id: 'a', analyticsParams: { resourcePosition: 0 } }],
    });
  });

  // For these endpoints an envelope without data is a valid answer with nothing in it. The empty
  // form differs: a bare list for some, an empty rail for each requested tag in personalisation,
  // and the envelope with an empty list for storefronts.
  it.each<[Group | OtherGroup, string, unknown, unknown]>([
    ['dataStoreApi', 'getSystemMessages', {}, []],
    ['epgApi', 'getEpg', {}, []],
    ['searchApi', 'getNoSearchResults', {}, []],
    ['personalizationApi', 'getPersonalization', { tags: ['favorite'] }, { favorite: { resources: [] } }],
    ['storefrontApi', 'getStorefrontList', { ids: 'a', getCardStyle }, { header: { code: 0 }, data: [] }],
  ])('of %s %s is empty when the reply has no data', async (group, endpoint, args, data) => {
    fakeService(() => reply());
    // The comparison is with the whole outcome, so an `error` beside the data would fail it too.
    expect(await start(group, endpoint, args)).toEqual({ data });
  });

  it.each<[Group | OtherGroup, string, unknown]>([
    ['catalogApi', 'getCatalogFacade', { getCardStyle }],
    ['catalogApi', 'getCollections', { collectionsId: 'a', getCardStyle }],
    ['dataStoreApi', 'getResource', { id: 'a', resourceType: 'movie' }],
    ['bookmarkApi', 'getBookmarkList', {}],
  ])('of %s %s is a quiet failure when the reply lacks what it needs', async (group, endpoint, args) => {
    // RTK Query logs an unexpected exception from an endpoint through `console.error`. The spy
    // keeps the output quiet and lets the last check tell a handled failure from such an
    // exception.
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    // The bodies range from an envelope without data to values that aren't envelopes at all.
    for (const body of [reply().body, {}, null, [], 'null']) {
      fakeService(() => ({ body }));
      const { data, error } = await start(group, endpoint, args);
      expect(data).toBeUndefined();
      expect(error).toBeDefined();
    }
    expect(report).not.toHaveBeenCalled();
  });

  it('of a list is a failure, not an empty list, when the reply has no known form', async () => {
    // Unlike the test above, this one leaves out the envelope without data; its bodies have no
    // header either.
    for (const body of [{}, null, []]) {
      fakeService(() => ({ body }));
      expect((await start('dataStoreApi', 'getSeeAllResources', { url: base })).error).toBeDefined();
    }
  });

  it('tells the refusal of a favourite to the caller', async () => {
    // The HTTP request succeeds here and the refusal is only in the header. It therefore arrives
    // as `data`, and a caller that checks `error` alone would miss it.
    fakeService(() => ({ body: { header: { code: 4002, message: 'List is full' } } }));
    const { data } = await start('favoritesApi', 'putFavorite', { id: 'a' });
    expect(data.header).toEqual({ code: 4002, message: 'List is full' });
  });
});

describe('the lists of bookmarks and favourites', () => {
  // Three kinds of bookmark: one with an episode, whose `episodeId` is looked up in place of
  // `itemId`; one with only an item; and one without an offset.
  const bookmarks = [
    { itemId: 'series', episodeId: 'e1', offset: 120 },
    { itemId: 'film', offset: 30 },
    { itemId: 'seen' },
  ];
  // Answers by path: the content lookup gets `lookup`, and any other request gets the list in an
  // envelope.
  const service = (list: unknown, lookup: FakeReply) =>
    fakeService(({ path }) => (path === '/base/content' ? lookup : reply(list)));

  it('give each record of the lookup the place where the viewer stopped', async () => {
    const lon = [{ lang: 'en', n: 'Film' }];
    // The lookup answers in another order than it was asked, with `film` before `e1`. Matching by
    // position would give the film 120; matching by identifier gives it 30. `seen` carries an
    // offset of its own, 9, which must not pass for the viewer's progress.
    const { requests } = service(bookmarks, reply([{ id: 'film', lon }, { id: 'e1' }, { id: 'seen', offset: 9 }]));
    const { data } = await start('bookmarkApi', 'getBookmarkList', {});
    const resources: ResourceRecord[] = data.adaptedResources;
    expect(resources.map(({ id, progressOffset }) => [id, progressOffset])).toEqual([
      ['film', 30],
      ['e1', 120],
      ['seen', undefined],
    ]);
    // Calling a method shows that the results are adapted records and not the plain objects of the
    // reply.
    expect(resources[0].getTitle()).toBe('Film');
    // The list is requested first, because the identifiers for the lookup come from it.
    expect(requests.map(({ path, params }) => [path, params.ids])).toEqual([
      ['/base/user/bookmark/list', undefined],
      ['/base/content', 'e1,film,seen'],
    ]);
    // The viewer's token belongs to the bookmark service's request and must not go along with the
    // content lookup.
    expect(requests[1].headers).not.toHaveProperty('x-authorization');
  });

  it('come back without records when the lookup fails', async () => {
    service([{ itemId: 'a' }], { status: 500 });
    // Only the lookup fails here, so the caller still gets the list itself. `toEqual` treats an
    // undefined `adaptedResources` like an absent one.
    const { data } = await start('favoritesApi', 'getWatchList', { policy: { pageSize: 30 } });
    expect(data).toEqual({ header: { code: 0 }, data: [{ itemId: 'a' }], adaptedResources: undefined });
  });

  it('fail when their own request fails', async () => {
    const { requests } = fakeService(() => ({ status: 503 }));
    expect((await start('favoritesApi', 'getWatchList', {})).error).toMatchObject({ status: 503 });
    // Without a list there are no identifiers, so no lookup may follow.
    expect(requests).toHaveLength(1);
  });
});

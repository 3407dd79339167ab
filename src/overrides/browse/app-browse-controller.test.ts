/*
 * Checks how a press on a card turns into navigation, using the real store while navigate, replace
 * and reset of the navigation SDK are swapped for recording mocks. Each test gets a new
 * controller, so the memory of the last opening starts empty. The store is shared between tests:
 * entitlements are cleared before each one, and other state has to be cleared by the test that
 * sets it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { KsAnalyticsInstance } from '../../analytics';
import type { ResourceRecord } from '../../api';
import type { ResourcePressArgs } from '../../navigation';
import { navigationSDK } from '../../navigation';
import { setProfiles, setUserEntitlements, store } from '../../store';
import { segmentAnalyticsBrowseHelper } from '../analytics/browse-events';
import { AppBrowseController } from './app-browse-controller';

const PASS = 'urn:package:cup';
/**
 * Extra fields are spread last and so override the defaults: record('movie', { id: 'another' }) is
 * a second film beside 'a-movie'.
 */
const record = (contentType: string, fields: object = {}) =>
  ({ id: `a-${contentType}`, contentType, getTitle: () => 'A title', ...fields }) as unknown as ResourceRecord;
/**
 * Counts as a collection through resContainerType, although its contentType is 'none'. The see-all
 * link matters only with the layout 'navigation'.
 */
const collection = (collectionLayout: string, seeAll?: string) =>
  record('none', {
    resContainerType: 'Collection',
    collectionLayout,
    containerExtraData: seeAll && { containerSeeAllNu: seeAll },
  });
const container = { id: 'rail-1', getTitle: () => 'New films' };
const homeWith = (params: object) => ({ screen: 'HomeBottomNavigation', params: { screen: 'HomeScreen', params } });

const went = { navigate: vi.fn(), replace: vi.fn(), reset: vi.fn() };
/**
 * Reads navigate only. Pages opened through replace or reset don't show here, so tests of those
 * look at their own mocks.
 */
const routes = () => went.navigate.mock.calls.map(([name]) => name);
let press: (args: ResourcePressArgs) => void;

beforeEach(() => {
  // The repeat guard reads Date.now(), so with a frozen clock two presses in a test are 0 ms apart
  // unless the test moves the time.
  vi.useFakeTimers({ now: 1_000_000 });
  for (const way of ['navigate', 'replace', 'reset'] as const) {
    vi.spyOn(navigationSDK, way).mockImplementation(went[way]);
  }
  // A pass left over from another test would make records on sale count as held, and they would no
  // longer lead to EventAccess.
  store.dispatch(setUserEntitlements([]));
  // Lists hand the operation on without its object.
  press = new AppBrowseController().onResourcePress;
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  // These mocks are created once for all tests, so without a reset routes() would still list the
  // presses of earlier ones.
  for (const way of Object.values(went)) way.mockReset();
});

describe('where a press leads', () => {
  const sold = { entitlements: [PASS] };
  // A row holds the title, the record, the expected route, then optional press arguments and
  // expected params. An undefined route means that nothing may open. The rows with navigateTo show
  // that a wanted target skips the entitlement check: the film on sale goes to the player there,
  // but to EventAccess without it.
  it.each<[string, ResourceRecord, string | undefined, Partial<ResourcePressArgs>?, object?]>([
    ['a competition on sale, before anything else', record('competition', sold), 'StorefrontCollection'],
    ['a film on sale', record('movie', sold), 'EventAccess'],
    ['an event on sale', record('liveevent', sold), 'EventAccess'],
    [
      'a collection of grid layout',
      collection('grid'),
      'CollectionsGrid',
      { container },
      { container: 'New films', containerId: 'rail-1' },
    ],
    ['any other collection', collection('storefront'), 'StorefrontCollection'],
    ['a sport', record('sport'), 'StorefrontCollection'],
    ['a category', record('category'), 'StorefrontCollection'],
    [
      'a link to a collection',
      collection('navigation', 'Sport/rowing'),
      'DeepLinkCollection',
      {},
      { collectionNu: 'rowing', deepLinkType: 'sport' },
    ],
    ['a link to a tab', collection('navigation', '/tab/movies'), 'Home', {}, homeWith({ tab: 'movies' })],
    ['a link that says nothing', collection('navigation', 'https://example.com/a/b'), 'StorefrontCollection'],
    ['a film', record('movie'), 'DetailsScreen'],
    ['a series', record('tvseries'), 'DetailsScreen'],
    ['a sports show', record('sportshow'), 'DetailsScreen'],
    ['an episode', record('tvepisode'), 'Player'],
    ['an airing of the guide', record('airing'), 'Player', { context: 'epg' }, { context: 'epg' }],
    ['a kind without a page', record('league'), undefined],
    ['a film that is to be played', record('movie', sold), 'Player', { navigateTo: 'player' }],
    ['an episode whose details are wanted', record('tvepisode'), 'DetailsScreen', { navigateTo: 'details' }],
    ['the details of a collection', collection('grid'), 'CollectionsGrid', { navigateTo: 'details' }],
  ])('%s', (_, resource, route, args = {}, params = {}) => {
    press({ resource, ...args });
    expect(routes()).toEqual(route ? [route] : []);
    // Compares only the params that a row names, so a row without any checks the route alone.
    if (route) expect(went.navigate.mock.calls[0][1]).toMatchObject(params);
  });

  it('what the viewer holds opens like anything else', () => {
    // With the pass held, the same records that led to EventAccess follow their kind: the film to
    // its details, the live event to the player.
    store.dispatch(setUserEntitlements([{ ovpSKU: PASS }]));
    press({ resource: record('movie', sold) });
    press({ resource: record('liveevent', sold) });
    expect(routes()).toEqual(['DetailsScreen', 'Player']);
  });
});

it('returns to the storefront from anywhere else', () => {
  const inFront = vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name: 'HomeScreen' });
  const back: ResourcePressArgs = { resource: record('movie'), navigateTo: 'storefront' };
  press(back);
  expect(went.reset).not.toHaveBeenCalled();
  inFront.mockReturnValue({ name: 'DetailsScreen' });
  // The arguments are the same as before; only the route in front has changed. HomeScreen leaves
  // the stack alone, DetailsScreen makes it reset to Home.
  press(back);
  expect(went.reset).toHaveBeenCalledExactlyOnceWith([{ name: 'Home' }]);
});

it('takes the record further without what the card added, and tells of the rail only its name', () => {
  const card = { ...record('movie'), cardIndex: 3, onPress: () => {}, setRef: () => {} } as ResourceRecord;
  // The rail comes in as containerP, which the controller prefers to container. Its resources hold
  // the pressed card, so handing the rail on whole would bring the card's handlers back into the
  // route params.
  press({ resource: card, containerP: { ...container, resources: [card] } as never });
  const [, params] = went.navigate.mock.calls[0];
  expect(Object.keys(params.resource)).toEqual(['id', 'contentType', 'getTitle']);
  expect(Object.keys(params.container)).toEqual(['id', 'getTitle']);
});

it('tells the player where the full list of the rail is', () => {
  const containerExtraData = [{ cu: 'https://cp.test/rail/news' }];
  // The list of resources has to stay behind. Layout and extra data go along to the player,
  // whereas a details page gets only id and title.
  const rail = { ...container, containerLayout: 'banner', containerExtraData, resources: [] };
  press({ resource: record('newsclip'), container: rail });
  expect(went.navigate.mock.calls[0][1].container).toEqual({
    ...container,
    containerLayout: 'banner',
    containerExtraData,
  });
});

it('opens a record once, however often it is pressed within a moment', () => {
  const film = record('movie');
  // At 0 ms the first press opens, the second has the same key and is dropped, and the third has
  // another id and opens. At 200 ms the guard has run out, since it needs less than 200, so the
  // last press opens too: three in all.
  press({ resource: film });
  press({ resource: film });
  press({ resource: record('movie', { id: 'another' }) });
  vi.advanceTimersByTime(200);
  press({ resource: record('movie', { id: 'another' }) });
  expect(went.navigate).toHaveBeenCalledTimes(3);
});

it('puts one details page, or one player, in the place of another', () => {
  vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name: 'Player' });
  // Details pages take the place of whatever is in front, even the player, and
  // shouldSetFocusedResource counts as replace.
  press({ resource: record('movie'), replace: true });
  press({ resource: record('tvseries'), shouldSetFocusedResource: true });
  press({ resource: record('tvepisode'), replace: true });
  // With a details page in front the player is pushed even though replace is set, so the trailer
  // appears under navigate and not among the replacements.
  vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name: 'DetailsScreen' });
  press({ resource: record('trailer'), replace: true });
  expect(went.replace.mock.calls.map(([name]) => name)).toEqual(['DetailsScreen', 'DetailsScreen', 'Player']);
  expect(routes()).toEqual(['Player']);
});

it('reports the press, except to places that report it themselves', () => {
  const report = vi.spyOn(KsAnalyticsInstance, 'reportEvent').mockResolvedValue();
  const describeGroup = vi.spyOn(KsAnalyticsInstance, 'setAttributesGroup').mockResolvedValue();
  const onLink = vi.spyOn(segmentAnalyticsBrowseHelper(), 'onContentLinkClicked').mockReturnValue();
  vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name: 'Search' });
  // The search context holds back only CONTAINER_CLICK; the attributes of the resource are set all
  // the same.
  press({ resource: record('tvepisode'), context: 'search', itemPosition: 4, searchFilter: 'All' });
  expect(report).not.toHaveBeenCalled();
  press({ resource: record('movie'), container });
  expect(report.mock.calls).toEqual([['CONTAINER_CLICK']]);
  // The first two names belong to the episode, which has no rail but goes to the player. The last
  // two belong to the film, which has a rail and opens its details.
  expect(describeGroup.mock.calls.map(([name]) => name)).toEqual([
    'resource',
    'playback_source',
    'container',
    'resource',
  ]);
  // This report goes out for both presses, whatever their context.
  expect(onLink.mock.calls.map(([, , options]) => options)).toMatchObject([
    { contentLinkType: 'content_play', pageType: 'Search', itemPosition: 4, searchFilter: 'All' },
    { contentLinkType: 'content_detail' },
  ]);
});

it('leads to the parental PIN before a programme for adults, unless the player goes on with it', () => {
  store.dispatch(setProfiles([{ contactID: 'owner', main: true, parentalControl: true }]));
  const resource = record('airing', { programInfo: { rating: '16' } });
  press({ resource, context: 'epg' });
  expect(routes()).toEqual(['ParentalPin']);
  // The first press has already noted the key of this airing, PIN or not. Without the extra second
  // the repeat guard would drop the next press.
  vi.setSystemTime(1_001_000);
  vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name: 'Player' });
  press({ resource, replace: true });
  expect(went.replace.mock.calls.map(([name]) => name)).toEqual(['Player']);
  // The setup before each test doesn't touch profiles, so parental control would otherwise stay on
  // in the shared store.
  store.dispatch(setProfiles([]));
});

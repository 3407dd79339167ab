import { describe, expect, it } from 'vitest';
import { getTrail, openAddress, openTrail } from './addresses';

const film = { id: 'wx-night-ferry', nu: 'night-ferry', contentType: 'movie', getTitle: () => 'Night Ferry' };
const collection = { id: 'c1', nu: 'winter', contentType: 'none', resContainerType: 'Collection' };
const tabs = (...names: string[]) => ({
  routes: names.map((name) => ({ key: name, name })),
  index: names.length - 1,
  history: names.map((key) => ({ type: 'route', key })),
});

describe('getTrail', () => {
  it.each([
    [
      'a record becomes its identifiers',
      { name: 'DetailsScreen', params: { resource: film } },
      '/DetailsScreen?resourceId=wx-night-ferry&resourceType=movie',
    ],
    [
      'a collection too',
      { name: 'CollectionsGrid', params: { resource: collection, container: 'Tonight' } },
      '/CollectionsGrid?collectionNu=winter&deepLinkType=collection',
    ],
    [
      'an address of a viewer stays out',
      { name: 'SignInOtpCode', params: { email: 'ana@example.com' } },
      '/SignInOtpCode',
    ],
    [
      'a profile stays out',
      { name: 'ProfileDetails', params: { profile: { contactID: '7', firstName: 'Ana' } } },
      '/ProfileDetails',
    ],
    ['functions stay out', { name: 'Success', params: { message: 'Done', onwardFlow: () => undefined } }, '/Success'],
    [
      'a value that is no identifier stays out',
      { name: 'DetailsScreen', params: { resourceId: 'a b<c>' } },
      '/DetailsScreen',
    ],
  ])('%s', (_rule, route, address) => {
    expect(getTrail({ routes: [route] })).toEqual([address]);
  });

  it('lists what back leads through: tabs and stacks inside the home page, without notices', () => {
    const homeStack = {
      routes: [{ name: 'HomeScreen' }, { name: 'StorefrontCollection', params: { resource: collection } }],
    };
    const home = tabs('HomeBottomNavigation', 'MyHub');
    const routes = [
      { name: 'Home', state: { ...home, routes: [{ ...home.routes[0], state: homeStack }, home.routes[1]] } },
      { name: 'Search' },
      { name: 'NoNetwork' },
    ];
    expect(getTrail({ routes })).toEqual([
      '/Home',
      '/StorefrontCollection?collectionNu=winter&deepLinkType=collection',
      '/MyHub',
      '/Search',
    ]);
  });
});

it('shows the page below in the address of a full list, which nothing names, and opens that page once', () => {
  const seeAll = { id: 'viewAll', nu: '', contentType: 'none', resContainerType: 'Collection' };
  const trail = getTrail({
    routes: [
      { name: 'Home' },
      { name: 'StorefrontCollection', params: { resource: collection } },
      { name: 'CollectionsGrid', params: { resource: seeAll } },
    ],
  });
  const below = '/StorefrontCollection?collectionNu=winter&deepLinkType=collection';
  expect(trail).toEqual(['/Home', below, below]);
  expect(openTrail(trail).routes.map(({ name }) => name)).toEqual(['Home', 'DeepLinkCollection']);
});

describe('openAddress', () => {
  it.each([
    ['/', { name: 'Home' }],
    ['//?utm_source=newsletter', { name: 'Home' }],
    ['/Channels', { name: 'Home', params: { screen: 'Channels' } }],
    [
      '/Player?resourceId=x1&resourceType=tvepisode',
      { name: 'Player', params: { resourceId: 'x1', resourceType: 'tvepisode' } },
    ],
    [
      '/StorefrontCollection?collectionNu=winter&deepLinkType=sport',
      { name: 'DeepLinkCollection', params: { collectionNu: 'winter', deepLinkType: 'sport' } },
    ],
    ['/DetailsScreen', undefined],
    ['/DetailsScreen?resourceId=%3Cscript%3E', undefined],
    ['/DetailsScreen?resourceId=..&resourceType=movie', undefined],
    ['/DeepLinkCollection?collectionNu=winter&deepLinkType=profile', undefined],
    ['/SignInOtpCode?email=ana@example.com', undefined],
    ['/constructor', undefined],
    ['/movie/night-ferry', undefined],
  ])('%s', (address, route) => {
    expect(openAddress(address)).toEqual(route);
  });
});

it('opens a trail above the home page, without the pages that identifiers cannot bring back', () => {
  const trail = ['/Home', '/MyHub', '/ProfileDetails', '/DetailsScreen?resourceId=x1'];
  expect(openTrail(trail).routes).toEqual([
    { name: 'Home', params: { screen: 'MyHub' } },
    { name: 'DetailsScreen', params: { resourceId: 'x1', resourceType: undefined } },
  ]);
  expect(openTrail(['/DetailsScreen?resourceId=x1']).routes).toHaveLength(2);
});

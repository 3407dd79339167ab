import type { NavigationState, ParamListBase, PartialState } from '@react-navigation/native';
import type { ContentParams, RootRoutes, RouteEntry } from './routes';

type Identifiers = Record<string, string | undefined>;
type OpenRoute = { name: string; params?: object; state?: NavigationState | PartialState<NavigationState> };

interface AddressRule {
  /**
   * The identifiers among a route's parameters. All else (records, functions, what a viewer typed) stays in memory.
   * Nothing for a page that has no address: it shows that of the page below it.
   */
  identify?(params: Record<string, unknown>): Identifiers | undefined;
  /** The route that an address opens; nothing when identifiers aren't enough. */
  open?(identifiers: Identifiers): RouteEntry | undefined;
}

/**
 * URL names and identifiers of content. Addresses and links are typed, sent and cut off by anybody, and these become
 * part of requests: a leading dot would lead those elsewhere.
 */
export const isIdentifier = (value: unknown): value is string =>
  typeof value === 'string' && /^[\w~-][\w.:~-]{0,199}$/.test(value);

const COLLECTION_TYPES = ['collection', 'competition', 'sport', 'category'];

const identifyContent = ({ resource, resourceId, resourceType }: ContentParams): Identifiers => ({
  resourceId: resource?.id ?? resourceId,
  resourceType: resource?.contentType ?? resourceType,
});

const identifyCollection = ({ resource }: ContentParams): Identifiers | undefined => {
  // The full list behind a rail has no name.
  if (!resource?.nu) return undefined;
  const { contentType, resContainerType = 'collection', nu } = resource;
  return {
    collectionNu: nu,
    deepLinkType: contentType && contentType !== 'none' ? contentType : resContainerType.toLowerCase(),
  };
};

const openCollection = ({ collectionNu, deepLinkType = 'collection' }: Identifiers): RouteEntry | undefined =>
  collectionNu && COLLECTION_TYPES.includes(deepLinkType)
    ? { name: 'DeepLinkCollection', params: { collectionNu, deepLinkType } }
    : undefined;

const openTab = (screen: string): AddressRule => ({ open: () => ({ name: 'Home', params: { screen } }) });
const home: AddressRule = { open: () => ({ name: 'Home' }) };
const openAs = (name: 'ManageProfiles' | 'ManageDevices' | 'Settings' | 'Help' | 'Search'): AddressRule => ({
  open: () => ({ name }),
});

const RULES: Record<string, AddressRule | undefined> = {
  Home: home,
  HomeBottomNavigation: home,
  HomeScreen: home,
  MyHub: openTab('MyHub'),
  Categories: openTab('Categories'),
  Channels: openTab('Channels'),
  More: openTab('More'),
  DetailsScreen: {
    identify: identifyContent,
    open: ({ resourceId, resourceType }) =>
      resourceId ? { name: 'DetailsScreen', params: { resourceId, resourceType } } : undefined,
  },
  Player: {
    identify: ({ played, ...params }: RootRoutes['Player']) => identifyContent(played ?? params),
    open: ({ resourceId, resourceType }) =>
      resourceId ? { name: 'Player', params: { resourceId, resourceType } } : undefined,
  },
  CollectionsGrid: { identify: identifyCollection, open: openCollection },
  Collections: { identify: identifyCollection, open: openCollection },
  StorefrontCollection: { identify: identifyCollection, open: openCollection },
  DeepLinkCollection: {
    identify: ({ collectionNu, deepLinkType }) => ({ collectionNu, deepLinkType }) as Identifiers,
    open: openCollection,
  },
  Search: openAs('Search'),
  Settings: openAs('Settings'),
  Help: openAs('Help'),
  ManageProfiles: openAs('ManageProfiles'),
  ManageDevices: openAs('ManageDevices'),
};

/** Notices that stand in front of a page, whose address stays. */
const NOTICES: readonly string[] = [
  'GeoRestriction',
  'NoNetwork',
  'ForceUpdate',
  'ErrorScreen',
  'AppConfigureError',
  'SystemMessage',
];
export const isNotice = (name: string | undefined): boolean => name !== undefined && NOTICES.includes(name);

/** Routes whose own stacks and tabs count as places to go back to. */
const HOLDERS: readonly string[] = ['Home', 'HomeBottomNavigation'];

/** The address of a page; nothing for one without. */
export const toPath = ({ name, params = {} }: OpenRoute): string | undefined => {
  // A home page that hasn't been opened yet is asked for by its tab.
  if (name === 'Home' && 'screen' in params) return toPath({ name: String(params.screen) });
  const query = new URLSearchParams();
  const { identify = () => ({}) } = RULES[name] ?? {};
  const identifiers: Identifiers | undefined = identify(params as Record<string, unknown>);
  if (!identifiers) return undefined;
  for (const [key, value] of Object.entries(identifiers)) if (isIdentifier(value)) query.set(key, value);
  const path = RULES[name] === home ? '/Home' : `/${name}`;
  return query.size ? `${path}?${query}` : path;
};

const getPaths = (state: NavigationState | PartialState<NavigationState>): (string | undefined)[] => {
  const routes = state.routes as OpenRoute[];
  const visited = (state.history as { key: string }[] | undefined)
    ?.map(({ key }) => state.routes.find((route) => route.key === key) as OpenRoute | undefined)
    .filter((route) => route !== undefined);
  return (visited ?? routes.slice(0, (state.index ?? routes.length - 1) + 1)).flatMap((route) => {
    if (isNotice(route.name)) return [];
    return route.state && HOLDERS.includes(route.name) ? getPaths(route.state) : [toPath(route)];
  });
};

/** The addresses of all pages that back leads through, the shown one last. */
export const getTrail = (state: NavigationState | PartialState<NavigationState> | undefined): string[] => {
  let below = '/Home';
  return (state ? getPaths(state) : []).map((path = below) => {
    below = path;
    return path;
  });
};

/** The route that an address opens, if it opens one. */
export const openAddress = (address: string): RouteEntry | undefined => {
  // Two slashes at the beginning, as some newsletters write them, would name another host.
  const { pathname, searchParams } = new URL(address.replace(/^\/+/, '/'), 'http://application');
  const identifiers: Identifiers = {};
  for (const [key, value] of searchParams) if (isIdentifier(value)) identifiers[key] = value;
  const name = pathname.slice(1) || 'Home';
  return Object.hasOwn(RULES, name) ? RULES[name]?.open?.(identifiers) : undefined;
};

/** The stack that a trail describes, without the pages that identifiers can't bring back. Home is always its first. */
export const openTrail = (trail: readonly string[]): PartialState<NavigationState> => {
  // A page without an address of its own repeats the one below it.
  const own = trail.filter((address, index) => address !== trail[index - 1]);
  const routes = own.map(openAddress).filter((route) => route !== undefined);
  const pages = routes.filter(({ name }) => name !== 'Home');
  const tab = routes.findLast(({ name }) => name === 'Home') ?? { name: 'Home' as const };
  return { routes: [tab, ...pages] as PartialState<NavigationState<ParamListBase>>['routes'] };
};

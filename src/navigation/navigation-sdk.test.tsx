import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { NavigationProvider } from './NavigationProvider';
import { navigationSDK } from './navigation-sdk';
import type { NavigationConfig } from './types';

const Stack = createNativeStackNavigator();
const Page = ({ route }: { route: { name: string; params?: object } }) => (
  <p>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</p>
);
const ROUTES = [
  ...['Home', 'LoginEmail', 'ProfileSelection', 'DetailsScreen', 'Player', 'Search', 'Settings'],
  ...['NoNetwork', 'ForceUpdate'],
];

/** The storefronts stand in tabs that are routes of their own. */
const Storefronts = () => (
  <Stack.Navigator>
    <Stack.Screen name="films" component={Page} />
  </Stack.Navigator>
);

const gates = { ProfileSelection: false };
const config: NavigationConfig = {
  deepLinkGroups: {
    DetailsGroup: {
      screen: 'DetailsScreen',
      gates: [{ screen: 'ProfileSelection', isNeeded: () => gates.ProfileSelection }],
    },
    SettingsGroup: {
      screen: 'Settings',
      path: 'settings',
      gates: [{ screen: 'LoginEmail', isNeeded: () => navigationSDK.getCurrentRoute()?.name === 'LoginEmail' }],
    },
  },
  localScheme: 'app',
  webPrefixes: ['https://watch.example/'],
  customDeepLinkHandler: ({ screen: wanted, params }) => {
    if (params) navigationSDK.setPendingDeepLink({ screen: wanted, params });
    return !!params;
  },
  resolveUrl: async (_url, [kind, id]) =>
    kind === 'movie' ? { group: 'DetailsGroup', screen: 'DetailsScreen', params: { resourceId: id } } : undefined,
  homeRoute: 'Home',
};

const open = async (firstRoute = 'Home', address = '/?device=phone') => {
  window.history.pushState(null, '', address);
  navigationSDK.init(config);
  const initialState = navigationSDK.getStartState(firstRoute);
  render(
    <NavigationProvider initialState={initialState}>
      <Stack.Navigator initialRouteName={firstRoute} screenOptions={{ headerShown: false }}>
        {ROUTES.map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
        <Stack.Screen name="HomeScreen" component={Storefronts} />
      </Stack.Navigator>
    </NavigationProvider>,
  );
  await waitFor(() => expect(navigationSDK.isReady()).toBe(true));
};
const names = () =>
  navigationSDK
    .getNavigationRef()
    .getRootState()
    ?.routes.map(({ name }) => name)
    .join(' ');
const move = async (step: () => unknown) => act(async () => void (await step()));
const travel = (go: () => void) =>
  move(
    () =>
      new Promise<void>((done) => {
        window.addEventListener('popstate', () => setTimeout(done), { once: true });
        go();
      }),
  );

beforeEach(() => {
  gates.ProfileSelection = false;
  navigationSDK.getAndClearPendingDeepLink();
});

// First, because the others begin at addresses that would be a new document in a browser.
it("keeps the browser's Back, Forward and address in step with the pages", async () => {
  await open();
  const secret = { id: 'x1', contentType: 'movie', getTitle: () => 'Secret' };
  await move(() => navigationSDK.navigate('Search'));
  await move(() => navigationSDK.navigate('DetailsScreen', { resource: secret as never }));
  expect(window.location.href).toContain('/DetailsScreen?resourceId=x1&resourceType=movie&device=phone');
  expect(JSON.stringify(window.history.state)).not.toContain('Secret');

  await travel(() => window.history.back());
  expect([names(), window.location.pathname]).toEqual(['Home Search', '/Search']);
  await travel(() => window.history.forward());
  expect(names()).toBe('Home Search DetailsScreen');
  expect(navigationSDK.getCurrentRoute()?.params).toMatchObject({ resource: secret }); // the page as it was left

  await move(() => navigationSDK.reset([{ name: 'LoginEmail' }]));
  await waitFor(() => expect(window.location.pathname).toBe('/LoginEmail'));
  window.history.forward();
  await waitFor(() => expect(window.location.pathname).toBe('/LoginEmail'));
  expect(names()).toBe('LoginEmail'); // the pages of the viewer who has left stay closed
});

it('opens another page of the same kind on top, but the home page and a film only once', async () => {
  await open();
  await move(() => navigationSDK.navigate('Player', { resourceId: 'a' }));
  await move(() => navigationSDK.navigate('Player', { resourceId: 'b' }));
  expect([names(), navigationSDK.getCurrentRoute()?.params]).toEqual(['Home Player', { resourceId: 'b' }]);
  await move(() => navigationSDK.navigate('DetailsScreen', { resourceId: 'c' })); // a link, say
  await move(() => navigationSDK.navigate('Player', { resourceId: 'c' }));
  expect(names()).toBe('Home DetailsScreen Player');
  await move(navigationSDK.goBack);
  await move(navigationSDK.goBack);
  await move(() => navigationSDK.navigate('DetailsScreen', { resourceId: 'a' }));
  await move(() => navigationSDK.navigate('DetailsScreen', { resourceId: 'b' }));
  await move(() => navigationSDK.navigate('Search'));
  expect(names()).toBe('Home DetailsScreen DetailsScreen Search');
  await move(() => navigationSDK.navigate('Home', { screen: 'MyHub' }));
  expect(names()).toBe('Home');
  const warn = vi.spyOn(console, 'error').mockReturnValue();
  await move(() => navigationSDK.navigate('PlanSelection', {})); // nobody has this route
  expect(names()).toBe('Home');
  expect(warn).toHaveBeenCalledWith(expect.stringContaining("Do you have a screen named 'PlanSelection'?"));
  warn.mockRestore();
  await move(() => navigationSDK.replace('DetailsScreen', { resourceId: 'a' })); // the next video of a home tab
  await move(() => navigationSDK.replace('Search'));
  expect(names()).toBe('Home Search');
});

it('names the home page, whichever storefront it shows', async () => {
  await open('HomeScreen');
  expect(navigationSDK.getNavigationRef().getCurrentRoute()?.name).toBe('films');
  expect(navigationSDK.getCurrentRoute()?.name).toBe('HomeScreen');
});

it.each([
  ['a film', '/DetailsScreen?resourceId=x1&resourceType=movie', 'Home DetailsScreen', /DetailsScreen .*x1/],
  ['a tab', '/MyHub', 'Home', /Home .*MyHub/],
  ['the settings', '/Settings', 'Home Settings', /Settings/],
  ['the link to the settings', '/settings', 'Home Settings', /Settings/],
  ['nothing that we have', '/SignInOtpCode', 'Home', /Home {}/],
])('opens the page that the address asks for, now or after what comes first: %s', async (_, wanted, stack, text) => {
  for (const firstRoute of ['Home', 'LoginEmail', 'ForceUpdate']) {
    await open(firstRoute, wanted);
    await move(() => navigationSDK.markAppInitialized());
    if (firstRoute !== 'Home') {
      expect(names()).toBe(firstRoute);
      await move(() => navigationSDK.reset([{ name: 'Home' }]));
    }
    await waitFor(() => expect(names()).toBe(stack));
    expect(screen.getByText(text)).toBeTruthy();
    cleanup();
  }
});

it('keeps a link until the start has ended, and passes its gates first', async () => {
  await open();
  await move(() => navigationSDK.setDeepLinkUrl('https://watch.example/movie/x1'));
  expect(names()).toBe('Home');
  await move(() => navigationSDK.markAppInitialized());
  await waitFor(() => expect(names()).toBe('Home DetailsScreen'));

  gates.ProfileSelection = true;
  await move(() => navigationSDK.setDeepLinkUrl('app://movie/x2'));
  expect(names()).toBe('Home DetailsScreen ProfileSelection');
  expect(navigationSDK.getAndClearPendingDeepLink()).toEqual({ screen: 'DetailsScreen', params: { resourceId: 'x2' } });

  await move(() => navigationSDK.setDeepLinkUrl('https://elsewhere.example/movie/x3'));
  await move(() => navigationSDK.setDeepLinkUrl('app://settings'));
  expect(names()).toBe('Home DetailsScreen ProfileSelection Settings');
});

it('takes up what was asked for while the network was gone', async () => {
  await open();
  await move(() => navigationSDK.markAppInitialized());
  expect(navigationSDK.resumePendingNavigation()).toBe(false);
  await move(() => navigationSDK.navigate('NoNetwork'));
  await move(() => navigationSDK.navigate('Search'));
  expect(names()).toBe('Home NoNetwork');
  await move(() => expect(navigationSDK.resumePendingNavigation()).toBe(true));
  expect(names()).toBe('Home Search');

  await move(() => navigationSDK.navigate('NoNetwork'));
  await move(() => navigationSDK.setDeepLinkUrl('app://movie/x1'));
  await move(() => expect(navigationSDK.resumePendingNavigation()).toBe(true));
  await waitFor(() => expect(names()).toBe('Home Search DetailsScreen'));
});

import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { localizationSlice } from '../../localization';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import { StoreInitializer, store } from '../../store';
import { RouteScreen } from './RouteScreen';
import { registerScreens } from './screens';

StoreInitializer({ localization: localizationSlice.reducer }).init();

/** The application's pages with the last of them in front. */
function open(names: readonly string[]) {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  renderThemed(
    <Provider store={store}>
      <NavigationContainer ref={navigation} initialState={{ routes: names.map((name) => ({ name })) }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {names.map((name) => (
            <Stack.Screen key={name} name={name} component={RouteScreen as never} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return navigation;
}

it('begins the pages that a reload brings back when the viewer gets to them', async () => {
  const opened: string[] = [];
  const Page = () => {
    const { name } = useRoute();
    if (!opened.includes(name)) opened.push(name);
    return null;
  };
  const names = ['Home', 'Settings', 'Search', 'DetailsScreen'] as const;
  registerScreens(Object.fromEntries(names.map((name) => [name, () => Page])));
  const navigation = open(names);
  expect(opened).toEqual(['Home', 'DetailsScreen']);
  await act(async () => navigation.goBack());
  expect(opened).toEqual(['Home', 'DetailsScreen', 'Search']);
});

it('tells of a page whose code is long on its way', async () => {
  let arrive = (_page: () => ReactNode) => {};
  registerScreens({ Settings: () => new Promise((resolve) => (arrive = resolve)) });
  open(['Settings']);
  expect(screen.queryByRole('progressbar')).toBeNull();
  await screen.findByRole('progressbar');
  arrive(() => <Text>All settings</Text>);
  await screen.findByText('All settings');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

it('keeps a page that cannot be drawn to itself, reports it, and offers the ways on', async () => {
  const record = vi.spyOn(CrashlyticsSDKInstance, 'recordError').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue(); // React tells of every caught error
  const failure = new Error('No title');
  let isBroken = true;
  const Settings = () => {
    if (isBroken) throw failure;
    return <Text>All settings</Text>;
  };
  registerScreens({ Home: () => () => <Text>Home</Text>, Settings: () => Settings });
  const navigation = open(['Home', 'Settings']);
  screen.getByText('Oops! Something went wrong.');
  expect(record).toHaveBeenCalledExactlyOnceWith(failure);

  isBroken = false;
  fireEvent.click(screen.getByText('Try Again'));
  screen.getByText('All settings');

  isBroken = true;
  act(() => navigation.navigate('Home'));
  act(() => navigation.navigate('Settings'));
  await act(async () => fireEvent.click(screen.getByText('Go Back')));
  expect(navigation.getCurrentRoute()?.name).toBe('Home');
});

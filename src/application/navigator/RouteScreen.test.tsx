import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { localizationSlice } from '../../localization';
import { StoreInitializer, store } from '../../store';
import { RouteScreen } from './RouteScreen';
import { registerScreens } from './screens';

StoreInitializer({ localization: localizationSlice.reducer }).init();

it('begins the pages that a reload brings back when the viewer gets to them', async () => {
  const opened: string[] = [];
  const Page = () => {
    const { name } = useRoute();
    if (!opened.includes(name)) opened.push(name);
    return null;
  };
  const names = ['Home', 'Settings', 'Search', 'DetailsScreen'] as const;
  registerScreens(Object.fromEntries(names.map((name) => [name, () => Page])));
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef();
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
  expect(opened).toEqual(['Home', 'DetailsScreen']);
  await act(async () => navigation.goBack());
  expect(opened).toEqual(['Home', 'DetailsScreen', 'Search']);
});

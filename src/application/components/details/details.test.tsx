import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, expect, it, vi } from 'vitest';
import { openWindow, renderThemed } from '../../../../test/themed';
import { PlayerSDKInstance } from '../../../player';
import { store } from '../../../store';
import { DetailsTopBar } from './DetailsTopBar';
import { getCardWidthConfig, getGridShimmerCardsVisibleConfig } from './grid-measures';
import { AudioDescTag, CCTag, ContentInfoTag, RatingTag } from './tags';

afterEach(() => {
  vi.restoreAllMocks();
  history.replaceState(null, '', '/');
});

const Stack = createNativeStackNavigator();

const drawTopBar = () =>
  renderThemed(
    <Provider store={store}>
      <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'Details' }] }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Home">{() => <p>home</p>}</Stack.Screen>
          <Stack.Screen name="Details">{() => <DetailsTopBar title="Harbour" />}</Stack.Screen>
          <Stack.Screen name="Search">{() => <p>search</p>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

it('leads back and to the search', async () => {
  drawTopBar();
  fireEvent.click(screen.getByTestId('search-button'));
  await screen.findByText('search');
  cleanup();
  drawTopBar();
  fireEvent.click(screen.getByTestId('back-button'));
  await waitFor(() => expect(screen.queryByText('Harbour')).toBeNull());
  screen.getByText('home');
});

it('shows the cast button as soon as the player has one', () => {
  const buttons = { CastButton: () => <p>cast</p>, AirplayButton: () => <p>airplay</p> };
  const widgets = { ...PlayerSDKInstance.getWidgets(), ...buttons };
  vi.spyOn(PlayerSDKInstance, 'getWidgets').mockReturnValue(widgets);
  drawTopBar();
  screen.getByText('cast');
  expect(screen.queryByText('airplay')).toBeNull();
});

it('draws the tags that have something to say', () => {
  const { container } = renderThemed(
    <Provider store={store}>
      <RatingTag rating="16" advisory="VLS" />
      <RatingTag rating="16" advisory="VLS" addAdvisoryLead />
      <RatingTag advisory="C" addAdvisoryLead />
      <RatingTag />
      <CCTag ccEnabled />
      <CCTag />
      <AudioDescTag />
      <ContentInfoTag style={{ backgroundColor: 'red' }} />
      <ContentInfoTag text="New" style={{ backgroundColor: 'rgb(1, 2, 3)' }} />
    </Provider>,
  );
  expect([...container.querySelectorAll('[dir]')].map(({ textContent }) => textContent)).toEqual([
    '16VLS',
    'VLS16',
    'C',
    'CC',
    'New',
  ]);
  expect(getComputedStyle(screen.getByText('New').parentElement as HTMLElement).backgroundColor).toBe('rgb(1, 2, 3)');
});

it.each([
  ['phone', 412, 917, 2, '46%'],
  ['tablet', 834, 1194, 3, '31%'],
  ['tablet', 1194, 834, 4, '22.5%'],
  ['tv', 1920, 1080, 4, '22.5%'],
])('fits the grid of a %s %i wide', (device, width, height, cards, cardWidth) => {
  history.replaceState(null, '', `/?device=${device}&system=ios`);
  openWindow(width, height);
  expect([getGridShimmerCardsVisibleConfig(), getCardWidthConfig()]).toEqual([cards, cardWidth]);
});

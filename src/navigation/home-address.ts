import type { HomeScreenParams, NestedParams } from './routes';

/** The parameters with which "Home" shows its storefronts, and nothing above them. */
export const toHomeScreen = (params: HomeScreenParams): NestedParams => ({
  screen: 'HomeBottomNavigation',
  params: { screen: 'HomeScreen', params, pop: true },
});

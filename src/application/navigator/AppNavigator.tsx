import { memo, useMemo, useState } from 'react';
import { useTheme } from '../../components';
import { defaultNavigationTheme, NavigationProvider, navigationSDK, type RouteName } from '../../navigation';
import { AppBrowseGroup, getPageOptions, RootStack } from './route-groups';
import { createStateChangeHandler } from './state-changes';
import { useFirstRoute } from './use-first-route';

const RootStackScreen = memo(function RootStackScreen({ firstRoute }: { firstRoute: RouteName }) {
  return (
    <RootStack.Navigator initialRouteName={firstRoute} screenOptions={getPageOptions}>
      {AppBrowseGroup()}
    </RootStack.Navigator>
  );
});

function OpenNavigator({ firstRoute }: { firstRoute: RouteName }) {
  const { background = defaultNavigationTheme.colors.background } = useTheme().colors;
  const theme = useMemo(
    () => ({ ...defaultNavigationTheme, colors: { ...defaultNavigationTheme.colors, background } }),
    [background],
  );
  const [initialState] = useState(() => navigationSDK.getStartState(firstRoute));
  const [handleStateChange] = useState(createStateChangeHandler);
  return (
    <NavigationProvider theme={theme} initialState={initialState} onStateChange={handleStateChange}>
      <RootStackScreen firstRoute={firstRoute} />
    </NavigationProvider>
  );
}

/** All screens of the application. There's nothing to show before the start has ended. */
export function AppNavigator() {
  const firstRoute = useFirstRoute();
  return firstRoute ? <OpenNavigator firstRoute={firstRoute} /> : null;
}

/*
 * Builds the navigator of the main tabs from what the selected profile may see. The home tab gets
 * a stack of its own, the others are drawn by the general route screen, and each is wrapped in
 * `TabPage`. The custom bar receives the navigator's state and sends its presses back through
 * `navigation`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ScreenProps } from '../../application';
import { RouteScreen } from '../../application';
import type { TabRoutes } from '../../navigation';
import { getTabRoutes, TabPage, TabRouteNames } from '../../screens';
import { useAppSelector } from '../../store';
import { AppBottomTabBar } from './AppBottomTabBar';
import { HomeStackNavigator } from './HomeStackNavigator';

const Tabs = createBottomTabNavigator<TabRoutes>();

/** Where a signed-in viewer browses: the main tabs with their bar. */
export function BottomTabs({ route }: ScreenProps<'Home'>) {
  const profile = useAppSelector(({ user }) => user.selectedProfile);
  const tabs = getTabRoutes(profile);
  // An address may ask for a tab that children don't have.
  const asked = tabs.find((name) => name === route.params?.screen);
  // A tab that was not found, or not asked for, falls back to home. The initial route counts only
  // when the navigator sets up its first state, so a later change of `asked` doesn't move the
  // viewer.
  return (
    <Tabs.Navigator
      id={`BottomTabNavigator-${profile?.contactID}-${profile?.picUrl}` as never}
      initialRouteName={asked ?? TabRouteNames.HOME_BOTTOM_NAVIGATION}
      screenOptions={{ headerShown: false, animation: 'shift' }}
      screenLayout={({ route: tab, children }) => <TabPage route={tab}>{children}</TabPage>}
      tabBar={({ state, navigation }) => <AppBottomTabBar state={state} navigation={navigation} />}
    >
      {tabs.map((name) =>
        name === TabRouteNames.HOME_BOTTOM_NAVIGATION ? (
          <Tabs.Screen key={name} name={name} component={HomeStackNavigator} />
        ) : (
          <Tabs.Screen key={name} name={name} component={RouteScreen as never} />
        ),
      )}
    </Tabs.Navigator>
  );
}

import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { PageBoundary, RouteScreen } from '../../application';
import type { HomeStackRoutes } from '../../navigation';
import { HomeScreen } from './HomeScreen';

const Stack = createNativeStackNavigator<HomeStackRoutes>();

/** The first tab: collections that are opened from the home page stay above the tab bar. */
export function HomeStackNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="HomeScreen"
      screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
    >
      <Stack.Screen name="HomeScreen" component={HomeScreen} layout={PageBoundary} />
      <Stack.Screen name="StorefrontCollection" component={RouteScreen as never} />
      <Stack.Screen name="CollectionsGrid" component={RouteScreen as never} />
    </Stack.Navigator>
  );
}

import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { RootRoutes, RouteName } from '../../navigation';
import { createPageStack } from '../../platform/stack';
import { RouteScreen } from './RouteScreen';

export const RootStack = createPageStack<RootRoutes>();

const ROUTE_OPTIONS: { [Name in RouteName]?: NativeStackNavigationOptions } = {
  // Without a connection there's nothing to go back to.
  NoNetwork: { gestureEnabled: false },
  Player: {
    animation: 'fade',
    animationDuration: 100,
    gestureEnabled: false,
    autoHideHomeIndicator: true,
  },
  ProgramDetails: {
    presentation: 'transparentModal',
    animation: 'none',
    contentStyle: { backgroundColor: 'transparent' },
  },
};

interface PageToPlace {
  navigation: { getState(): { routes: { key: string; name: RouteName }[] } };
  route: { key: string };
}

/** iOS shows a page below the sheets that were open before it, unless it comes as one itself. */
export const getPageOptions = ({ navigation, route }: PageToPlace): NativeStackNavigationOptions => {
  const { routes } = navigation.getState();
  const place = routes.findIndex(({ key }) => key === route.key);
  const isOverSheet = routes.some(({ name }, index) => index < place && ROUTE_OPTIONS[name]?.presentation);
  return {
    presentation: isOverSheet ? 'fullScreenModal' : 'card',
    headerShown: false,
    headerTransparent: true,
  };
};

const routeGroup = (key: string, names: readonly RouteName[]) => () => (
  <RootStack.Group key={key} navigationKey={key}>
    {names.map((name) => (
      <RootStack.Screen key={name} name={name} component={RouteScreen} options={ROUTE_OPTIONS[name]} />
    ))}
  </RootStack.Group>
);

const ownRoutes = routeGroup('AppBrowseGroup', [
  'Welcome',
  'IOSAppTrackingPermission',
  'PushNotificationPermission',
  'Login',
  'SignUp',
  'Home',
  'GeoRestriction',
  'NoNetwork',
  'Player',
  'ParentalPin',
  'OnboardingContentPreferenceSelector',
  'OnboardingEmailContentPromotion',
  'ForceUpdate',
]);

export const WEXAProfileGroup = routeGroup('WEXAProfileGroup', [
  'ManageProfiles',
  'ProfileDetails',
  'ProfilePicture',
  'ProfileDelete',
  'AccountDeleteMenu',
  'AccountDelete',
  'DeleteAccountOtpScreen',
  'Logout',
  'Success',
  'ProfileOnBoarding',
  'ProfileSelection',
  'ManageDevices',
]);

export const WEXASettingsGroup = routeGroup('WEXASettingsGroup', ['Settings', 'Help', 'WebView']);

export const WEXASearchGroup = routeGroup('WEXASearchGroup', ['Search']);

export const WEXAAuthGroup = routeGroup('WEXAAuthGroup', [
  'LoginEmail',
  'LoginPassword',
  'ForgotPassword',
  'ForgotPasswordConfirmation',
  'SignupEmail',
  'SignupPassword',
  'SignupDetails',
  'SignInOtpCode',
]);

export const WEXADetailsGroup = routeGroup('WEXADetailsGroup', ['DetailsScreen']);

export const WEXACollectionsGroup = routeGroup('WEXACollectionsGroup', [
  'CollectionsGrid',
  'Collections',
  'StorefrontCollection',
  'DeepLinkCollection',
]);

export const WEXAChannelsGroup = routeGroup('WEXAChannelsGroup', ['ProgramDetails']);

export const WEXAPaidEventsGroup = routeGroup('WEXAPaidEventsGroup', ['EventAccess']);

export const WEXAErrorGroup = routeGroup('WEXAErrorGroup', ['ErrorScreen', 'AppConfigureError', 'SystemMessage']);

/** All routes of the application. A route without a registered screen says that it isn't available. */
export const AppBrowseGroup = () => (
  <>
    {ownRoutes()}
    {WEXAProfileGroup()}
    {WEXASettingsGroup()}
    {WEXASearchGroup()}
    {WEXAAuthGroup()}
    {WEXADetailsGroup()}
    {WEXACollectionsGroup()}
    {WEXAChannelsGroup()}
    {WEXAPaidEventsGroup()}
    {WEXAErrorGroup()}
  </>
);

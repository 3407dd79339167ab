import { registerScreens } from '../../navigator/screens';
import { AppConfigureErrorScreen } from './AppConfigureError';
import { ErrorScreen } from './ErrorScreen';
import { GeoRestriction } from './GeoRestriction';
import { NoNetworkScreen } from './NoInternetScreen';

// Here from the start, because the network may be gone when they're needed.
registerScreens({
  GeoRestriction: () => GeoRestriction,
  NoNetwork: () => NoNetworkScreen,
  ErrorScreen: () => ErrorScreen,
  AppConfigureError: () => AppConfigureErrorScreen,
  SystemMessage: () => import('./SystemMessage').then((file) => file.SystemMessage),
});

import { ATTStatus, appTrackingManager } from '../../app-init';
import type { RouteName } from '../../navigation';
import { device } from '../../platform/device';
import { preparePictures } from '../../platform/image';
import { store } from '../../store';
import { AppConfigureFailureReason, AppConfigureState, type RootState, UserType } from '../../types';
import { PushNotificationStatus, pushNotificationManager } from '../permissions/push-notification-manager';
import { openScreen } from './screens';

const ROUTES_OF_FAILURES: Readonly<Partial<Record<string, RouteName>>> = {
  [AppConfigureFailureReason.GeoRestrictionNeedToApply]: 'GeoRestriction',
  [AppConfigureFailureReason.SessionTokenRefreshFailed]: 'LoginEmail',
  [AppConfigureFailureReason.AppUpdateRequired]: 'ForceUpdate',
  [AppConfigureFailureReason.NetworkError]: 'NoNetwork',
  [AppConfigureFailureReason.AppConfigFetchFailed]: 'AppConfigureError',
  [AppConfigureFailureReason.EntitlementsFetchFailed]: 'AppConfigureError',
  [AppConfigureFailureReason.HNAuthTokenFetchFailed]: 'AppConfigureError',
  [AppConfigureFailureReason.GetAccountFailed]: 'AppConfigureError',
  [AppConfigureFailureReason.GetContactsFailed]: 'AppConfigureError',
};

/** The first route depends on the viewer's answers to the system's permission prompts. */
export const ASK_PERMISSIONS = 'permissions';

export const getLandingRoute = (userType: UserType) => (userType === UserType.Authenticated ? 'Home' : 'LoginEmail');

/** Where a start leads; nothing while it's under way. */
export const chooseFirstRoute = ({
  appState,
  systemMessages,
  persistUtils,
  user,
}: Pick<RootState, 'appState' | 'systemMessages' | 'persistUtils' | 'user'>):
  | RouteName
  | typeof ASK_PERMISSIONS
  | undefined => {
  const { appConfigureState, appConfigureFailureReason = '' } = appState;
  const { NOT_CONFIGURED, CONFIGURING, FAILED } = AppConfigureState;
  if (appConfigureState === NOT_CONFIGURED || appConfigureState === CONFIGURING) return undefined;
  const failureRoute = ROUTES_OF_FAILURES[appConfigureFailureReason];
  if (failureRoute) return failureRoute;
  if (appConfigureState === FAILED) return 'AppConfigureError';
  if (systemMessages.showSystemMessage) return 'SystemMessage';
  if (persistUtils.isFirstLaunch) return ASK_PERMISSIONS;
  return getLandingRoute(user.userType);
};

/** Fetches what the screens need where a start usually ends, while it's still under way. */
export const preloadFirstScreens = (): void => {
  const { persistUtils, user } = store.getState();
  const names: RouteName[] = [getLandingRoute(user.userType)];
  if (persistUtils.isFirstLaunch) names.push('PushNotificationPermission');
  // What can't be had now is fetched once more when the screen opens.
  for (const name of names) Promise.resolve(openScreen(name)).catch(() => undefined);
  preparePictures();
};

/** The prompt that comes first on a first launch, or the landing route when there's nothing to ask. */
export const choosePermissionRoute = async (userType: UserType): Promise<RouteName> => {
  try {
    await appTrackingManager.getATTPermissionStatus();
    if (!device.isTV) await pushNotificationManager.getPushNotificationPermissionStatus();
  } catch {
    return getLandingRoute(userType);
  }
  if (appTrackingManager.getATTPermissionStatusSync() === ATTStatus.NotDetermined) return 'IOSAppTrackingPermission';
  if (device.isTV) return getLandingRoute(userType); // televisions show no messages
  const { NotDetermined, Others } = PushNotificationStatus;
  const toAsk = device.system === 'ios' ? NotDetermined : Others;
  return pushNotificationManager.getPushNotificationPermissionStatusSync() === toAsk
    ? 'PushNotificationPermission'
    : getLandingRoute(userType);
};

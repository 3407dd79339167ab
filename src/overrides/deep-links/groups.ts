import type { DeepLinkGroup } from '../../navigation/types';
import { device } from '../../platform/device';
import { store } from '../../store';
import { UserType } from '../../types';

const isFirstLaunch = () => store.getState().persistUtils.isFirstLaunch;

/** What a viewer has to pass before a link opens, in this order. */
const gates: NonNullable<DeepLinkGroup['gates']> = [
  { screen: 'IOSAppTrackingPermission', isNeeded: () => isFirstLaunch() && device.system === 'ios' },
  { screen: 'PushNotificationPermission', isNeeded: isFirstLaunch },
  { screen: 'LoginEmail', isNeeded: () => store.getState().user.userType !== UserType.Authenticated },
  { screen: 'ProfileSelection', isNeeded: () => !store.getState().user.selectedProfile },
];

export const settingsGroup: DeepLinkGroup = { screen: 'Settings', path: 'settings', gates };

export const PLAYER_GROUP = 'PlayerGroup';
export const DETAILS_GROUP = 'DetailsGroup';
export const COLLECTION_GROUP = 'CollectionGroup';

export const getWexaDeepLinkNavigationConfig = () =>
  ({
    [PLAYER_GROUP]: { screen: 'Player', gates },
    [DETAILS_GROUP]: { screen: 'DetailsScreen', gates },
    [COLLECTION_GROUP]: { screen: 'DeepLinkCollection', gates },
  }) satisfies Record<string, DeepLinkGroup>;

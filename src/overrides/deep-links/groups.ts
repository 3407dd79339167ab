import type { DeepLinkGroup } from '../../navigation';
import { navigationSDK } from '../../navigation';
import { store } from '../../store';
import { UserType } from '../../types';

/** The start itself opens these two, as long as the viewer can be asked. */
const isAsking = (screen: string) => ({ screen, isNeeded: () => navigationSDK.getCurrentRoute()?.name === screen });

/** What a viewer has to pass before a link opens, in this order. */
const gates: NonNullable<DeepLinkGroup['gates']> = [
  isAsking('IOSAppTrackingPermission'),
  isAsking('PushNotificationPermission'),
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

/*
 * Reads links of the form "kind/name" into a screen with params, and keeps such content pending
 * while the viewer is sent through a gate. Collections are tried first, then player and details
 * kinds; anything else resolves to undefined. The name is noted in the navigation SDK only once
 * its kind is accepted.
 */
import type { DeepLinkTarget, NavigationConfig } from '../../navigation';
import { isIdentifier, navigationSDK } from '../../navigation';
import { isCollectionKind, isDetailsKind, isPlayerKind } from '../browse/destination';
import { COLLECTION_GROUP, DETAILS_GROUP, PLAYER_GROUP } from './groups';

/** Screens that lead on to what a link asked for. */
const GATES = [
  'LoginEmail',
  'ProfileSelection',
  'PlanSelection',
  'IOSAppTrackingPermission',
  'PushNotificationPermission',
];
const CONTENT_GROUPS = [COLLECTION_GROUP, PLAYER_GROUP, DETAILS_GROUP];

/** Keeps the content of a link while the viewer passes a gate. */
export const wexaCustomDeepLinkHandler: NonNullable<NavigationConfig['customDeepLinkHandler']> = ({
  group,
  screen,
  params,
  nextScreen,
}) => {
  // Returning false means that nothing was stored: the next screen is no gate, the link has no
  // params, or its group, such as the settings, isn't content.
  if (!GATES.includes(nextScreen) || !params || !CONTENT_GROUPS.includes(group)) return false;
  navigationSDK.setPendingDeepLink({ screen, params });
  return true;
};

/** "kind/name", whatever follows. */
function readContent([kind = '', name = '']: readonly string[]): { kind: string; name: string } | undefined {
  // The lists of kinds are compared in lower case, so "TVSeries/harbour" becomes "tvseries", while
  // the name keeps its case.
  return isIdentifier(name) ? { kind: kind.toLowerCase(), name } : undefined;
}

export function handleWexaCollectionDeepLink(_url: string, segments: readonly string[]): DeepLinkTarget | undefined {
  const content = readContent(segments);
  if (!content || !isCollectionKind(content.kind)) return undefined;
  navigationSDK.setCurrentDeepLinkResource(content.name);
  const params = { collectionNu: content.name, deepLinkType: content.kind };
  return { group: COLLECTION_GROUP, screen: 'DeepLinkCollection', params };
}

/** Opens the links that viewers share, and those to collections. */
export const handleWexaDetailsOrPlayerDeepLink: NonNullable<NavigationConfig['resolveUrl']> = async (url, segments) => {
  const collection = handleWexaCollectionDeepLink(url, segments);
  const content = readContent(segments);
  // A found collection has already been noted as the current resource, so it is returned as it is.
  if (collection || !content) return collection;
  const { kind, name } = content;
  if (!isPlayerKind(kind) && !isDetailsKind(kind)) return undefined;
  navigationSDK.setCurrentDeepLinkResource(name);
  const params = { resourceId: name, resourceType: kind };
  // Kinds with a details page are never player kinds, so "movie/night-ferry" opens DetailsScreen
  // although films can be played.
  return isPlayerKind(kind)
    ? { group: PLAYER_GROUP, screen: 'Player', params }
    : { group: DETAILS_GROUP, screen: 'DetailsScreen', params };
};

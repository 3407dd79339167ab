import type { ResourceRecord } from '../../api';
import { isResourceEntitled } from '../../store';
import { NavigationTarget, ResourceType } from '../../types';
import { isPlayableResourceType } from '../../utils';

/** The kinds of collections that open by their URL name. */
const COLLECTION_KINDS: readonly string[] = [
  ResourceType.Collection,
  ResourceType.Competition,
  ResourceType.Sport,
  ResourceType.Category,
];
export const isCollectionKind = (kind?: string): kind is string =>
  kind !== undefined && COLLECTION_KINDS.includes(kind);

const DETAILS_KINDS: readonly string[] = [
  ResourceType.WebSeries,
  ResourceType.WebSeason,
  ResourceType.TVSeries,
  ResourceType.TVSeason,
  ResourceType.Movie,
  ResourceType.SportShow,
];

export const isDetailsKind = (kind?: string): boolean => kind !== undefined && DETAILS_KINDS.includes(kind);
/** Films can be played too, but their details come first. */
export const isPlayerKind = (kind?: string): boolean => isPlayableResourceType(kind) && !isDetailsKind(kind);

const isCollection = ({ resContainerType, contentType }: ResourceRecord): boolean =>
  resContainerType === 'Collection' || isCollectionKind(contentType);

export type Destination = 'storefront' | 'collection' | 'event-access' | 'details' | 'player';

const getTargetDestination = (resource: ResourceRecord, target: NavigationTarget): Destination => {
  if (target === NavigationTarget.Storefront) return 'storefront';
  if (target === NavigationTarget.Player) return 'player';
  return target !== NavigationTarget.Details || isCollection(resource) ? 'collection' : 'details';
};

/** Where a press on a card leads; nowhere for kinds that have no page. */
export function getDestination(resource: ResourceRecord, target?: NavigationTarget): Destination | undefined {
  if (target) return getTargetDestination(resource, target);
  const { isPremium, isEntitled } = isResourceEntitled(resource);
  // A competition sells its pass on its own page.
  if (isPremium && resource.contentType === ResourceType.Competition) return 'collection';
  if (!isEntitled) return 'event-access';
  if (isCollection(resource)) return 'collection';
  if (isDetailsKind(resource.contentType)) return 'details';
  return isPlayerKind(resource.contentType) ? 'player' : undefined;
}

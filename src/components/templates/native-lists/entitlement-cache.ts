import type { ContainerRecord, ResourceRecord } from '../../../api';
import { type ResourceEntitlementStatus, RNComponentsEvents, RNComponentsGlobalEventsType } from '../../events';

const FREE: ResourceEntitlementStatus = Object.freeze({ isPremium: false, isEntitled: true });

/** Nobody answering counts as free for all. */
export function askEntitlement(resource: ResourceRecord): ResourceEntitlementStatus {
  let status = FREE;
  RNComponentsEvents.emit(RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS, resource, (answer) => {
    status = answer;
  });
  return status;
}

const CAPACITY = 1000;

/** A record as it stands in a rail: the same one may stand in several. */
export const placeKey = (resourceId: string, containerId: string) => `${resourceId}\n${containerId}`;

/**
 * Remembers answers, because every move of the focus needs one. The oldest make room for new ones. The arguments only say
 * what the answers hold for.
 */
export function createEntitlementCache(_containers?: readonly ContainerRecord[], _viewer?: string) {
  const answers = new Map<string, ResourceEntitlementStatus>();
  return (resource: ResourceRecord, container: ContainerRecord): ResourceEntitlementStatus => {
    const key = placeKey(resource.id, container.id);
    const known = answers.get(key);
    if (known) return known;
    const status = askEntitlement(resource);
    answers.set(key, status);
    if (answers.size > CAPACITY) answers.delete(answers.keys().next().value as string);
    return status;
  };
}
export type EntitlementCache = ReturnType<typeof createEntitlementCache>;

import type { ContainerRecord, ResourceRecord } from '../../../api';
import { askEntitlement, type ResourceEntitlementStatus } from '../../events';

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

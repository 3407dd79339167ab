import { useMemo, useSyncExternalStore } from 'react';
import type { ResourceRecord } from '../../api';
import {
  type ResourceEntitlementStatus,
  RNComponentsEvents,
  RNComponentsGlobalEventsType,
} from './rn-components-events';

const QUESTION = RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS;
const FREE: ResourceEntitlementStatus = Object.freeze({ isPremium: false, isEntitled: true });

/** Nobody answering counts as free for all. */
export function askEntitlement(resource: ResourceRecord): ResourceEntitlementStatus {
  let status = FREE;
  RNComponentsEvents.emit(QUESTION, resource, (answer) => {
    status = answer;
  });
  return status;
}

const subscribe = (listener: () => void) => RNComponentsEvents.onRegistration(QUESTION, listener);
const getRegistrationCount = () => RNComponentsEvents.getRegistrationCount(QUESTION);

export type EntitlementAnswers = (resource: ResourceRecord) => ResourceEntitlementStatus;

/**
 * Asks once for each record, and again when the list has another record under its identifier. The arguments only say
 * what the answers hold for.
 */
function startAnswers(_listKey: string | undefined, _registrationCount: number): EntitlementAnswers {
  const answers = new Map<string, { resource: ResourceRecord; status: ResourceEntitlementStatus }>();
  return (resource) => {
    const last = answers.get(resource.id);
    if (last?.resource === resource) return last.status;
    let status = askEntitlement(resource);
    // Who gets the same object again has nothing new to draw.
    if (last && last.status.isPremium === status.isPremium && last.status.isEntitled === status.isEntitled) {
      status = last.status;
    }
    answers.set(resource.id, { resource, status });
    return status;
  };
}

/**
 * The premium marks of a list's records, asked for while drawing, so that a card is right at its first drawing. A new
 * function comes when the answers may have changed: with another `listKey`, or when the application registers a new
 * answerer because the user's entitlements changed.
 */
export function useEntitlementAnswers(listKey?: string): EntitlementAnswers {
  const registrationCount = useSyncExternalStore(subscribe, getRegistrationCount, getRegistrationCount);
  return useMemo(() => startAnswers(listKey, registrationCount), [listKey, registrationCount]);
}

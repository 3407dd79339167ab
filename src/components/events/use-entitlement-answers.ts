import { useMemo, useSyncExternalStore } from 'react';
import type { ResourceRecord } from '../../api';
import {
  type ResourceEntitlementStatus,
  RNComponentsEvents,
  RNComponentsGlobalEventsType,
} from './rn-components-events';

const QUESTION = RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS;
/** Of a record that nobody answers for. */
const FREE: ResourceEntitlementStatus = Object.freeze({ isPremium: false, isEntitled: true });

const subscribe = (listener: () => void) => RNComponentsEvents.onRegistration(QUESTION, listener);
const getRegistrationCount = () => RNComponentsEvents.getRegistrationCount(QUESTION);

export type EntitlementAnswers = (resource: ResourceRecord) => ResourceEntitlementStatus;

/** Asks once for each record. The arguments only say what the answers hold for. */
function startAnswers(_listKey: string | undefined, _registrationCount: number): EntitlementAnswers {
  const answers = new Map<string, ResourceEntitlementStatus>();
  return (resource) => {
    const known = answers.get(resource.id);
    if (known) return known;
    let answer = FREE;
    RNComponentsEvents.emit(QUESTION, resource, (status) => {
      answer = status;
    });
    answers.set(resource.id, answer);
    return answer;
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

import { useEffect, useState, useSyncExternalStore } from 'react';
import type { ResourceRecord } from '../../api';
import {
  type ResourceEntitlementStatus,
  RNComponentsEvents,
  RNComponentsGlobalEventsType,
} from './rn-components-events';

const QUESTION = RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS;
const UNANSWERED: ResourceEntitlementStatus = { isPremium: false, isEntitled: false };

const subscribe = (listener: () => void) => RNComponentsEvents.onRegistration(QUESTION, listener);
const getRegistrationCount = () => RNComponentsEvents.getRegistrationCount(QUESTION);

/**
 * Whether a record needs an entitlement and whether the user has it. The application registers a new answerer when the
 * user's entitlements change, so the question is asked again then: a card bought a moment ago loses its premium mark.
 */
export function useResourcePremium(resource: ResourceRecord): ResourceEntitlementStatus {
  const registrationCount = useSyncExternalStore(subscribe, getRegistrationCount, getRegistrationCount);
  const [status, setStatus] = useState(UNANSWERED);
  useEffect(() => {
    let isWanted = true;
    RNComponentsEvents.emit(QUESTION, resource, ({ isPremium, isEntitled }) => {
      if (!isWanted) return;
      setStatus((last) =>
        last.isPremium === isPremium && last.isEntitled === isEntitled ? last : { isPremium, isEntitled },
      );
    });
    return () => {
      isWanted = false;
    };
  }, [resource, registrationCount]);
  return status;
}

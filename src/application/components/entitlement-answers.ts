import { useEffect } from 'react';
import type { ResourceRecord } from '../../api';
import { RNComponentsEvents, RNComponentsGlobalEventsType } from '../../components';
import { isResourceEntitled, type ResourceEntitlementStatus, useAppSelector } from '../../store';

/** Tells the component library, whenever it asks, whether a record costs something and whether the viewer has it. */
export function usePremiumContentsEvents(): void {
  const entitlements = useAppSelector(({ user }) => user.userEntitlements);
  useEffect(
    () =>
      RNComponentsEvents.on(RNComponentsGlobalEventsType.GET_RESOURCE_ENTITLEMENT_STATUS, (resource, answer) =>
        answer(isResourceEntitled(resource, entitlements)),
      ),
    [entitlements],
  );
}

/** The same answer for the application's own components. */
export const useResourceEntitled = (resource: ResourceRecord | undefined): ResourceEntitlementStatus =>
  isResourceEntitled(
    resource,
    useAppSelector(({ user }) => user.userEntitlements),
  );

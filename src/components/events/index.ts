export {
  type ResourceEntitlementStatus,
  RNComponentsEvents,
  RNComponentsGlobalEventsType,
} from './rn-components-events';
export { askEntitlement, type EntitlementAnswers, useEntitlementAnswers } from './use-entitlement-answers';
export { useResourcePremium } from './use-resource-premium';

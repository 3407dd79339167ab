export {
  type ResourceEntitlementStatus,
  RNComponentsEvents,
  RNComponentsGlobalEventsType,
} from './rn-components-events';
export { useResourcePremium } from './use-resource-premium';

import { usePremiumContentsEvents } from '../components/entitlement-answers';

/** Answers what the component library asks the application. */
export const useRNComponentsGlobalEventHandler = usePremiumContentsEvents;

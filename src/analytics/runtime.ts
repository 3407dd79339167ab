import type { AttributeGroups } from './groups';
import type { EventProcessor } from './processor';
import type { EngagementSession } from './sessions/engagement';
import type { AnalyticsConfig } from './types';

/** What one initialisation has set up. */
export interface AnalyticsRuntime {
  config: AnalyticsConfig;
  groups: AttributeGroups;
  processor: EventProcessor;
  engagement: EngagementSession;
  unfollowStore: () => void;
}

let runtime: AnalyticsRuntime | undefined;

/** Nothing before the initialisation and after the clean-up. */
export const getAnalyticsRuntime = (): AnalyticsRuntime | undefined => runtime;
export const setAnalyticsRuntime = (next: AnalyticsRuntime | undefined): void => {
  runtime = next;
};

/*
 * Connects the event pipeline to the native analytics module. The reporter's `init` hands over the
 * configuration, and `reportEvent` flattens attribute values to strings before they cross to
 * native code; custom dimensions go through unconverted.
 */
import { nativeAnalytics } from '../platform/analytics';
import type { EventAttributes, EventReporter } from './types';

export interface TesselAnalyticsOptions {
  analyticsConfig: object;
  commonReportingData: object;
  configEndPoint?: string;
}

/**
 * Null and undefined become '', false becomes 'false', and { a: 1 } becomes '{"a":1}'. The test
 * for missing values comes first because `typeof null` is 'object' and would give 'null'.
 */
const toText = (value: unknown): string => {
  if (value === undefined || value === null) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
};
const toTexts = (attributes: EventAttributes): Record<string, string> =>
  Object.fromEntries(Object.entries(attributes).map(([name, value]) => [name, toText(value)]));

/** Reports through the native analytics library, which takes nothing but texts. */
export const createTesselAnalyticsReporter = (options: TesselAnalyticsOptions): EventReporter => ({
  async init() {
    const { analyticsConfig, commonReportingData, configEndPoint } = options;
    const isReady = await nativeAnalytics()?.initWithConfig(analyticsConfig, commonReportingData, configEndPoint);
    // An absent native module also ends here, since the optional call yields undefined. The throw
    // is what marks the provider as unusable.
    if (!isReady) throw new Error('Failed to initialize Tessel Analytics reporter: initialization returned false');
  },
  async reportEvent(name, attributes) {
    await nativeAnalytics()?.reportEvent(name, toTexts(attributes));
  },
});

export const analyticsReporter = {
  /** The dimensions that playback measurement adds to each of its views. */
  async setCustomDimension(dimensions: object, options?: unknown, flag = false): Promise<void> {
    await nativeAnalytics()?.setCustomDimension(dimensions, options, flag);
  },
};

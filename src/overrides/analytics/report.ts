/*
 * Sends every named event through the one SegmentAnalyticsSDK instance, looked up anew on each
 * call, and hands out that instance's screen path tracker.
 */
import type { EventAttributes, EventExtra } from '../../analytics';
import { SegmentAnalyticsSDK, type SegmentEventName } from '../../segments-analytics';

export const report = (name: SegmentEventName, attributes?: EventAttributes, extra?: EventExtra): Promise<void> =>
  SegmentAnalyticsSDK.getInstance().reportEvent(name, attributes, extra);

export const getTracker = () => SegmentAnalyticsSDK.getInstance().getScreenPathTracker();

import { type ReactNode, useEffect } from 'react';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { device } from '../../platform/device';
import { createSegmentClient } from '../../platform/segment';
import { SegmentAnalyticsSDK, WEXAEnvironment } from '../../segments-analytics';
import { advertisingId } from './advertising-id';

const startSegmentAnalytics = () => {
  const { IOS_SEGMENT_API_KEY, ANDROID_SEGMENT_API_KEY, ENVIRONMENT } = ConfigKeys;
  const writeKey = device.system === 'ios' ? IOS_SEGMENT_API_KEY : ANDROID_SEGMENT_API_KEY;
  const segmentClient = createSegmentClient({
    writeKey: buildValues.getSecure(writeKey) ?? '',
    trackAppLifecycleEvents: true,
    trackDeepLinks: true,
  });
  segmentClient.add(advertisingId);
  SegmentAnalyticsSDK.getInstance().initialize({
    environment: buildValues.get(ENVIRONMENT) === 'prod' ? WEXAEnvironment.PROD : WEXAEnvironment.STAGE,
    segmentClient,
  });
};

/** Starts the collection of Segment events with the application. */
export function SegmentAnalyticsProvider({ children }: { children: ReactNode }) {
  useEffect(startSegmentAnalytics, []);
  return children;
}

import { useEffect, useRef } from 'react';
import { AnalyticsGlobalEventsType, analyticsEvents } from '../../analytics';
import { segmentAnalyticsHelper } from '../../overrides';
import {
  SegmentAnalyticsSDK,
  SegmentEventAttributes,
  SegmentEventName,
  SegmentLayoutType,
  SegmentPageType,
} from '../../segments-analytics';
import { useSplashStatus } from '../start/splash-status';

const report = (name: string, attributes?: Record<string, unknown>) =>
  void SegmentAnalyticsSDK.getInstance().reportEvent(name, attributes);

/** Reports to Segment that a viewer has signed in or signed up. */
export function useHandleSegmentsAnalyticsGlobalEvents(): void {
  useEffect(() => {
    const stopLogins = analyticsEvents.on(AnalyticsGlobalEventsType.LOGIN_COMPLETED, () =>
      report(SegmentEventName.LOGIN_SUCCESS),
    );
    const stopRegistrations = analyticsEvents.on(AnalyticsGlobalEventsType.REGISTRATION_COMPLETED, () => {
      report(SegmentEventName.REGISTRATION_SUCCESS);
      report(SegmentEventName.ONBOARDING_START, {
        [SegmentEventAttributes.PAGE_TYPE]: SegmentPageType.ONBOARDING_SHOW_SELECTION,
        [SegmentEventAttributes.LAYOUT_TYPE]: SegmentLayoutType.GRID,
      });
    });
    return () => {
      stopLogins();
      stopRegistrations();
    };
  }, []);
}

/** Reports once what became of the film before the application. */
export function useSplashScreenAnalytics(): void {
  const { status, splashState } = useSplashStatus();
  const isDecided = useRef(false);
  useEffect(() => {
    if (isDecided.current || status === 'unknown') return;
    isDecided.current = true;
    const { onSplashScreenDisplayed, onSplashScreenFailed } = segmentAnalyticsHelper();
    if (status === 'shown' || status === 'dismissed') onSplashScreenDisplayed(splashState.splashScreenId);
    if (status === 'failed') onSplashScreenFailed(splashState.splashScreenId);
  }, [status, splashState]);
}

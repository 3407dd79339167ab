import { SegmentEventAttributes, SegmentEventName, type SegmentPageType } from '../../segments-analytics';
import { getTracker, report } from './report';

const helper = {
  onScreenView: (routeName: string, pageType?: SegmentPageType): void => {
    void report(SegmentEventName.SCREEN_VIEW, {
      [SegmentEventAttributes.TITLE]: routeName,
      ...(pageType ? { [SegmentEventAttributes.PAGE_TYPE]: pageType } : {}),
      [SegmentEventAttributes.REFERRER_PATH]: getTracker()?.getPreviousScreenPath(),
    });
  },
};

/** Reports of the screens that the viewer comes to. Always the same object. */
export const segmentAnalyticsNavigationHelper = () => helper;

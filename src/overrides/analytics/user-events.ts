/*
 * Reports the steps of sign-in, registration and onboarding as events, without making the caller
 * wait for the sending.
 */
import { SegmentEventAttributes, SegmentEventName, SegmentLayoutType, SegmentPageType } from '../../segments-analytics';
import { report } from './report';

/**
 * Both onboarding outcomes share these attributes, so a change here alters the success and the
 * decline alike.
 */
const SHOW_SELECTION = {
  [SegmentEventAttributes.PAGE_TYPE]: SegmentPageType.ONBOARDING_SHOW_SELECTION,
  [SegmentEventAttributes.LAYOUT_TYPE]: SegmentLayoutType.GRID,
};

const helper = {
  startLogin: () => void report(SegmentEventName.LOGIN_START),
  startRegistration: () => void report(SegmentEventName.REGISTRATION_START),
  successOnboarding: () => void report(SegmentEventName.ONBOARDING_SUCCESS, SHOW_SELECTION),
  declineOnboarding: () => void report(SegmentEventName.ONBOARDING_DECLINED, SHOW_SELECTION),
};

/** Reports of the way into the application. Always the same object. */
export const segmentUserAnalyticsHelper = () => helper;

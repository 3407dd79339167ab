import type { EventSchema, EventSchemaEntry } from '../analytics';
import { SegmentEventAttributes, SegmentEventName } from './names';

const EVENTS_BY_CATEGORY = {
  login_and_registration: [
    SegmentEventName.LOGIN_START,
    SegmentEventName.LOGIN_SUCCESS,
    SegmentEventName.REGISTRATION_START,
    SegmentEventName.REGISTRATION_SUCCESS,
    SegmentEventName.ONBOARDING_START,
    SegmentEventName.ONBOARDING_SUCCESS,
    SegmentEventName.ONBOARDING_DECLINED,
  ],
  account_and_profiles: [
    SegmentEventName.PROFILE_START,
    SegmentEventName.PROFILE_SUCCESS,
    SegmentEventName.PROFILE_SWITCH,
    SegmentEventName.PROFILE_DELETE,
    SegmentEventName.ACCOUNT_DELETE,
  ],
  navigation: [SegmentEventName.SCREEN_VIEW, SegmentEventName.CLICK_NAV_LINK],
  content: [SegmentEventName.CLICK_CONTENT_LINK],
  search: [SegmentEventName.SEARCH_EXECUTE, SegmentEventName.SEARCH_ZERO_RESULTS],
  splash: [SegmentEventName.SPLASH_SCREEN_DISPLAYED, SegmentEventName.SPLASH_SCREEN_FAILED],
  messaging: [SegmentEventName.ITERABLE_MSG_REDIRECT, SegmentEventName.ITERABLE_MSG_SHOWN],
  video: [
    SegmentEventName.VIDEO_PLAY,
    SegmentEventName.VIDEO_PAUSE,
    SegmentEventName.VIDEO_UNPAUSE,
    SegmentEventName.VIDEO_ABANDON,
    SegmentEventName.VIDEO_COMPLETE,
    SegmentEventName.VIDEO_AD_STARTED,
    SegmentEventName.VIDEO_AD_ENDED,
    SegmentEventName.VIDEO_OPEN_PIP,
    SegmentEventName.VIDEO_CLOSE_PIP,
    SegmentEventName.VIDEO_SCRUB_MANUAL_STARTED,
    SegmentEventName.VIDEO_SCRUB_MANUAL_ENDED,
    SegmentEventName.VIDEO_SCRUB_JUMP,
    SegmentEventName.VIDEO_SCRUB_DOUBLE_TAP,
    SegmentEventName.VIDEO_PLAYBACK_CONTROLS,
    SegmentEventName.VIDEO_AUTO_PLAY,
    SegmentEventName.VIDEO_AUTO_PLAY_CANCEL,
    SegmentEventName.CLICK_CAPTIONS_ON,
    SegmentEventName.CLICK_CAPTIONS_OFF,
  ],
} satisfies Record<string, readonly SegmentEventName[]>;

const CATEGORY_OF = new Map<string, string>(
  Object.entries(EVENTS_BY_CATEGORY).flatMap(([category, names]) => names.map((name) => [name, category])),
);

/** Nothing for a name that isn't a Segment event. */
export const getEventCategory = (name: string): string | undefined => CATEGORY_OF.get(name);

const ROW: EventSchemaEntry = {
  providers: ['segment'],
  requiredAttributes: [SegmentEventAttributes.CATEGORY],
  attributeGroups: [],
};
const SEARCH_ROW: EventSchemaEntry = {
  ...ROW,
  optionalAttributes: [
    SegmentEventAttributes.SITE_SEARCH_KEYWORD,
    SegmentEventAttributes.SEARCH_FILTER,
    SegmentEventAttributes.PAGE_TYPE,
    SegmentEventAttributes.POST_PLAY,
  ],
};

/** The application's events for Segment, as the measurement plan "wexa_measurement_plan_v3" has them. */
export const SEGMENT_EVENT_SCHEMA: EventSchema = {
  ...Object.fromEntries(Object.values(SegmentEventName).map((name) => [name, ROW])),
  [SegmentEventName.SEARCH_EXECUTE]: SEARCH_ROW,
  [SegmentEventName.SEARCH_ZERO_RESULTS]: SEARCH_ROW,
};

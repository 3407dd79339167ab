/*
 * Turns link presses, profile changes, an account's deletion and the splash into analytics events.
 * One shared helper object passes its calls through small functions that gather the attributes and
 * hand them to report. Link events take their paths from the screen path tracker and fall back to
 * the root when it has nothing to give. Except for the account's deletion, callers get no promise
 * to wait for.
 */
import { type ScreenPathAttributes, SegmentEventAttributes, SegmentEventName } from '../../segments-analytics';
import { store } from '../../store';
import { UserType } from '../../types';
import { getClickText } from './click-text';
import { getTracker, report } from './report';

export interface LinkParams extends ScreenPathAttributes {
  /** The URL name of the home tab that the link leads to. */
  homeTabNu?: string;
}

export interface DeletedUser {
  memberId: string;
  profileId: string;
  profileType: string;
}

const ROOT = '/';

/**
 * The home tab wins over the route: 'Home' with homeTabNu 'films' gives '/films'. Otherwise the
 * tracker builds the path, and a missing route, tracker or path gives '/'.
 */
const getLinkPath = (route?: string, { homeTabNu, ...attributes }: LinkParams = {}) => {
  if (homeTabNu) return ROOT + homeTabNu;
  return (route && getTracker()?.buildScreenPath(route, attributes)) || ROOT;
};

const reportLinkClick = (text: string | undefined, route?: string, params?: LinkParams): void => {
  void report(SegmentEventName.CLICK_NAV_LINK, {
    [SegmentEventAttributes.CLICK_TEXT]: getClickText(text),
    [SegmentEventAttributes.LINK_PATH]: getLinkPath(route, params),
    [SegmentEventAttributes.PATH]: getTracker()?.getCurrentScreenPath() ?? ROOT,
  });
};

const reportProfile = (name: SegmentEventName, addKidsShortcut: boolean): void => {
  void report(name, { [SegmentEventAttributes.ADD_KIDS_SHORTCUT]: addKidsShortcut });
};

/**
 * An absent or empty splashId is reported as 'default'. The logged-in status is read from the
 * store at the moment of the call.
 */
const reportSplash = (name: SegmentEventName, splashId?: string): void => {
  void report(name, {
    [SegmentEventAttributes.LOGGED_IN_STATUS]: store.getState().user.userType === UserType.Authenticated,
    [SegmentEventAttributes.SPLASH_ID]: splashId || 'default',
  });
};

const helper = {
  // Passes on no link parameters, so a home tab can only be given through
  // onNavigationLinkClickFromRoute.
  onNavigationLinkClick: (text: string | undefined, route?: string) => reportLinkClick(text, route),
  onNavigationLinkClickFromRoute: reportLinkClick,

  startProfile: (addKidsShortcut = false) => reportProfile(SegmentEventName.PROFILE_START, addKidsShortcut),
  successProfile: (addKidsShortcut = false) => reportProfile(SegmentEventName.PROFILE_SUCCESS, addKidsShortcut),
  switchProfile: () => reportProfile(SegmentEventName.PROFILE_SWITCH, false),
  deleteProfile: () => void report(SegmentEventName.PROFILE_DELETE),
  /** The account is gone by now, so the caller says whose it was. Completes when the report is handed over. */
  deleteAccount: ({ memberId, profileId, profileType }: DeletedUser): Promise<void> =>
    report(SegmentEventName.ACCOUNT_DELETE, {}, { userData: { memberId, profileId, profileType } }),

  onSplashScreenDisplayed: (splashId?: string) => reportSplash(SegmentEventName.SPLASH_SCREEN_DISPLAYED, splashId),
  onSplashScreenFailed: (splashId?: string) => reportSplash(SegmentEventName.SPLASH_SCREEN_FAILED, splashId),
};

/** Reports of links, profiles, the account and the splash. Always the same object. */
export const segmentAnalyticsHelper = () => helper;

import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { KsAnalyticsInstance } from '../analytics';
import { device } from '../platform/device';
import { setSelectedProfile, setUserAccount, store } from '../store';
import {
  HandsetScreenPathTracker,
  PathConstants,
  SEGMENT_EVENT_SCHEMA,
  SegmentAnalyticsSDK,
  SegmentEventName,
  WEXAEnvironment,
} from '.';
import { getEventCategory } from './schema';

const sdk = SegmentAnalyticsSDK.getInstance();
const track = vi.fn(async () => {});
beforeEach(async () => {
  track.mockClear();
  sdk.initialize({ environment: WEXAEnvironment.STAGE, segmentClient: { track } });
  await KsAnalyticsInstance.init({
    schema: SEGMENT_EVENT_SCHEMA,
    providers: { segment: { includeDefaultAttributes: false, reporter: sdk.getSegmentReporter() } },
    sessionData: { appSessionID: sdk.sessionId, engagementSessionID: '' },
  });
});
afterEach(() => {
  KsAnalyticsInstance.cleanup();
  vi.restoreAllMocks();
});

it('knows a category for every event', () => {
  expect(Object.values(SegmentEventName).filter((name) => !getEventCategory(name))).toEqual([]);
});

it('adds the category and the viewer to an event, unless the caller names others', async () => {
  store.dispatch(setUserAccount({ accountId: 'a1' }));
  store.dispatch(setSelectedProfile({ contactID: 'p1', main: true }));
  const viewer = { memberId: 'a1', profileId: 'p1', profileType: 'primary' };
  await sdk.reportEvent(SegmentEventName.CLICK_NAV_LINK, { path: '/' });
  await sdk.reportEvent(SegmentEventName.SEARCH_EXECUTE, { category: 'own', site_search_keyword: 'x', unlisted: 1 });
  await sdk.reportEvent(SegmentEventName.ACCOUNT_DELETE, {}, { userData: { memberId: 'gone' } });
  expect(track.mock.calls).toEqual([
    ['click_nav_link', { category: 'navigation', path: '/', ...viewer }],
    ['search_execute', { category: 'own', site_search_keyword: 'x', ...viewer }],
    ['account_delete', { category: 'account_and_profiles', memberId: 'gone' }],
  ]);

  KsAnalyticsInstance.cleanup();
  await sdk.reportEvent(SegmentEventName.LOGIN_START); // nobody hears of the refusal
});

it('gives a screen-path tracker on phones and tablets alone', () => {
  expect(sdk.getScreenPathTracker()).toBeInstanceOf(HandsetScreenPathTracker);
  vi.spyOn(device, 'isTV', 'get').mockReturnValue(true);
  const { sessionId } = sdk;
  sdk.initialize({ environment: WEXAEnvironment.PROD, segmentClient: { track } });
  expect(sdk.getScreenPathTracker()).toBeUndefined();
  expect(sdk.sessionId).not.toBe(sessionId);
});

it('follows the viewer through the screens', () => {
  const tracker = new HandsetScreenPathTracker();
  const content = { contentNu: 'night-ferry', contentType: 'movie' };
  const steps: [string, object, string][] = [
    [PathConstants.LoginEmail, {}, '/sign-in'],
    [PathConstants.SignInOtpCode, {}, '/sign-in/otp'],
    [PathConstants.SignInOtpCode, {}, '/sign-in/otp'], // told again
    ['Home', {}, '/'],
    [PathConstants.DETAILS_SCREEN, content, '/movie/night-ferry'],
    [PathConstants.DETAILS_SCREEN, { contentNu: 'other', contentType: 'movie' }, '/movie/other'],
    [PathConstants.PLAYER, {}, '/'],
    [PathConstants.Settings, {}, '/'],
    [PathConstants.ManageDevices, {}, '/settings/manage-devices'],
  ];
  const paths = steps.map(([route, attributes]) => {
    tracker.updateCurrentScreenPathAndAttributes(route, attributes);
    return tracker.getCurrentScreenPath();
  });
  expect(paths).toEqual(steps.map(([, , path]) => path));
  expect(tracker.getPreviousScreenPath()).toBe('/');
  expect(KsAnalyticsInstance.getAttributesGroup('journey')).toEqual({
    current_screen: '/settings/manage-devices',
    previous_screen: '/',
  });
  expect(tracker.buildScreenPath(PathConstants.EventAccess)).toBe('/payment');
  expect(tracker.buildScreenPath(PathConstants.ManageDevices)).toBe('/settings/manage-devices');
});

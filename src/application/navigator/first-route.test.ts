import { afterEach, describe, expect, it, vi } from 'vitest';
import { appTrackingManager } from '../../app-init';
import { device } from '../../platform/device';
import { store } from '../../store';
import { AppConfigureFailureReason, AppConfigureState, UserType } from '../../types';
import { PushNotificationStatus, pushNotificationManager } from '../permissions/push-notification-manager';
import { chooseFirstRoute, choosePermissionRoute } from './first-route';

const { CONFIGURED, CONFIGURING, FAILED } = AppConfigureState;

describe('the first route', () => {
  const choose = (
    appConfigureState: AppConfigureState,
    { reason = '', message = false, first = false, userType = UserType.Authenticated as UserType } = {},
  ) => {
    const state = store.getState();
    return chooseFirstRoute({
      appState: { ...state.appState, appConfigureState, appConfigureFailureReason: reason },
      systemMessages: { ...state.systemMessages, showSystemMessage: message },
      persistUtils: { ...state.persistUtils, isFirstLaunch: first },
      user: { ...state.user, userType },
    });
  };
  const { SessionTokenRefreshFailed, GetAccountFailed, AppUpdateRequired } = AppConfigureFailureReason;

  it.each([
    ['waits for the end of the start', choose(CONFIGURING), undefined],
    ['is home for a signed-in viewer', choose(CONFIGURED), 'Home'],
    ['is the sign-in for others', choose(CONFIGURED, { userType: UserType.Anonymous }), 'LoginEmail'],
    ['is the sign-in after a refused session', choose(CONFIGURED, { reason: SessionTokenRefreshFailed }), 'LoginEmail'],
    ['is the error without an account', choose(CONFIGURED, { reason: GetAccountFailed }), 'AppConfigureError'],
    ['is the error when nobody knows why', choose(FAILED), 'AppConfigureError'],
    [
      'is the update before the message',
      choose(CONFIGURED, { reason: AppUpdateRequired, message: true }),
      'ForceUpdate',
    ],
    ['is the message before the permissions', choose(CONFIGURED, { message: true, first: true }), 'SystemMessage'],
    ['asks for permissions at a first launch', choose(CONFIGURED, { first: true }), 'permissions'],
  ])('%s', (_rule, route, expected) => expect(route).toBe(expected));
});

describe('the first permission to ask for', () => {
  afterEach(() => vi.restoreAllMocks());

  it.each([
    ['ios', 0, PushNotificationStatus.NotDetermined, 'IOSAppTrackingPermission'],
    ['ios', 1, PushNotificationStatus.NotDetermined, 'PushNotificationPermission'],
    ['ios', 2, PushNotificationStatus.Denied, 'LoginEmail'],
    ['android', undefined, PushNotificationStatus.Others, 'PushNotificationPermission'],
    ['android', undefined, PushNotificationStatus.NotDetermined, 'LoginEmail'],
  ] as const)('on %s with tracking %s and messages %s: %s', async (system, tracking, push, route) => {
    vi.spyOn(device, 'system', 'get').mockReturnValue(system);
    vi.spyOn(appTrackingManager, 'getATTPermissionStatusSync').mockReturnValue(tracking);
    vi.spyOn(pushNotificationManager, 'getPushNotificationPermissionStatusSync').mockReturnValue(push);
    expect(await choosePermissionRoute(UserType.NotAuthenticated)).toBe(route);
  });

  it.each([
    ['ios', 0, 'IOSAppTrackingPermission'],
    ['ios', 1, 'LoginEmail'],
    ['android', undefined, 'LoginEmail'],
  ] as const)(
    'is never about messages on a television: on %s with tracking %s: %s',
    async (system, tracking, route) => {
      vi.spyOn(device, 'isTV', 'get').mockReturnValue(true);
      vi.spyOn(device, 'system', 'get').mockReturnValue(system);
      vi.spyOn(appTrackingManager, 'getATTPermissionStatusSync').mockReturnValue(tracking);
      expect(await choosePermissionRoute(UserType.NotAuthenticated)).toBe(route);
    },
  );

  it('is none when nobody can say', async () => {
    vi.spyOn(pushNotificationManager, 'getPushNotificationPermissionStatus').mockRejectedValue(new Error('no service'));
    expect(await choosePermissionRoute(UserType.Authenticated)).toBe('Home');
  });
});

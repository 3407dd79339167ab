/*
 * Runs the shared `appController` and the real store against a faked service: renewal of the
 * anonymous token, a sign-in that overtakes it, local sign-out and a change of content language.
 * Controller and store outlive each case, so the hooks set the mode anew and reset the store.
 * `init` isn't called, so there is no catalogue configuration and `getCatalogFacade` returns
 * without a request.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import { APISDKInstance } from '../../api';
import {
  resetOnLogout,
  setOvatToken,
  setProfiles,
  setRefreshToken,
  setSelectedProfile,
  setUserType,
  store,
} from '../../store';
import { UserType } from '../../types';
import { appController } from './app-controller';

const HOUR_MS = 3_600_000;

beforeEach(() => {
  // Only `Date` is faked: the clock stands still, which makes the limits exact to the millisecond,
  // while promises and `setImmediate` run as usual.
  vi.useFakeTimers({ toFake: ['Date'] });
  APISDKInstance.initializeEndpoints({ guestHnatURL: 'https://guest' });
  appController.isAnonymousModeEnabled = true;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  resetOnLogout();
});

it('renews the token of a viewer without an account once for all who ask, an hour before it ends', async () => {
  const { requests } = fakeService(() => ({ body: { header: { code: 0 }, data: { token: 'new', expiry: 7200 } } }));
  // One millisecond above the hour still counts as fresh; exactly an hour, as below, doesn't,
  // because the comparison is strict.
  store.dispatch(setOvatToken({ ovatToken: 'old', ovatExpiresIn: HOUR_MS + 1 }));
  expect(await appController.getFreshAnonymousOvatToken()).toBe('old');
  store.dispatch(setOvatToken({ ovatToken: 'old', ovatExpiresIn: HOUR_MS }));
  const tokens = await Promise.all([1, 2, 3].map(appController.getFreshAnonymousOvatToken));
  expect(tokens).toEqual(['new', 'new', 'new']);
  expect(requests).toHaveLength(1);
  expect(store.getState().user.userType).toBe(UserType.Anonymous);
});

it('leaves a viewer alone who signs in while the token without an account is on its way', async () => {
  fakeService(({ path }) => {
    if (path !== '/platform/access/token') return { status: 500 };
    // The sign-in happens while the answer is being made, after `setAnonmyousSession` has noted
    // that nobody was signed in.
    store.dispatch(setUserType(UserType.Authenticated));
    store.dispatch(setOvatToken({ ovatToken: 'own', ovatExpiresIn: HOUR_MS }));
    return { body: { header: { code: 0 }, data: { token: 'anonymous', expiry: 7200 } } };
  });
  await appController.setAnonmyousSession();
  const { tokens, user } = store.getState();
  expect([tokens.ovatToken, user.userType]).toEqual(['own', UserType.Authenticated]);
});

it('asks for no token where viewers need an account', async () => {
  const { requests } = fakeService(() => ({ status: 500 }));
  appController.isAnonymousModeEnabled = false;
  expect(await appController.getFreshAnonymousOvatToken()).toBe('');
  expect(requests).toEqual([]);
});

it('forgets the viewer at a local sign-out before it returns', () => {
  const { requests } = fakeService(() => ({ status: 500 }));
  store.dispatch(setUserType(UserType.Authenticated));
  store.dispatch(setRefreshToken('r'));
  // Deliberately not awaited: the session has to be gone by the time the call returns its promise.
  void appController.logout(false);
  expect(store.getState().refresh.refreshToken).toBeUndefined();
  expect(store.getState().user.userType).not.toBe(UserType.Authenticated);
  expect(requests).toEqual([]);
});

it.each([
  ['1', 'Tamil'],
  ['0', 'English'],
])("keeps a profile's content language when the service answers %s: %s", async (responseCode, expected) => {
  const profile = { contactID: '1', contentLanguage: 'English' };
  store.dispatch(setUserType(UserType.Authenticated));
  store.dispatch(setProfiles([profile]));
  store.dispatch(setSelectedProfile(profile));
  appController.umsController = { updateAccountProfile: async () => ({ data: { responseCode } }) } as never;
  await appController.onSwitchProfileContentLanguage('ta', 'en', { ta: 'Tamil', en: 'English' }, true);
  // `setImmediate` fires after the promise callbacks that are already queued, so the store has
  // taken in the answer, or refused it, before the check.
  await new Promise(setImmediate); // the answer isn't waited for
  expect(store.getState().user.profiles[0].contentLanguage).toBe(expected);
});

import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { appController, logoutIterableUser } from '../../controller';
import { navigationSDK } from '../../navigation';
import { buildValues } from '../../platform/build-values';
import { messagingClient } from '../../platform/messaging';
import { SegmentAnalyticsSDK } from '../../segments-analytics';
import {
  doLogout,
  keepSession,
  resetUser,
  setProfiles,
  setSelectedProfile,
  showNetworkFailure,
  store,
} from '../../store';
import { useConfigureIterable } from './configure-iterable';
import { useShowNetworkFailure } from './network-failure';
import { useSyncProfileOnSetProfiles } from './profile-selection';
import { updateScreenPathTrackerValues } from './screen-path';
import { useUserSessionFailureHandling } from './session-failure';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const watch = (useWatcher: () => void) => renderHook(useWatcher, { wrapper }).unmount;
const ums = { reportUmsError: vi.fn(), setProfile: vi.fn(async () => ({})) };

beforeEach(() => {
  appController.umsController = ums as never;
  vi.spyOn(navigationSDK, 'isReady').mockReturnValue(true);
  vi.spyOn(navigationSDK, 'reset').mockReturnValue();
  vi.spyOn(navigationSDK, 'navigate').mockReturnValue();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.clearAllMocks();
  vi.useRealTimers();
  store.dispatch(resetUser());
  logoutIterableUser();
});

const owner = (contactID: string) => [{ contactID: 'kid' }, { contactID, main: true }];

describe('the messaging identity', () => {
  it('follows the account, also when the same one signs in again', async () => {
    vi.spyOn(buildValues, 'getSecure').mockReturnValue('key');
    const told = vi.spyOn(messagingClient, 'setUserId');
    const stop = watch(useConfigureIterable);
    const signIn = (id: string) => store.dispatch(setProfiles(owner(id)));
    signIn('ana');
    await vi.waitFor(() => expect(told).toHaveBeenLastCalledWith('ana'));
    signIn('ana');
    signIn('tom');
    await vi.waitFor(() => expect(told).toHaveBeenLastCalledWith('tom'));
    logoutIterableUser();
    signIn('tom');
    await vi.waitFor(() => expect(told.mock.calls.flat()).toEqual(['ana', 'tom', null, 'tom']));
    stop();
  });
});

it('opens the notice about the network once for requests that fail together', () => {
  vi.useFakeTimers();
  const stop = watch(useShowNetworkFailure);
  for (const isFailing of [true, true, false, true]) store.dispatch(showNetworkFailure(isFailing));
  vi.advanceTimersByTime(499);
  expect(navigationSDK.navigate).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(vi.mocked(navigationSDK.navigate).mock.calls).toEqual([['NoNetwork']]);
  store.dispatch(showNetworkFailure(true));
  stop();
  vi.advanceTimersByTime(1000);
  expect(navigationSDK.navigate).toHaveBeenCalledTimes(1);
});

it.each([
  ['DetailsScreen', [[[{ name: 'LoginEmail' }]]]],
  ['LoginEmail', []],
])('signs the viewer out on this device when the service has ended the session, on %s', (name, moves) => {
  vi.spyOn(navigationSDK, 'getCurrentRoute').mockReturnValue({ name });
  keepSession({ accessToken: 'access', refreshToken: 'refresh', expiresIn: 60 });
  const stop = watch(useUserSessionFailureHandling);
  store.dispatch(doLogout({ source: 'SessionExpired', errorCode: 'eV2124' }));
  expect(ums.reportUmsError).toHaveBeenCalledWith({ errorCode: 'eV2124', errorMessage: undefined });
  expect(store.getState().refresh.refreshToken).toBeUndefined();
  expect(vi.mocked(navigationSDK.reset).mock.calls).toEqual(moves);
  stop();
});

it('signs the viewer out when another page does so while the first start has not come as far as the account', () => {
  appController.umsController = {} as never;
  vi.mocked(navigationSDK.isReady).mockReturnValue(false);
  keepSession({ accessToken: 'access', refreshToken: 'refresh', expiresIn: 60 });
  const stop = watch(useUserSessionFailureHandling);
  store.dispatch(doLogout({ source: 'UserInitiated' }));
  expect(store.getState().refresh.refreshToken).toBeUndefined();
  stop();
});

it('selects the main profile when the one that watched has gone from the list', () => {
  const stop = watch(useSyncProfileOnSetProfiles);
  for (const contactID of ['gone', 'kid', 'ana']) {
    store.dispatch(setSelectedProfile({ contactID }));
    store.dispatch(setProfiles(owner('ana')));
  }
  expect(ums.setProfile.mock.calls).toEqual([[expect.objectContaining({ contactID: 'ana' })]]);
  stop();
});

it.each([
  ['a film', 'DetailsScreen', { resource: { id: '1', nu: 'ferry', contentType: 'movie' } }, 'ferry', 'movie'],
  [
    'an airing',
    'Player',
    { resource: { contentType: 'airing', programInfo: { navigationUri: 'news' } } },
    'news',
    'airing',
  ],
  ['a deep link', 'DeepLinkCollection', { collectionNu: 'winter', deepLinkType: 'sport' }, 'winter', 'sport'],
  [
    'a see-all tile',
    'StorefrontCollection',
    { resource: { id: 'viewAll' }, container: { id: 'rail' } },
    'rail',
    'section',
  ],
  ['a collection', 'CollectionsGrid', { resource: { nu: 'x', contentType: 'none' } }, 'x', 'collection'],
  ['nothing', 'DetailsScreen', undefined, '', ''],
])('tells the path tracker about %s', (_name, name, params, contentNu, contentType) => {
  const updateCurrentScreenPathAndAttributes = vi.fn();
  vi.spyOn(SegmentAnalyticsSDK.getInstance(), 'getScreenPathTracker').mockReturnValue({
    updateCurrentScreenPathAndAttributes,
  } as never);
  updateScreenPathTrackerValues({ name, params });
  expect(updateCurrentScreenPathAndAttributes).toHaveBeenCalledWith(name, {
    contentNu,
    contentType,
    isAddProfileScreen: false,
  });
});

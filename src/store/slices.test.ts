import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { EpgChannel, ResourceRecord } from '../types';
import * as room from '.';

const { store } = room;
const NOW = new Date('2027-01-10T23:00:00').getTime();
const HOUR = 3_600_000;
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  room.resetStore();
});
afterEach(() => vi.useRealTimers());

/** Like a content record: an instance whose getters belong to it. */
class Live {
  parts = { title: 'Live' };
  getTitle = () => this.parts.title;
  constructor(
    public id: string,
    public scheduledStartDate?: Date,
    public scheduledEndDate?: Date,
  ) {}
}
const record = (id: string, start?: number, end?: number) =>
  new Live(
    id,
    start === undefined ? undefined : new Date(start),
    end === undefined ? undefined : new Date(end),
  ) as unknown as ResourceRecord;

describe('content records in the store', () => {
  it('stay the live instances that they were', () => {
    const resource = record('a');
    store.dispatch(room.setSelectedResource(resource));
    store.dispatch(room.addOrRemoveFavorite({ profileId: 'p', resource }));
    const [favorite] = store.getState().personalization.data.p.favorite.resources;
    for (const held of [store.getState().resources.selectedResource, favorite]) {
      expect(held).toBe(resource);
      expect(held?.getTitle()).toBe('Live');
    }
    expect([Object.isFrozen(resource), Object.isFrozen((resource as unknown as Live).parts)]).toEqual([false, false]);
  });

  it('stay the same objects as field-by-field copies too, and can still be changed', () => {
    const copies = ['a', 'b'].map((id) => ({ ...record(id) }) as ResourceRecord);
    for (const resource of copies) store.dispatch(room.addBookmarkRecord({ profileId: 'p', resource }));
    store.dispatch(room.addBookmarkRecord({ profileId: 'p', resource: copies[0] }));
    const { resources } = store.getState().personalization.data.p.continue_watching;
    expect(resources[0]).toBe(copies[0]);
    expect(resources[1]).toBe(copies[1]);
    expect([copies[0], (copies[0] as unknown as Live).parts].map(Object.isFrozen)).toEqual([false, false]);
  });

  it('keep the focused one while the focus stays on the same content', () => {
    const first = record('a');
    store.dispatch(room.setFocusedResource(first));
    store.dispatch(room.setFocusedResource(record('a')));
    expect(store.getState().resources.focusedResource).toBe(first);
    store.dispatch(room.setFocusedResource(record('b')));
    expect(store.getState().resources.focusedResource?.id).toBe('b');
  });
});

describe('tokens', () => {
  const signIn = () => {
    store.dispatch(room.setHnAuthToken({ hnAuthToken: 'device', expiresIn: 1000 }));
    store.dispatch(room.setOvatToken({ ovatToken: 'content', ovatExpiresIn: 2000 }));
    store.dispatch(room.setAccessToken({ accessToken: 'viewer', accessTokenExpiresIn: '3' }));
  };

  it('know when they run out', () => {
    signIn();
    expect(store.getState().tokens).toMatchObject({
      hnAuthExpiryTime: NOW + 1000,
      ovatExpiryTime: NOW + 2000,
      accessTokenExpiresIn: '3',
      accessTokenExpiryTime: NOW + 3000,
    });
    store.dispatch(room.setAccessToken({ accessToken: 'next', accessTokenExpiresIn: 0 }));
    expect(store.getState().tokens.accessTokenExpiryTime).toBe(0);
    store.dispatch(room.setHnAuthToken({ hnAuthToken: 'x' }));
    expect(store.getState().tokens).toMatchObject({ expiresIn: 0, hnAuthExpiryTime: NOW });
  });

  it('of the viewer go with the viewer, the device’s own stays', () => {
    signIn();
    store.dispatch(room.resetUser());
    expect(Object.entries(store.getState().tokens).filter(([, value]) => value !== undefined)).toEqual([
      ['hnAuthToken', 'device'],
      ['expiresIn', 1000],
      ['hnAuthExpiryTime', NOW + 1000],
    ]);
  });
});

describe('the viewer', () => {
  it('is forgotten at sign-out, but not what the device knows', () => {
    store.dispatch(room.setEnvironment({ name: 'Test', customerKey: 'wexa' }));
    store.dispatch(room.setGeoLocation({ group: 'nz' }));
    store.dispatch(room.setRefreshToken('r'));
    store.dispatch(room.setUserType('AUTHENTICATED'));
    store.dispatch(room.setSelectedProfile({ contactID: 'p' }));
    store.dispatch(room.updateMyPasses({ subscriptions: [{}] }));
    expect(store.getState().user.selectedProfileId).toBe('p');
    room.resetOnLogout();
    const { user, refresh, myPasses, environment, geoLocation } = store.getState();
    expect(user).toEqual({ userType: 'NOT_AUTHENTICATED', profiles: [] });
    expect([refresh, myPasses.subscriptions]).toEqual([{}, []]);
    expect([environment.customerKey, geoLocation.group]).toEqual(['wexa', 'nz']);
  });

  it('doLogout leaves the tokens to its listeners', () => {
    store.dispatch(room.setRefreshToken('r'));
    store.dispatch(room.setUserType('AUTHENTICATED'));
    const seen = vi.fn();
    const stop = room.startAppListening({
      actionCreator: room.doLogout,
      effect: ({ payload }, api) => seen(payload.source, api.getState().user.userType),
    });
    store.dispatch(room.doLogout({ source: 'SessionExpired' }));
    stop();
    store.dispatch(room.doLogout({}));
    expect(seen.mock.calls).toEqual([['SessionExpired', 'NOT_AUTHENTICATED']]);
    expect(store.getState().refresh.refreshToken).toBe('r');
  });

  it('takes a kids profile’s permission along when another profile follows', () => {
    const pg = { additionalAttributes: [{ paramName: 'pg', paramValue: 'T' }] };
    store.dispatch(
      room.setPolicy({ reg: 'nz', ...room.getCatalogPolicies({ contactID: '1', contactType: 'Kids', ...pg }) }),
    );
    expect(store.getState().policy).toMatchObject({ reg: 'nz', allowpg: true, pf: 'kids' });
    store.dispatch(room.updateAppConfig({ configs: { defaultCohortValue: 'c0' } }));
    store.dispatch(room.setPolicy(room.getCatalogPolicies({ contactID: '2', contactType: 'Main', ...pg })));
    expect(store.getState().policy).toEqual({ reg: 'nz', allowpg: undefined, pf: 'regular', chrt: 'c0' });
  });
});

describe('personal rails', () => {
  const rails = (profile: string) =>
    Object.fromEntries(
      Object.entries(store.getState().personalization.data[profile] ?? {}).map(([tag, { resources }]) => [
        tag,
        resources.map(({ id }) => id),
      ]),
    );
  const add = (id: string) => store.dispatch(room.addBookmarkRecord({ profileId: 'p', resource: record(id) }));

  it('have the last watched in front, once', () => {
    for (const id of ['a', 'b', 'a']) add(id);
    expect(rails('p')).toEqual({ continue_watching: ['a', 'b'] });
  });

  it('are replaced by the service’s answer, and emptied where it says nothing', () => {
    add('a');
    store.dispatch(
      room.loadPersonalizationRecord({
        profileId: 'p',
        resources: { favorite: { resources: [record('f')] }, recommended: undefined },
      }),
    );
    expect(rails('p')).toEqual({ continue_watching: [], favorite: ['f'] });
    expect(store.getState().personalization.lastUpdated).toBe(NOW);
    store.dispatch(room.addOrRemoveFavorite({ profileId: 'p', resource: record('f') }));
    expect(rails('p').favorite).toEqual([]);
  });

  it('are forgotten when another profile is chosen', () => {
    store.dispatch(room.setSelectedProfile({ contactID: 'p' }));
    add('a');
    store.dispatch(room.setSelectedProfile({ contactID: 'p' }));
    expect(rails('p')).toEqual({ continue_watching: ['a'] });
    store.dispatch(room.setSelectedProfile({ contactID: 'q' }));
    expect(store.getState().personalization.data).not.toHaveProperty('p');
  });
});

it('the guide finds what is on air again after midnight', () => {
  const channel = (id: string, start: number) =>
    ({ id, programs: [record(`${id}-1`, start, start + HOUR)] }) as unknown as EpgChannel;
  const today = [channel('a', NOW)];
  const tomorrow = [channel('b', NOW + 2 * HOUR)];
  store.dispatch(room.setEpgData(today));
  store.dispatch(room.setEpgData(tomorrow));
  expect(store.getState().epg).toMatchObject({ selectedChannelId: 'a', liveData: [{ id: 'a' }], data: [{ id: 'b' }] });
  vi.setSystemTime(NOW + 2.5 * HOUR);
  store.dispatch(room.setEpgData(tomorrow));
  expect(store.getState().epg.liveData).toMatchObject([{ id: 'b' }]);
});

it('the network failure notice ends when the network is back', () => {
  expect(room.isNetworkAvailable()).toBe(true);
  store.dispatch(room.updateInternetReachable({ isInternetReachable: false, networkType: 'none' }));
  store.dispatch(room.showNetworkFailure(true));
  expect(room.isNetworkAvailable()).toBe(false);
  store.dispatch(room.updateInternetReachable({ isInternetReachable: null }));
  expect([room.isNetworkAvailable(), store.getState().network.showNetworkFailure]).toEqual([true, true]);
  store.dispatch(room.updateInternetReachable({ isInternetReachable: true, networkType: 'wifi' }));
  expect(store.getState().network.showNetworkFailure).toBe(false);
});

it('a failed start is cleared by a reload', () => {
  store.dispatch(room.changeAppState({ appConfigureState: 'FAILED', appConfigureFailureReason: 'Unknown' }));
  store.dispatch(room.changeAppState({ isRegionRestricted: true, appConfigureState: undefined }));
  expect(store.getState().appState.appConfigureState).toBe('FAILED');
  store.dispatch(room.updateAppConfigFailureReason());
  expect(store.getState().appState.appConfigureFailureReason).toBeUndefined();
  store.dispatch(room.reloadApp());
  expect(store.getState().appState).toEqual({ isRegionRestricted: false, appConfigureState: 'NOT_CONFIGURED' });
});

describe('entitlement', () => {
  it.each([
    [['a', 'b'], ['a'], true, true],
    [['a', 'b'], ['b'], true, false],
    [['urn:package:free'], [], false, true],
    [['', 'urn:package:free'], undefined, false, true],
    [['a'], undefined, true, false],
    [undefined, [], false, true],
  ])('packages %j with %j', (entitlements, held, isPremium, isEntitled) => {
    const user = held?.map((ovpSKU) => ({ ovpSKU }));
    expect(room.isResourceEntitled({ entitlements }, user)).toEqual({ isPremium, isEntitled });
    store.dispatch(room.setUserEntitlements(user));
    expect(room.isResourceEntitled({ entitlements })).toEqual({ isPremium, isEntitled });
  });
});

it('a request slice joins the running store once', () => {
  const seen: string[] = [];
  const api = (name: string) => ({
    reducerPath: 'someApi',
    reducer: (state = name) => state,
    middleware: () => (next: (action: unknown) => unknown) => (action: unknown) => {
      seen.push(name);
      return next(action);
    },
  });
  room.injectApiModule(api('first'));
  room.injectApiModule(api('second'));
  expect(store.getState()).toMatchObject({ someApi: 'first' });
  store.dispatch({ type: 'ping' });
  expect(seen).toEqual(['first']);
});

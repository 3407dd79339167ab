import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import {
  injectApiModule,
  resetPolicy,
  resetTokensState,
  setClientParamsConfig,
  setHnAuthToken,
  setOvatToken,
  setPolicy,
  showNetworkFailure,
  store,
  updateInternetReachable,
} from '../../store';
import { AuthGroups } from './auth-groups';
import { commonApi } from './common-api';
import { apiContext } from './context';
import { setUpGeoLocationApi } from './geo-location-endpoints';
import { setUpSearchHistoriesApi } from './search-history-endpoints';
import { vantelAPI } from './vantel-api';

const accepted = { header: { code: 0 }, data: [] };

beforeAll(() => {
  injectApiModule(commonApi);
  injectApiModule(vantelAPI);
});

beforeEach(() => {
  store.dispatch(resetPolicy());
  store.dispatch(resetTokensState());
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
  store.dispatch(showNetworkFailure(false));
  apiContext.xClientId = 'app';
});

afterEach(() => vi.unstubAllGlobals());

/** Registers an endpoint for one test and sends its request. */
const send = (name: string, request: { url?: string; params?: Record<string, unknown>; body?: object } = {}) => {
  const group = vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [name]: build.mutation<unknown, void>({
        query: () => ({ url: 'https://cp.test/x', method: 'post', ...request }),
      }),
    }),
  });
  return store.dispatch(group.endpoints[name].initiate());
};

describe('requests to the content services', () => {
  it('lets the policy replace the parameters of an endpoint, and the flags per endpoint replace both', async () => {
    const { requests } = fakeService(() => ({ body: accepted }));
    store.dispatch(setPolicy({ client: 'policy', dt: 'tvos', reg: '', ipr: 'policy' }));
    store.dispatch(setClientParamsConfig({ getFlagged: { ipr: true, ivg: false } }));
    const params = { client: 'own', reg: 'nz', ipr: 'own', ids: ['a', 'b c'], none: undefined };
    await send('getFlagged', { url: 'https://cp.test/x?limit=1', params });
    expect(requests[0].url).toBe(
      'https://cp.test/x?limit=1&client=policy&reg=nz&ipr=true&ids=a%2Cb+c&dt=tvos&ivg=false',
    );
    expect(requests[0].headers).toMatchObject({
      'x-client-id': 'policy',
      'x-device-type': 'tvos',
      'x-app-store-type': 'android',
    });
  });

  it('carries the tokens with the fourteen authorised endpoints only', async () => {
    const { requests } = fakeService(() => ({ body: accepted }));
    const names = [...Object.values(AuthGroups), 'getCatalogFacade', 'getResource', 'search'];
    for (const name of names) await send(name);
    const withTokens = names.filter((_, index) => {
      const { authorization, 'x-authorization': viewer } = requests[index].headers;
      expect([authorization, viewer]).toEqual(authorization ? ['Bearer platform', 'viewer'] : [undefined, undefined]);
      return authorization;
    });
    expect(withTokens).toEqual(Object.values(AuthGroups).filter((name) => name !== 'getEpg'));
    expect(withTokens).toHaveLength(14);
    expect(requests[0].headers).not.toHaveProperty('x-device-type');
  });

  it('never rejects, whatever comes back', async () => {
    const states = vi.fn();
    const failures = [
      () => Promise.reject(new Error('reset')),
      () => ({ status: 500, body: '<h1>Bad gateway</h1>' }),
      () => ({ status: 404, body: { header: { code: 7 } } }),
      () => ({ body: 'not json' }),
      () => ({ body: accepted, isCutOff: true }),
    ];
    for (const failure of failures) {
      fakeService(failure);
      const { error } = await send('getResource');
      states((error as { status: unknown }).status);
    }
    expect(states.mock.calls.flat()).toEqual(['FETCH_ERROR', 500, 404, 'PARSING_ERROR', 'FETCH_ERROR']);
  });

  it.each([
    [false, true],
    [true, false],
    [null, false],
  ])('when a request gets no reply and reachability is %s, the network notice shows: %s', async (reachable, shows) => {
    fakeService(() => Promise.reject(new Error('reset')));
    store.dispatch(updateInternetReachable({ isInternetReachable: reachable }));
    await send('getResource');
    expect(store.getState().network.showNetworkFailure).toBe(shows);
  });

  it('keeps no reply in the store', async () => {
    fakeService(() => ({ body: accepted }));
    await send('getResource');
    expect((store.getState() as unknown as { vantelAPI: { mutations: object } }).vantelAPI.mutations).toEqual({});
  });
});

describe('search history and geo lookup', () => {
  it.each([
    [undefined, '/user/search/delete'],
    ['', '/user/search/delete'],
    [42, '/user/search/delete/42'],
    [0, '/user/search/delete/0'],
    ['a/b', '/user/search/delete/a%2Fb'],
  ])('deletes the entry %j at %s', async (itemId, path) => {
    const { requests } = fakeService(() => ({ body: accepted }));
    const { deleteSearchHistory } = setUpSearchHistoriesApi('https://cp.test', 'tv').endpoints;
    expect(await store.dispatch(deleteSearchHistory.initiate(itemId))).toEqual({ data: true });
    expect(requests[0]).toMatchObject({ method: 'DELETE', path, params: { client: 'tv' } });
  });

  it('reports a write that the service refused in its envelope', async () => {
    const { requests } = fakeService(() => ({ body: { header: { code: 12 } } }));
    const { createSearchHistory } = setUpSearchHistoriesApi('https://cp.test', 'tv').endpoints;
    expect(await store.dispatch(createSearchHistory.initiate({ text: 'news' }))).toEqual({ data: false });
    expect(requests[0]).toMatchObject({ method: 'PUT', body: { text: 'news' } });
  });

  it('asks for the place of the device with the headers of the application', async () => {
    const { requests } = fakeService(() => ({ body: { header: { code: 0 }, data: { country: 'NZ' } } }));
    store.dispatch(setPolicy({ client: 'policy' }));
    const { getGeoLocation } = setUpGeoLocationApi('https://geo.test').endpoints;
    expect(await store.dispatch(getGeoLocation.initiate())).toEqual({ data: { country: 'NZ' } });
    expect(requests[0].url).toBe('https://geo.test/device/location/lookup');
    expect(requests[0].headers).toMatchObject({
      authorization: 'Bearer platform',
      'x-client-id': 'app',
      'x-device-type': 'androidmobile',
      'x-app-store-type': 'android',
    });
  });
});

import { afterEach, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import { injectApiModule, setHnAuthToken, store } from '../../store';
import { APISDK } from './api-sdk';
import { commonApi } from './common-api';
import { vantelAPI } from './vantel-api';

afterEach(() => vi.unstubAllGlobals());

it('points every endpoint at the newest configuration', async () => {
  injectApiModule(commonApi);
  injectApiModule(vantelAPI);
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  const { requests } = fakeService(() => ({ body: { header: { code: 0 }, data: [] } }));
  const api = new APISDK();
  expect(api.searchHistoryApi.endpoints).toBeUndefined();

  api.init({ loggingEnabled: true, xClientId: 'app' });
  api.initializeEndpoints({ searchHistoryEndpoint: 'https://old.test', geoLocationEndpoint: 'https://old.test' });
  const { searchHistoryApi } = api;
  const config = {
    searchHistoryEndpoint: 'https://new.test',
    geoLocationEndpoint: 'https://geo.test',
    xClientId: 'tv',
  };
  api.initializeEndpoints(config);
  expect(api.config).toBe(config);

  await store.dispatch(searchHistoryApi.endpoints.getSearchHistories.initiate({ pageNumber: 0 }));
  await store.dispatch(api.geoLocationApi.endpoints.getGeoLocation.initiate());
  expect(requests[0].url).toBe('https://new.test/user/search/list?pageNumber=0&pageSize=50&client=tv');
  expect(requests[1].url).toBe('https://geo.test/device/location/lookup');
  expect(requests.map(({ headers }) => headers['x-client-id'])).toEqual(['tv', 'app']);
});

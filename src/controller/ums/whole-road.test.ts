import { afterAll, beforeAll, expect, it } from 'vitest';
import { type RunningServices, startServices } from '../../../services/server';
import { createClient } from '../../../services/testClient';
import { APISDKInstance, commonApi, evergentApi, vantelAPI } from '../../api';
import { getCatalogPolicies, injectApiModule, setPolicy, store, updateAppConfig } from '../../store';
import { OTPRequestContext, UserType } from '../../types';
import { UmsController } from './ums-controller';

let services: RunningServices;
let client: ReturnType<typeof createClient>;
let ums: UmsController;

beforeAll(async () => {
  services = await startServices({ quiet: true });
  client = createClient(services);
  await client.control('reset', {});
  const { url } = services;
  const launch = { oauthGrantType: 'client_credentials', clientID: 'wexa-local', clientSecret: 'wexa-local' };
  store.dispatch(updateAppConfig({ configs: launch }));
  store.dispatch(setPolicy({ client: 'wexa-local', dt: 'androidmobile', reg: 'nz' }));
  for (const api of [evergentApi, vantelAPI, commonApi]) injectApiModule(api);
  const nothing = async () => {};
  ums = new UmsController(
    'evergent',
    store.dispatch,
    APISDKInstance,
    store.getState,
    { languageMapping: { English: 'en' }, getCatalogPolicies },
    () => {},
    {
      configurePlayer: nothing,
      getCatalogFacade: nothing,
      setAnonmyousSession: nothing,
      navigateToStorefront: nothing,
    },
  );
  APISDKInstance.initializeEndpoints({
    oAuthURL: `${url}/oauth/token`,
    bookmarksEndpoint: `${url}/cp`,
    dataStoreEndpoint: `${url}/cp`,
    searchHistoryEndpoint: `${url}/cp`,
    umsEndpoint: `${url}/ums/wexa`,
    umsApiKey: 'local-key',
    channelPartnerID: 'wexa-local',
    xClientId: 'wexa-local',
    getLoggedInUserOvatToken: ums.getLoggedInUserOvatToken,
  });
});
afterAll(() => services.close());

const history = () => store.dispatch(APISDKInstance.searchHistoryApi.endpoints.getSearchHistories.initiate({}));

it('a viewer signs in by code, uses the service past the end of every token, changes the profile and signs out', async () => {
  expect(await ums.createOTP('ana@example.com')).toMatchObject({ success: true });
  const { code } = (await client.send('GET', '/_control/otp/ana@example.com')).body;
  expect(await ums.confirmOTP(code, 'ana@example.com', OTPRequestContext.LOGIN)).toMatchObject({ success: true });
  expect(store.getState().user).toMatchObject({ userType: UserType.Authenticated, selectedProfileId: 'ana' });

  const { createSearchHistory } = APISDKInstance.searchHistoryApi.endpoints;
  expect(await store.dispatch(createSearchHistory.initiate({ text: 'ferry' }))).toEqual({ data: true });
  expect((await history()).data?.data).toMatchObject([{ text: 'ferry' }]);

  await client.control('settings', { clockOffsetMs: 3_601_000 });
  const { refreshToken } = store.getState().refresh;
  expect(await ums.getAccountDevices()).toMatchObject({ success: true });
  expect(store.getState().refresh.refreshToken).not.toBe(refreshToken);

  const ben = store.getState().user.profiles.find(({ contactID }) => contactID === 'ben');
  expect(await ums.setProfile(ben!)).toEqual({ success: true });

  await ums.logout(false);
  expect(store.getState().user.userType).toBe(UserType.NotAuthenticated);
  expect(await ums.getAccountProfiles()).toMatchObject({ data: { responseCode: '0' } });
});

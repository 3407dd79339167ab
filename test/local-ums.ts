import { type RunningServices, startServices } from '../services/server';
import { createClient } from '../services/testClient';
import { APISDKInstance, commonApi, evergentApi, vantelAPI } from '../src/api';
import { UmsController } from '../src/controller/ums/ums-controller';
import { getCatalogPolicies, injectApiModule, setPolicy, store, updateAppConfig } from '../src/store';

/** The user-management controller at work with local services of its own. */
export async function startLocalUms() {
  const services: RunningServices = await startServices({ quiet: true });
  const client = createClient(services);
  await client.control('reset', {});
  const { url } = services;
  const launch = { oauthGrantType: 'client_credentials', clientID: 'wexa-local', clientSecret: 'wexa-local' };
  store.dispatch(updateAppConfig({ configs: launch }));
  store.dispatch(setPolicy({ client: 'wexa-local', dt: 'androidmobile', reg: 'nz' }));
  for (const api of [evergentApi, vantelAPI, commonApi]) injectApiModule(api);
  const nothing = async () => {};
  const ums = new UmsController(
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
  return { services, client, ums };
}

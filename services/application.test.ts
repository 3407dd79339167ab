import { afterAll, beforeAll, expect, it } from 'vitest';
import { APISDKInstance, commonApi, evergentApi, vantelAPI } from '../src/api';
import { injectApiModule, setAccessToken, setOvatToken, setPolicy, store, updateAppConfig } from '../src/store';
import { type RunningServices, startServices } from './server';
import { createClient } from './testClient';

// The application's own requests and records against these services: each side is tested alone elsewhere.

let services: RunningServices;
let config: Record<string, any>;

beforeAll(async () => {
  services = await startServices({ quiet: true, plainConfig: true });
  const answer = await (await fetch(`${services.url}/config/launch/config`)).json();
  config = Object.fromEntries(answer.config.map(({ key, value }: { key: string; value: unknown }) => [key, value]));
  for (const api of [commonApi, vantelAPI, evergentApi]) injectApiModule(api);
  store.dispatch(updateAppConfig({ configs: config }));
  store.dispatch(setPolicy({ client: 'wexa-local', dt: 'androidmobile', reg: 'nz' }));
  APISDKInstance.initializeEndpoints({
    catalogEndpoint: config.catalogURL,
    dataStoreEndpoint: config.vodMetaDataURL,
    personalizationEndpoint: config.personalisationURL,
    favoriteEndpoint: config.favoriteURL,
    epgEndpoint: config.vodMetaDataURL,
    searchEndpoint: config.searchURL,
    oAuthURL: config.oAuthURL,
    guestHnatURL: config.guestHnatURL,
    umsEndpoint: `${config.UmsURL}/wexa`,
    umsApiKey: config.umsApiKey,
    channelPartnerID: config.channelPartnerID,
  } as never);
});
afterAll(() => services.close());

it('reads a storefront, the guide and search results', async () => {
  const { catalogApi, epgApi, searchApi } = APISDKInstance;
  const getCardStyle = () => ({}) as never;
  const { catalog } = await store.dispatch(catalogApi.endpoints.getCatalogFacade.initiate({ getCardStyle })).unwrap();
  const [home, ...others] = catalog.tabs;
  expect(home.containers[0].resources[0].getTitle('te')).toBe('చివరి రాత్రి పడవ');
  expect(home.personalizedContainerTypes).toContain('continue_watching');
  expect(others.every(({ containers }) => containers.length === 0)).toBe(true);
  const films = home.containers.find(({ hasSeeAll }) => hasSeeAll);
  expect(films?.resources.at(-1)).toMatchObject({ id: 'viewAll', collectionLayout: 'grid' });

  const day = { start: '2027-01-01T00:00:00Z', end: '2027-01-01T23:59:59Z' };
  const [channel] = await store.dispatch(epgApi.endpoints.getEpg.initiate(day)).unwrap();
  expect(channel.programs[0].programInfo?.getTitle()).not.toBe('');
  expect(channel.programs[0].scheduledStartDate?.getTime()).toBeGreaterThan(0);

  const found = await store.dispatch(searchApi.endpoints.getSearchResults.initiate({ term: 'harbour' })).unwrap();
  expect(found.data[0]).toMatchObject({ id: 'harbour-lights', seasonsCount: 2, isPremium: false });
});

it("signs a viewer in and brings the profile's own data", async () => {
  const { tokens } = await createClient(services).signIn('ana@example.com');
  store.dispatch(setAccessToken({ accessToken: tokens.accessToken, accessTokenExpiresIn: 3600 }));
  const { ev, favoritesApi, personalizationApi } = APISDKInstance;
  await store.dispatch(ev.profile.endpoints.getAccountProfiles.initiate());
  expect(store.getState().user.profiles.map(({ firstName }) => firstName)).toEqual(['Ana', 'Ben', 'Mia']);

  const entitled = await store
    .dispatch(
      ev.entitlements.endpoints.getEntitlements.initiate({
        contactID: 'ana',
        returnProductAttributes: true,
        returnUpgradableFlag: true,
      }),
    )
    .unwrap();
  store.dispatch(
    setOvatToken({ ovatToken: entitled.ovatToken, ovatExpiresIn: Number(entitled.ovatTokenExpiry) * 1000 }),
  );
  const rails = await store
    .dispatch(
      personalizationApi.endpoints.getPersonalization.initiate({
        tags: ['continue_watching'],
        profileId: 'ana',
      } as never),
    )
    .unwrap();
  expect(rails.continue_watching.resources[0]).toMatchObject({
    id: 'harbour-lights-s1e2',
    progressOffset: 21 * 60_000,
  });
  const list = await store.dispatch(favoritesApi.endpoints.getWatchList.initiate({} as never)).unwrap();
  expect(list.adaptedResources?.map(({ id }) => id)).toEqual([
    'harbour-lights',
    'paper-comets',
    'signals-from-nobody',
    'house-of-neem',
    'the-tidewatchers',
  ]);
});

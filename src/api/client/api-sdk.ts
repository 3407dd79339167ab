import { setUpBookmarksApi } from '../endpoints/bookmark-endpoints';
import { setUpCatalogApi } from '../endpoints/catalog-endpoints';
import { setUpDataStoreApi } from '../endpoints/data-store-endpoints';
import { setUpEpgApi } from '../endpoints/epg-endpoints';
import { setFavouritesApi } from '../endpoints/favorite-endpoints';
import { setUpPersonalizationApi } from '../endpoints/personalization-endpoints';
import { setUpRecommendationsApi } from '../endpoints/recommendation-endpoints';
import { setUpSearchApi } from '../endpoints/search-endpoints';
import { setUpSmartWatchApi } from '../endpoints/smart-watch-endpoints';
import { setUpStorefrontApi } from '../endpoints/storefront-endpoints';
import { setUpUserCohortEndpoint } from '../endpoints/user-cohort-endpoints';
import { setUpCommonApi } from '../tokens/token-endpoints';
import { setUpEvergentApis } from '../ums/set-up';
import { apiContext } from './context';
import { setUpGeoLocationApi } from './geo-location-endpoints';
import { setUpSearchHistoriesApi } from './search-history-endpoints';
import type { ApiConfig } from './types';

/** A group has no endpoints before the client is configured. */
const unconfigured = <Group>() => ({}) as Group;

/** The one way to every service of the content platform and of subscriber management. */
export class APISDK {
  loggingEnabled = false;
  catalogApi = unconfigured<ReturnType<typeof setUpCatalogApi>>();
  dataStoreApi = unconfigured<ReturnType<typeof setUpDataStoreApi>>();
  recommendationsApi = unconfigured<ReturnType<typeof setUpRecommendationsApi>>();
  searchApi = unconfigured<ReturnType<typeof setUpSearchApi>>();
  searchHistoryApi = unconfigured<ReturnType<typeof setUpSearchHistoriesApi>>();
  commonApi = unconfigured<ReturnType<typeof setUpCommonApi>>();
  bookmarkApi = unconfigured<ReturnType<typeof setUpBookmarksApi>>();
  favoritesApi = unconfigured<ReturnType<typeof setFavouritesApi>>();
  ev = unconfigured<ReturnType<typeof setUpEvergentApis>>();
  geoLocationApi = unconfigured<ReturnType<typeof setUpGeoLocationApi>>();
  personalizationApi = unconfigured<ReturnType<typeof setUpPersonalizationApi>>();
  epgApi = unconfigured<ReturnType<typeof setUpEpgApi>>();
  userCohortApi = unconfigured<ReturnType<typeof setUpUserCohortEndpoint>>();
  smartWatchApi = unconfigured<ReturnType<typeof setUpSmartWatchApi>>();
  storefrontApi = unconfigured<ReturnType<typeof setUpStorefrontApi>>();

  get XClientId(): string | undefined {
    return apiContext.xClientId;
  }

  get config(): ApiConfig | undefined {
    return apiContext.config;
  }

  init({ loggingEnabled = false, xClientId }: { loggingEnabled?: boolean; xClientId?: string }): void {
    this.loggingEnabled = loggingEnabled;
    apiContext.xClientId = xClientId;
  }

  getXClientId(): string | undefined {
    return apiContext.xClientId;
  }

  /** Points every endpoint at the addresses of a launch configuration; a later one replaces the earlier. */
  initializeEndpoints(config: ApiConfig): void {
    apiContext.config = config;
    const client = config.xClientId ?? '';
    this.geoLocationApi = setUpGeoLocationApi(config.geoLocationEndpoint ?? '');
    this.catalogApi = setUpCatalogApi(config.catalogEndpoint);
    this.dataStoreApi = setUpDataStoreApi(config.dataStoreEndpoint);
    this.personalizationApi = setUpPersonalizationApi(config.personalizationEndpoint);
    this.recommendationsApi = setUpRecommendationsApi(config.recomendationsEndpoint ?? '');
    this.searchApi = setUpSearchApi(config.searchEndpoint ?? '', client);
    this.searchHistoryApi = setUpSearchHistoriesApi(config.searchHistoryEndpoint ?? '', client);
    this.userCohortApi = setUpUserCohortEndpoint(config.userCohortEndpoint ?? '', client);
    this.smartWatchApi = setUpSmartWatchApi(config.smartWatchServiceEndpoint ?? '', client);
    this.commonApi = setUpCommonApi(config.oAuthURL, config.guestHnatURL);
    this.ev = setUpEvergentApis(config);
    this.epgApi = setUpEpgApi(config.epgEndpoint ?? '');
    this.storefrontApi = setUpStorefrontApi(config.storefrontEndpoint ?? '');
    if (!this.dataStoreApi) throw new Error('dataStoreApi must be initialized before personalization APIs');
    // Both turn the identifiers of a list into content records by the data store's lookup.
    this.bookmarkApi = setUpBookmarksApi(config.bookmarksEndpoint ?? '', this.dataStoreApi);
    this.favoritesApi = setFavouritesApi(config.favoriteEndpoint ?? '', this.dataStoreApi);
  }
}

export const APISDKInstance = new APISDK();

/*
 * Translates the names used by the configuration service into those of the API client. Addresses
 * pass through unchecked, so one that the service leaves out arrives as undefined; only the UMS
 * endpoint goes through the environment's own rules.
 */
import type { ApiConfig } from '../../api';
import type { LaunchConfigResult } from '../../types';
import type { EnvironmentUtils } from '../environments/environment-utils';

/** The addresses that the API client asks. Their values pass as the configuration service sent them. */
type ServiceValues = Partial<Record<string, string>>;

/**
 * Gives either the key or the user with its token, never both. A key of ' key ' becomes 'key',
 * while '  ' trims to nothing and falls back to user and token.
 */
const getUmsCredentials = ({ umsApiKey, umsApiUser, umsApiToken }: ServiceValues): Partial<ApiConfig> => {
  const key = umsApiKey?.trim();
  return key ? { umsApiKey: key } : { umsApiUser, umsApiToken };
};

export const getApiConfig = ({ appConfig }: LaunchConfigResult, environmentUtils: EnvironmentUtils): ApiConfig => {
  // The cast checks nothing at run time.
  const values = (appConfig ?? {}) as ServiceValues;
  return {
    catalogEndpoint: values.catalogURL,
    dataStoreEndpoint: values.vodMetaDataURL,
    epgEndpoint: values.vodMetaDataURL,
    recomendationsEndpoint: values.recommendURL,
    searchEndpoint: values.searchURL,
    personalizationEndpoint: values.personalisationURL ?? values.personalizationURL,
    searchHistoryEndpoint: values.searchHistoryURL,
    bookmarksEndpoint: values.bookmarkURL,
    favoriteEndpoint: values.favoriteURL,
    geoLocationEndpoint: values.geoLocationURL,
    userCohortEndpoint: values.userCohortURL,
    smartWatchServiceEndpoint: values.smartWatchServiceURL,
    storefrontEndpoint: values.storefrontURL,
    oAuthURL: values.oAuthURL,
    guestHnatURL: values.guestHnatURL,
    xClientId: values.xClientId,
    channelPartnerID: values.channelPartnerID,
    umsEndpoint: environmentUtils.getUmsEndpoint({ UmsURL: values.UmsURL }),
    ...getUmsCredentials(values),
  };
};

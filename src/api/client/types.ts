import type { FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query';

/** Path and method of one operation, relative to its service's base address. */
export interface EndpointEntry {
  url: string;
  method: 'get' | 'post' | 'put' | 'delete';
}

export type EndpointTable = Record<string, EndpointEntry>;

/** What an endpoint asks the request layer to send: full address, method, parameters, body and own headers. */
export type ApiRequest = FetchArgs;

/** HTTP status and parsed body of a refused request, or the mark of a request that got no reply. */
export type ApiFailure = FetchBaseQueryError;

export interface ContentServiceHeader {
  /** 0 means success; every other value is the service's failure code. */
  code: number;
  message?: string;
  source?: string;
  system_time?: string;
  tracking_id?: string;
  /** Total number of matches, on paged and search replies. */
  count?: number;
}

/** The JSON reply of every content service. */
export interface ContentServiceEnvelope<Data = unknown> {
  header: ContentServiceHeader;
  data: Data;
}

export interface ContentAccessToken {
  ovatToken?: string;
  ovatExpiresIn?: number;
  errorCode?: string;
  errorMessage?: string;
  /** Why there's no answer of the service at all. */
  error?: unknown;
}

/** Addresses and credentials of all services, taken from the launch configuration. */
export interface ApiConfig {
  catalogEndpoint?: string;
  dataStoreEndpoint?: string;
  epgEndpoint?: string;
  recomendationsEndpoint?: string;
  searchEndpoint?: string;
  personalizationEndpoint?: string;
  searchHistoryEndpoint?: string;
  bookmarksEndpoint?: string;
  favoriteEndpoint?: string;
  geoLocationEndpoint?: string;
  userCohortEndpoint?: string;
  smartWatchServiceEndpoint?: string;
  storefrontEndpoint?: string;
  oAuthURL?: string;
  guestHnatURL?: string;
  xClientId?: string;
  channelPartnerID?: string;
  umsEndpoint?: string;
  umsApiKey?: string;
  umsApiUser?: string;
  umsApiToken?: string;
  /** Brings the signed-in viewer's content-access token up to date in the store. */
  getLoggedInUserOvatToken?: (options?: { contactID?: string; forceRefresh?: boolean }) => Promise<ContentAccessToken>;
  /** Obtains a content-access token for a viewer without an account. */
  setAnonmyousSession?: () => Promise<void>;
}

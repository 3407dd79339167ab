// The records that this room makes

export { isMissing, useAskAgain, useLoad } from '../store';
export type {
  AdaptedResource,
  CaptionMetadataAdapter,
  CardStyleParams,
  CatalogPagination,
  CatalogTab,
  ChannelInfo,
  ContainerExtraData,
  ContainerRecord,
  ContainerSponsorData,
  CustomSponsorTag,
  DeviceRatio,
  EntitlementInfo,
  EpgChannel,
  ExternalImage,
  GetCardStyle,
  LocalizedText,
  LocalizedTexts,
  PdpDisplayText,
  ProgramInfo,
  RatingEntry,
  RatingMetadataAdapter,
  RawContainer,
  RawEntitlement,
  RawResource,
  ResourceAnalyticsParams,
  ResourceFields,
  ResourceGetters,
  ResourceImages,
  ResourceMarker,
  ResourcePerson,
  ResourceRecord,
  SeoInfo,
  SeriesInfo,
  StreamingUrls,
} from '../types';
export { APISDK, APISDKInstance } from './client/api-sdk';
export { createBaseRequest } from './client/base-request';
export { commonApi } from './client/common-api';
export { gotNoReply } from './client/failures';
export { setUpGeoLocationApi } from './client/geo-location-endpoints';
export { createRequestSlice } from './client/request-slice';
export type { SearchHistoryEntry } from './client/search-history-endpoints';
export type {
  ApiConfig,
  ApiFailure,
  ContentAccessToken,
  ContentServiceEnvelope,
  ContentServiceHeader,
} from './client/types';
export { vantelAPI } from './client/vantel-api';
export type { Bookmark } from './endpoints/bookmark-endpoints';
export { setUpBookmarksApi } from './endpoints/bookmark-endpoints';
export { setUpCatalogApi } from './endpoints/catalog-endpoints';
export { setUpDataStoreApi } from './endpoints/data-store-endpoints';
export { setUpEpgApi } from './endpoints/epg-endpoints';
export { setFavouritesApi } from './endpoints/favorite-endpoints';
export { setUpPersonalizationApi } from './endpoints/personalization-endpoints';
export { setUpRecommendationsApi } from './endpoints/recommendation-endpoints';
export type { ExtraParams, ResourceListReply } from './endpoints/resource-list-reply';
export type { SearchReply } from './endpoints/search-endpoints';
export { setUpSearchApi } from './endpoints/search-endpoints';
export { setUpSmartWatchApi } from './endpoints/smart-watch-endpoints';
export { setUpStorefrontApi } from './endpoints/storefront-endpoints';
export { setUpUserCohortEndpoint } from './endpoints/user-cohort-endpoints';
export { getResourceCaptionMetadata, getResourceRatingMetadata } from './model/caption';
export type { CatalogResponse, StorefrontCatalog } from './model/catalog';
export { adaptCatalogResponse } from './model/catalog';
export { mapChannelInfo } from './model/channel-info';
export type { CollectionRecord } from './model/collection';
export { adaptCollection, adaptCollections } from './model/collection';
export { adaptContainer, adaptNoSearchResources, adaptResource, adaptResources } from './model/container';
export { adaptEpgChannel } from './model/epg-channel';
export {
  getImageUrl,
  getLocalizedValue,
  getLocalizedValues,
  secondsToFormattedString,
} from './model/localized';
export type { PersonalizationMap, PersonalRail, PersonalResource } from './model/personal-rails';
export { isContentPremium } from './model/premium';
export { mapProgramInfo } from './model/program-info';
export { ResourceClass } from './model/resource-class';
export type { SeriesMetadata } from './model/season';
export { isSeeAllEnabled, prepareSeeAllResource, SEE_ALL_ID } from './model/see-all';
export type { SystemMessageRecord, VersionCondition } from './model/system-message';
export * from './paging/paged-content';
export type { PaginatedStorefrontState } from './paging/storefront-state';
export { initialState, reducer } from './paging/storefront-state';
export type { PaginatedApiResult } from './paging/use-paginated-api';
export { usePaginatedApi } from './paging/use-paginated-api';
export { usePaginatedStorefrontApi } from './paging/use-paginated-storefront-api';
export * from './progress/lookups';
export { refreshVantelTokens } from './tokens/refresh-tokens';
export { setUpAuthEvergentApi } from './ums/auth-endpoints';
export { type DeviceRemoval, setUpDeviceManagementEvergentApi } from './ums/device-management-endpoints';
export { setUpEntitlementsEvergentApi } from './ums/entitlements-endpoints';
export { evergentApi, type RenewalOutcome, renewSession } from './ums/evergent-api';
export { setUpParentalControlEvergentApi } from './ums/parental-control-endpoints';
export { setUpProductsEvergentApi } from './ums/products-endpoints';
export { type ContactReply, type ProfileChange, setUpProfileEvergentApi } from './ums/profile-endpoints';
export { hasSessionTokens } from './ums/session-renewal';
export type * from './ums/types';

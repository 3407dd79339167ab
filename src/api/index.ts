export type { CaptionMetadataAdapter, RatingEntry, RatingMetadataAdapter } from './model/caption';
export type { CatalogPagination, CatalogResponse, CatalogTab, SeoInfo, StorefrontCatalog } from './model/catalog';
export { adaptCatalogResponse } from './model/catalog';
export type { ChannelInfo } from './model/channel-info';
export type { CollectionRecord } from './model/collection';
export { adaptCollection, adaptCollections } from './model/collection';
export { adaptContainer, adaptNoSearchResources, adaptResource, adaptResources } from './model/container';
export type {
  CardStyleParams,
  ContainerRecord,
  ContainerSponsorData,
  DeviceRatio,
  GetCardStyle,
  RawContainer,
} from './model/container-record';
export type { EpgChannel } from './model/epg-channel';
export { adaptEpgChannel } from './model/epg-channel';
export type { LocalizedText, LocalizedTexts } from './model/localized';
export {
  getImageUrl,
  getLocalizedValue,
  getLocalizedValues,
  secondsToFormattedString,
} from './model/localized';
export { isContentPremium } from './model/premium';
export type { ProgramInfo } from './model/program-info';
export type { ExternalImage, RawEntitlement, RawResource, StreamingUrls } from './model/raw-resource';
export type {
  AdaptedResource,
  ContainerExtraData,
  CustomSponsorTag,
  EntitlementInfo,
  PdpDisplayText,
  ResourceAnalyticsParams,
  ResourceFields,
  ResourceGetters,
  ResourceImages,
  ResourceMarker,
  ResourcePerson,
  ResourceRecord,
  SeriesInfo,
} from './model/record/resource-record';
export { ResourceClass } from './model/resource-class';
export { isSeeAllEnabled, prepareSeeAllResource, SEE_ALL_ID } from './model/see-all';

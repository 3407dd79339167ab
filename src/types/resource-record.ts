import type {
  CatalogDeviceType,
  ContentSponsorTagType,
  PlayerMarkerType,
  ResourceType,
  SmartWatchActionType,
} from './content';
import type { ChannelInfo, ProgramInfo } from './program-info';
import type { LocalizedTexts, RawResource, StreamingUrls } from './raw-resource';

/** A tag under a title: premium mark, picture or sound quality, or the age rating. */
export interface RatingEntry {
  rating: string;
  ratingIcon?: string;
  ageRating?: boolean;
}

/** Chooses the parts of a caption line, such as year, genre and run time. */
export type CaptionMetadataAdapter = (
  readTexts: (values: LocalizedTexts | undefined, lang: string) => string[],
  lang: string,
  raw: RawResource,
  extra?: unknown,
) => string[];

export type RatingMetadataAdapter = (raw: RawResource) => RatingEntry[];

type Localized<Value> = (lang?: string) => Value;

/** Where a record stands on its screen; every position counts from 0. */
export interface ResourceAnalyticsParams {
  containerPosition?: number;
  resourcePosition?: number;
  containerID?: string;
  containerName?: string;
  containerLayout?: string;
  collectionID?: string;
  collectionName?: string;
}

/** The rail that a record was delivered in. */
export interface ContainerExtraData {
  containerId?: string;
  /** How many items the service holds, and the address of the full list. */
  i?: { count?: number; cu?: string }[];
  /** Where the rail's see-all entry leads. */
  containerSeeAllNu?: string;
  containerTitle?: Localized<string>;
}

/** Image keys ("0-16x9") by use, not addresses. */
export interface ResourceImages {
  poster?: string;
  banner?: string;
  thumbnail?: string;
  landscape?: string;
  portrait?: string;
  posterV2?: string;
  title?: string;
}

export interface ResourcePerson {
  id: string;
  getName: Localized<string>;
  imageUrl?: string;
}

/** A stretch of the timeline, in seconds from the start. */
export interface ResourceMarker {
  type: PlayerMarkerType;
  startTime: number;
  endTime: number;
}

export interface SeriesInfo {
  seriesId: string;
  seasonId?: string;
  externalSeriesId?: string;
  episodeNumber?: number;
  seasonNumber?: number;
  getSeriesTitle: Localized<string>;
  getSeasonTitle: Localized<string>;
}

export interface ContentRights {
  startDate?: Date;
  startDateRaw?: string;
  endDate?: Date;
  endDateRaw?: string;
  regions: string[];
}

export interface ResourceAvailability {
  isAvailable: boolean;
  availableFrom?: Date;
  availableFromRaw?: string;
  availableTo?: Date;
  availableToRaw?: string;
  reason?: string;
}

export interface ResourcePricing {
  type?: string;
  amount?: number;
  currency?: string;
  validFrom?: Date;
  validFromRaw?: string;
  validTo?: Date;
  validToRaw?: string;
}

export interface ExternalIdRef {
  type: string;
  value: string;
}

export interface EntitlementInfo {
  countryCode?: string;
  product?: string;
  servicePackage?: string | string[];
}

/** A text for the details page with the colour it's drawn in. */
export interface PdpDisplayText {
  colorCode: string;
  text?: string;
}

export interface CustomSponsorTag {
  deviceTypes: CatalogDeviceType[];
  sponsorStartDate?: Date;
  sponsorStartDateRaw?: string;
  sponsorEndDate?: Date;
  sponsorEndDateRaw?: string;
  id: string;
  getSponsorTagName: Localized<string>;
  production: string;
  sponsorType?: ContentSponsorTagType;
  supportedImageAspectRatios: string[];
}

/** What is derived from a content item when its record is made. */
export interface ResourceFields {
  id: string;
  /** URL name, used in screen paths and deep links */
  nu: string;
  contentType: ResourceType;
  resContainerType?: string;
  collectionLayout?: string;
  isPublished: boolean;
  updatedTime?: string;
  analyticsParams?: ResourceAnalyticsParams;
  containerExtraData?: ContainerExtraData;

  languages: string[];
  regions: string[];
  deviceTypes: CatalogDeviceType[];

  startDate?: Date;
  startDateRaw?: string;
  endDate?: Date;
  endDateRaw?: string;
  eventStartDate?: Date;
  eventStartDateRaw?: string;
  eventEndDate?: Date;
  eventEndDateRaw?: string;
  eventReplayEndDate?: Date;
  eventReplayEndDateRaw?: string;
  scheduledStartDate?: Date;
  scheduledStartDateRaw?: string;
  scheduledEndDate?: Date;
  scheduledEndDateRaw?: string;
  licenseWindowStartDate?: Date;
  licenseWindowStartDateRaw?: string;
  licenseWindowEndDate?: Date;
  licenseWindowEndDateRaw?: string;
  competitionStartDate?: Date;
  competitionStartDateRaw?: string;
  competitionEndDate?: Date;
  competitionEndDateRaw?: string;

  images: ResourceImages;
  supportedImageAspectRatios?: string[];

  /** seconds */
  runtime?: number;
  duration?: number;
  /** "1h 30m", or "" */
  formattedRuntime: string;
  releaseYear?: string | number;
  cast: ResourcePerson[];
  directors: ResourcePerson[];
  videoQuality?: string;
  videoCodec: string[];
  rating?: string;
  parentalRating?: string;
  advisory?: string;
  subtitleTrackLanguages: string[];
  supportedSubtitleLanguages?: string | string[];
  audDesc?: boolean;
  cc?: boolean;
  streamingUrls?: StreamingUrls;
  markers: ResourceMarker[];
  trailerIds?: string[];
  freePreview?: boolean;
  /** where the viewer stopped, in milliseconds, while `runtime` counts seconds */
  progressOffset?: number;
  /** The service couldn't tell that place: the viewer may be far into the film. */
  isPlaceUnknown?: boolean;
  /** Set for the episodes of a list: the viewer has seen it to its end. */
  isFullyWatched?: boolean;
  smartWatchActionType?: SmartWatchActionType;
  aopCount?: number;

  isPremium: boolean;
  /** service packages that hold the item */
  entitlements?: string[];
  contentRights?: ContentRights;
  availability?: ResourceAvailability;
  pricing?: ResourcePricing;
  pdpExpiryText?: PdpDisplayText;
  pdpUpComingText?: PdpDisplayText;

  isDvrEnabled?: boolean;
  dvrDuration?: number;

  seriesInfo?: SeriesInfo;
  seasonsCount?: number;
  episodesCount?: number;
  bonusCount?: number;
  seasonOrder?: string;
  episodeOrder?: string;

  mediaId?: string;
  externalId?: string;
  externalIds?: ExternalIdRef[];
  categories?: string[];
  tags?: string[];
  providerName?: string;
  customSponsorTags: CustomSponsorTag[];

  votingEnabled?: boolean;
  votingStartTime?: string;
  votingProvider?: string;
  votingEndTime?: string;

  sportsLeague?: string;
  sportType?: string;
  competitionCode?: string;
  competitionStage?: string;
  programSubType?: string;
  sportsCode?: string;
  categoryCode?: string;
  collectionCode?: string;

  channelId?: string;
  channelInfo?: ChannelInfo;
  programInfo?: ProgramInfo;
}

/** Answers that depend on a language or country. They stay bound to the record that made them. */
export interface ResourceGetters {
  getTitle: Localized<string>;
  getEventTitle: Localized<string>;
  getSubtitle: Localized<string>;
  getDescription: Localized<string>;
  getLongDescription: Localized<string>;
  getShortDescription: Localized<string>;
  getGenres: Localized<string[]>;
  getTags: Localized<string[]>;
  getDisplayTags: Localized<string[]>;
  getCustomBannerTags: Localized<string[]>;
  getCaptionMetadata: (lang?: string, adapter?: CaptionMetadataAdapter, extra?: unknown) => string | undefined;
  getRatingMetadata: (adapter?: RatingMetadataAdapter) => RatingEntry[] | undefined;
  getContentTagForHero: Localized<string[]>;
  getContentTagApartHero: Localized<string[]>;
  getCustomMsgForHero: Localized<string[]>;
  getCustomMsgApartHero: Localized<string[]>;
  getMoods: Localized<string[]>;
  getProductionHouse: Localized<string[]>;
  getKeywords: Localized<string[]>;
  getEntitlements: (countryCode: string) => EntitlementInfo | undefined;
  getCustomTag1: Localized<string>;
  getCustomTag2: Localized<string>;
  getCustomTag3: Localized<string>;
  getSmartWatchCTA: Localized<string>;
}

/** An item already in the record's own form. */
export type AdaptedResource = Partial<ResourceFields & ResourceGetters>;

/** The members that a record owns, and so everything that a field-by-field copy of it has. */
export interface ResourceRecord extends ResourceFields, ResourceGetters {
  rawData?: RawResource;
  adaptedData?: AdaptedResource;
}

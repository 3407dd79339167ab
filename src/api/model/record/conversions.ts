import type { AdaptedResource, ContainerExtraData, RawContainer, ResourceRecord } from '../../../types';
import { getLocalizedValue } from '../localized';
import type { StoredResults } from './stored-results';

/** The fields that an adapted copy of a record carries, in their order. */
const ADAPTED_FIELDS = [
  'id',
  'nu',
  'getTitle',
  'getEventTitle',
  'getSubtitle',
  'getDescription',
  'getLongDescription',
  'getShortDescription',
  'getGenres',
  'getTags',
  'getDisplayTags',
  'getCaptionMetadata',
  'getRatingMetadata',
  'getCustomBannerTags',
  'getContentTagForHero',
  'getContentTagApartHero',
  'getCustomMsgForHero',
  'getCustomMsgApartHero',
  'getMoods',
  'getCustomTag1',
  'getCustomTag2',
  'getCustomTag3',
  'getSmartWatchCTA',
  'languages',
  'regions',
  'deviceTypes',
  'isPublished',
  'startDate',
  'startDateRaw',
  'endDate',
  'endDateRaw',
  'eventStartDate',
  'eventStartDateRaw',
  'eventEndDate',
  'eventEndDateRaw',
  'scheduledStartDate',
  'scheduledStartDateRaw',
  'scheduledEndDate',
  'scheduledEndDateRaw',
  'licenseWindowStartDate',
  'licenseWindowStartDateRaw',
  'licenseWindowEndDate',
  'licenseWindowEndDateRaw',
  'images',
  'contentType',
  'runtime',
  'formattedRuntime',
  'releaseYear',
  'cast',
  'directors',
  'videoQuality',
  'videoCodec',
  'getProductionHouse',
  'rating',
  'streamingUrls',
  'getKeywords',
  'isPremium',
  'isDvrEnabled',
  'dvrDuration',
  'markers',
  'seriesInfo',
  'entitlements',
  'getEntitlements',
  'contentRights',
  'mediaId',
  'externalIds',
  'externalId',
  'categories',
  'tags',
  'parentalRating',
  'availability',
  'pricing',
  'providerName',
  'trailerIds',
  'freePreview',
  'votingEnabled',
  'votingStartTime',
  'votingProvider',
  'votingEndTime',
  'resContainerType',
  'collectionLayout',
  'containerExtraData',
  'sportsLeague',
  'competitionCode',
  'competitionStage',
  'competitionStartDate',
  'competitionStartDateRaw',
  'competitionEndDate',
  'competitionEndDateRaw',
  'sportType',
  'programSubType',
  'subtitleTrackLanguages',
  'channelInfo',
  'channelId',
  'programInfo',
  'smartWatchActionType',
  'progressOffset',
  'customSponsorTags',
  'seasonOrder',
  'episodeOrder',
  'pdpExpiryText',
  'pdpUpComingText',
  'analyticsParams',
  'audDesc',
  'cc',
] as const satisfies (keyof AdaptedResource)[];

/** The record's own form again, its getters still bound to the record. */
export function toAdaptedResource(record: ResourceRecord): AdaptedResource {
  const adapted: Record<string, unknown> = {};
  for (const field of ADAPTED_FIELDS) adapted[field] = record[field];
  // the rail stays behind: it belongs to the place where this record was delivered
  adapted.containerExtraData = record.adaptedData?.containerExtraData;
  return adapted;
}

/** The plain form is the adapted form without getters and without these fields … */
const NOT_PLAIN = new Set<string>([
  'startDateRaw',
  'endDateRaw',
  'eventStartDateRaw',
  'eventEndDateRaw',
  'scheduledStartDateRaw',
  'scheduledEndDateRaw',
  'licenseWindowStartDateRaw',
  'licenseWindowEndDateRaw',
  'containerExtraData',
  'smartWatchActionType',
  'progressOffset',
  'customSponsorTags',
  'pdpExpiryText',
  'pdpUpComingText',
  'analyticsParams',
]);
/** … and these close it, after the stored results. */
const CLOSING_FIELDS = ['seasonOrder', 'episodeOrder', 'audDesc', 'cc'] as const;

const PLAIN_FIELDS = ADAPTED_FIELDS.filter(
  (field) =>
    !field.startsWith('get') && !NOT_PLAIN.has(field) && !(CLOSING_FIELDS as readonly string[]).includes(field),
);

/** A plain structure without the record's own getters; the texts are those that the record has stored. */
export function toSerializableObject(record: ResourceRecord & StoredResults): Record<string, unknown> {
  const plain: Record<string, unknown> = {};
  for (const field of PLAIN_FIELDS) plain[field] = record[field];
  Object.assign(plain, {
    titles: record.storedTitleByLang,
    descriptions: record.storedDescriptionByLang,
    genres: record.storedGenresByLang,
    productionHouses: record.storedProductionHouseByLang,
    keywords: record.storedKeywordsByLang,
    captionMetadata: record.storedCaptionMetadata,
    ratingMetadata: record.storedRatingMetadata,
    entitlementsByCountry: record.storedEntitlementsByCountry,
    eventTitles: record.storedEventTitleByLang,
    subtitles: record.storedSubtitleByLang,
    customTags1: record.storedCustomTag1ByLang,
    customTags2: record.storedCustomTag2ByLang,
    cta: record.storedSmartWatchCTA,
  });
  for (const field of CLOSING_FIELDS) plain[field] = record[field];
  return plain;
}

/** What a record keeps of its rail. The see-all address differs between ordinary items and the see-all entry. */
export function readContainerExtraData(container: RawContainer, seeAllAddress: string | undefined): ContainerExtraData {
  return {
    containerId: container.id,
    i: container.i,
    containerSeeAllNu: seeAllAddress,
    containerTitle: (lang = 'en') => getLocalizedValue(container.lon, lang),
  };
}

/*
 * Builds the content record that screens read, out of a service item, an adapted item or both. The
 * constructor first attaches the getters, then derives the fields through step functions, and last
 * keeps the answers of the adapted item's getters. Fields are worked out once, while getters look
 * at the two inputs again at each call. The static factories add the data of the surrounding rail
 * or read a record back from text, and the remaining methods convert the record or pass work on to
 * the step modules.
 */
import type {
  AdaptedResource,
  ContainerExtraData,
  PdpDisplayText,
  RawContainer,
  RawEntitlement,
  RawResource,
  ResourceAnalyticsParams,
  ResourceRecord,
} from '../../types';
import { isRecordPremium } from './premium';
import { readContainerExtraData, toAdaptedResource, toSerializableObject } from './record/conversions';
import * as dates from './record/date-steps';
import * as detail from './record/detail-steps';
import {
  captionOf,
  customTagOf,
  entitlementOf,
  listOf,
  ratingsOf,
  smartWatchCtaOf,
  subtitleOf,
  tagsOf,
  textOf,
} from './record/getters';
import * as media from './record/media-steps';
import * as offer from './record/offer-steps';
import { NOTHING_STORED, type StoredResults, takeStoredResults } from './record/stored-results';
import { seeAllAddressOfItems, seeAllEntryAddress } from './see-all';

/**
 * At least one of the first two must be given. When both are, the service item leads and the
 * adapted item fills only certain gaps.
 */
interface ResourceClassInput {
  rawData?: RawResource;
  adaptedData?: AdaptedResource;
  containerExtraData?: ContainerExtraData;
  analyticsParams?: ResourceAnalyticsParams;
}

// The members are typed by the interface: declaring them in the class as well would set each of them twice.
// oxlint-disable-next-line typescript/no-unsafe-declaration-merging
export interface ResourceClass extends ResourceRecord, StoredResults {}

/**
 * The content record: one film, episode, series, live event, airing, channel, collection entry or see-all entry.
 *
 * Screens copy records field by field, so everything that they read is the record's own member, the getters included.
 * Members are set one by one, in one place and always in this order: all records then share one shape, which makes
 * both building and copying them cheap.
 */
// oxlint-disable-next-line typescript/no-unsafe-declaration-merging
export class ResourceClass {
  constructor({ rawData: raw, adaptedData: adapted, containerExtraData, analyticsParams }: ResourceClassInput) {
    // Arrow functions keep `this` bound to this record, so a getter still works after being copied
    // or taken off. Each passes its own name, which finds the adapted getter or the stored field,
    // and the service's key for the same content. Without a language they answer in English.
    this.getTitle = (lang = 'en') => textOf(this, 'getTitle', 'lon', lang);
    this.getEventTitle = (lang = 'en') => textOf(this, 'getEventTitle', 'loen', lang);
    // Has its own helper because an airing can borrow its programme's subtitle.
    this.getSubtitle = (lang = 'en') => subtitleOf(this, lang);
    this.getDescription = (lang = 'en') => textOf(this, 'getDescription', 'lod', lang);
    this.getLongDescription = (lang = 'en') => textOf(this, 'getLongDescription', 'lold', lang);
    this.getShortDescription = (lang = 'en') => textOf(this, 'getShortDescription', 'losd', lang);
    this.getGenres = (lang = 'en') => listOf(this, 'getGenres', 'log', lang);
    // No answers are stored for these tags or the banner tags below, so an adapted item without
    // the getter gives an empty list.
    this.getTags = (lang = 'en') => tagsOf(this, 'getTags', 'lotg', lang);
    this.getDisplayTags = (lang = 'en') => listOf(this, 'getDisplayTags', 'lodtg', lang);
    this.getCustomBannerTags = (lang = 'en') => tagsOf(this, 'getCustomBannerTags', 'cust_lodtg_bnr', lang);
    // Neither the caption nor the rating adapter has a default here; without one the helpers get
    // undefined.
    this.getCaptionMetadata = (lang = 'en', adapter, extra) => captionOf(this, lang, adapter, extra);
    this.getRatingMetadata = (adapter) => ratingsOf(this, adapter);
    // Reads the same service key as getCustomBannerTags. The two differ only for adapted items,
    // where each asks the getter of its own name and only this one has stored answers.
    this.getContentTagForHero = (lang = 'en') => listOf(this, 'getContentTagForHero', 'cust_lodtg_bnr', lang);
    this.getContentTagApartHero = (lang = 'en') => listOf(this, 'getContentTagApartHero', 'cust_lodtg_misc', lang);
    this.getCustomMsgForHero = (lang = 'en') => listOf(this, 'getCustomMsgForHero', 'cust_lodtxt_bnr', lang);
    this.getCustomMsgApartHero = (lang = 'en') => listOf(this, 'getCustomMsgApartHero', 'cust_lodtxt_misc', lang);
    this.getMoods = (lang = 'en') => listOf(this, 'getMoods', 'lom', lang);
    this.getProductionHouse = (lang = 'en') => listOf(this, 'getProductionHouse', 'ph', lang);
    this.getKeywords = (lang = 'en') => listOf(this, 'getKeywords', 'lok', lang);
    // The country has no default. The first entry for that country or for 'all' is the answer, in
    // the order of the service.
    this.getEntitlements = (countryCode) => entitlementOf(this, countryCode);
    // Gives one text, the first tag in the list. The adapted item is asked when the service item
    // lacks the key, which the title and the other texts above don't do.
    this.getCustomTag1 = (lang = 'en') => customTagOf(this, 'getCustomTag1', 'cust_lodtg_c1', lang);
    this.getCustomTag2 = (lang = 'en') => customTagOf(this, 'getCustomTag2', 'cust_lodtg_c2', lang);
    this.getCustomTag3 = (lang = 'en') => customTagOf(this, 'getCustomTag3', 'cust_lodtg_c3', lang);
    this.getSmartWatchCTA = (lang = 'en') => smartWatchCtaOf(this, lang);

    // The getters above only read the record when called, so they can be attached before this
    // check. An empty object passes, as only a missing input is refused.
    if (!raw && !adapted) throw new Error('Either rawData or adaptedData must be provided');
    // The getters read these two members, not the constructor's arguments. Replacing rawData later
    // therefore changes what the getters say but not the fields derived below.
    this.rawData = raw;
    this.adaptedData = adapted;
    // Unlike most fields, the identifiers fall back one by one: a service item with an empty or
    // missing id takes that of the adapted item, and an empty text comes last.
    this.id = raw?.id || adapted?.id || '';
    this.nu = raw?.nu || adapted?.nu || '';
    this.analyticsParams = analyticsParams || adapted?.analyticsParams;
    this.languages = offer.initLanguages(raw, adapted);
    this.regions = offer.initRegions(raw, adapted);
    this.deviceTypes = offer.initDeviceTypes(raw, adapted);
    this.isPublished = offer.initIsPublished(raw, adapted);
    // A date step returns the date together with its text, and the two become separate members. A
    // text such as 'soon' gives an invalid date with 'soon' beside it, so a Date being present
    // doesn't mean that it can be used.
    const startDate = dates.initStartDate(raw, adapted);
    this.startDate = startDate.date;
    this.startDateRaw = startDate.raw;
    const endDate = dates.initEndDate(raw, adapted);
    this.endDate = endDate.date;
    this.endDateRaw = endDate.raw;
    const eventStartDate = dates.initEventStartDate(raw, adapted);
    this.eventStartDate = eventStartDate.date;
    this.eventStartDateRaw = eventStartDate.raw;
    const eventEndDate = dates.initEventEndDate(raw, adapted);
    this.eventEndDate = eventEndDate.date;
    this.eventEndDateRaw = eventEndDate.raw;
    const eventReplayEndDate = dates.initEventReplayEndDate(raw, adapted);
    this.eventReplayEndDate = eventReplayEndDate.date;
    this.eventReplayEndDateRaw = eventReplayEndDate.raw;
    const scheduledStartDate = dates.initScheduledStartDate(raw, adapted);
    this.scheduledStartDate = scheduledStartDate.date;
    this.scheduledStartDateRaw = scheduledStartDate.raw;
    const scheduledEndDate = dates.initScheduledEndDate(raw, adapted);
    this.scheduledEndDate = scheduledEndDate.date;
    this.scheduledEndDateRaw = scheduledEndDate.raw;
    const licenseWindowStartDate = dates.initLicenseWindowStartDate(raw, adapted);
    this.licenseWindowStartDate = licenseWindowStartDate.date;
    this.licenseWindowStartDateRaw = licenseWindowStartDate.raw;
    const licenseWindowEndDate = dates.initLicenseWindowEndDate(raw, adapted);
    this.licenseWindowEndDate = licenseWindowEndDate.date;
    this.licenseWindowEndDateRaw = licenseWindowEndDate.raw;
    // From here on, most fields take the result of a single step as it is. The steps get the two
    // inputs and not the record, so they can't depend on members set earlier.
    this.images = media.initImages(raw, adapted);
    this.contentType = media.initContentType(raw, adapted);
    this.runtime = media.initRuntime(raw, adapted);
    this.duration = media.initDuration(raw, adapted);
    this.formattedRuntime = media.initFormattedRuntime(raw, adapted);
    this.releaseYear = media.initReleaseYear(raw, adapted);
    this.cast = media.initCast(raw, adapted);
    this.directors = media.initDirectors(raw, adapted);
    this.videoQuality = media.initVideoQuality(raw, adapted);
    this.videoCodec = media.initVideoCodec(raw, adapted);
    this.rating = detail.initRating(raw, adapted);
    this.streamingUrls = media.initStreamingUrls(raw, adapted);
    this.isPremium = offer.initIsPremium(raw, adapted);
    this.isDvrEnabled = offer.initIsDvrEnabled(raw, adapted);
    this.dvrDuration = offer.initDvrDuration(raw, adapted);
    this.markers = media.initMarkers(raw, adapted);
    this.seriesInfo = detail.initSeriesInfo(raw, adapted);
    this.entitlements = offer.initEntitlements(raw, adapted);
    this.contentRights = offer.initContentRights(raw, adapted);
    this.mediaId = detail.initMediaId(raw, adapted);
    this.externalId = detail.initExternalId(raw, adapted);
    this.externalIds = detail.initExternalIds(raw, adapted);
    this.categories = detail.initCategories(raw, adapted);
    this.tags = detail.initTags(raw, adapted);
    this.parentalRating = detail.initParentalRating(raw, adapted);
    this.availability = offer.initAvailability(raw, adapted);
    this.pricing = offer.initPricing(raw, adapted);
    this.pdpExpiryText = offer.initPdpExpiryText(raw, adapted);
    this.pdpUpComingText = offer.initPdpUpComingText(raw, adapted);
    this.providerName = detail.initProviderName(raw, adapted);
    this.trailerIds = media.initTrailerIds(raw, adapted);
    this.freePreview = media.initFreePreview(raw, adapted);
    this.votingEnabled = detail.initVotingEnabled(raw, adapted);
    this.votingStartTime = detail.initVotingStartTime(raw, adapted);
    this.votingProvider = detail.initVotingProvider(raw, adapted);
    this.votingEndTime = detail.initVotingEndTime(raw, adapted);
    this.resContainerType = detail.initResContainerType(raw, adapted);
    this.collectionLayout = detail.initCollectionLayout(raw, adapted);
    this.seasonsCount = detail.initSeasonsCount(raw, adapted);
    this.supportedImageAspectRatios = media.initSupportedImageAspectRatios(raw, adapted);
    this.advisory = detail.initAdvisory(raw, adapted);
    this.supportedSubtitleLanguages = media.initSupportedSubtitleLanguages(raw, adapted);
    // Rail data given by the caller wins over what the adapted item brought along.
    this.containerExtraData = containerExtraData || adapted?.containerExtraData;
    this.sportsLeague = detail.initSportsLeague(raw, adapted);
    this.competitionCode = detail.initCompetitionCode(raw, adapted);
    this.competitionStage = detail.initCompetitionStage(raw, adapted);
    const competitionStartDate = dates.initCompetitionStartDate(raw, adapted);
    this.competitionStartDate = competitionStartDate.date;
    this.competitionStartDateRaw = competitionStartDate.raw;
    const competitionEndDate = dates.initCompetitionEndDate(raw, adapted);
    this.competitionEndDate = competitionEndDate.date;
    this.competitionEndDateRaw = competitionEndDate.raw;
    this.sportType = detail.initSportType(raw, adapted);
    this.programSubType = detail.initProgramSubType(raw, adapted);
    this.subtitleTrackLanguages = media.initSubtitleTrackLanguages(raw, adapted);
    this.episodesCount = detail.initEpisodesCount(raw, adapted);
    this.bonusCount = detail.initBonusCount(raw, adapted);
    this.channelInfo = detail.initChannelInfo(raw, adapted);
    this.channelId = detail.initChannelId(raw, adapted);
    this.programInfo = detail.initProgramInfo(raw, adapted);
    // This field and the three codes below use the adapted value when the service item has none,
    // where a step would leave the field undefined.
    this.updatedTime = raw?.ut || adapted?.updatedTime;
    this.sportsCode = raw?.sptc || adapted?.sportsCode;
    this.categoryCode = raw?.catc || adapted?.categoryCode;
    this.collectionCode = raw?.colc || adapted?.collectionCode;
    this.customSponsorTags = detail.initCustomSponsorTags(raw, adapted);
    this.progressOffset = media.initProgressOffset(raw, adapted);
    this.smartWatchActionType = media.initSmartWatchActionType(raw, adapted);
    this.seasonOrder = detail.initSeasonOrder(raw, adapted);
    this.episodeOrder = detail.initEpisodeOrder(raw, adapted);
    this.aopCount = media.initAopCount(raw, adapted);
    this.audDesc = detail.initAudDesc(raw, adapted);
    this.cc = detail.initCc(raw, adapted);

    // Runs even when a service item leads, because some getters still turn to the adapted side.
    // The answers become own members, which hide the empty defaults of the prototype.
    if (adapted) this.initStoredFunctionResults(adapted);
  }

  /** A record of a service item, with the rail that it was delivered in. */
  static fromRawData(
    rawData: RawResource,
    container?: RawContainer,
    analyticsParams?: ResourceAnalyticsParams,
  ): ResourceClass {
    // Without a rail this stays undefined. With one, a see-all address that the rail itself names
    // comes before that of its items: with 'own' on the rail and 'list' on its item, the result is
    // 'own'.
    const containerExtraData = container && readContainerExtraData(container, seeAllAddressOfItems(container));
    return new ResourceClass({ rawData, containerExtraData, analyticsParams });
  }

  /**
   * A record of an adapted item, optionally with the service item, which then takes the lead in
   * the fields. The see-all address follows another rule than in fromRawData: for the same rail,
   * with 'own' on the rail and 'list' on its item, the result is 'list'.
   */
  static fromAdaptedData(adaptedData: AdaptedResource, rawData?: RawResource, container?: RawContainer): ResourceClass {
    // A rail that is passed in replaces the adapted item's rail data as a whole; the two aren't
    // merged.
    const containerExtraData = container
      ? readContainerExtraData(container, seeAllEntryAddress(container))
      : adaptedData.containerExtraData;
    return new ResourceClass({ adaptedData, rawData, containerExtraData });
  }

  /** Reads the text of `toJSON` back. Times of an adapted item stay texts. */
  static fromJSON(text: string): ResourceClass {
    const data = JSON.parse(text);
    // A title, a description or image keys under the service's names mark the data as a service
    // item. Data with none of the three is taken as an adapted item. Text that isn't valid JSON
    // throws before this.
    return new ResourceClass(data.lon || data.lod || data.ia ? { rawData: data } : { adaptedData: data });
  }

  /** Already a text: turning a record into JSON as part of something else gives a text within that text. */
  toJSON(): string {
    // Writes the input, not the record: a field changed on the record afterwards doesn't appear.
    // When both inputs exist, only the service item is written. Getters of an adapted item are
    // functions, so JSON leaves them out.
    return JSON.stringify(this.rawData ?? this.adaptedData);
  }

  /**
   * The result carries the getters along, so a record made from it can still answer in languages
   * that aren't stored. The rail data is left behind.
   */
  toAdaptedResource(): AdaptedResource {
    return toAdaptedResource(this);
  }

  /**
   * Holds no functions. Localized texts appear as the answers stored per language, so they are
   * empty for a record without an adapted item.
   */
  toSerializableObject(): Record<string, unknown> {
    return toSerializableObject(this);
  }

  /**
   * Hands out the very object that the getters read, not a copy: a change to it shows in their
   * answers at once, but not in the derived fields.
   */
  getRawData(): RawResource | undefined {
    return this.rawData;
  }

  getAdaptedData(): AdaptedResource | undefined {
    return this.adaptedData;
  }

  /**
   * Judges the list that is passed in, not the record's own. One free package is enough to make it
   * false: 'p1' beside 'urn:package:free' isn't premium.
   */
  isContentPremium(entitlements: RawEntitlement[] | undefined): boolean {
    return isRecordPremium(entitlements);
  }

  convertToBoolean(value: unknown): boolean | undefined {
    return detail.convertToBoolean(value);
  }

  /**
   * Reads the service item only, so a record of just an adapted item gives an empty object.
   */
  parsePdpAttrs(): Record<string, string> {
    return offer.parsePdpAttrs(this.rawData);
  }

  /**
   * Works on the value alone: '#f00|Last days' gives the colour '#f00' and the text 'Last days',
   * and an empty value gives undefined.
   */
  extractTextAndColor(value: string | undefined): PdpDisplayText | undefined {
    return offer.extractTextAndColor(value);
  }

  /**
   * Asks every stored getter up front, which makes this the costly part of building from an
   * adapted item: one with all getters gets 19 × 10 calls for languages, 12 for countries and one
   * each for caption and rating, 204 in all.
   */
  private initStoredFunctionResults(adapted: AdaptedResource): void {
    // Only getters that the item has yield a member here. Being the record's own, these members go
    // along when it is spread into a copy, which the defaults on the prototype don't.
    Object.assign(this, takeStoredResults(adapted));
  }
}

// Only adapted items have stored results of their own. As members of every record they would take it past 127, the most
// that a browser copies at once: with 128 a copy takes some 20 times as long. A viewer's own rails add three.
Object.assign(ResourceClass.prototype, NOTHING_STORED);

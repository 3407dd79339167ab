/*
 * Reads the descriptive fields of a content record, one small step per field or group, from a raw
 * item or from an adapted copy. When there is a raw item, the steps ignore the copy even for a
 * field that the item lacks. Channel and programme are the exceptions: they merge both sources. No
 * step calls another or keeps state, so their order has no effect here.
 */
import { mapChannelInfo } from '../channel-info';
import { asList, listOnly, recordsOf, textsOnly } from '../lists';
import { getLocalizedValue } from '../localized';
import { mapProgramInfo } from '../program-info';
import { readDate, type Step } from './step';

/** Flags arrive as booleans or as texts in any case; anything else says nothing. */
export function convertToBoolean(value: unknown): boolean | undefined {
  // ' TRUE ' gives true; any other text, 'yes' or an empty one included, gives false. Numbers and
  // null give undefined, so 1 doesn't count as true.
  if (typeof value === 'boolean') return value;
  return typeof value === 'string' ? value.trim().toLowerCase() === 'true' : undefined;
}

/**
 * Drops values of other types instead of converting them; an empty text passes.
 */
const textOnly = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);

export const initRating: Step<'rating'> = (raw, adapted) => {
  if (!raw) return adapted?.rating;
  // The first rating stands for the item. A number becomes a text, and an empty value or 0 leaves
  // the rating undefined.
  const value = raw.rat?.[0]?.v;
  return value ? String(value) : undefined;
};

export const initParentalRating: Step<'parentalRating'> = (raw, adapted) =>
  raw ? textOnly(raw.pr) : adapted?.parentalRating;

export const initAdvisory: Step<'advisory'> = (raw, adapted) => (raw ? raw.adv : adapted?.advisory);

/**
 * The adapted value passes through the same conversion, which leaves a boolean as it is.
 */
export const initAudDesc: Step<'audDesc'> = (raw, adapted) => convertToBoolean(raw ? raw.aud_desc : adapted?.audDesc);

export const initCc: Step<'cc'> = (raw, adapted) => convertToBoolean(raw ? raw.cc : adapted?.cc);

export const initSeriesInfo: Step<'seriesInfo'> = (raw, adapted) => {
  if (!raw) return adapted?.seriesInfo;
  // Without a series identifier there is no series info at all, even if the item has episode or
  // season numbers.
  if (!raw.stl_id) return undefined;
  return {
    seriesId: raw.stl_id,
    seasonId: raw.setl_id,
    externalSeriesId: raw.ex_stl_id,
    episodeNumber: raw.epnum,
    seasonNumber: raw.snum,
    // The titles are looked up in the raw item at each call, so the closure keeps that item alive.
    getSeriesTitle: (lang = 'en') => getLocalizedValue(raw.lostl, lang),
    getSeasonTitle: (lang = 'en') => getLocalizedValue(raw.losetl, lang),
  };
};

export const initSeasonsCount: Step<'seasonsCount'> = (raw, adapted) => (raw ? raw.scnt : adapted?.seasonsCount);

export const initEpisodesCount: Step<'episodesCount'> = (raw, adapted) => (raw ? raw.epcnt : adapted?.episodesCount);

export const initBonusCount: Step<'bonusCount'> = (raw, adapted) => (raw ? raw.bocnt : adapted?.bonusCount);

/**
 * An order of 0 or an empty one counts as not given.
 */
export const initSeasonOrder: Step<'seasonOrder'> = (raw, adapted) =>
  raw ? raw.sdo || undefined : adapted?.seasonOrder;

export const initEpisodeOrder: Step<'episodeOrder'> = (raw, adapted) =>
  raw ? raw.edo || undefined : adapted?.episodeOrder;

export const initMediaId: Step<'mediaId'> = (raw, adapted) => (raw ? textOnly(raw.mid) : adapted?.mediaId);

/**
 * ex_id comes in two shapes: a single text is read here, a list by initExternalIds. A raw item
 * thus fills at most one of the two fields.
 */
export const initExternalId: Step<'externalId'> = (raw, adapted) => (raw ? textOnly(raw.ex_id) : adapted?.externalId);

export const initExternalIds: Step<'externalIds'> = (raw, adapted) => {
  if (!raw) return adapted?.externalIds;
  // The short keys t and v are renamed; entries that aren't records are skipped.
  return Array.isArray(raw.ex_id) ? recordsOf(raw.ex_id).map(({ t, v }) => ({ type: t, value: v })) : undefined;
};

export const initCategories: Step<'categories'> = (raw, adapted) => {
  if (!raw) return adapted?.categories;
  // Anything but a list counts as absent, so readers get an array or undefined.
  return listOnly(raw.cat);
};

export const initTags: Step<'tags'> = (raw, adapted) => {
  if (!raw) return adapted?.tags;
  return listOnly(raw.tags);
};

export const initProviderName: Step<'providerName'> = (raw, adapted) => (raw ? raw.pn : adapted?.providerName);

export const initResContainerType: Step<'resContainerType'> = (raw, adapted) =>
  raw ? raw.ty : adapted?.resContainerType;

export const initCollectionLayout: Step<'collectionLayout'> = (raw, adapted) =>
  raw ? raw.c_lo : adapted?.collectionLayout;

/**
 * Unlike the lists above, this one is never undefined on the raw path: a missing list gives [],
 * and so does a missing adapted value.
 */
export const initCustomSponsorTags: Step<'customSponsorTags'> = (raw, adapted) => {
  if (!raw) return adapted?.customSponsorTags ?? [];
  // Dates are kept parsed and as sent. Missing device types and ratios become empty lists, so they
  // can be walked without a check.
  return recordsOf(raw.cust_spr_tg).map((tag) => ({
    deviceTypes: asList(tag.dt),
    sponsorStartDate: readDate(tag.spr_st_dt),
    sponsorStartDateRaw: tag.spr_st_dt,
    sponsorEndDate: readDate(tag.spr_ed_dt),
    sponsorEndDateRaw: tag.spr_ed_dt,
    id: tag.id,
    getSponsorTagName: (lang = 'en') => getLocalizedValue(tag.lon, lang),
    production: tag.prd || '',
    sponsorType: tag.spr_ty,
    supportedImageAspectRatios: textsOnly(tag.ia) ?? [],
  }));
};

export const initVotingEnabled: Step<'votingEnabled'> = (raw, adapted) => (raw ? raw.ve : adapted?.votingEnabled);

/**
 * Voting times are passed on as they came, not parsed like the sponsor dates.
 */
export const initVotingStartTime: Step<'votingStartTime'> = (raw, adapted) =>
  raw ? raw.v_st_dt : adapted?.votingStartTime;

export const initVotingProvider: Step<'votingProvider'> = (raw, adapted) => (raw ? raw.vp : adapted?.votingProvider);

export const initVotingEndTime: Step<'votingEndTime'> = (raw, adapted) => (raw ? raw.v_ed_dt : adapted?.votingEndTime);

export const initSportsLeague: Step<'sportsLeague'> = (raw, adapted) => (raw ? raw.spt_lg : adapted?.sportsLeague);

export const initSportType: Step<'sportType'> = (raw, adapted) => (raw ? raw.spt_ty : adapted?.sportType);

export const initCompetitionCode: Step<'competitionCode'> = (raw, adapted) =>
  raw ? raw.cmpc : adapted?.competitionCode;

export const initCompetitionStage: Step<'competitionStage'> = (raw, adapted) =>
  raw ? raw.comp_stg : adapted?.competitionStage;

export const initProgramSubType: Step<'programSubType'> = (raw, adapted) =>
  raw ? raw.pgm_sub_ty : adapted?.programSubType;

export const initChannelId: Step<'channelId'> = (raw, adapted) => (raw ? raw.cid : adapted?.channelId);

/**
 * Merges instead of choosing: a raw channel is completed from the adapted one, and without a raw
 * channel the adapted one is returned as it is. The item's cid is the last resort for the id and
 * doesn't create a channel by itself.
 */
export const initChannelInfo: Step<'channelInfo'> = (raw, adapted) =>
  mapChannelInfo(raw?.ch, adapted?.channelInfo, raw?.cid);

/**
 * Works even without a raw item, since the adapted programme then comes back unchanged. With a raw
 * programme, the item's cid goes before the channel id known earlier, and pgm_id serves when the
 * programme has no id of its own.
 */
export const initProgramInfo: Step<'programInfo'> = (raw, adapted) =>
  mapProgramInfo(raw?.pgm, { fallback: adapted?.programInfo, channelId: raw?.cid, programId: raw?.pgm_id });

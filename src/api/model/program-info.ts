/*
 * Merges a raw programme with one that was adapted before, field by field, the raw value coming
 * first. Plain values are settled at once, while texts, lists and people become getters, built by
 * the four helpers at the end. Those helpers return undefined when neither source has anything, so
 * a caller can tell from a missing getter that there is nothing to show.
 */
import {
  BooleanEnum,
  type LocalizedText,
  type LocalizedTexts,
  type ProgramInfo,
  type RawPerson,
  type RawProgram,
  ResourceType,
} from '../../types';
import { asList, listOnly, recordsOf } from './lists';
import { getLocalizedValue, getLocalizedValues } from './localized';

/**
 * Derived from ProgramInfo, so that the helpers below follow its signatures.
 */
type TextGetter = ProgramInfo['getTitle'];
type ListGetter = NonNullable<ProgramInfo['getTags']>;
type PeopleGetter = NonNullable<ProgramInfo['getCast']>;

/** `fallback` is the programme of an item that was adapted before: it fills what the raw record lacks. */
export function mapProgramInfo(
  pgm: RawProgram | undefined,
  { fallback, channelId, programId }: { fallback?: ProgramInfo; channelId?: string; programId?: string } = {},
): ProgramInfo | undefined {
  // Hands back the earlier object itself, not a copy, and leaves channelId and programId unused.
  if (!pgm) return fallback;
  // The id uses ||, so an empty one gives way to the next source. Most plain fields use ??, which
  // replaces just null and undefined: an episode number 0 from the raw record stands. The two
  // flags take the fallback for undefined alone; any other value than BooleanEnum.True counts as
  // false. startDate, endDate and seriesNumber come from the fallback alone. getTitle is the one
  // text getter that is never absent.
  return {
    id: pgm.id || programId || fallback?.id || '',
    channelId: channelId ?? fallback?.channelId,
    getTitle: nameGetter(pgm.lon, fallback?.getTitle) ?? (() => ''),
    getDescription: nameGetter(pgm.lod, fallback?.getDescription),
    rating: pgm.rat?.[0]?.v ?? fallback?.rating,
    getGenre: genreGetter(pgm.log, fallback?.getGenre),
    getSeriesTitle: nameGetter(pgm.lostl, fallback?.getSeriesTitle),
    getLongDescription: nameGetter(pgm.lold, fallback?.getLongDescription),
    getSubGenre: listGetter(pgm.losg, fallback?.getSubGenre),
    getEventTitle: nameGetter(pgm.loen, fallback?.getEventTitle),
    getEpisodeTitle: nameGetter(pgm.loepn, fallback?.getEpisodeTitle),
    getSubtitle: nameGetter(pgm.losn, fallback?.getSubtitle),
    getSeasonTitle: nameGetter(pgm.losetl, fallback?.getSeasonTitle),
    getMood: listGetter(pgm.lom, fallback?.getMood),
    getKeywords: listGetter(pgm.lok, fallback?.getKeywords),
    getTags: listGetter(pgm.lotg, fallback?.getTags),
    getDisplayTags: listGetter(pgm.lodtg, fallback?.getDisplayTags),
    getVenueName: nameGetter(pgm.vn_lon, fallback?.getVenueName),
    getCast: peopleGetter(pgm.locs, fallback?.getCast),
    getCrew: peopleGetter(pgm.locr, fallback?.getCrew),
    getDirector: peopleGetter(pgm.lodr, fallback?.getDirector),
    startDate: fallback?.startDate,
    endDate: fallback?.endDate,
    seriesNumber: fallback?.seriesNumber,
    uniqueResourceName: pgm.urn ?? fallback?.uniqueResourceName,
    contentType: pgm.cty ?? fallback?.contentType ?? ResourceType.Program,
    publicationStatus: pgm.st ?? fallback?.publicationStatus,
    createdDateTime: pgm.ct ?? fallback?.createdDateTime,
    updatedDateTime: pgm.ut ?? fallback?.updatedDateTime,
    versionKey: pgm.key ?? fallback?.versionKey,
    enrichmentProvider: pgm.ep ?? fallback?.enrichmentProvider,
    programExternalId: pgm.ex_id ?? fallback?.programExternalId,
    transitionIdentifier: pgm.ts_id ?? fallback?.transitionIdentifier,
    episodeNumber: pgm.epnum ?? fallback?.episodeNumber,
    seasonNumber: pgm.snum ?? fallback?.seasonNumber,
    externalSeriesIdentifier: pgm.ex_stl_id ?? fallback?.externalSeriesIdentifier,
    linkedIdentifier: pgm.lnk_id ?? fallback?.linkedIdentifier,
    programType: pgm.pgm_ty ?? fallback?.programType,
    programSubType: pgm.pgm_sub_ty ?? fallback?.programSubType,
    sportType: pgm.spt_ty ?? fallback?.sportType,
    sportLeague: pgm.spt_lg ?? fallback?.sportLeague,
    teamInformation: pgm.tm ?? fallback?.teamInformation,
    gameStatsExternalIdentifier: pgm.ex_gm_sts_id ?? fallback?.gameStatsExternalIdentifier,
    releaseYear: pgm.r ?? fallback?.releaseYear,
    releaseDate: pgm.rdt ?? fallback?.releaseDate,
    originalAirDate: pgm.oadt ?? fallback?.originalAirDate,
    imageAssets: listOnly(pgm.ia) ?? fallback?.imageAssets,
    externalImageAssets: listOnly(pgm.ex_ia) ?? fallback?.externalImageAssets,
    advisory: pgm.adv ?? fallback?.advisory,
    ratings: listOnly(pgm.rat) ?? fallback?.ratings,
    awards: pgm.aw ?? fallback?.awards,
    closedCaptioning: pgm.cc === undefined ? fallback?.closedCaptioning : pgm.cc === BooleanEnum.True,
    videoQuality: pgm.vq ?? fallback?.videoQuality,
    audioQuality: pgm.aq ?? fallback?.audioQuality,
    audioDescription: pgm.aud_desc === undefined ? fallback?.audioDescription : pgm.aud_desc === BooleanEnum.True,
    navigationUri: pgm.nu ?? fallback?.navigationUri,
  };
}

/**
 * Both sources stay in play at call time, since a list of names may still yield an empty text.
 */
function nameGetter(names: LocalizedText | undefined, fallback?: TextGetter): TextGetter | undefined {
  if (!names?.length) return fallback;
  // Another language of the raw record beats the fallback: with just a Tamil name, a call for 'en'
  // returns that name and the fallback isn't asked.
  return (lang = 'en') => getLocalizedValue(names, lang) || fallback?.(lang) || '';
}

function listGetter(lists: LocalizedTexts | undefined, fallback?: ListGetter): ListGetter | undefined {
  // The choice falls here, once for all languages: when the raw record has a list, a language
  // missing from it gives [] and not the fallback's entries.
  if (!lists?.length) return fallback;
  return (lang = 'en') => getLocalizedValues(lists, lang);
}

/**
 * Genres come as lists but are offered as one text: ['Drama', 'Crime'] reads as 'Drama, Crime'.
 */
function genreGetter(genres: LocalizedTexts | undefined, fallback?: TextGetter): TextGetter | undefined {
  if (!genres?.length) return fallback;
  // An absent language joins to '', which is what lets the fallback have its turn.
  return (lang = 'en') => getLocalizedValues(genres, lang).join(', ') || fallback?.(lang) || '';
}

function peopleGetter(people: RawPerson[] | undefined, fallback?: PeopleGetter): PeopleGetter | undefined {
  // asList makes anything but an array count as empty, so the fallback takes over then too.
  if (!asList(people).length) return fallback;
  // People have no language, hence no parameter. Entries that aren't records are dropped at each
  // call.
  return () => recordsOf(people);
}

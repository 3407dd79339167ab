import { BooleanEnum, ResourceType } from '../../types';
import { getLocalizedValue, getLocalizedValues, type LocalizedText, type LocalizedTexts } from './localized';
import type { ExternalImage, RawPerson, RawProgram } from './raw-resource';

type TextGetter = (lang?: string) => string;
type ListGetter = (lang?: string) => string[];
/** The service's own person records, the same in every language. */
type PeopleGetter = (lang?: string) => RawPerson[];

/** The programme that an airing shows. Times keep the form in which the service sent them. */
export interface ProgramInfo {
  id: string;
  channelId?: string;
  getTitle: TextGetter;
  getDescription?: TextGetter;
  rating?: string;
  getGenre?: TextGetter;
  getSeriesTitle?: TextGetter;
  getLongDescription?: TextGetter;
  getSubGenre?: ListGetter;
  getEventTitle?: TextGetter;
  getEpisodeTitle?: TextGetter;
  getSubtitle?: TextGetter;
  getSeasonTitle?: TextGetter;
  getMood?: ListGetter;
  getKeywords?: ListGetter;
  getTags?: ListGetter;
  getDisplayTags?: ListGetter;
  getVenueName?: TextGetter;
  getCast?: PeopleGetter;
  getCrew?: PeopleGetter;
  getDirector?: PeopleGetter;
  startDate?: Date;
  endDate?: Date;
  seriesNumber?: number;
  uniqueResourceName?: string;
  contentType: string;
  publicationStatus?: string;
  createdDateTime?: string;
  updatedDateTime?: string;
  versionKey?: string;
  enrichmentProvider?: string;
  programExternalId?: string;
  transitionIdentifier?: string;
  episodeNumber?: number;
  seasonNumber?: number;
  externalSeriesIdentifier?: string;
  linkedIdentifier?: string;
  programType?: string;
  programSubType?: string;
  sportType?: string;
  sportLeague?: string;
  teamInformation?: unknown;
  gameStatsExternalIdentifier?: string;
  releaseYear?: string | number;
  releaseDate?: string;
  originalAirDate?: string;
  imageAssets?: string[];
  externalImageAssets?: ExternalImage[];
  advisory?: string;
  ratings?: { v?: string }[];
  awards?: unknown;
  closedCaptioning?: boolean;
  videoQuality?: string;
  audioQuality?: string;
  audioDescription?: boolean;
  navigationUri?: string;
}

/** `fallback` is the programme of an item that was adapted before: it fills what the raw record lacks. */
export function mapProgramInfo(
  pgm: RawProgram | undefined,
  { fallback, channelId, programId }: { fallback?: ProgramInfo; channelId?: string; programId?: string } = {},
): ProgramInfo | undefined {
  if (!pgm) return fallback;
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
    imageAssets: pgm.ia ?? fallback?.imageAssets,
    externalImageAssets: pgm.ex_ia ?? fallback?.externalImageAssets,
    advisory: pgm.adv ?? fallback?.advisory,
    ratings: pgm.rat ?? fallback?.ratings,
    awards: pgm.aw ?? fallback?.awards,
    closedCaptioning: pgm.cc === undefined ? fallback?.closedCaptioning : pgm.cc === BooleanEnum.True,
    videoQuality: pgm.vq ?? fallback?.videoQuality,
    audioQuality: pgm.aq ?? fallback?.audioQuality,
    audioDescription: pgm.aud_desc === undefined ? fallback?.audioDescription : pgm.aud_desc === BooleanEnum.True,
    navigationUri: pgm.nu ?? fallback?.navigationUri,
  };
}

function nameGetter(names: LocalizedText | undefined, fallback?: TextGetter): TextGetter | undefined {
  if (!names?.length) return fallback;
  return (lang = 'en') => getLocalizedValue(names, lang) || fallback?.(lang) || '';
}

function listGetter(lists: LocalizedTexts | undefined, fallback?: ListGetter): ListGetter | undefined {
  if (!lists?.length) return fallback;
  return (lang = 'en') => getLocalizedValues(lists, lang);
}

function genreGetter(genres: LocalizedTexts | undefined, fallback?: TextGetter): TextGetter | undefined {
  if (!genres?.length) return fallback;
  return (lang = 'en') => getLocalizedValues(genres, lang).join(', ') || fallback?.(lang) || '';
}

function peopleGetter(people: RawPerson[] | undefined, fallback?: PeopleGetter): PeopleGetter | undefined {
  if (!people?.length) return fallback;
  return () => people;
}

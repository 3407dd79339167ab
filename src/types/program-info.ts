/*
 * Describes a programme and its channel in readable form, with types only and nothing left at run
 * time. Texts that depend on a language are reached through functions taking an optional language,
 * while plain fields hold one value for every language. Most members are optional, so a caller has
 * to check that a getter exists before calling it.
 */
import type { ExternalImage, RawPerson } from './raw-resource';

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
  /**
   * `Date` objects, unlike the textual times further down; they are mutable, so changing one in
   * place affects every holder of the same object.
   */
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
  /**
   * May be 2020 or '2020', and a strict comparison between the two forms fails.
   */
  releaseYear?: string | number;
  releaseDate?: string;
  originalAirDate?: string;
  imageAssets?: string[];
  /**
   * Width and height may be texts: '90' > '100' holds for texts, so convert them before comparing
   * sizes.
   */
  externalImageAssets?: ExternalImage[];
  advisory?: string;
  ratings?: { v?: string }[];
  awards?: unknown;
  /**
   * Undefined means that nothing is stated, which differs from false.
   */
  closedCaptioning?: boolean;
  videoQuality?: string;
  audioQuality?: string;
  audioDescription?: boolean;
  navigationUri?: string;
}

/** The channel that a content item airs on. */
export interface ChannelInfo {
  /**
   * Optional, whereas `callSign` is required.
   */
  id?: string;
  externalId?: string;
  callSign: string;
  affiliateCallSign?: string;
  imageAssets?: string[];
  dvrEnabled?: boolean;
  dvrDurationSeconds?: number;
  getTitle: (lang?: string) => string;
  getGenre?: (lang?: string) => string;
  getDescription: (lang?: string) => string;
}

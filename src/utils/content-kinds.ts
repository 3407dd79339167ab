import { ResourceType } from '../types';

type Kind = string | null | undefined;
/** What is asked for its kind: a record, or the kind itself. */
type Kinded = Kind | { contentType?: Kind };

const kindOf = (content: Kinded): Kind => (typeof content === 'object' ? content?.contentType : content);

const isOneOf = (...kinds: ResourceType[]) => {
  const known = new Set<Kind>(kinds);
  return (content: Kinded): boolean => known.has(kindOf(content));
};

const { TVSeries, TVSeason, TVEpisode, WebSeries, WebSeason, WebEpisode } = ResourceType;

export const isLive = isOneOf(
  ResourceType.LiveEvent,
  ResourceType.Channel,
  ResourceType.LiveChannel,
  ResourceType.Airing,
  ResourceType.Live,
);
export const isLiveContentType = isOneOf(
  ResourceType.LiveEvent,
  ResourceType.Channel,
  ResourceType.LiveChannel,
  ResourceType.Airing,
);
export const isAiringContent = isOneOf(ResourceType.Airing);
export const isChannel = isOneOf(ResourceType.Channel, ResourceType.LiveChannel);
/** Channels and what runs on them. */
export const LINEAR_KINDS = [ResourceType.Airing, ResourceType.Channel, ResourceType.LiveChannel] as const;
export const isLinear = isOneOf(...LINEAR_KINDS);

export const isMovie = isOneOf(ResourceType.Movie);
export const isEpisode = isOneOf(TVEpisode, WebEpisode);
export const isSeries = isOneOf(TVSeries, WebSeries);
export const isSeriesType = isSeries;
/** Parts of a series: its seasons and episodes. */
export const isSeriesSubType = isOneOf(TVEpisode, WebEpisode, TVSeason, WebSeason);
/** A series or any part of one. */
export const isSeriesContentDetails = isOneOf(TVSeries, TVEpisode, TVSeason, WebEpisode, WebSeries, WebSeason);
export const isWebContentType = isOneOf(WebEpisode, WebSeries);
export const isTvContent = isOneOf(TVEpisode, TVSeries);
export const isExtraContent = isOneOf(ResourceType.Trailer, ResourceType.ShortVideo, ResourceType.TVBonus);
export const isNewClip = isOneOf(ResourceType.NewsClip);

export const isSportsContent = isOneOf(
  ResourceType.SportClip,
  ResourceType.SportShow,
  ResourceType.SportHighlight,
  ResourceType.Event,
  ResourceType.LiveEvent,
);
export const isSportsClip = isOneOf(ResourceType.SportClip);
export const isSportsHighlight = isOneOf(ResourceType.SportHighlight);
export const isSportsEvent = isOneOf(ResourceType.Event);

/** What the player can play as it is. */
export const isPlayableResourceType = isOneOf(
  TVEpisode,
  WebEpisode,
  ResourceType.Movie,
  ResourceType.SportHighlight,
  ResourceType.SportClip,
  ResourceType.SportShow,
  ResourceType.NewsClip,
  ResourceType.Event,
  ResourceType.Live,
  ResourceType.Airing,
  ResourceType.LiveEvent,
  ResourceType.Channel,
  ResourceType.LiveChannel,
  ResourceType.Trailer,
  ResourceType.Audio,
  ResourceType.ShortVideo,
  ResourceType.TVBonus,
  ResourceType.Music,
  ResourceType.Program,
);

const PARENTS: Record<string, ResourceType | undefined> = {
  [TVSeries]: TVSeries,
  [TVSeason]: TVSeries,
  [TVEpisode]: TVSeries,
  [WebSeries]: WebSeries,
  [WebSeason]: WebSeries,
  [WebEpisode]: WebSeries,
};
/** The kind of series that content of this kind belongs to. */
export const getParentResourceType = (kind: Kind): ResourceType | undefined => (kind ? PARENTS[kind] : undefined);

const EPISODES: Record<string, ResourceType | undefined> = { [TVSeries]: TVEpisode, [WebSeries]: WebEpisode };
/** What of this content can be played: a series is played by episode, anything else as it is. */
export const getChildResourceType = <T extends string>(kind: T | null | undefined): T | ResourceType | undefined => {
  if (!kind) return undefined;
  const parent = getParentResourceType(kind);
  return parent ? EPISODES[parent] : kind;
};

interface PartOfSeries {
  id: string;
  contentType?: string;
  seriesInfo?: { seriesId?: string } | null;
}
/** The identifier of the series that a record belongs to, else the record's own. */
export const getSeriesResourceId = (resource: PartOfSeries | null | undefined): string | undefined =>
  isSeriesSubType(resource) ? resource?.seriesInfo?.seriesId : resource?.id;

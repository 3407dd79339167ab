import { isWebContentType } from '../../utils';

/** What the platform calls a series and its parts in addresses. */
export const WebContentEnumTypes = Object.freeze({
  WebSeries: 'webseries',
  Series: 'series',
  WebEpisodes: 'webepisodes',
  Episodes: 'episodes',
  WebSeasons: 'webseasons',
  Seasons: 'seasons',
} as const);

const { WebSeries, Series, WebEpisodes, Episodes, WebSeasons, Seasons } = WebContentEnumTypes;

export const webSeriesContentMap: Record<string, string | undefined> = {
  [WebSeries]: WebEpisodes,
  [Series]: Episodes,
};

export function getSeriesType(contentType: string | undefined) {
  if (!contentType) return undefined;
  return isWebContentType(contentType) ? WebSeries : Series;
}

export function getSeriesSubContentType(contentType: string | undefined) {
  if (!contentType) return undefined;
  return isWebContentType(contentType) ? WebSeasons : Seasons;
}

export const getEpisodeSubContentType = (seriesType: string | undefined): string | undefined =>
  seriesType ? webSeriesContentMap[seriesType] : undefined;

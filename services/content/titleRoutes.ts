/*
 * Answers requests for single titles, for the seasons, episodes and extras of a series, and for
 * lists. The list handlers gather records, put them in order, cut a page and wrap it in the
 * envelope. Ordering comes before paging, so the first page of a descending list starts with the
 * last entry. A missing series or single title is thrown as a 404.
 */
import { genres } from '../catalogue/terms';
import type { Selection } from '../catalogue/types';
import type { Routes } from '../http/router';
import type { ContentParts } from './contentParts';
import { page } from './envelope';
import { audienceOf } from './library';

/**
 * A missing or empty parameter gives undefined, which keeps "not asked" apart from a list; "a,,b"
 * gives a and b.
 */
const list = (text: string | null) => (text ? text.split(',').filter(Boolean) : undefined);

/** The choice that the parameters of a query template describe. */
const selectionOf = (query: URLSearchParams): Selection => {
  const known = list(query.get('genre'))?.filter((genre) => genre in genres);
  const order = query.get('sortBy');
  return {
    kinds: list(query.get('cty')) as Selection['kinds'],
    genres: known as Selection['genres'],
    sport: query.get('sport') ?? undefined,
    order: order === 'newest' || order === 'title' ? order : 'popular',
  };
};

/** Single titles, the parts of series, and lists by identifiers or by what titles are. */
export function titleRoutes({ services, envelope, library }: ContentParts): Routes {
  const { records } = library;

  const seriesOf = (id: string) => {
    const series = library.series(id);
    if (!series) throw envelope.error(404, 'No such series');
    return series;
  };

  const seasons: Routes[string] = ({ params, query }) => {
    const series = seriesOf(params.id);
    const all = series.seasons.map((_, index) => records.season(series, index + 1));
    // Reversing changes the array itself, but this one was just made by map, so the seasons of the
    // series keep their order.
    const { items, count } = page(query.get('sortOrder') === 'desc' ? all.reverse() : all, query);
    return envelope.ok(items, { count });
  };

  const episodes: Routes[string] = ({ params, query }) => {
    const series = seriesOf(params.id);
    const seasonId = query.get('seasonId');
    // Numbers come from the place in the whole series, before the filter, so picking one season
    // doesn't renumber its episodes.
    const all = series.seasons
      .flatMap((season, index) => season.episodes.map((_, place) => records.episode(series, index + 1, place + 1)))
      .filter((episode) => !seasonId || episode.setl_id === seasonId);
    const { items, count } = page(query.get('sortOrder') === 'desc' ? all.reverse() : all, query);
    return envelope.ok(items, { count });
  };

  return {
    'GET /content/urn/resource/catalog/:type/:id': ({ params, query }) => {
      const found = library.find(params.id);
      // links name a channel so, records "livechannel"
      const kind = params.type === 'channel' ? 'livechannel' : params.type;
      // An unknown identifier, a wrong type and a title not meant for the audience all give the
      // same 404. With no record found, cty is undefined and can't equal the type from the path.
      if (found?.cty !== kind || !library.isFor(params.id, audienceOf(query)))
        throw envelope.error(404, 'No such title');
      return envelope.ok(found);
    },

    'GET /content/series/:id/seasons': seasons,
    'GET /content/webseries/:id/webseasons': seasons,
    'GET /content/series/:id/episodes': episodes,
    'GET /content/webseries/:id/webepisodes': episodes,
    'GET /content/series/:id/bonus': ({ params, query }) => {
      const { items, count } = page(library.findAll(seriesOf(params.id).bonus ?? []), query);
      return envelope.ok(items, { count });
    },

    'GET /content': ({ query }) => {
      const { items, count } = page(library.findAll(list(query.get('ids')) ?? []), query);
      return envelope.ok(items, { count });
    },

    'GET /content/lookup': ({ query }) => {
      const { items, count } = page(library.select(selectionOf(query), audienceOf(query)), query);
      return envelope.ok(items.map(records.title), { count });
    },

    // The episode after the given one, else the most popular titles that share a genre.
    'GET /content/upnext': ({ query }) => {
      const id = query.get('id') ?? '';
      const series = library.series(id);
      const season = Number(query.get('snum'));
      const number = Number(query.get('epnum'));
      // For house-of-neem with snum 1 and epnum 1 this looks for house-of-neem-s1e2, then for
      // house-of-neem-s2e1. Missing numbers count as 0, so s0e1 is tried and then s1e1. If neither
      // exists, or the identifier is no series, only the similar titles are listed.
      const next = series && (library.find(`${id}-s${season}e${number + 1}`) ?? library.find(`${id}-s${season + 1}e1`));
      const similar = library.similar(id, audienceOf(query)).map(records.title);
      const { items, count } = page([...(next ? [next] : []), ...similar], query);
      return envelope.ok(items, { count });
    },

    'GET /content/notification/active': () => envelope.ok(services.settings.systemMessages),
  };
}

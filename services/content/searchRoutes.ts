/*
 * Answers searches and recommendation lists from the library. A search takes titles by popularity,
 * adds competitions for the regular audience, ranks them all against the term and counts them by
 * facet before a page is cut. Recommendations go one of two ways: a popularity list that the route
 * may reorder, or the titles similar to a given one. In each case the audience read from the query
 * limits the titles.
 */
import { catalogue } from '../catalogue';
import { genres } from '../catalogue/terms';
import type { Collection, Text, Title } from '../catalogue/types';
import type { Routes } from '../http/router';
import type { ContentParts } from './contentParts';
import { page } from './envelope';
import { audienceOf } from './library';

/**
 * This also decides what can be found: a kind without an entry here is left out of the search
 * altogether.
 */
const facets: Partial<Record<Title['kind'] | Collection['kind'], string>> = {
  tvseries: 'shows',
  webseries: 'shows',
  movie: 'movies',
  liveevent: 'sports',
  sportclip: 'sports',
  sporthighlight: 'sports',
  sportshow: 'sports',
  competition: 'sports',
  newsclip: 'news',
};
/**
 * With 13 titles by popularity, trending shows places 11 to 13 first, the newest year leading,
 * then 1 to 10. With ten or fewer it equals the popular list.
 */
const TOP = 10;
const FACET_ORDER = ['shows', 'movies', 'sports', 'news'];

const words = (text: Text) => (typeof text === 'string' ? [text] : Object.values(text));

const searchable = (item: Title | Collection) => {
  const about = 'genres' in item ? [...item.genres.flatMap((genre) => words(genres[genre])), ...(item.cast ?? [])] : [];
  const sports = 'sports' in item && item.sports ? [item.sports.sport, item.sports.league ?? ''] : [];
  return [...words(item.title), ...about, ...sports].map((text) => text.toLowerCase());
};

/** Beginnings of words count, so that "last fer" finds "The Last Night Ferry"; titles come before other matches. */
const rank = (item: Title | Collection, term: string) => {
  const asked = term.toLowerCase().split(/\s+/).filter(Boolean);
  // Each word may match in a different text, so one word from the title and one from a genre find
  // an item together, though only with rank 1.
  const matches = (texts: string[]) =>
    asked.every((part) => texts.some((text) => text.startsWith(part) || text.includes(` ${part}`)));
  const texts = searchable(item);
  // Without the check for length a blank term would match everything, since "every" holds for an
  // empty list.
  if (asked.length === 0 || !matches(texts)) return 0;
  return matches(words(item.title).map((text) => text.toLowerCase())) ? 2 : 1;
};

export function searchRoutes({ envelope, library }: ContentParts): Routes {
  const { records } = library;

  const ranking = (query: URLSearchParams, order: (items: Title[]) => Title[]) => {
    const kinds: Title['kind'][] = ['movie', 'tvseries', 'webseries'];
    const { items, count } = page(order(library.select({ kinds, order: 'popular' }, audienceOf(query))), query);
    return envelope.ok(items.map(records.title), { count });
  };

  const similarTo = (id: string, query: URLSearchParams) => {
    const { items, count } = page(library.similar(id, audienceOf(query)), query);
    return envelope.ok(items.map(records.title), { count });
  };

  return {
    'GET /content/search': ({ query }) => {
      const term = query.get('term') ?? '';
      const kinds = query.get('cty')?.split(',');
      const competitions = audienceOf(query) === 'regular' ? catalogue.collections : [];
      // The sort below is stable, so items of equal rank keep this order: titles by popularity,
      // then competitions.
      const matches = [
        ...library.select({ order: 'popular' }, audienceOf(query)),
        ...competitions.filter(({ kind }) => kind === 'competition'),
      ]
        .filter((item) => facets[item.kind] && (!kinds || kinds.includes(item.kind)))
        .map((item) => ({ item, rank: rank(item, term) }))
        .filter((match) => match.rank > 0)
        .sort((a, b) => b.rank - a.rank)
        .map(({ item }) => item);

      // Counted before the facet is applied, so choosing one facet leaves the counts of the others
      // as they were.
      const terms = FACET_ORDER.map((facet) => ({
        term: facet,
        count: matches.filter(({ kind }) => facets[kind] === facet).length,
      })).filter(({ count }) => count > 0);
      const facet = query.get('facet');
      const { items, count } = page(
        matches.filter(({ kind }) => !facet || facets[kind] === facet),
        query,
      );
      return envelope.ok(library.findAll(items.map(({ id }) => id)), { count, facet: { field: 'facet', terms } });
    },

    // The query is a filled-in template of the launch configuration in Base64.
    'GET /recommend/lookup': ({ query }) => {
      // Only the kind and the identifier come from the decoded template; page and audience are
      // read from the outer query.
      const asked = new URLSearchParams(Buffer.from(query.get('query') ?? '', 'base64').toString('utf8'));
      if (asked.get('kind') === 'similar') return similarTo(asked.get('id') ?? '', query);
      return ranking(query, (items) => items.filter(({ id }) => id !== asked.get('id')));
    },
    'GET /recommendation/gateway/popular': ({ query }) => ranking(query, (items) => items),
    'GET /recommendation/gateway/trending': ({ query }) =>
      // What comes next: the new ones outside the top ten, which stands in the popular list.
      ranking(query, (items) => [...items.slice(TOP).sort((a, b) => b.year - a.year), ...items.slice(0, TOP)]),
    'GET /recommendation/gateway/morelikethis/:id': ({ params, query }) => similarTo(params.id, query),
  };
}

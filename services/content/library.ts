import { catalogue } from '../catalogue';
import type { Collection, Rail, Selection, Series, Title } from '../catalogue/types';
import type { Services } from '../context';
import { english } from './localized';
import { createRecords, type RawRecord } from './records';
import { airings, eventTimes } from './schedule';

/** Whose catalogue is asked for. "guided" are kids who may see what is meant to be watched with an adult. */
export type Audience = 'regular' | 'kids' | 'guided' | 'preschool';

export const audienceOf = (query: URLSearchParams): Audience => {
  const asked = query.get('pf')?.toLowerCase();
  if (asked === 'kids') return query.get('allowpg') === 'true' ? 'guided' : 'kids';
  return asked === 'preschool' ? asked : 'regular';
};

const suits = ({ kids, rating }: Pick<Title, 'kids' | 'rating'>, audience: Audience) => {
  if (audience === 'regular' || kids === 'preschool') return true;
  return kids === 'kids' && (audience === 'guided' || (audience === 'kids' && rating === 'G'));
};

const byId = <Item extends { id: string }>(items: Item[]) => new Map(items.map((item) => [item.id, item]));
const titles = byId(catalogue.titles);
const collections = byId(catalogue.collections);
const channels = byId(catalogue.channels);

const EPISODE = /^(.+)-s(\d+)e(\d+)$/;
const PROGRAMME = /^(.+)-programme-(\d+)$/;
const AIRING = /^(.+)-(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)$/;

const DAY_MS = 86_400_000;

// Belong to other titles and stand in no list unless they are asked for.
const NOT_LISTED = new Set(['trailer', 'tvbonus']);

export function createLibrary(services: Services) {
  const records = createRecords(services);

  const publishedAt = (title: Title) => {
    if (title.kind === 'liveevent') return eventTimes(title, services, services.now()).start;
    if ('hoursAgo' in title) return services.startedAt - (title.hoursAgo ?? 24) * 3_600_000;
    return Date.UTC(title.year, 0);
  };

  const orders: Record<NonNullable<Selection['order']>, (a: Title, b: Title) => number> = {
    popular: (a, b) => b.popularity - a.popularity,
    newest: (a, b) => publishedAt(b) - publishedAt(a),
    title: (a, b) => english(a.title).localeCompare(english(b.title)),
  };

  const sportOf = (title: Title) => ('sports' in title ? title.sports : undefined);

  /** Titles that answer a choice, without trailers and extras unless their kind is asked for. */
  const select = (selection: Selection, audience: Audience): Title[] => {
    const { kinds, genres, sport, pass, order, first } = selection;
    const found = catalogue.titles.filter(
      (title) =>
        suits(title, audience) &&
        (kinds ? kinds.includes(title.kind) : !NOT_LISTED.has(title.kind)) &&
        (!genres || title.genres.some((genre) => genres.includes(genre))) &&
        (!sport || [sportOf(title)?.sport, sportOf(title)?.competition].includes(sport)) &&
        (!pass || title.pass === pass) &&
        // Announced films aren't new yet.
        (order !== 'newest' || !('availableInDays' in title)),
    );
    return (order ? found.sort(orders[order]) : found).slice(0, first);
  };

  /** Titles that share genres with the given one, the closest first; without it the popular ones. */
  const similar = (id: string, audience: Audience): Title[] => {
    const wanted = (titles.get(id) ?? episodeParts(id)?.series)?.genres ?? [];
    const shared = (title: Title) => title.genres.filter((genre) => wanted.includes(genre)).length;
    return select({ kinds: ['movie', 'tvseries', 'webseries'], order: 'popular' }, audience)
      .filter((title) => title.id !== id && (wanted.length === 0 || shared(title) > 0))
      .sort((a, b) => shared(b) - shared(a));
  };

  /** Popular titles beyond the first ten, which stand in the rankings anyway. */
  const recommended = (audience: Audience) =>
    select({ kinds: ['movie', 'tvseries', 'webseries'], order: 'popular' }, audience).slice(10, 30);

  const seriesOf = (id: string): Series | undefined => {
    const title = titles.get(id);
    return title && 'seasons' in title ? title : undefined;
  };

  const episodeParts = (id: string) => {
    const [, seriesId, season, number] = id.match(EPISODE) ?? [];
    const series = seriesOf(seriesId);
    const found = series?.seasons[Number(season) - 1]?.episodes[Number(number) - 1];
    return series && found && { series, season: Number(season), number: Number(number), episode: found };
  };

  const airingOf = (id: string) => {
    const [, channelId, year, month, day, hour, minute] = id.match(AIRING) ?? [];
    const channel = channels.get(channelId);
    if (!channel) return undefined;
    const start = Date.UTC(Number(year), Number(month) - 1, Number(day), Number(hour), Number(minute));
    return airings(channel, services.startedAt, start, start + 1).find((airing) => airing.id === id);
  };

  /** The last airing of a programme, or the one that's on. */
  const programmeOf = (id: string) => {
    const [, channelId, number] = id.match(PROGRAMME) ?? [];
    const channel = channels.get(channelId);
    const now = services.now();
    const shown = channel ? airings(channel, services.startedAt, now - 2 * DAY_MS, now + 1) : [];
    return shown.findLast(({ position }) => position === Number(number) - 1);
  };

  /** The record of anything that has an identifier. */
  const find = (id: string): RawRecord | undefined => {
    const title = titles.get(id);
    if (title) return records.title(title);
    const collection = collections.get(id);
    if (collection) return records.collection(collection);
    const channel = channels.get(id);
    if (channel) return records.channel(channel);
    const episode = episodeParts(id);
    if (episode) return records.episode(episode.series, episode.season, episode.number);
    const programme = programmeOf(id);
    if (programme) return records.program(programme);
    const airing = airingOf(id);
    return airing && records.airing(airing);
  };

  const findAll = (ids: string[]) => ids.flatMap((id) => find(id) ?? []);

  const onAir = () => {
    const now = services.now();
    return catalogue.channels
      .flatMap((channel) => airings(channel, services.startedAt, now, now + 1))
      .map(records.airing);
  };

  /** An episode on the air at this moment. */
  const episodeOnAir = (id: string) => {
    const [, seriesId, season, number] = id.match(EPISODE) ?? [];
    return onAir().find(({ pgm }) => {
      const { lnk_id, snum, epnum } = pgm as Record<string, unknown>;
      return lnk_id === seriesId && snum === Number(season) && epnum === Number(number);
    });
  };

  /** Whether a profile may see a title. Trailers and extras go with their titles. */
  const isFor = (id: string, audience: Audience) => {
    const title = titles.get(id) ?? episodeParts(id)?.series;
    return !title || NOT_LISTED.has(title.kind) || suits(title, audience);
  };

  /** What follows on each channel. */
  const onAirNext = () => {
    const now = services.now();
    return catalogue.channels
      .flatMap((channel) => {
        const [{ end }] = airings(channel, services.startedAt, now, now + 1);
        return airings(channel, services.startedAt, end, end + 1);
      })
      .map(records.airing);
  };

  const liveEvents = (states: ('upcoming' | 'live' | 'replay')[], sport?: string) =>
    select({ kinds: ['liveevent'], sport }, 'regular')
      .flatMap((event) => (event.kind === 'liveevent' ? event : []))
      .map((event) => ({ event, times: eventTimes(event, services, services.now()) }))
      .filter(({ times }) => states.includes(times.state))
      .sort((a, b) => a.times.start - b.times.start)
      .map(({ event }) => records.title(event));

  const guide = (from: number, to: number) =>
    catalogue.channels.map((channel) => {
      const { id: cid, lon, lod } = records.channel(channel);
      return { cid, lon, lod, airing: airings(channel, services.startedAt, from, to).map(records.airing) };
    });

  /** All items of a rail in their order. Rails of the viewer's own data have none here. */
  const railItems = ({ items, sport }: Rail, audience: Audience): RawRecord[] => {
    if (Array.isArray(items)) {
      return findAll(items.filter((id) => isFor(id, audience)));
    }
    if (typeof items === 'object') return select(items, audience).map(records.title);
    if (items === 'ongoing_airing') return onAir();
    if (items === 'upcoming_airing') return onAirNext();
    if (items === 'event_live_and_upnext') return liveEvents(['live', 'upcoming'], sport);
    if (items === 'event_replay') return liveEvents(['replay'], sport);
    if (items === 'recommended') return recommended(audience).map(records.title);
    return [];
  };

  return {
    find,
    findAll,
    select,
    onAir,
    episodeOnAir,
    isFor,
    liveEvents,
    guide,
    railItems,
    records,
    similar,
    genresOf: (id: string) => titles.get(id)?.genres ?? [],
    series: seriesOf,
    episode: episodeParts,
    airing: airingOf,
    adBreaks: (id: string): number[] => {
      const title = titles.get(id);
      return title?.kind === 'movie' ? (title.adBreaks ?? []) : [];
    },
    channel: (id: string) => channels.get(id),
    event: (id: string) => {
      const title = titles.get(id);
      return title?.kind === 'liveevent' ? title : undefined;
    },
    collection: (id: string): Collection | undefined => collections.get(id),
  };
}

export type Library = ReturnType<typeof createLibrary>;

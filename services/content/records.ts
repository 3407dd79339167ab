import { catalogue } from '../catalogue';
import { FREE_PACKAGE, passes } from '../catalogue/passes';
import { genres, warnings } from '../catalogue/terms';
import type {
  Channel,
  Clip,
  Collection,
  Episode,
  LiveEvent,
  Look,
  PassId,
  Series,
  Text,
  Title,
} from '../catalogue/types';
import type { Services } from '../context';
import { hash } from '../images/random';
import { filmAddress } from '../media/film';
import { spanAddress } from '../media/live';
import { english, localized, localizedList } from './localized';
import { type Airing, eventTimes, programmeId } from './schedule';

/** A content item under the content platform's short keys. */
export type RawRecord = { id: string; cty: string } & Record<string, unknown>;

const DAY_MS = 86_400_000;
const HOUR_MS = 3_600_000;

// Looked up by containment ("2-16x9" is also part of "12-16x9"), so longer keys come last.
const PICTURES = [
  ...['0-16x9', '0-2x3', '0-1x1', '0-3x1', '0-9x16'],
  ...['1-16x9', '2-16x9', '2-1x1', '2-16x7', '2-21x9', '6-16x9', '11-16x9'],
];
const LETTERING = ['12-4x1', '12-16x9', '12-2x1', '3-4x1'];
const LOGOS = ['3-1x1', '3-16x9', '3-4x1'];

const ratings = new Map<string | undefined, string>(catalogue.titles.map(({ id, rating }) => [id, rating]));

/** The same from run to run, since picture addresses carry it. */
export const UPDATED = '2026-12-01T00:00:00.000Z';
/** A moment for each new name: clients keep what they have of a record that is no newer. */
const renamedAt = (name: string) => iso(Date.parse(UPDATED) + (hash(name) % DAY_MS));

/** In seconds from the title's beginning: what players offer to skip, and when they offer the next episode. */
const markers = (seconds: number, place: 'film' | 'first episode' | 'episode') => {
  const credits = Math.round(seconds * 0.93);
  return [
    ...(place === 'episode' ? [{ t: 'skiprecap', m_st: 1, m_ed: 12 }] : []),
    { t: 'skipintro', m_st: 15, m_ed: 30 },
    { t: 'skipcredit', m_st: credits, m_ed: Math.round(seconds * 0.98) },
    ...(place === 'film' ? [] : [{ t: 'postplay', m_st: credits, m_ed: seconds }]),
  ];
};

const iso = (time: number) => new Date(time).toISOString();
const names = (people: string[] | undefined) =>
  people?.map((name) => ({
    id: `person-${name.toLowerCase().replace(/\W+/g, '-')}`,
    lon: localized(name),
    ia: ['0-1x1'],
  }));

const entitlement = (pass: PassId | undefined) => [
  pass
    ? { con: 'all', prd: english(passes[pass].title), sp: [passes[pass].package] }
    : { con: 'all', prd: 'Free', sp: [FREE_PACKAGE] },
];

interface Described {
  id: string;
  title: Text;
  description: Text;
  summary?: Text;
  badge?: Text;
  pass?: PassId;
  lettering?: boolean;
  look?: Look;
}

const badges = (badge: Text | undefined) => {
  const list = badge && localizedList([badge]);
  return list && { lotg: list, lodtg: list, cust_lodtg_bnr: list, cust_lodtg_misc: list };
};

/** Turns catalogue entries into the records that the content platform sends. */
export function createRecords(services: Services) {
  const renamed = ({ id }: Described): string | undefined => services.settings.renamed[id];
  const nameOf = (item: Described) => localized(renamed(item) ?? item.title);
  const described = (cty: string, item: Described): RawRecord => ({
    id: item.id,
    nu: item.id,
    cty,
    urn: `urn:resource:catalog:${cty}:${item.id}`,
    ex_id: item.id,
    lon: nameOf(item),
    lod: localized(item.description),
    lold: localized(item.description),
    losd: localized(item.summary ?? english(item.description).split('. ')[0]),
    // A new name has no lettering yet.
    ia: item.look && (item.lettering && !renamed(item) ? [...PICTURES, ...LETTERING] : PICTURES),
    st: 'published',
    acl: ['en'],
    appliesif: { reg: ['all'], dt: ['all'] },
    ut: renamed(item) ? renamedAt(renamed(item) ?? '') : UPDATED,
    ent: entitlement(item.pass),
    ...(item.pass && { pr: true }),
    ...badges(item.badge),
  });

  /** What everything that plays has in common. */
  const watchable = (title: Title, minutes: number | undefined) => ({
    log: localizedList(title.genres.map((genre) => genres[genre])),
    lom: localizedList(title.moods),
    r: title.year,
    rat: [{ v: title.rating }],
    adv: title.warnings?.map((warning) => warnings[warning].letter).join(''),
    cust_lodtg_c1: localizedList(title.warnings?.map((warning) => warnings[warning].text)),
    locs: names(title.cast),
    lodr: names(title.directors),
    ph: title.producer && localizedList([title.producer]),
    pn: title.producer,
    txt_lg: ['en'],
    cc: 'true',
    ...(title.uhd && { vq: 'uhd' }),
    ...(title.atmos && { aq: 'atmos' }),
    ...(minutes !== undefined && onDemand(title.id, minutes)),
  });

  const secondsOf = (minutes: number) => services.settings.filmSeconds ?? minutes * 60;

  const onDemand = (id: string, minutes: number) => {
    const rt = secondsOf(minutes);
    const address = (file: Parameters<typeof filmAddress>[2]) => services.url + filmAddress('film', rt, file);
    return { rt, mid: id, ap_url: { dash: address('film.mpd'), hls: address('film.m3u8') } };
  };

  const onAir = (id: string) => {
    const address = (file: Parameters<typeof spanAddress>[3]) => services.url + spanAddress('film', id, 'now', file);
    return { mid: id, ap_url: { dash: address('live.mpd'), hls: address('live.m3u8') } };
  };

  const sports = (item: Clip | LiveEvent) => ({
    loen: nameOf(item), // by which players call it
    spt_ty: item.sports?.sport,
    spt_lg: item.sports?.league,
    comp_stg: item.sports?.stage,
    cmpc: item.sports?.competition,
  });

  const published = (time: number) => ({ st_dt: iso(time), lws: iso(time), ct: iso(time) });

  const event = (title: LiveEvent) => {
    const { start, end, replayEnd } = eventTimes(title, services, services.now());
    return {
      st_dt: iso(start),
      ed_dt: iso(end),
      ev_st_dt: iso(start),
      ev_ed_dt: iso(end),
      ev_rp_ed_dt: iso(replayEnd),
      lws: iso(start),
      de: title.replayMinutes > 0,
      ...sports(title),
    };
  };

  const seasonId = (series: Series, season: number) => `${series.id}-s${season}`;

  const title = (item: Title): RawRecord => {
    const base = described(item.kind, item);
    switch (item.kind) {
      case 'liveevent':
        return { ...base, ...watchable(item, undefined), rt: item.minutes * 60, ...onAir(item.id), ...event(item) };
      case 'movie':
        return {
          ...base,
          ...watchable(item, item.minutes),
          ...published(
            item.availableInDays ? services.startedAt + item.availableInDays * DAY_MS : Date.UTC(item.year, 0, 15),
          ),
          tids: item.trailer && [item.trailer],
          mar: markers(secondsOf(item.minutes), 'film'),
        };
      case 'tvseries':
      case 'webseries':
        return {
          ...base,
          ...watchable(item, undefined),
          ...published(Date.UTC(item.year, 0, 15)),
          tids: item.trailer && [item.trailer],
          scnt: item.seasons.length,
          epcnt: item.seasons.reduce((sum, { episodes }) => sum + episodes.length, 0),
          bocnt: item.bonus?.length ?? 0,
          sdo: 'asc',
          edo: 'asc',
        };
      default:
        return {
          ...base,
          ...watchable(item, item.minutes),
          ...published(services.startedAt - (item.hoursAgo ?? 24) * HOUR_MS),
          ...sports(item),
          pgm_sub_ty: item.section,
        };
    }
  };

  const season = (series: Series, number: number) => ({
    id: seasonId(series, number),
    cty: series.kind === 'tvseries' ? 'tvseason' : 'webseason',
    lon: localized(series.seasons[number - 1].title ?? `Season ${number}`),
    lostl: localized(series.title),
    snum: number,
    st: 'published',
    ent: entitlement(series.pass),
    ad: 'true',
  });

  const episode = (series: Series, snum: number, epnum: number): RawRecord => {
    const item: Episode = series.seasons[snum - 1].episodes[epnum - 1];
    const id = `${seasonId(series, snum)}e${epnum}`;
    const { title: name, description, minutes } = item;
    return {
      ...described(series.kind === 'tvseries' ? 'tvepisode' : 'webepisode', {
        id,
        title: name,
        description,
        pass: series.pass,
        look: series.look,
      }),
      ...watchable(series, undefined),
      ...onDemand(id, minutes),
      ...published(Date.UTC(series.year, 0, 15 + epnum)),
      mar: markers(secondsOf(minutes), epnum === 1 ? 'first episode' : 'episode'),
      stl_id: series.id,
      setl_id: seasonId(series, snum),
      ex_stl_id: series.id,
      lostl: localized(series.title),
      losetl: localized(series.seasons[snum - 1].title ?? `Season ${snum}`),
      snum,
      epnum,
    };
  };

  const channelFacts = (channel: Channel) => ({
    ex_id: channel.id,
    cs: channel.callSign,
    lon: localized(channel.title),
    lod: localized(channel.description),
    ia: LOGOS,
    de: channel.catchUpHours !== undefined,
    dd: (channel.catchUpHours ?? 0) * 3600,
  });

  const channel = (item: Channel): RawRecord => ({
    ...described('livechannel', item),
    ...onAir(item.id),
    ia: [...LOGOS, ...PICTURES],
    cid: item.id,
    ch: channelFacts(item),
    de: item.catchUpHours !== undefined,
  });

  const airing = ({ id, channel: on, programme, position, start, end }: Airing): RawRecord => {
    const { title: name, description } = programme;
    const about = { id, title: name, description, pass: programme.pass ?? on.pass, look: on.look };
    const pgmId = programmeId(on, position);
    const series = programme.episode;
    const log = localizedList(programme.genres.map((genre) => genres[genre]));
    return {
      ...described('airing', about),
      ...onAir(on.id),
      log,
      rt: (end - start) / 1000,
      st_dt: iso(start),
      ed_dt: iso(end),
      sc_st_dt: iso(start),
      sc_ed_dt: iso(end),
      de: on.catchUpHours !== undefined,
      dd: (on.catchUpHours ?? 0) * 3600,
      cid: on.id,
      ch: channelFacts(on),
      pgm_id: pgmId,
      pgm: {
        id: pgmId,
        cty: 'program',
        lon: localized(programme.title),
        lod: localized(programme.description),
        log,
        pgm_ty: series ? 'series' : programme.genres.includes('sport') ? 'event' : 'movie',
        ...(series && {
          lostl: localized(programme.title),
          loepn: localized(series.title),
          snum: series.season,
          epnum: series.number,
        }),
        rat: [{ v: ratings.get(programme.shows) ?? 'PG' }],
        cc: 'true',
        ia: PICTURES,
        ex_ia: [{ u: `${services.url}/img/image/${id}/0-16x9?width=640`, w: '640', h: '360' }],
        lnk_id: programme.shows,
      },
    };
  };

  /** A programme of a channel, told by one of its airings. */
  const program = (shown: Airing): RawRecord => {
    const record = airing(shown);
    const id = programmeId(shown.channel, shown.position);
    return { ...record, id, nu: id, ex_id: id, cty: 'program', urn: `urn:resource:catalog:program:${id}` };
  };

  const collection = (item: Collection): RawRecord => ({
    ...described(item.kind, item),
    ty: 'Collection',
    c_lo: item.layout,
    [{ collection: 'colc', category: 'catc', sport: 'sptc', competition: 'cmpc' }[item.kind]]: item.id,
    ...(item.sports && { spt_ty: item.sports.sport, spt_lg: item.sports.league }),
    ...(item.offer && { cust_lodtxt_bnr: localizedList([item.offer]) }),
    ...(item.days && {
      cmp_st_dt: iso(services.startedAt + item.days.from * DAY_MS),
      cmp_ed_dt: iso(services.startedAt + item.days.to * DAY_MS),
    }),
  });

  return { title, season, episode, channel, airing, program, collection };
}

export type Records = ReturnType<typeof createRecords>;

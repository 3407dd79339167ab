import { type RawResource, ResourceClass } from '../src/api';
import type { KsResourceCardProps } from '../src/components';

const HOUR_MS = 3_600_000;
const hours = (count: number) => new Date(Date.now() + count * HOUR_MS).toISOString();
const en = <Value>(n: Value) => [{ lang: 'en', n }];

interface Sample {
  name: string;
  record: Partial<KsResourceCardProps>;
  isPremium: boolean;
  isEntitled: boolean;
}

const sample = (
  name: string,
  raw: RawResource,
  { isPremium = false, isEntitled = true, ...extra }: Partial<KsResourceCardProps> & { isEntitled?: boolean } = {},
): Sample => ({
  name,
  isPremium,
  isEntitled,
  record: { ...ResourceClass.fromRawData({ ia: ['0-16x9', '0-2x3', '2-16x9', '3-1x1'], ...raw }), ...extra },
});

const film: RawResource = {
  id: 'the-last-night-ferry',
  cty: 'movie',
  lon: en('The Last Night Ferry'),
  lod: en('On her final crossing a harbour pilot finds a passenger who was never on the list.'),
  log: en(['Thriller', 'Drama']),
  lom: en(['Tense']),
  lodtg: en(['New']),
  r: 2026,
  rt: 7080,
  rat: [{ v: 'M' }],
  txt_lg: ['en'],
};
const event: RawResource = {
  id: 'harriers-v-kestrels',
  cty: 'liveevent',
  lon: en('Harriers v Kestrels'),
  losd: en('Round 4'),
  comp_stg: 'Quarter-final',
  spt_lg: 'Island League',
  log: en(['Rugby']),
  lodtg: en(['Live']),
};
const clip: RawResource = {
  ...event,
  id: 'rugby-harriers-kestrels-highlights',
  cty: 'sporthighlight',
  lodtg: undefined,
  rt: 754,
  lws: hours(-52),
};

/** A record of every kind that a card can meet. */
export const samples: readonly Sample[] = [
  sample('free', film),
  sample(
    'premium',
    { ...film, id: 'nine-minutes-to-amber', lon: en('Nine Minutes to Amber') },
    {
      isPremium: true,
      isEntitled: false,
    },
  ),
  sample(
    'premium, entitled',
    { ...film, id: 'nine-minutes-to-amber', lon: en('Nine Minutes to Amber') },
    {
      isPremium: true,
    },
  ),
  sample(
    'half watched',
    { ...film, id: 'paper-comets', lon: en('Paper Comets'), lodtg: undefined },
    {
      progressOffset: 3_540_000,
    },
  ),
  sample('episode', {
    ...film,
    id: 'harbour-lights',
    cty: 'tvepisode',
    lon: en('The Long Way Round'),
    lostl: en('Harbour Lights'),
    stl_id: 'harbour-lights',
    snum: 2,
    epnum: 5,
    rt: 2700,
    cust_lodtg_c1: en(['Contains strong language and scenes of peril']),
  }),
  sample('live', { ...event, ev_st_dt: hours(-1), ev_ed_dt: hours(1) }),
  sample('soon', { ...event, lodtg: en(['Upcoming']), ev_st_dt: hours(24), ev_ed_dt: hours(26) }),
  sample('replay', {
    ...event,
    lodtg: en(['Replay']),
    ev_st_dt: hours(-5),
    ev_ed_dt: hours(-3),
    ev_rp_ed_dt: hours(48),
    de: true,
  }),
  sample('highlight', clip),
  sample('news', {
    id: 'news-storm-reaches-north-coast',
    cty: 'newsclip',
    lon: en('Storm reaches the north coast'),
    pgm_sub_ty: 'Bulletin',
    rt: 95,
    lws: hours(-30),
  }),
  sample('airing', {
    id: 'wexa-one-now',
    cty: 'airing',
    cid: 'wexa-one',
    lon: en('The Evening Tide'),
    sc_st_dt: hours(-0.5),
    sc_ed_dt: hours(0.75),
    ch: { id: 'wexa-one', lon: en('Wexa One') },
  } as RawResource),
  sample('competition', { id: 'island-league', cty: 'competition', lon: en('Island League') }),
  sample('without a picture', { ...film, id: 'lost-reels', lon: en('Lost Reels') }),
  sample('very long title', {
    ...film,
    id: 'small-hours-kitchen',
    lon: en('The Unabridged and Entirely Reliable History of Everything That Ever Happened in a Very Small Kitchen'),
  }),
];

/*
 * Describes the pages that group the catalogue: hand-made themes, genre categories, sports and
 * competitions. Each page holds rails, and a rail doesn't contain titles but says where they come
 * from: a fixed list of ids, a query by genre, kind or sport, or the name of an event source.
 * Three helper functions write out the repeated rails for categories, sports and competitions,
 * while the themes are spelled out in full. Queries refer to the kinds, genres and sport names
 * that the clips carry, so those spellings have to agree across the files. Nothing is looked up
 * here; the result is plain data.
 */
import type { Genre } from './terms';
import type { Collection, Look, Text } from './types';

/**
 * The const assertion keeps the three literal values. Without it the array would widen to
 * string[], and spreading it into the kinds of a query would lose the exact names.
 */
const FILMS_AND_SERIES = ['movie', 'tvseries', 'webseries'] as const;

/** A category is one grid of all that belongs to its genres. */
const category = (id: string, title: Text, description: string, look: Look, genres: Genre[]): Collection => ({
  id,
  kind: 'category',
  title,
  description,
  look,
  layout: 'grid',
  rails: [
    {
      id: `category-${id}`,
      title,
      items: { genres, kinds: [...FILMS_AND_SERIES, 'shortvideo'], order: 'popular' },
      ratio: '0-2x3',
    },
  ],
});

/**
 * A page may cover two genres, as 'crime' does with crime and thriller. The first argument becomes
 * the page's id and, with a prefix, that of its only rail: 'drama' gives 'category-drama'. The
 * title is used for both page and rail, so one translation serves twice. Since the query also asks
 * for kinds, a clip with a fitting genre still stays out if its kind is, say, 'trailer' or
 * 'tvbonus'.
 */
const categories = [
  category(
    'drama',
    { en: 'Drama', ta: 'நாடகம்', te: 'డ్రామా' },
    'People, and what they do to each other.',
    { colors: ['#1a0c12', '#8c1c3a', '#f6d9b0'], motif: 'duo' },
    ['drama'],
  ),
  category(
    'comedy',
    { en: 'Comedy', ta: 'நகைச்சுவை', te: 'హాస్యం' },
    'From dry to very silly.',
    { colors: ['#3a1c0a', '#ee8434', '#fff1c9'], motif: 'balloons' },
    ['comedy'],
  ),
  category(
    'crime',
    { en: 'Crime & thrillers', ta: 'குற்றமும் திகிலும்', te: 'నేరం, థ్రిల్లర్' },
    'Somebody knows. Somebody always knows.',
    { colors: ['#0c0b14', '#3d2c5e', '#f4978e'], motif: 'doorway' },
    ['crime', 'thriller'],
  ),
  category(
    'scifi-and-fantasy',
    { en: 'Sci-fi & fantasy', ta: 'அறிபுனைவும் கற்பனையும்', te: 'సైఫై, ఫాంటసీ' },
    'Places with different rules.',
    { colors: ['#05060f', '#233d7a', '#7ef9e0'], motif: 'planet' },
    ['scifi', 'fantasy'],
  ),
  category(
    'family',
    { en: 'Family', ta: 'குடும்பம்', te: 'కుటుంబం' },
    'One sofa, all ages.',
    { colors: ['#10302b', '#2fa084', '#ffe3b3'], motif: 'otter' },
    ['family', 'animation'],
  ),
  category(
    'romance',
    { en: 'Romance', ta: 'காதல்', te: 'ప్రేమ' },
    'It’s complicated, and then it isn’t.',
    { colors: ['#2d0f16', '#e05780', '#ffe3d8'], motif: 'duo' },
    ['romance'],
  ),
  category(
    'documentary',
    { en: 'Documentary', ta: 'ஆவணப்படம்', te: 'డాక్యుమెంటరీ' },
    'True, as far as anybody knows.',
    { colors: ['#1b2a2f', '#5c8d89', '#f9dcc4'], motif: 'bridge' },
    ['documentary', 'nature'],
  ),
  category(
    'food-and-travel',
    { en: 'Food & travel', ta: 'உணவும் பயணமும்', te: 'ఆహారం, ప్రయాణం' },
    'Go somewhere. Eat something.',
    { colors: ['#2a1a0f', '#a44a3f', '#f6bd60'], motif: 'table' },
    ['food', 'travel'],
  ),
  category(
    'music',
    { en: 'Music', ta: 'இசை', te: 'సంగీతం' },
    'Concerts, competitions and one bicycle.',
    { colors: ['#140a26', '#c026d3', '#fde68a'], motif: 'crowd' },
    ['music'],
  ),
  category(
    'reality',
    { en: 'Makers & contests', ta: 'ரியாலிட்டி', te: 'రియాలిటీ' },
    'Clay, timber and other people’s nerves.',
    { colors: ['#1f1a0e', '#d4a017', '#fff4d6'], motif: 'field' },
    ['reality'],
  ),
];

/**
 * Pages with rails of their own choosing. A rail with an array of ids shows a hand-picked
 * selection, so a title that gets a new id must be renamed here too. A rail with a query follows
 * the catalogue instead: the short one in 'one-good-night' takes in a new short video without a
 * change here. Rail ids start with the id of their page, which keeps them apart even where two
 * rails share a title. Fields such as ratio, size, decorators and kids are set only where a page
 * or rail needs them.
 */
const themes: Collection[] = [
  {
    id: 'by-the-sea',
    kind: 'collection',
    title: { en: 'By the Sea', ta: 'கடலோரம்', te: 'సముద్రతీరాన' },
    description: 'Salt, fog and secrets: stories that smell of tar and taste of chips.',
    look: { colors: ['#08131f', '#145c6b', '#ef8354'], motif: 'sea' },
    layout: 'storefront',
    rails: [
      {
        id: 'by-the-sea-stories',
        title: 'Stories',
        items: ['harbour-lights', 'the-last-night-ferry', 'tern-island', 'salt-and-silk', 'the-weight-of-small-boats'],
        decorators: ['featured_rail'],
        ratio: '0-2x3',
        size: 'large',
      },
      {
        id: 'by-the-sea-below',
        title: 'Below the waves',
        items: ['the-tidewatchers', 'the-deep-ledger', 'the-quarry-light', 'nocturne-for-a-lighthouse-keeper'],
      },
      {
        id: 'by-the-sea-more',
        title: 'More like these',
        items: { genres: ['crime', 'thriller'], kinds: ['movie', 'tvseries'], order: 'popular' },
      },
    ],
  },
  {
    id: 'one-good-night',
    kind: 'collection',
    title: 'One Good Night',
    description: 'Everything happens before sunrise.',
    look: { colors: ['#0b0d1e', '#4a3f9f', '#ff8fa3'], motif: 'street' },
    layout: 'storefront',
    rails: [
      {
        id: 'one-good-night-films',
        title: 'Before sunrise',
        items: [
          'night-bus-to-everywhere',
          'quiet-the-orchestra',
          'wolves-of-the-ninth-floor',
          'a-tenor-in-the-lift',
          'nine-minutes-to-amber',
        ],
      },
      { id: 'one-good-night-shorts', title: 'And a short one', items: { kinds: ['shortvideo'], order: 'newest' } },
    ],
  },
  {
    id: 'tamil-and-telugu',
    kind: 'collection',
    title: { en: 'Tamil & Telugu', ta: 'தமிழும் தெலுங்கும்', te: 'తమిళం, తెలుగు' },
    description: {
      en: 'Courtyards, courtrooms and one very full commuter train.',
      ta: 'முற்றங்கள், நீதிமன்றங்கள், நிரம்பி வழியும் ஒரு மின்சார ரயில்.',
      te: 'వాకిళ్లు, కోర్టులు, కిక్కిరిసిన ఒక లోకల్ రైలు.',
    },
    look: { colors: ['#3b0d2c', '#c9184a', '#ffe5d9'], motif: 'kolam' },
    layout: 'storefront',
    rails: [
      {
        id: 'tamil-and-telugu-films',
        title: { en: 'Films', ta: 'திரைப்படங்கள்', te: 'సినిమాలు' },
        items: [
          'what-the-river-kept',
          'the-rain-season-house',
          'saffron-telegram',
          'the-six-forty-jasmine',
          'the-thousandth-kolam',
        ],
        ratio: '0-2x3',
      },
      {
        id: 'tamil-and-telugu-series',
        title: { en: 'Series', ta: 'தொடர்கள்', te: 'ధారావాహికలు' },
        items: ['house-of-neem', 'court-seven', 'auto-stand-fourteen', 'terrace-cricket'],
      },
    ],
  },
  {
    id: 'short-and-sweet',
    kind: 'collection',
    title: 'Short & Sweet',
    description: 'Under ten minutes, over too soon.',
    look: { colors: ['#1a0933', '#ec4899', '#67e8f9'], motif: 'balloons' },
    layout: 'grid',
    rails: [{ id: 'short-and-sweet-all', title: 'Short & Sweet', items: { kinds: ['shortvideo'], order: 'popular' } }],
  },
  {
    id: 'snowed-in',
    kind: 'collection',
    title: 'Snowed In',
    description: 'Put the kettle on. Nobody is going anywhere.',
    look: { colors: ['#0b2239', '#5fa8d3', '#f5fbff'], motif: 'snow' },
    layout: 'storefront',
    rails: [
      {
        id: 'snowed-in-films',
        title: 'Cold outside',
        items: [
          'the-glass-regatta',
          'forty-below-brannock',
          'cold-harvest-road',
          'border-weather',
          'philippa-thornquist-inheritance',
        ],
      },
    ],
  },
  {
    id: 'small-heroes',
    kind: 'collection',
    title: { en: 'Small Heroes', ta: 'குட்டி நாயகர்கள்', te: 'చిట్టి వీరులు' },
    description: 'Ducks, robots and sisters who don’t take no for an answer.',
    look: { colors: ['#13232f', '#e76f51', '#f4f1de'], motif: 'duck' },
    layout: 'grid',
    kids: 'preschool',
    rails: [{ id: 'small-heroes-all', title: 'Small Heroes', items: { genres: ['animation'], order: 'popular' } }],
  },
];

/**
 * Builds a sport's page with two rails: one for events that are on or coming up, one for recorded
 * clips. The id serves for the page and its rails, as in 'rugby-live', while the name goes into
 * the facts and both rails. The name has to be spelled like the sport in the clips' facts, 'Rugby'
 * and not 'rugby', because it is the value the rails pass on. The second rail includes the
 * magazines of kind 'sportshow' and asks for the newest first.
 */
const sport = (id: string, name: string, title: Text, description: string, look: Look): Collection => ({
  id,
  kind: 'sport',
  title,
  description,
  look,
  layout: 'storefront',
  sports: { sport: name },
  rails: [
    {
      id: `${id}-live`,
      title: 'Live and up next',
      items: 'event_live_and_upnext',
      sport: name,
      decorators: ['poster_summary_rail'],
    },
    {
      id: `${id}-all`,
      title: 'Highlights and magazines',
      items: { sport: name, kinds: ['sporthighlight', 'sportclip', 'sportshow'], order: 'newest' },
      decorators: ['replay_highlights_rail'],
    },
  ],
});

/**
 * The id is the sport's name in lower case, and the two are passed separately, so change both
 * together. Football and swimming have a page here but no entry among the competitions below, so
 * this is where their highlights and clips are grouped.
 */
const sports = [
  sport('rugby', 'Rugby', { en: 'Rugby', ta: 'ரக்பி', te: 'రగ్బీ' }, 'Every match of the season.', {
    colors: ['#08251a', '#2d8a4e', '#f4f1de'],
    motif: 'stadium',
  }),
  sport('netball', 'Netball', { en: 'Netball', ta: 'நெட்பால்', te: 'నెట్‌బాల్' }, 'Seven a side, no dribbling.', {
    colors: ['#1c1033', '#db2777', '#fde68a'],
    motif: 'court',
  }),
  sport(
    'football',
    'Football',
    { en: 'Football', ta: 'கால்பந்து', te: 'ఫుట్‌బాల్' },
    'The Northern Division, home and away.',
    { colors: ['#0a2a12', '#22a04b', '#eaffd0'], motif: 'goal' },
  ),
  sport('cycling', 'Cycling', { en: 'Cycling', ta: 'மிதிவண்டி', te: 'సైక్లింగ్' }, 'Three capes, one yellow jumper.', {
    colors: ['#14213d', '#fca311', '#ffe9b8'],
    motif: 'road',
  }),
  sport('swimming', 'Swimming', { en: 'Swimming', ta: 'நீச்சல்', te: 'ఈత' }, 'Cold water, warm flasks.', {
    colors: ['#03102b', '#1664c0', '#b8f2ff'],
    motif: 'lanes',
  }),
];

/**
 * Builds a competition's page with three rails, for live events, replays and highlights. Unlike a
 * sport's page, it passes its own id to the rails, so 'coastal-cup' is both the start of
 * 'coastal-cup-live' and the value the rails select by. The facts are spread last and win over the
 * defaults. A caller that passes rails therefore replaces all three rather than adding to them.
 * Pick does not make days or sports mandatory: the themes above leave them out, so they are
 * optional in Collection and remain so here.
 */
const competition = (
  facts: Pick<Collection, 'id' | 'title' | 'description' | 'look' | 'sports' | 'days'> & Partial<Collection>,
): Collection => ({
  kind: 'competition',
  layout: 'storefront',
  rails: [
    {
      id: `${facts.id}-live`,
      title: 'Live and up next',
      items: 'event_live_and_upnext',
      sport: facts.id,
      decorators: ['poster_summary_rail'],
    },
    {
      id: `${facts.id}-replay`,
      title: 'Watch again',
      items: 'event_replay',
      sport: facts.id,
      decorators: ['detail_rail'],
    },
    {
      id: `${facts.id}-highlights`,
      title: 'Highlights',
      items: { sport: facts.id, kinds: ['sporthighlight', 'sportclip'], order: 'newest' },
      decorators: ['replay_highlights_rail'],
    },
  ],
  ...facts,
});

/**
 * The days are offsets, negative for the past, so the Island League reaches from 40 days back to
 * 12 days ahead. That leaves room for its older highlights: the Round 6 clips are 170 and 174
 * hours old, a little over seven days. The passes match events.ts, where league rugby and the
 * Three Capes stage need the pass 'sport' and netball matches carry none. If a competition becomes
 * free or paid, change both places, and the offer text with them.
 */
const competitions = [
  competition({
    id: 'island-league',
    title: 'Island League',
    description:
      'Eight clubs, seven islands, one cup that was once used as a doorstop. Every match live, with replays for ten hours after the whistle.',
    look: { colors: ['#08251a', '#2d8a4e', '#ffd166'], motif: 'stadium' },
    pass: 'sport',
    offer: 'Every match live with the Sport Pass',
    days: { from: -40, to: 12 },
    sports: { sport: 'Rugby', league: 'Island League' },
    lettering: true,
  }),
  competition({
    id: 'coastal-cup',
    title: 'Coastal Cup',
    description: 'The fastest week in netball, free for everybody.',
    look: { colors: ['#1c1033', '#7c3aed', '#fde047'], motif: 'court' },
    days: { from: -6, to: 1 },
    sports: { sport: 'Netball', league: 'Coastal Cup' },
    lettering: true,
  }),
  competition({
    id: 'three-capes',
    title: 'Tour of the Three Capes',
    description: 'Six stages along the edge of the map. Bring a raincoat.',
    look: { colors: ['#14213d', '#fca311', '#ffe9b8'], motif: 'road' },
    pass: 'sport',
    offer: 'Ride along with the Sport Pass',
    days: { from: -3, to: 2 },
    sports: { sport: 'Cycling', league: 'Tour of the Three Capes' },
  }),
];

/**
 * The four groups keep this order, and within a group the order in which they are written. All
 * pages share one list, so an id must be unique across the groups: a theme called 'music' would
 * clash with the category.
 */
export const collections: Collection[] = [...themes, ...categories, ...sports, ...competitions];

/*
 * Describes, as data, which tabs the regular and kids storefronts have and which rails stand in
 * each. A rail takes its items in one of three forms: a fixed list of ids, a query by kind, genre,
 * pass or order, or the name of a source such as 'continue_watching'. Nothing is looked up here,
 * so a mistyped id is not noticed by this code. The rail arrays are built first, each opening with
 * a hero, and the export at the end hangs them on tabs. The helper and the arrays are constants,
 * so they must stay above the code that uses them.
 */
import type { Rail, Storefront } from './types';

/**
 * The const assertion keeps the exact names; without it the type would widen to string[]. It also
 * makes the tuple readonly, which cannot be assigned to a mutable array type, so the rails spread
 * it into a fresh array. Most queries of the series tab build on it, so adding a kind here widens
 * them all at once.
 */
const SERIES = ['tvseries', 'webseries'] as const;
/**
 * Expands to 'movie', 'tvseries', 'webseries'. The home rails home-top-ten, home-new and
 * home-laugh use it to leave out trailers, clips and other short items, which would otherwise
 * compete with whole films and shows for their places.
 */
const LONG_FORM = ['movie', ...SERIES] as const;

/** Phones show heroes square, tablets and televisions wide. A featured one fills most of a television. */
const hero = (id: string, items: string[], decorators: Rail['decorators'] = ['default_hero_banner']): Rail => ({
  id,
  title: 'Featured',
  items,
  layout: 'banner',
  decorators,
  ratio: '2-16x9',
  deviceRatios: {
    mobile: '2-1x1',
    tablet: '2-16x7',
    tv: decorators?.includes('featured_hero_banner') ? '2-16x9' : '2-21x9',
  },
});

/**
 * Ids in a fixed list may name titles, collections or categories: 'by-the-sea' and 'drama' are
 * written just like 'harbour-lights', and the rail does not say which it holds. The ~profile~
 * marker must be spelled the same in each translation, though its place may move, as it does in
 * Tamil. home-new asks for 25 items, which at two and a half pages means ten to a page, so
 * changing that number changes the case its note describes. The hero passes no decorators and so
 * gets the default one, which gives it '2-21x9' on television.
 */
const home: Rail[] = [
  hero('home-hero', [
    'the-last-night-ferry',
    'border-weather',
    'gulls-v-rovers',
    'the-tidewatchers',
    'what-the-river-kept',
    'island-league',
    'tern-island',
  ]),
  {
    id: 'home-continue',
    title: { en: 'Continue Watching', ta: 'தொடர்ந்து பார்க்க', te: 'చూడటం కొనసాగించండి' },
    items: 'continue_watching',
  },
  { id: 'home-on-now', title: { en: 'On now', ta: 'இப்போது', te: 'ఇప్పుడు' }, items: 'ongoing_airing' },
  {
    id: 'home-live',
    title: { en: 'Live and up next', ta: 'நேரலை', te: 'ప్రత్యక్ష ప్రసారం' },
    items: 'event_live_and_upnext',
    decorators: ['poster_summary_rail', 'progress_rail'],
  },
  {
    id: 'home-top-ten',
    title: { en: 'Top 10 today', ta: 'இன்றைய முதல் 10', te: 'నేటి టాప్ 10' },
    items: { kinds: [...LONG_FORM], order: 'popular', first: 10 },
    decorators: ['rank_rail'],
    ratio: '0-2x3',
  },
  {
    // Its full list is exactly two and a half pages long.
    id: 'home-new',
    title: { en: 'New this season', ta: 'புதியவை', te: 'కొత్తవి' },
    items: { kinds: [...LONG_FORM], order: 'newest', first: 25 },
  },
  {
    id: 'home-collections',
    title: { en: 'Pick a mood', ta: 'மனநிலைக்கேற்ப', te: 'మూడ్‌కి తగ్గట్టు' },
    items: ['by-the-sea', 'tamil-and-telugu', 'one-good-night', 'small-heroes', 'snowed-in', 'short-and-sweet'],
    decorators: ['rounded_rail'],
    shape: 'rounded',
    ratio: '0-1x1',
  },
  {
    id: 'home-only-here',
    title: 'Only on WEXA',
    items: [
      'signals-from-nobody',
      'harbour-lights',
      'what-the-river-kept',
      'salt-and-silk',
      'the-tower-night-school',
      'ember-season',
      'eleven-doors-down',
      'house-of-neem',
    ],
    decorators: ['featured_rail'],
    size: 'large',
    ratio: '0-2x3',
  },
  { id: 'home-because-one', title: 'Because you watched', items: 'because_you_watched_1' },
  {
    id: 'home-cosy',
    title: 'Rainy-day company',
    items: [
      'inspector-plumb-retires',
      'first-firing',
      'salt-for-the-bees',
      'great-small-sheds',
      'philippa-thornquist-inheritance',
      'half-the-orchard',
      'small-hours-kitchen',
    ],
    decorators: ['sponsored_rail', 'logo_with_text'],
    sponsor: {
      name: 'Bramble & Rook Tea',
      label: 'Brought to you by',
      look: { colors: ['#2b0d1e', '#7a2048', '#f7d6c4'], motif: 'garden' },
    },
  },
  {
    id: 'home-laugh',
    title: { en: 'Laugh out loud', ta: 'வாய்விட்டுச் சிரிக்க', te: 'నవ్వుల విందు' },
    items: { genres: ['comedy'], kinds: [...LONG_FORM], order: 'popular' },
    decorators: ['poster_title_rail'],
    seeAllTo: 'category/comedy',
  },
  {
    id: 'home-spotlight',
    title: 'Tonight at the movies',
    items: ['the-glass-regatta'],
    layout: 'banner',
    ratio: '1-16x9',
    deviceRatios: { tablet: '1-21x9', tv: '1-21x9' },
  },
  {
    id: 'home-categories',
    title: { en: 'Browse by category', ta: 'வகைகள்', te: 'వర్గాలు' },
    items: ['drama', 'comedy', 'crime', 'family', 'scifi-and-fantasy', 'documentary', 'music', 'food-and-travel'],
    decorators: ['category_title_rail'],
  },
  {
    id: 'home-news',
    title: { en: 'In the news', ta: 'செய்திகளில்', te: 'వార్తల్లో' },
    items: { kinds: ['newsclip'], order: 'newest' },
    decorators: ['detail_rail', 'duration_rail'],
    seeAllTo: 'tab/news',
  },
  {
    id: 'home-tamil-telugu',
    title: { en: 'Tamil & Telugu favourites', ta: 'தமிழ், தெலுங்கு விருப்பங்கள்', te: 'తమిళ, తెలుగు ఇష్టాలు' },
    items: [
      'the-six-forty-jasmine',
      'house-of-neem',
      'saffron-telegram',
      'court-seven',
      'the-rain-season-house',
      'auto-stand-fourteen',
      'the-thousandth-kolam',
      'terrace-cricket',
    ],
    ratio: '0-2x3',
    delivered: 6,
    seeAllTo: 'collection/tamil-and-telugu',
  },
  {
    id: 'home-recommended',
    title: { en: 'Picked for you, ~profile~', ta: '~profile~, உங்களுக்காக', te: '~profile~, మీ కోసం' },
    items: 'recommended',
  },
  {
    id: 'home-favourites',
    title: { en: 'My List', ta: 'எனது பட்டியல்', te: 'నా జాబితా' },
    items: 'favorite',
  },
  {
    id: 'home-shorts',
    title: 'Under ten minutes',
    items: { kinds: ['shortvideo'], order: 'popular', first: 7 },
    decorators: ['duration_rail'],
    size: 'medium',
  },
  { id: 'home-passes', title: { en: 'My Passes', ta: 'எனது அனுமதிகள்', te: 'నా పాస్‌లు' }, items: 'user_passes' },
];

/**
 * Passing 'featured_hero_banner' makes hero() choose '2-16x9' for television instead of '2-21x9';
 * phones and tablets keep '2-1x1' and '2-16x7'. The queries cover both series kinds, so web shows
 * appear beside television ones, and series-real and series-worlds add films as well. A rail's
 * title does not narrow its query: 'Half-hour comedies' asks for the comedy genre and says nothing
 * about length. This tab uses because_you_watched_2 where home uses because_you_watched_1, so the
 * two rails draw on different sources.
 */
const shows: Rail[] = [
  hero(
    'series-hero',
    ['harbour-lights', 'house-of-neem', 'salt-and-silk', 'the-tower-night-school'],
    ['featured_hero_banner'],
  ),
  { id: 'series-continue', title: 'Continue Watching', items: 'continue_watching' },
  {
    id: 'series-popular',
    title: { en: 'Everyone is watching', ta: 'எல்லோரும் பார்ப்பது', te: 'అందరూ చూస్తున్నవి' },
    items: { kinds: [...SERIES], order: 'popular' },
    ratio: '0-2x3',
  },
  { id: 'series-drama', title: 'Drama', items: { kinds: [...SERIES], genres: ['drama'], order: 'popular' } },
  {
    id: 'series-crime',
    title: 'Who did it?',
    items: { kinds: [...SERIES], genres: ['crime', 'thriller'], order: 'popular' },
    size: 'large',
  },
  {
    id: 'series-comedy',
    title: 'Half-hour comedies',
    items: { kinds: [...SERIES], genres: ['comedy'], order: 'newest' },
    decorators: ['poster_title_rail'],
  },
  { id: 'series-because-two', title: 'Because you watched', items: 'because_you_watched_2' },
  {
    id: 'series-makers',
    title: 'Made by hand',
    items: { kinds: [...SERIES], genres: ['reality'], order: 'popular' },
    decorators: ['detail_rail'],
  },
  { id: 'series-web', title: 'Small episodes', items: { kinds: ['webseries'], order: 'newest' }, size: 'medium' },
  {
    id: 'series-real',
    title: 'True stories',
    items: { kinds: [...SERIES, 'movie'], genres: ['documentary', 'nature'], order: 'popular' },
    decorators: ['poster_summary_rail'],
  },
  {
    id: 'series-family',
    title: 'For the whole sofa',
    items: { kinds: [...SERIES], genres: ['family'], order: 'popular' },
    ratio: '0-2x3',
  },
  {
    id: 'series-worlds',
    title: 'Other worlds',
    items: { kinds: [...SERIES, 'movie'], genres: ['scifi', 'fantasy'], order: 'popular' },
  },
  { id: 'series-extras', title: 'Behind the scenes', items: { kinds: ['tvbonus'] }, decorators: ['duration_rail'] },
  {
    id: 'series-alphabet',
    title: 'All series from A to Z',
    items: { kinds: [...SERIES], order: 'title' },
    delivered: 6,
    seeAll: { en: 'All series', ta: 'எல்லாத் தொடர்களும்', te: 'అన్ని ధారావాహికలు' },
  },
];

/**
 * The premium query uses the pass id 'premium', the key in passes.ts, and not the package name
 * 'urn:package:premium'. Titles carry the same short id in their pass field. The hero and
 * films-soon are fixed lists, so they change only by editing, while the other rails follow the
 * catalogue through queries for 'movie' or 'trailer'.
 */
const films: Rail[] = [
  hero('films-hero', ['signals-from-nobody', 'the-rain-season-house', 'ember-season', 'paper-comets']),
  { id: 'films-new', title: 'New films', items: { kinds: ['movie'], order: 'newest' }, ratio: '0-2x3' },
  {
    id: 'films-premium',
    title: { en: 'Premium premieres', ta: 'பிரீமியம்', te: 'ప్రీమియం' },
    items: { kinds: ['movie'], pass: 'premium', order: 'popular' },
    decorators: ['preview_selected_rail'],
  },
  {
    id: 'films-edge',
    title: 'Edge of the seat',
    items: { kinds: ['movie'], genres: ['thriller', 'crime'], order: 'popular' },
    decorators: ['featured_rail'],
    size: 'large',
    ratio: '0-2x3',
  },
  { id: 'films-love', title: 'Hearts, mostly', items: { kinds: ['movie'], genres: ['romance'], order: 'popular' } },
  { id: 'films-family', title: 'Popcorn for four', items: { kinds: ['movie'], genres: ['family'], order: 'popular' } },
  {
    id: 'films-trailers',
    title: 'Trailers',
    items: { kinds: ['trailer'], order: 'newest' },
    decorators: ['duration_rail'],
  },
  {
    id: 'films-soon',
    title: { en: 'Coming soon', ta: 'விரைவில்', te: 'త్వరలో' },
    items: ['an-inventory-of-snow'],
    decorators: ['poster_title_rail'],
  },
];

/**
 * sport-live repeats the source and decorators of home-live under its own rail id. The five sports
 * in sport-sports are the same ids as in the categories-sports grid further down, so a sport added
 * to one list has to be added to the other to keep them equal. The three competitions also stand
 * in the hero, which means a renamed id must be changed in both places.
 */
const sport: Rail[] = [
  hero('sport-hero', ['island-league', 'gulls-v-kestrels', 'three-capes', 'coastal-cup']),
  {
    id: 'sport-live',
    title: 'Live and up next',
    items: 'event_live_and_upnext',
    decorators: ['poster_summary_rail', 'progress_rail'],
  },
  { id: 'sport-replay', title: 'Watch again', items: 'event_replay', decorators: ['detail_rail'] },
  {
    id: 'sport-sports',
    title: 'Your sports',
    items: ['rugby', 'netball', 'football', 'cycling', 'swimming'],
    decorators: ['rounded_rail'],
    shape: 'rounded',
    ratio: '0-1x1',
  },
  {
    id: 'sport-highlights',
    title: 'Highlights',
    items: { kinds: ['sporthighlight'], order: 'newest' },
    decorators: ['replay_highlights_rail'],
  },
  {
    id: 'sport-competitions',
    title: 'Competitions',
    items: ['island-league', 'three-capes', 'coastal-cup'],
    size: 'large',
  },
  {
    id: 'sport-clips',
    title: 'Worth a minute',
    items: { kinds: ['sportclip'], order: 'newest' },
    decorators: ['duration_rail'],
  },
  { id: 'sport-magazines', title: 'Magazines', items: { kinds: ['sportshow'], order: 'popular' } },
];

/**
 * news-latest makes the same query as home-news, whose seeAllTo leads to 'tab/news', this tab;
 * here the rail needs no such link. The hero names its items by id and does not follow the newest
 * clips, so it stays as it is until someone edits the list.
 */
const news: Rail[] = [
  hero('news-hero', ['news-bridge-vote', 'news-storm-reaches-north-coast', 'the-quayside-debate']),
  {
    id: 'news-latest',
    title: { en: 'Latest', ta: 'சமீபத்தியவை', te: 'తాజా' },
    items: { kinds: ['newsclip'], order: 'newest' },
    decorators: ['detail_rail', 'duration_rail'],
  },
  { id: 'news-on-air', title: 'On air', items: 'ongoing_airing' },
  { id: 'news-later', title: 'Later today', items: 'upcoming_airing' },
  { id: 'news-channels', title: 'Your channels', items: 'favorite_channel' },
  { id: 'news-apps', title: 'Your apps', items: 'user_apps' },
];

/**
 * The queries here set no condition on audience: kids-popular gives only an order, and kids-nature
 * only genres and an order. In series.ts the audience is marked on the titles instead, as kids:
 * 'kids' or 'preschool'. A title may stand in several rails, as captain-puddle does in the hero,
 * kids-little and kids-friends.
 */
const kids: Rail[] = [
  hero('kids-hero', ['kettle-on-the-moon', 'paper-comets', 'captain-puddle', 'firefly-parliament']),
  { id: 'kids-continue', title: 'Continue Watching', items: 'continue_watching' },
  { id: 'kids-popular', title: 'Everything for you, ~profile~', items: { order: 'popular' }, ratio: '0-2x3' },
  {
    id: 'kids-little',
    title: 'For little ones',
    items: ['bear-in-the-bakery', 'captain-puddle', 'otter-and-sons', 'tin-astronaut', 'kettle-on-the-moon'],
    size: 'large',
  },
  {
    id: 'kids-friends',
    title: 'Animal friends',
    items: ['captain-puddle', 'bear-in-the-bakery', 'otter-and-sons', 'firefly-parliament'],
    decorators: ['rounded_rail'],
    shape: 'rounded',
    ratio: '0-1x1',
  },
  { id: 'kids-nature', title: 'Wild and wet', items: { genres: ['nature', 'documentary'], order: 'popular' } },
  { id: 'kids-favourites', title: 'My List', items: 'favorite' },
];

/**
 * The type names only these two storefronts; index.ts spreads them and adds the archive to
 * complete the three that Catalogue requires. Tab ids are also link targets: home-news points to
 * 'tab/news', so renaming that tab means changing the link too. The categories grid lists ten ids,
 * the eight of home-categories plus romance and reality. A category id need not equal a genre:
 * 'scifi-and-fantasy' is one category, while titles carry 'scifi' and 'fantasy' separately.
 */
export const storefronts: { regular: Storefront; kids: Storefront } = {
  regular: {
    id: 'wexa',
    title: 'WEXA',
    tabs: [
      { id: 'home', title: { en: 'Home', ta: 'முகப்பு', te: 'హోమ్' }, rails: home },
      { id: 'series', title: { en: 'Series', ta: 'தொடர்கள்', te: 'ధారావాహికలు' }, rails: shows },
      { id: 'films', title: { en: 'Films', ta: 'திரைப்படங்கள்', te: 'సినిమాలు' }, rails: films },
      { id: 'sport', title: { en: 'Sport', ta: 'விளையாட்டு', te: 'క్రీడలు' }, rails: sport },
      { id: 'news', title: { en: 'News', ta: 'செய்திகள்', te: 'వార్తలు' }, rails: news },
      {
        id: 'categories',
        title: { en: 'Categories', ta: 'வகைகள்', te: 'వర్గాలు' },
        rails: [
          {
            id: 'categories-genres',
            title: 'Genres',
            items: [
              'drama',
              'comedy',
              'crime',
              'scifi-and-fantasy',
              'family',
              'romance',
              'documentary',
              'food-and-travel',
              'music',
              'reality',
            ],
            decorators: ['category_title_rail'],
            layout: 'grid',
          },
          {
            id: 'categories-sports',
            title: 'Sports',
            items: ['rugby', 'netball', 'football', 'cycling', 'swimming'],
            decorators: ['category_title_rail'],
            layout: 'grid',
          },
        ],
      },
    ],
  },
  kids: {
    id: 'wexa-kids',
    title: 'WEXA Kids',
    tabs: [{ id: 'kids-home', title: { en: 'Home', ta: 'முகப்பு', te: 'హోమ్' }, rails: kids }],
  },
};

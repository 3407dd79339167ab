/*
 * Builds the list of clips that stand beside the films and series: trailers, bonus clips, short
 * videos, news, match highlights, sport clips and sport shows. Compact source rows, either partial
 * objects or tuples, run through a map that adds shared fields such as kind, year and rating. Some
 * values are derived on the way, from a row's position or from its age in hours. All of this
 * happens once, while the module loads, so the modules for films and series can't use the finished
 * list while they load themselves. Ages are plain numbers, and no clock is read here. The parts
 * are joined at the end without sorting.
 */
import { movies } from './movies';
import { series } from './series';
import { coastalCup, islandLeague, meeting, northernDivision, type Team, threeCapes } from './teams';
import type { Clip, Look } from './types';

/** The trailers that films and series name, each with the looks of its title. */
const trailers = [...movies, ...series].flatMap((title): Clip[] => {
  // An empty array makes flatMap drop the title, so a film or series without a trailer leaves no
  // gap in the list.
  if (!title.trailer) return [];
  // The trailer field holds the id of the clip, not the clip itself, hence the new name. The
  // description is passed on untouched, so a translated one stays translated.
  const { trailer: id, look, genres, year, rating, description } = title;
  // A title is either plain text or an object with one text per language. Only the English text
  // goes into the clip's name, so { en: 'A', ta: 'B' } becomes 'A: Trailer'. Putting the object
  // straight into the template below would print '[object Object]'.
  const name = typeof title.title === 'string' ? title.title : title.title.en;
  return [
    {
      id,
      kind: 'trailer',
      title: `${name}: Trailer`,
      description,
      look,
      genres,
      year,
      rating,
      popularity: 10,
      minutes: 2,
    },
  ];
});

/**
 * The least that a handwritten clip states, while Partial lets it set further fields of Clip. Pick
 * keeps optional fields optional: one of the shorts below has no look and still passes the check.
 */
type Short = Pick<Clip, 'id' | 'title' | 'description' | 'minutes' | 'look'> & Partial<Clip>;

/**
 * The check with satisfies reports a wrong or missing field at the entry itself. The map then lays
 * its defaults down first and spreads the entry over them, so an entry that set popularity to 35
 * would keep 35 instead of 20. A field set to undefined would also replace its default. The kind
 * 'tvbonus' is not among the kinds that the category grids in collections.ts ask for, so the genre
 * 'documentary' does not bring these clips in there.
 */
const bonus = (
  [
    {
      id: 'harbour-lights-making-of',
      title: 'Building the Port',
      description: 'How a disused cannery became a town with seven lighthouses.',
      look: { colors: ['#06111c', '#145c6b', '#ef8354'], motif: 'lighthouse' },
      minutes: 14,
    },
    {
      id: 'harbour-lights-the-seventh-lamp',
      title: 'The Seventh Lamp: The Last Shot',
      description: 'One take, one tide, no second chance. The crew remembers the night that ended season two.',
      look: { colors: ['#06111c', '#145c6b', '#ef8354'], motif: 'sea' },
      minutes: 9,
    },
    {
      id: 'tern-island-map-room',
      title: 'The Map Room',
      description: 'Who lives where, who is related to whom, and why the pub has moved twice since season one.',
      look: { colors: ['#0d2a33', '#3a9188', '#ffe0a3'], motif: 'island' },
      minutes: 7,
    },
    {
      id: 'the-tidewatchers-behind-the-wave',
      title: 'Behind the Wave',
      description: 'Forty days in the mud for eleven seconds of film.',
      look: { colors: ['#03222e', '#0a8ea0', '#fff0c2'], motif: 'sea' },
      minutes: 18,
    },
  ] satisfies Short[]
).map(
  (extra): Clip => ({ kind: 'tvbonus', genres: ['documentary'], year: 2026, rating: 'G', popularity: 20, ...extra }),
);

/**
 * The map gives no default genre here, which is why the check asks for genres on top of Short.
 * Position matters: the first entry gets popularity 45 and an age of 30 hours, the eighth gets 38
 * and 170 hours. An entry added at the top therefore makes all the others one point less popular
 * and 20 hours older. Keep the running times below ten minutes, because the collection
 * 'short-and-sweet' promises that in its description and selects by kind alone.
 */
const shorts = (
  [
    {
      id: 'a-gull-reviews-chips',
      title: 'A Gull Reviews Chips',
      description: 'Five stands, one critic, no manners.',
      look: { colors: ['#12314a', '#4aa3c7', '#ffe9a6'], motif: 'sea' },
      minutes: 3,
      genres: ['comedy'],
      kids: 'kids',
    },
    {
      id: 'how-to-fold-a-mountain',
      title: 'How to Fold a Mountain',
      description: 'A paper artist, a single sheet and the north face.',
      look: { colors: ['#2a1b3d', '#a06cd5', '#ffe5ec'], motif: 'mountains' },
      minutes: 6,
      genres: ['documentary'],
      kids: 'kids',
    },
    {
      id: 'ninety-seconds-of-rain',
      title: { en: 'Ninety Seconds of Rain', ta: 'தொண்ணூறு நொடி மழை', te: 'తొంభై సెకన్ల వాన' },
      description: 'Filmed on eleven rooftops at once.',
      look: { colors: ['#0d1b2a', '#415a77', '#e0e1dd'], motif: 'storm' },
      minutes: 2,
      genres: ['nature'],
    },
    {
      id: 'dosa-from-above',
      title: { en: 'Dosa from Above', ta: 'மேலிருந்து தோசை', te: 'పైనుంచి దోసె' },
      description: {
        en: 'One ladle, one circle, no talking.',
        ta: 'ஒரு கரண்டி, ஒரு வட்டம், பேச்சே இல்லை.',
        te: 'ఒక గరిటె, ఒక వృత్తం, మాటల్లేవు.',
      },
      look: { colors: ['#2b1a10', '#bc6c25', '#fefae0'], motif: 'table' },
      minutes: 4,
      genres: ['food'],
    },
    {
      id: 'the-last-lamplighter',
      title: 'The Last Lamplighter',
      description: 'He has sixty-two lamps and knows which ones are afraid of the dark.',
      look: { colors: ['#0c1222', '#3f4b7f', '#ffcf70'], motif: 'street' },
      minutes: 8,
      genres: ['documentary'],
    },
    {
      id: 'desk-lamp-disco',
      title: 'Desk Lamp Disco',
      description: 'The office is empty. The stationery has plans.',
      look: { colors: ['#1a0933', '#ec4899', '#67e8f9'], motif: 'shapes' },
      minutes: 3,
      genres: ['animation', 'music'],
      kids: 'preschool',
    },
    {
      id: 'a-very-small-volcano',
      title: 'A Very Small Volcano',
      description: 'It would like to be taken seriously.',
      look: { colors: ['#2b0f1a', '#ff6b35', '#ffe66d'], motif: 'island' },
      minutes: 5,
      genres: ['animation', 'family'],
      kids: 'preschool',
    },
    {
      id: 'eleven-ways-down-a-hill',
      title: 'Eleven Ways Down a Hill',
      description: 'Tray, pram, tandem, cheese: the island’s oldest race, in slow motion.',
      minutes: 4,
      genres: ['sport', 'comedy'],
      kids: 'kids',
    },
  ] satisfies (Short & Pick<Clip, 'genres'>)[]
).map(
  (short, index): Clip => ({
    kind: 'shortvideo',
    year: 2026,
    rating: 'G',
    popularity: 45 - index,
    hoursAgo: 30 + index * 20,
    ...short,
  }),
);

/**
 * Looks for reports that bring none of their own, keyed by the section exactly as the report
 * spells it. The key type is plain string, so a new section without an entry here is no type
 * error. Its report would simply end up with an undefined look.
 */
const NEWS_LOOKS: Record<string, Look> = {
  National: { colors: ['#0b1426', '#27548a', '#dfe9f5'], motif: 'skyline' },
  World: { colors: ['#0a1628', '#2563a8', '#cfe8ff'], motif: 'globe' },
  Business: { colors: ['#0d1f1a', '#2d7d5f', '#e3f6e8'], motif: 'skyline' },
  Science: { colors: ['#0f0b2a', '#4f46b8', '#c7f5ff'], motif: 'planet' },
  Weather: { colors: ['#101c2c', '#46627f', '#e7eef5'], motif: 'storm' },
};

/**
 * Each row is a tuple, so the order of its values is what counts, and only the look at the end may
 * be left out. The rows run from the newest to the oldest, and the map below relies on that when
 * it turns position into popularity. Put a new report where its age belongs, not at the end.
 */
const reports: [hoursAgo: number, section: string, id: string, title: string, description: string, look?: Look][] = [
  [
    1,
    'National',
    'news-bridge-vote',
    'Island votes on its first bridge',
    'Polls opened at seven. The ferry company has hired a band.',
    { colors: ['#101820', '#3f6c8a', '#ffe1b0'], motif: 'bridge' },
  ],
  [
    2,
    'Weather',
    'news-storm-reaches-north-coast',
    'Storm reaches the north coast',
    'Ferries are cancelled and schools close early as the wind picks up.',
  ],
  [
    3,
    'Business',
    'news-night-trains-return',
    'Night trains return after twenty years',
    'Three routes, ninety berths and a dining car that has been restored by volunteers.',
    { colors: ['#0d0f1f', '#37418c', '#ffcb77'], motif: 'rails' },
  ],
  [
    4,
    'Science',
    'news-quiet-comet',
    'A comet nobody was looking for',
    'Two schoolteachers find a new visitor from their car park. It will be visible until March.',
    { colors: ['#070a1c', '#2e3f8f', '#d9f7ff'], motif: 'stars' },
  ],
  [
    5,
    'World',
    'news-seed-vault-opens',
    'Seed vault opens its doors for the first time',
    'After a lost harvest, eleven countries ask for their deposits back.',
    { colors: ['#0c1a20', '#4b7f8c', '#f1faee'], motif: 'snow' },
  ],
  [
    7,
    'National',
    'news-school-meals',
    'Pupils take over the school kitchen',
    'The menu is shorter, the queue is not.',
    { colors: ['#2a1a12', '#c9743a', '#fff0d6'], motif: 'table' },
  ],
  [
    9,
    'Business',
    'news-wool-prices',
    'Wool is worth more than wheat',
    'A fashion for heavy jumpers has farmers counting sheep again.',
    { colors: ['#1a2414', '#7a9a4e', '#f5efd8'], motif: 'field' },
  ],
  [
    11,
    'World',
    'news-harbour-cranes',
    'Port strike ends after eleven days',
    'The first containers moved at dawn. The backlog will take a month.',
    { colors: ['#161a24', '#8c5a3c', '#ffd9a8'], motif: 'ship' },
  ],
  [
    14,
    'Science',
    'news-reef-sound',
    'Playing music to a reef, and getting an answer',
    'Recordings of healthy corals bring fish back to a silent bay.',
    { colors: ['#02202b', '#0c7c8c', '#bff5e6'], motif: 'underwater' },
  ],
  [
    18,
    'National',
    'news-library-after-dark',
    'The library that opens at ten at night',
    'Shift workers asked for it. Then everybody else came too.',
    { colors: ['#14101c', '#5b4a7a', '#ffd28a'], motif: 'window' },
  ],
  [
    22,
    'Weather',
    'news-first-frost',
    'First frost, three weeks late',
    'Growers are relieved. Skaters are not.',
    { colors: ['#14202c', '#6f8fa8', '#f4faff'], motif: 'snow' },
  ],
  [
    26,
    'World',
    'news-longest-tunnel',
    'Diggers meet in the middle, four millimetres apart',
    'The longest rail tunnel on the continent is through.',
  ],
];

/**
 * Popularity falls by one per row, from 60 for the first report to 49 for the twelfth. Running
 * times repeat in a cycle of one to four minutes, so the fifth report is back at one minute. The
 * storm report has no look and takes the one for Weather. The tunnel report has none either, but
 * its id is singled out so that its look stays undefined although World has an entry. If that id
 * is renamed, the condition must change with it, or the clip takes the globe.
 */
const news = reports.map(
  ([hoursAgo, section, id, title, description, look], index): Clip => ({
    id,
    kind: 'newsclip',
    title,
    description,
    look: look ?? (id === 'news-longest-tunnel' ? undefined : NEWS_LOOKS[section]),
    genres: ['news'],
    year: 2027,
    rating: 'G',
    popularity: 60 - index,
    minutes: 1 + (index % 4),
    hoursAgo,
    section,
  }),
);

/**
 * One row per match, without its sport, because the sport comes from the call that maps the list.
 * Team covers the sides of all three sports, so the compiler does not notice a netball side in the
 * rugby list.
 */
type MatchClip = [home: Team, away: Team, stage: string, hoursAgo: number, minutes: number, description: string];

/**
 * Age decides popularity as well as date here. Round 7 comes out between 72 and 70, while the two
 * matches of Round 6, a week old, drop to 47 and 46.
 */
const rugbyHighlights: MatchClip[] = [
  ['Harriers', 'Kestrels', 'Round 7', 20, 8, 'A try in the last minute settles the derby.'],
  ['Gulls', 'Tuis', 'Round 7', 22, 9, 'Nine tries, four of them by forwards.'],
  ['Rovers', 'Herons', 'Round 7', 26, 7, 'Rain, mud and one perfect kick.'],
  ['Terns', 'Shags', 'Round 7', 29, 8, 'The smallest crowd of the season sees its best match.'],
  ['Kestrels', 'Rovers', 'Round 6', 170, 9, 'The champions lose for the first time in fourteen months.'],
  ['Tuis', 'Harriers', 'Round 6', 174, 8, 'A red card after three minutes, and a comeback.'],
];
const netballHighlights: MatchClip[] = [
  ['Comets', 'Magnets', 'Group A', 44, 6, 'Forty-one shots, forty-one goals.'],
  ['Tides', 'Sparks', 'Group B', 48, 6, 'Extra time, and then some more of it.'],
];
const footballHighlights: MatchClip[] = [
  ['Oxbourne United', 'Port Tarrow', 'Round 17', 68, 5, 'The goalkeeper scores. At the right end.'],
  ['Saltmarsh City', 'Ambermouth Town', 'Round 17', 70, 5, 'Two penalties, one of them taken twice.'],
];

/**
 * Takes the sport and its facts first and returns the function that map calls for each row. The id
 * is built from the sport and both teams, so 'Oxbourne United' against 'Port Tarrow' gives
 * 'football-oxbourne-united-port-tarrow-highlights'. The stage is not part of it, so a second
 * match with the same home and away side would repeat the id. Popularity loses a point for about
 * every six hours: 20 hours give 75 - 3 = 72. There is no lower limit, and past 450 hours or so it
 * turns negative.
 */
const highlightsOf =
  (sport: 'Rugby' | 'Netball' | 'Football', facts: (stage: string) => Clip['sports']) =>
  ([home, away, stage, hoursAgo, minutes, description]: MatchClip): Clip => ({
    id: `${sport}-${home}-${away}-highlights`.toLowerCase().replaceAll(' ', '-'),
    kind: 'sporthighlight',
    title: `${home} v ${away}`,
    description,
    look: meeting(sport, home, away),
    genres: ['sport'],
    year: 2027,
    rating: 'G',
    popularity: 75 - Math.round(hoursAgo / 6),
    minutes,
    hoursAgo,
    sports: facts(stage),
  });

/**
 * Each list must be paired with its own sport and league function. The sport goes into the id and
 * the look, and the league function supplies the sports facts for the stage.
 */
const highlights = [
  ...rugbyHighlights.map(highlightsOf('Rugby', islandLeague)),
  ...netballHighlights.map(highlightsOf('Netball', coastalCup)),
  ...footballHighlights.map(highlightsOf('Football', northernDivision)),
];

/**
 * The entries are not in order of age, and nothing here sorts them. A rail that wants the newest
 * first has to ask for that order, as those in collections.ts do. Competitions with a league
 * function state only the stage, while the swimming clip writes its facts out in full.
 */
const sportClips = (
  [
    {
      id: 'the-cobbles-explained',
      title: 'The Cobbles, Explained',
      description: 'Why the last kilometre of the Three Capes breaks bicycles, and how to ride it anyway.',
      look: { colors: ['#14213d', '#fca311', '#ffe9b8'], motif: 'road' },
      minutes: 3,
      hoursAgo: 12,
      sports: threeCapes('Preview'),
    },
    {
      id: 'three-capes-stage-three-finish',
      title: 'Stage 3: The Sprint',
      description: 'Two centimetres after five hours.',
      look: { colors: ['#0f2027', '#e85d04', '#fff3d1'], motif: 'road' },
      minutes: 2,
      hoursAgo: 24,
      sports: threeCapes('Stage 3'),
    },
    {
      id: 'try-of-the-round',
      title: 'Try of the Round',
      description: 'Eleven passes, no knock-on, one very surprised prop.',
      look: { colors: ['#08251a', '#2d8a4e', '#f4f1de'], motif: 'stadium' },
      minutes: 1,
      hoursAgo: 19,
      sports: islandLeague('Round 7'),
    },
    {
      id: 'goal-from-the-halfway-line',
      title: 'From the Halfway Line',
      description: 'She says that she meant it.',
      look: { colors: ['#1c1033', '#7c3aed', '#fde047'], motif: 'court' },
      minutes: 1,
      hoursAgo: 46,
      sports: coastalCup('Group A'),
    },
    {
      id: 'cold-water-first-timers',
      title: 'Cold Water, First Timers',
      description: 'Twelve beginners, nine degrees and a flask of soup.',
      look: { colors: ['#03102b', '#1664c0', '#b8f2ff'], motif: 'lanes' },
      minutes: 4,
      hoursAgo: 90,
      sports: { sport: 'Swimming', league: 'Open Water Series' },
    },
  ] satisfies Short[]
).map((clip): Clip => ({ kind: 'sportclip', genres: ['sport'], year: 2027, rating: 'G', popularity: 40, ...clip }));

/**
 * These carry facts without a stage, since a magazine belongs to no single match. Their kind is
 * asked for by the second rail of a sport's page, but not by the highlights rail of a competition.
 */
const sportShows = (
  [
    {
      id: 'the-touchline',
      title: 'The Touchline',
      description: 'Last night’s matches, explained by people who lost them.',
      look: { colors: ['#08251a', '#15803d', '#fef08a'], motif: 'stadium' },
      minutes: 45,
      hoursAgo: 10,
      sports: { sport: 'Rugby', league: 'Island League' },
    },
    {
      id: 'long-course',
      title: 'Long Course',
      description: 'Twelve runners, one mountain, and the volunteers who wait for the last one.',
      look: { colors: ['#1a1423', '#c8553d', '#f7d6bf'], motif: 'mountains' },
      minutes: 52,
      hoursAgo: 60,
      sports: { sport: 'Athletics' },
    },
    {
      id: 'centre-pass',
      title: 'Centre Pass',
      description: 'The netball magazine, with a whistle and a guest who can’t sit still.',
      look: { colors: ['#1c1033', '#db2777', '#fde68a'], motif: 'court' },
      minutes: 30,
      hoursAgo: 36,
      sports: { sport: 'Netball', league: 'Coastal Cup' },
    },
  ] satisfies Short[]
).map((show): Clip => ({ kind: 'sportshow', genres: ['sport'], year: 2027, rating: 'G', popularity: 50, ...show }));

/**
 * The parts are only strung together. Duplicate ids are neither removed nor reported, so a new
 * clip needs an id that no other part uses, including the trailer ids that come from films and
 * series.
 */
export const clips: Clip[] = [...trailers, ...bonus, ...shorts, ...news, ...highlights, ...sportClips, ...sportShows];

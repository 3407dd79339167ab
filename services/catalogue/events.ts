/*
 * Builds the list of live events from two sources: a chain of matches laid end to end, and single
 * events with times of their own. Each match is written through a helper for its sport, which adds
 * the league facts and, for rugby, the pass. A map then turns a match's position in the list into
 * its start time and popularity. Times are minutes relative to a common zero point, negative for
 * what has already begun, and no clock is read here. Whoever uses the list has to relate them to
 * real time.
 */
import { coastalCup, islandLeague, meeting, northernDivision, type Team, type TeamSport, threeCapes } from './teams';
import type { LiveEvent, PassId, Sports } from './types';

const MATCH_MINUTES = 125;
/**
 * Must not be larger than the length of a match, or there would be gaps between matches. With 120
 * against 125 minutes, each match overlaps the next by five.
 */
const EVERY_MINUTES = 120;
/**
 * Places the zero point inside the chain. The fifth match starts at -510 + 4 * 120 = -30 and ends
 * at 95, so it is the one running at minute 0. The twelfth ends at 935, and the chain covers
 * nothing after that.
 */
const FIRST_STARTS_IN_MINUTES = -510;

interface Match {
  home: Team;
  away: Team;
  /**
   * The plain name of the sport, which selects the look of the match. The field below holds the
   * full facts with league and stage.
   */
  sport: TeamSport;
  sports: Sports;
  summary: string;
  description: string;
  pass?: PassId;
}

/**
 * League matches need the pass 'sport', and a friendly is free. The stage is compared letter by
 * letter, so 'friendly' in lower case would ask for the pass. A friendly still gets its facts from
 * the league function.
 */
const rugby = (home: Team, away: Team, stage: string, summary: string, description: string): Match => ({
  home,
  away,
  sport: 'Rugby',
  sports: islandLeague(stage),
  summary,
  description,
  pass: stage === 'Friendly' ? undefined : 'sport',
});

/**
 * Sets no pass, and neither does football, so these matches come out with an undefined pass.
 */
const netball = (home: Team, away: Team, stage: string, summary: string, description: string): Match => ({
  home,
  away,
  sport: 'Netball',
  sports: coastalCup(stage),
  summary,
  description,
});

const football = (home: Team, away: Team, stage: string, summary: string, description: string): Match => ({
  home,
  away,
  sport: 'Football',
  sports: northernDivision(stage),
  summary,
  description,
});

// One match follows the other all day long, so that at any moment one is on.
const matches: Match[] = [
  rugby(
    'Tuis',
    'Herons',
    'Quarter-final',
    'Youth against the old ground',
    'The youngest side of the league visits its oldest ground, where the wind has a season ticket.',
  ),
  netball(
    'Comets',
    'Tides',
    'Group A',
    'First against second',
    'Both are unbeaten, both are missing a centre, and only one goes through as group winner.',
  ),
  rugby(
    'Harriers',
    'Kestrels',
    'Quarter-final',
    'The derby under lights',
    'Eleven kilometres apart and ninety years of grudges. The derby moves to Friday night.',
  ),
  football(
    'Port Tarrow',
    'Saltmarsh City',
    'Round 18',
    'Leaders at the harbour',
    'The leaders come to a ground where they have not won since the floodlights were put up.',
  ),
  rugby(
    'Gulls',
    'Rovers',
    'Semi-final',
    'The leaders meet the champions',
    'The best attack in the league against the defence that has forgotten how to lose.',
  ),
  rugby(
    'Kestrels',
    'Tuis',
    'Semi-final',
    'One place left in the final',
    'Whoever wins plays for the cup. Whoever loses plays tomorrow, for pride and petrol money.',
  ),
  netball(
    'Sparks',
    'Magnets',
    'Group B',
    'Everything to play for',
    'Four teams on six points, and these two have the worst goal difference and the best songs.',
  ),
  football(
    'Ambermouth Town',
    'Oxbourne United',
    'Round 18',
    'The bus-stop derby',
    'Neighbours with one promotion place between them and a shared physiotherapist.',
  ),
  rugby(
    'Rovers',
    'Tuis',
    'Third place',
    'Bronze, and a record',
    'One more try makes Rovers’ number eight the league’s top scorer of all time.',
  ),
  rugby(
    'Gulls',
    'Kestrels',
    'Final',
    'Eighty minutes for the cup',
    'The final of the Island League: a sold-out ground, a dry ball and two captains who grew up next door.',
  ),
  netball(
    'Comets',
    'Sparks',
    'Final',
    'The Coastal Cup is decided',
    'The holders against the side nobody had in their predictions, including their own coach.',
  ),
  rugby(
    'Shags',
    'Herons',
    'Friendly',
    'Everything but points',
    'New faces on both sides, a barbecue at half-time and a trophy made of driftwood.',
  ),
];

/**
 * Replaces spaces and nothing else, so 'Port Tarrow' becomes 'port-tarrow'. An apostrophe or a dot
 * in a team name would end up in the id.
 */
const slug = (name: string) => name.toLowerCase().replaceAll(' ', '-');

/**
 * Moving a match in the list changes its start time and its popularity, which climbs from 60 for
 * the first to 71 for the last. The id holds only the two teams in order, as in 'gulls-v-rovers',
 * so the same pairing may appear once, whatever the stage. The replay time of 600 minutes is the
 * ten hours that the Island League page promises in its description, so change the two together.
 */
const fixtures = matches.map(
  ({ home, away, sport, sports, summary, description, pass }, index): LiveEvent => ({
    id: `${slug(home)}-v-${slug(away)}`,
    kind: 'liveevent',
    title: `${home} v ${away}`,
    summary,
    description,
    look: meeting(sport, home, away),
    genres: ['sport'],
    year: 2027,
    rating: 'G',
    popularity: 60 + index,
    startsInMinutes: FIRST_STARTS_IN_MINUTES + index * EVERY_MINUTES,
    minutes: MATCH_MINUTES,
    replayMinutes: 600,
    pass,
    sports,
  }),
);

/**
 * These stand outside the chain and may overlap it. At minute 30 the climb (-70 to 170) and the
 * lanterns (25 to 135) run beside the fifth match. Fields such as summary, pass, overrunMinutes
 * and sports are set only where they apply. Translations may be incomplete too: the recital's
 * description has English and Tamil but no Telugu.
 */
const others: LiveEvent[] = [
  {
    id: 'three-capes-stage-four',
    kind: 'liveevent',
    title: 'Three Capes: The Lighthouse Climb',
    summary: 'The queen stage',
    description:
      '168 kilometres, five climbs and a finish at the lighthouse, where the last kilometre is cobbled and steep.',
    look: { colors: ['#14213d', '#fca311', '#ffe9b8'], motif: 'road' },
    genres: ['sport'],
    year: 2027,
    rating: 'G',
    popularity: 81,
    startsInMinutes: -70,
    minutes: 240,
    replayMinutes: 900,
    pass: 'sport',
    sports: threeCapes('Stage 4'),
  },
  {
    id: 'lanterns-on-the-water',
    kind: 'liveevent',
    title: { en: 'Lanterns on the Water', ta: 'நீரில் விளக்குகள்', te: 'నీటిపై దీపాలు' },
    description:
      'The harbour choir, a brass band on a barge and four thousand paper lanterns. Live from the old docks.',
    look: { colors: ['#0a1030', '#b5479d', '#ffd27f'], motif: 'crowd' },
    genres: ['music', 'family'],
    year: 2027,
    rating: 'G',
    popularity: 83,
    startsInMinutes: 25,
    minutes: 110,
    replayMinutes: 1200,
    kids: 'kids',
    badge: 'Exclusive',
  },
  {
    id: 'midnight-mile',
    kind: 'liveevent',
    title: 'The Midnight Mile',
    description:
      'Sixteen swimmers, one dark bay, no lane ropes. The strangest race of the summer starts on the stroke of twelve.',
    look: { colors: ['#03102b', '#1664c0', '#b8f2ff'], motif: 'lanes' },
    genres: ['sport'],
    year: 2027,
    rating: 'G',
    popularity: 62,
    startsInMinutes: 200,
    minutes: 60,
    replayMinutes: 1200,
    sports: { sport: 'Swimming', league: 'Open Water Series', stage: 'Race 3' },
  },
  {
    id: 'the-quayside-debate',
    kind: 'liveevent',
    title: 'The Quayside Debate',
    description: 'Four candidates, one audience, no notes. The last debate before the island votes on its new bridge.',
    look: { colors: ['#111827', '#334e9e', '#f3d9a4'], motif: 'globe' },
    genres: ['news'],
    year: 2027,
    rating: 'G',
    popularity: 57,
    startsInMinutes: 340,
    overrunMinutes: 10,
    minutes: 90,
    replayMinutes: 1200,
  },
  {
    id: 'rain-court-recital',
    kind: 'liveevent',
    title: { en: 'The Rain Court Recital', ta: 'மழை முற்றக் கச்சேரி', te: 'వాన వాకిలి కచేరీ' },
    description: {
      en: 'Veena, violin and a tin roof in the monsoon: an evening concert in a courtyard that plays along.',
      ta: 'வீணை, வயலின், மழையில் ஒரு தகரக் கூரை: முற்றமும் சேர்ந்து வாசிக்கும் மாலைக் கச்சேரி.',
    },
    look: { colors: ['#1b1220', '#a0522d', '#ffd9a0'], motif: 'crowd' },
    genres: ['music'],
    year: 2027,
    rating: 'G',
    popularity: 66,
    startsInMinutes: -400,
    minutes: 130,
    replayMinutes: 1200,
    pass: 'premium',
  },
];

/**
 * The matches come first and the single events after them, so the list as a whole is not in order
 * of start time. Sort by startsInMinutes where that order matters.
 */
export const events: LiveEvent[] = [...fixtures, ...others];

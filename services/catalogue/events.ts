import type { LiveEvent } from './types';

const MATCH_MINUTES = 125;
const EVERY_MINUTES = 120;
const FIRST_STARTS_IN_MINUTES = -510;

// One match follows the other all day long, so that at any moment one is on.
const matches: [home: string, away: string, stage: string, description: string][] = [
  ['Tuis', 'Herons', 'Quarter-final', 'The youngest side of the league against its oldest ground.'],
  ['Harriers', 'Kestrels', 'Quarter-final', 'The derby under lights.'],
  ['Rovers', 'Terns', 'Quarter-final', 'The champions start their defence.'],
  ['Gulls', 'Shags', 'Quarter-final', 'Wind from the south and a kicker from the north.'],
  ['Gulls', 'Rovers', 'Semi-final', 'The leaders meet the champions.'],
  ['Kestrels', 'Tuis', 'Semi-final', 'Whoever wins plays for the cup.'],
  ['Herons', 'Terns', 'Play-off', 'Fifth place, and nobody wants sixth.'],
  ['Harriers', 'Shags', 'Play-off', 'Two coaches who used to share a room.'],
  ['Rovers', 'Tuis', 'Third place', 'Bronze, and a record to be broken.'],
  ['Gulls', 'Kestrels', 'Final', 'Eighty minutes for the cup.'],
  ['Terns', 'Harriers', 'Friendly', 'New faces on both sides.'],
  ['Shags', 'Herons', 'Friendly', 'A Sunday match with everything but points.'],
];

export const events: LiveEvent[] = matches.map(([home, away, stage, description], index) => ({
  id: `${home}-v-${away}`.toLowerCase(),
  kind: 'liveevent',
  title: `${home} v ${away}`,
  description,
  look: { colors: ['#0b3d20', '#2d8a4e', '#f4f1de'], motif: 'pitch' },
  genres: ['sport'],
  year: 2026,
  rating: 'G',
  popularity: 60 + index,
  startsInMinutes: FIRST_STARTS_IN_MINUTES + index * EVERY_MINUTES,
  minutes: MATCH_MINUTES,
  replayMinutes: 600,
  pass: stage === 'Friendly' ? undefined : 'sport',
  sports: { sport: 'Rugby', league: 'Island League', competition: 'island-league', stage },
}));

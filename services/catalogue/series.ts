import type { Series } from './types';

export const series: Series[] = [
  {
    id: 'harbour-lights',
    kind: 'tvseries',
    title: { en: 'Harbour Lights', ta: 'துறைமுக விளக்குகள்', te: 'ఓడరేవు దీపాలు' },
    description: 'A detective returns to the port town that taught her to lie, and to the case that made her leave.',
    look: { colors: ['#08131f', '#145c6b', '#ef8354'], motif: 'lighthouse' },
    genres: ['crime', 'drama'],
    moods: ['Slow-burning'],
    year: 2025,
    rating: '16',
    warnings: ['violence'],
    cast: ['Hana Brook', 'Piet Lindqvist'],
    directors: ['Carla Nunn'],
    producer: 'Tidehouse',
    popularity: 98,
    badge: 'Season 2',
    lettering: true,
    bonus: ['harbour-lights-making-of'],
    seasons: [
      {
        episodes: [
          { title: 'Low Water', description: 'A boat comes in without its crew.', minutes: 52 },
          { title: 'The Chandler', description: 'Everybody owes the chandler something.', minutes: 49 },
          { title: 'Lee Shore', description: 'Hana follows the money out to sea.', minutes: 51 },
        ],
      },
      {
        episodes: [
          { title: 'Fog Signal', description: 'A year on, the light goes out.', minutes: 50 },
          { title: 'Dead Reckoning', description: 'An old map names a new suspect.', minutes: 53 },
        ],
      },
    ],
  },
  {
    id: 'small-hours-kitchen',
    kind: 'webseries',
    title: 'Small Hours Kitchen',
    description: 'Night-shift cooks show what they make for themselves once the last guest has gone.',
    look: { colors: ['#2a1a0f', '#a44a3f', '#f6bd60'], motif: 'plates' },
    genres: ['food', 'reality'],
    year: 2026,
    rating: 'G',
    cast: ['Omar Reyes'],
    producer: 'Tidehouse',
    popularity: 71,
    seasons: [
      {
        episodes: [
          { title: 'Toast', description: 'Five cooks, five slices.', minutes: 11 },
          { title: 'Broth', description: 'What the stockpot knows.', minutes: 12 },
        ],
      },
    ],
  },
];

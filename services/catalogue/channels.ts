import type { Channel } from './types';

export const channels: Channel[] = [
  {
    id: 'wexa-one',
    title: 'WEXA One',
    description: 'Drama, quiz and the evening news.',
    callSign: 'WX1',
    look: { colors: ['#1d1135', '#6d28d9', '#f9a8d4'], motif: 'rings' },
    catchUpHours: 72,
    programmes: [
      {
        title: { en: 'Morning Table', ta: 'காலை மேசை', te: 'ఉదయపు బల్ల' },
        description: 'Guests, breakfast and the weather.',
        minutes: 60,
        genres: ['reality'],
      },
      {
        title: 'Harbour Lights',
        description: 'A boat comes in without its crew.',
        minutes: 60,
        genres: ['crime', 'drama'],
        episode: { season: 1, number: 1, title: 'Low Water' },
        shows: 'harbour-lights',
      },
      { title: 'WEXA News', description: 'The day in thirty minutes.', minutes: 30, genres: ['news'] },
      { title: 'Quick Match', description: 'Three neighbours, one buzzer.', minutes: 30, genres: ['reality'] },
    ],
  },
  {
    id: 'wexa-sport',
    title: 'WEXA Sport',
    description: 'Matches, magazines and the long way round.',
    callSign: 'WXS',
    look: { colors: ['#06281c', '#0f9d58', '#e9f5db'], motif: 'pitch' },
    programmes: [
      { title: 'The Touchline', description: 'Last night, explained.', minutes: 30, genres: ['sport'] },
      { title: 'Island League Replay', description: 'The match of the round.', minutes: 90, genres: ['sport'] },
      { title: 'Long Course', description: 'Twelve runners, one mountain.', minutes: 60, genres: ['sport'] },
    ],
  },
];

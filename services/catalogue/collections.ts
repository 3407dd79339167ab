import type { Collection } from './types';

export const collections: Collection[] = [
  {
    id: 'by-the-sea',
    kind: 'collection',
    title: 'By the Sea',
    description: 'Salt, fog and secrets.',
    look: { colors: ['#08131f', '#145c6b', '#ef8354'], motif: 'waves' },
    layout: 'storefront',
    rails: [
      { id: 'by-the-sea-stories', title: 'Stories', items: ['harbour-lights', 'the-last-night-ferry'] },
      { id: 'by-the-sea-more', title: 'More like these', items: { genres: ['crime', 'thriller'], order: 'popular' } },
    ],
  },
  {
    id: 'comedy-and-food',
    kind: 'category',
    title: 'Food',
    description: 'Kitchens at every hour.',
    look: { colors: ['#2a1a0f', '#a44a3f', '#f6bd60'], motif: 'plates' },
    layout: 'grid',
    rails: [{ id: 'category-food-all', title: 'Food', items: { genres: ['food'] } }],
  },
  {
    id: 'rugby',
    kind: 'sport',
    title: 'Rugby',
    description: 'Every match of the season.',
    look: { colors: ['#0b3d20', '#2d8a4e', '#f4f1de'], motif: 'pitch' },
    layout: 'storefront',
    rails: [{ id: 'rugby-all', title: 'Matches and highlights', items: { sport: 'Rugby', order: 'newest' } }],
  },
  {
    id: 'island-league',
    kind: 'competition',
    title: 'Island League',
    description: 'Eight clubs, one cup.',
    look: { colors: ['#0b3d20', '#2d8a4e', '#ffd166'], motif: 'cup' },
    layout: 'storefront',
    pass: 'sport',
    days: { from: -40, to: 12 },
    sports: { sport: 'Rugby', league: 'Island League' },
    rails: [
      {
        id: 'island-league-live',
        title: 'Live and up next',
        items: 'event_live_and_upnext',
      },
      { id: 'island-league-highlights', title: 'Highlights', items: { sport: 'island-league', order: 'newest' } },
    ],
  },
];

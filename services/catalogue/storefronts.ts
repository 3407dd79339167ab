import type { Storefront } from './types';

export const storefronts: { regular: Storefront; kids: Storefront } = {
  regular: {
    id: 'wexa',
    title: 'WEXA',
    tabs: [
      {
        id: 'home',
        title: { en: 'Home', ta: 'முகப்பு', te: 'హోమ్' },
        rails: [
          {
            id: 'home-hero',
            title: 'Featured',
            items: ['the-last-night-ferry', 'harbour-lights', 'island-league', 'paper-comets'],
            layout: 'banner',
            decorators: ['default_hero_banner'],
          },
          { id: 'home-continue', title: 'Continue Watching', items: 'continue_watching' },
          { id: 'home-live', title: 'On now', items: 'ongoing_airing' },
          {
            id: 'home-top',
            title: 'Top 10 today',
            items: { order: 'popular', kinds: ['movie', 'tvseries', 'webseries'] },
            decorators: ['rank_rail'],
            ratio: '0-2x3',
          },
          { id: 'home-movies', title: 'Films', items: { kinds: ['movie'], order: 'newest' }, delivered: 2 },
          { id: 'home-because', title: 'Because you watched', items: 'because_you_watched_1' },
          {
            id: 'home-themes',
            title: 'Collections',
            items: ['by-the-sea', 'rugby', 'comedy-and-food'],
            decorators: ['rounded_rail'],
            shape: 'rounded',
            ratio: '0-1x1',
          },
        ],
      },
      {
        id: 'sport',
        title: { en: 'Sport', ta: 'விளையாட்டு', te: 'క్రీడలు' },
        rails: [
          { id: 'sport-live', title: 'Live and up next', items: 'event_live_and_upnext' },
          { id: 'sport-replay', title: 'Watch again', items: 'event_replay' },
          {
            id: 'sport-highlights',
            title: 'Highlights',
            items: { kinds: ['sporthighlight', 'sportclip'], order: 'newest' },
            decorators: ['replay_highlights_rail'],
          },
        ],
      },
      {
        id: 'categories',
        title: { en: 'Categories', ta: 'வகைகள்', te: 'వర్గాలు' },
        rails: [
          {
            id: 'categories-all',
            title: 'Categories',
            items: ['comedy-and-food', 'rugby'],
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
    tabs: [
      {
        id: 'kids-home',
        title: { en: 'Home', ta: 'முகப்பு', te: 'హోమ్' },
        rails: [
          {
            id: 'kids-hero',
            title: 'Featured',
            items: ['paper-comets'],
            layout: 'banner',
            decorators: ['default_hero_banner'],
          },
          { id: 'kids-continue', title: 'Continue Watching', items: 'continue_watching' },
          { id: 'kids-all', title: 'Everything for you, ~profile~', items: { order: 'popular' } },
        ],
      },
    ],
  },
};

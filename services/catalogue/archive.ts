import { movies } from './movies';
import { series } from './series';
import type { Storefront } from './types';

const RAILS = 40;
const TITLES = 20;

const all = [...movies, ...series].filter(({ look }) => look).map(({ id }) => id);

/** One very long page, on which scrolling can be measured. The setting `storefront` brings it up. */
export const archive: Storefront = {
  id: 'wexa-archive',
  title: 'WEXA Archive',
  tabs: [
    {
      id: 'archive',
      title: 'Archive',
      rails: Array.from({ length: RAILS }, (_, shelf) => ({
        id: `archive-${shelf + 1}`,
        title: `Shelf ${shelf + 1}`,
        items: Array.from({ length: TITLES }, (_, place) => all[(shelf * 7 + place) % all.length]),
        delivered: TITLES,
        ratio: shelf % 3 === 2 ? '0-2x3' : '0-16x9',
      })),
    },
  ],
};

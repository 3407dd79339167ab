/*
 * Joins the separately kept title lists, channels, collections and storefronts into one exported
 * object. Titles run movies, series, clips, then events, and the archive storefront is added
 * beside the regular and kids ones.
 */
import { archive } from './archive';
import { channels } from './channels';
import { clips } from './clips';
import { collections } from './collections';
import { events } from './events';
import { movies } from './movies';
import { series } from './series';
import { storefronts } from './storefronts';
import type { Channel, Collection, Storefront, Title } from './types';

export interface Catalogue {
  titles: Title[];
  channels: Channel[];
  collections: Collection[];
  storefronts: { regular: Storefront; kids: Storefront; archive: Storefront };
}

/**
 * Spreading the title lists copies the entries into a new array but shares the title objects.
 * Nothing here removes duplicates, so an id used in two lists would appear twice.
 */
export const catalogue: Catalogue = {
  titles: [...movies, ...series, ...clips, ...events],
  channels,
  collections,
  storefronts: { ...storefronts, archive },
};

import { catalogue } from '../catalogue';
import type { Rail } from '../catalogue/types';
import type { Services } from '../context';
import type { Audience, Library } from './library';
import { localized } from './localized';
import { UPDATED } from './records';

const DELIVERED = 10;

const FILLED_HERE: Rail['items'][] = [
  'ongoing_airing',
  'upcoming_airing',
  'event_live_and_upnext',
  'event_replay',
  'recommended',
];

const isOwnData = (items: Rail['items']) => typeof items === 'string' && !FILLED_HERE.includes(items);

/** Kinds of the rails that clients fill with the viewer's own data. */
export const personalKinds = (rails: Rail[]) => [
  ...new Set(rails.flatMap(({ items }) => (isOwnData(items) ? (items as string) : []))),
];

const rails = new Map<string, { rail: Rail; kids: boolean }>();
for (const [audience, { tabs }] of Object.entries(catalogue.storefronts)) {
  for (const rail of tabs.flatMap((tab) => tab.rails)) rails.set(rail.id, { rail, kids: audience === 'kids' });
}
for (const rail of catalogue.collections.flatMap((collection) => collection.rails)) {
  rails.set(rail.id, { rail, kids: false });
}

export const findRail = (id: string) => rails.get(id);

/** A rail with its first items, as the content platform sends it. */
export function createContainers(services: Services, library: Library) {
  return (rail: Rail, audience: Audience) => {
    const items = library.railItems(rail, audience);
    const { sponsor } = rail;
    return {
      id: rail.id,
      lon: localized(rail.title),
      lod: localized(rail.description),
      lo: rail.layout ?? 'carousel',
      s: rail.size,
      stl: rail.shape ?? 'regular',
      iar: rail.ratio ?? '0-16x9',
      diar: Object.entries(rail.deviceRatios ?? {}).map(([dt, iar]) => ({ dt, iar })),
      // Clients draw a grid where this list ends in "grid".
      con_dcr: [...(rail.decorators ?? []), ...(rail.layout === 'grid' ? ['grid'] : [])],
      src_ty: typeof rail.items === 'string' ? rail.items : 'regular',
      cd: items.slice(0, rail.delivered ?? DELIVERED),
      i: [{ count: items.length, cu: `${services.url}/cp/rail/${rail.id}` }],
      con_sa: {
        lon: localized(rail.seeAll ?? { en: 'See all', ta: 'அனைத்தும்', te: 'అన్నీ చూడండి' }),
        ...(rail.seeAllTo ? { ty: 'navigation', nu: rail.seeAllTo } : { ty: 'grid' }),
      },
      spr: sponsor && {
        enable: true,
        ia: ['2-16x9', '3-4x1'],
        lon: localized(sponsor.name),
        loln: localized(sponsor.label),
        sprtg: `sponsor-${rail.id}`,
      },
      ut: UPDATED,
    };
  };
}

export type Containers = ReturnType<typeof createContainers>;

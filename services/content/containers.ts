import { catalogue } from '../catalogue';
import type { Rail } from '../catalogue/types';
import type { Services } from '../context';
import { audienceOf, type Library } from './library';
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

const has = ({ decorators }: Rail, ...wanted: NonNullable<Rail['decorators']>) =>
  wanted.some((decorator) => decorators?.includes(decorator));

/**
 * Some rails leave the name to a text on their cards. Other editions than the first have no such texts, so they get
 * pictures that show it.
 */
function picturesOf(rail: Rail, query: URLSearchParams): Pick<Rail, 'ratio' | 'deviceRatios'> {
  const { ratio = '0-16x9', deviceRatios } = rail;
  if (query.get('client')?.startsWith('wexa') ?? true) return { ratio, deviceRatios };
  const named = (key = ratio) => key.replace(/^\d+/, '1');
  if (has(rail, 'category_title_rail', 'rounded_rail')) return { ratio: named() };
  // Televisions write over their banners.
  if (rail.layout !== 'banner' && !has(rail, 'detail_rail', 'replay_highlights_rail')) return { ratio, deviceRatios };
  const { mobile, tablet } = deviceRatios ?? {};
  return { ratio, deviceRatios: { ...deviceRatios, mobile: named(mobile), tablet: named(tablet) } };
}

/** A rail with its first items, as the content platform sends it. */
export function createContainers(services: Services, library: Library) {
  return (rail: Rail, query: URLSearchParams) => {
    const items = library.railItems(rail, audienceOf(query));
    const { sponsor } = rail;
    const { ratio, deviceRatios } = picturesOf(rail, query);
    return {
      id: rail.id,
      lon: localized(rail.title),
      lod: localized(rail.description),
      lo: rail.layout ?? 'carousel',
      s: rail.size,
      stl: rail.shape ?? 'regular',
      iar: ratio,
      diar: Object.entries(deviceRatios ?? {}).map(([dt, iar]) => ({ dt, iar })),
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

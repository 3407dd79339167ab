import { type AdaptedResource, ContainerSeeAllType, type RawContainer } from '../../types';
import { getLocalizedValue } from './localized';

/** The identifier of the entry that closes a rail and leads to its full list. */
export const SEE_ALL_ID = 'viewAll';

/** Whether the service holds more items than it delivered with the container. */
export function isSeeAllEnabled(container: RawContainer | undefined): boolean {
  const total = container?.i?.[0]?.count || 0;
  const delivered = Array.isArray(container?.cd) ? container.cd.length : 0;
  return total > delivered;
}

/** Where the see-all entry leads: only a "navigation" link uses its own address. */
export const seeAllEntryAddress = ({ con_sa, i }: RawContainer): string | undefined =>
  con_sa?.ty === ContainerSeeAllType.Navigation ? con_sa.nu : i?.[0]?.cu;

/** The see-all address that a rail's ordinary items keep: the link's own whenever it has one. */
export const seeAllAddressOfItems = ({ con_sa, i }: RawContainer): string | undefined => con_sa?.nu || i?.[0]?.cu;

export function prepareSeeAllResource(container: RawContainer): AdaptedResource {
  return {
    id: SEE_ALL_ID,
    getTitle: (lang = 'en') => getLocalizedValue(container.con_sa?.lon, lang),
    resContainerType: 'Collection',
    collectionLayout: container.con_sa?.ty ?? ContainerSeeAllType.Grid,
    containerExtraData: {
      containerSeeAllNu: seeAllEntryAddress(container) ?? '',
      containerTitle: (lang = 'en') => getLocalizedValue(container.lon, lang),
    },
  };
}

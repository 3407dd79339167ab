import type { ResourceRecord } from '../../api';
import { ResourceType } from '../../types';

const CODES: Partial<Record<string, 'collectionCode' | 'categoryCode' | 'sportsCode' | 'competitionCode'>> = {
  [ResourceType.Collection]: 'collectionCode',
  [ResourceType.Category]: 'categoryCode',
  [ResourceType.Sport]: 'sportsCode',
  [ResourceType.Competition]: 'competitionCode',
};

/** By what the service knows the collection that a record stands for. */
export function getCollectionId(resource: ResourceRecord): string {
  const code = CODES[resource.contentType ?? ''];
  return (code ? resource[code] : resource.id) ?? '';
}

/** Where the full list of the rail is that a see-all entry closes. */
export const getSeeAllAddress = (resource: ResourceRecord): string =>
  resource.containerExtraData?.containerSeeAllNu ?? '';

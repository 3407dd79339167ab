import type { ResourceRecord } from '../../api';
import { fetchResource } from '../../details';
import { fetchProgramOnAir } from '../../live';
import type { ContentParams } from '../../navigation';
import { isChannel } from '../../utils';

/**
 * What a player's address names: of a channel it's the programme on air, as its card has it. Nothing for a title that can't
 * be had: the player says so, or goes on trying.
 */
export async function fetchTitle({ resourceId = '', resourceType = '' }: ContentParams) {
  const program = isChannel(resourceType) ? await fetchProgramOnAir(resourceId).catch(() => undefined) : undefined;
  return program ?? fetchResource(resourceId, resourceType).catch((): ResourceRecord | undefined => undefined);
}

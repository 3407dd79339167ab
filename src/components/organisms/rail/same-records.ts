import type { ResourceRecord } from '../../../api';
import type { RailContainer } from './types';

/** Some lists add to their records what the viewer may do. */
type ListedRecord = ResourceRecord & { isEntitled?: boolean };

const isSameRecord = (one: ListedRecord, other: ListedRecord) =>
  one === other ||
  (one.id === other.id &&
    !!one.isEntitled === !!other.isEntitled &&
    !!one.isPremium === !!other.isPremium &&
    !!one.isFullyWatched === !!other.isFullyWatched &&
    (one.progressOffset ?? '') === (other.progressOffset ?? '') &&
    (one.updatedTime ?? 0) === (other.updatedTime ?? 0));

/** Catalogs draw often, with new but equal records: a rail that would look the same can stay as it is. */
export function haveSameRecords(one: RailContainer, other: RailContainer): boolean {
  const [ones = [], others = []] = [one.resources, other.resources];
  return (
    one.id === other.id &&
    one.nowPlayingResource?.id === other.nowPlayingResource?.id &&
    one.upNextItem?.id === other.upNextItem?.id &&
    ones.length === others.length &&
    ones.every((record, index) => isSameRecord(record, others[index]))
  );
}

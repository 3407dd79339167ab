import { memo } from 'react';
import type { ContainerRecord, ResourceRecord } from '../api';
import { KsList, type KsListProps } from '../components';
import { useGetLiveAiringRails } from './use-live-airing-rails';

export interface LiveAiringRailProps extends Omit<KsListProps, 'data' | 'onFocused'> {
  container: ContainerRecord;
  data: ResourceRecord[];
  /** Television: a card has the focus now. */
  onFocused?: (
    resource: Parameters<NonNullable<KsListProps['onFocused']>>[0],
    containerIndex: number,
    container: ContainerRecord,
  ) => void;
}

/** What several channels are showing now. */
export const LiveAiringRail = memo(
  function LiveAiringRail({ container, data, onFocused, ...rail }: LiveAiringRailProps) {
    const { adaptedContainer } = useGetLiveAiringRails({ data, defaultContainer: container });
    if (!adaptedContainer) return null;
    return (
      <KsList
        {...rail}
        data={adaptedContainer}
        onFocused={onFocused && ((card, index, focused) => onFocused(card, index ?? 0, focused ?? adaptedContainer))}
      />
    );
  },
  // the rail keeps its programmes current itself
  (before, after) =>
    before.container.id === after.container.id &&
    before.data.length === after.data.length &&
    before.containerIndex === after.containerIndex &&
    before.listWidth === after.listWidth,
);

import { memo } from 'react';
import type { ContainerRecord } from '../api';
import { KsList, type KsListProps } from '../components';
import { AwaitedRail } from './AwaitedRail';
import type { PersonalRailRequest } from './personal-rails';
import { usePersonalContainer } from './use-personal-rails';

export interface PersonalizationRailProps extends PersonalRailRequest, Omit<KsListProps, 'data' | 'onFocused'> {
  /** Television: a card has the focus now. */
  onFocused?: (
    resource: Parameters<NonNullable<KsListProps['onFocused']>>[0],
    containerIndex: number,
    container: ContainerRecord,
  ) => void;
}

/** One of the viewer's own rails. It isn't there while the viewer has nothing in it. */
export const PersonalizationRail = memo(
  function PersonalizationRail({ tag, defaultContainer, onFocused, ...rail }: PersonalizationRailProps) {
    const container = usePersonalContainer({ tag, defaultContainer });
    if (!container) return <AwaitedRail {...rail} tag={tag} defaultContainer={defaultContainer} />;
    if (!container.resources.length) return null;
    return (
      <KsList
        {...rail}
        data={container}
        onFocused={onFocused && ((card, index, focused) => onFocused(card, index ?? 0, focused ?? container))}
      />
    );
  },
  // pages make their containers anew at each drawing; what's in the rail comes from the store
  (before, after) =>
    before.tag === after.tag &&
    before.containerIndex === after.containerIndex &&
    before.listWidth === after.listWidth &&
    before.defaultContainer?.id === after.defaultContainer?.id,
);

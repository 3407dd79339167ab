/*
 * Overlays the given containers with newer records from two sources and leaves the originals
 * untouched. Rails whose type has a refresh setting register for timed refreshes, and the results
 * are kept by container id; rails of ongoing airings take theirs from the live airings instead. A
 * memo joins both, and a container with nothing newer is returned as the same object.
 */
import { useEffect, useMemo, useState } from 'react';
import type { ContainerRecord, ResourceRecord } from '../../api';
import { useLiveAirings } from '../../live';
import { ContainerType } from '../../types';
import { useSameContents } from '../../utils';
import type { RefreshContainersConfig } from '../catalog/types';
import { useContainersRefresh } from './use-containers-refresh';

type Props = Parameters<typeof useContainersRefresh>[0] & { refreshContainersConfig?: RefreshContainersConfig };

const NO_REFRESH: RefreshContainersConfig = {};

const isOnNow = ({ containerType }: ContainerRecord) => containerType === ContainerType.ONGOING_AIRING;

/** The rails of a page that's drawn as a whole, with what is on the channels now and what their refreshes have brought. */
export function useCurrentRails({ containers, useFocusEffect, ...props }: Props): ContainerRecord[] {
  const refreshContainersConfig = useSameContents(props.refreshContainersConfig ?? NO_REFRESH);
  const [refreshed, setRefreshed] = useState<ReadonlyMap<string, ResourceRecord[]>>(new Map());
  const { registerRefreshContainer } = useContainersRefresh({ containers, useFocusEffect });
  useEffect(() => {
    for (const container of containers) {
      const { id, containerType } = container;
      const refresh = containerType && refreshContainersConfig[containerType];
      if (!refresh) continue;
      // Each result goes into a new map, since React ignores a state that is set to the same
      // object.
      registerRefreshContainer(
        container,
        containerType,
        refresh.refreshIntervalMs,
        refresh.refreshOnFocus,
        (resources) => setRefreshed((known) => new Map(known).set(id, resources)),
      );
    }
  }, [containers, refreshContainersConfig, registerRefreshContainer]);

  // Each keeps its place among them, and so its rail.
  const airings = useMemo(() => containers.filter(isOnNow).flatMap(({ resources }) => resources), [containers]);
  const { resources: onNow } = useLiveAirings(airings);
  // The airings of all ongoing rails are one list, so each such rail cuts out its stretch by
  // length: rails of 2 and 3 airings take 0 to 2 and 2 to 5. Other rails must not move `first`.
  return useMemo(() => {
    let first = 0;
    return containers.map((container) => {
      const resources = isOnNow(container)
        ? onNow.slice(first, (first += container.resources.length))
        : refreshed.get(container.id);
      return resources ? { ...container, resources } : container;
    });
  }, [containers, onNow, refreshed]);
}

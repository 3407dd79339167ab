import { useCallback, useMemo, useState } from 'react';
import type { ViewToken } from 'react-native';
import type { ContainerRecord } from '../../api';
import { device } from '../../platform/device';

/** As many rows as the catalog draws at first. */
export const INITIAL_ROWS = 6;

const NONE: ReadonlySet<string> = new Set();

export const isBanner = ({ containerLayout }: ContainerRecord): boolean => !device.isTV && containerLayout === 'banner';
const bannerIdsOf = (containers: ContainerRecord[]) => new Set(containers.filter(isBanner).map(({ id }) => id));

const hasSameIds = (one: ReadonlySet<string>, other: ReadonlySet<string>) =>
  one.size === other.size && [...one].every((id) => other.has(id));

/** The banner carousels on the screen; only they move by themselves. */
export function useVisibleBanners(containers: ContainerRecord[]) {
  // until the list first tells what it shows, the banners of the first rows count; later pages change nothing of it
  const [reported, setReported] = useState<ReadonlySet<string>>();
  const atFirst = useMemo(() => bannerIdsOf(containers.slice(0, INITIAL_ROWS)), [containers]);

  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ViewToken<ContainerRecord>[] }) => {
    const visible = bannerIdsOf(viewableItems.map(({ item }) => item));
    setReported((last) => (last && hasSameIds(last, visible) ? last : visible.size ? visible : NONE));
  }, []);
  return { visibleBanners: reported ?? atFirst, onViewableItemsChanged };
}

import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import type { FocusGuideMethods, View } from 'react-native';
import { device } from '../../../platform/device';
import type { RailHandle, RailProps } from './types';
import { type CardObserver, useCardRenderer } from './use-card-renderer';
import { useRailLook } from './use-rail-look';
import { useRailMeasures } from './use-rail-measures';

interface Options extends CardObserver {
  ref?: Ref<RailHandle>;
  /** Whether the banners beside the current one fade. */
  fadesNeighbours?: boolean;
}

/** What rails and banner rails share: their look, their measures, and the drawing of their cards. */
export function useResourceListHelper(props: RailProps, { ref, fadesNeighbours, ...observer }: Options) {
  const { data, enableSeeAllCardAsTile = true } = props;
  const look = useRailLook(data);
  const measures = useRailMeasures(props, look, fadesNeighbours);
  const renderItem = useCardRenderer(props, look, measures.resourceWidth, observer);

  const listFocusRef = useRef<View & FocusGuideMethods>(null);
  useImperativeHandle(ref, () => ({ requestTVFocus: () => listFocusRef.current?.requestTVFocus?.() }), []);

  const hasSeeAll = data.hasSeeAll && !device.isTV;
  const resources = useMemo(
    () => (hasSeeAll && !enableSeeAllCardAsTile ? data.resources.slice(0, -1) : data.resources),
    [data.resources, hasSeeAll, enableSeeAllCardAsTile],
  );

  return {
    data,
    look,
    measures,
    listFocusRef,
    /** The records that the row shows. */
    resources,
    /** Where the section header leads. */
    seeAllResourceData: hasSeeAll ? data.resources.at(-1) : undefined,
    renderItem,
  };
}

export type ResourceList = ReturnType<typeof useResourceListHelper>;

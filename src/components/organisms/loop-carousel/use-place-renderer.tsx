import { cloneElement, type ReactElement, useCallback, useMemo } from 'react';
import { Animated, type ListRenderItem, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { device } from '../../../platform/device';
import { horizontalSnap } from '../../../platform/snapping';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import type { Loop } from './loop-indices';
import type { useBannerRow } from './use-banner-row';

const ASIDE_OPACITY = 0.3;

type Row = Pick<ReturnType<typeof useBannerRow>, 'isDrawn' | 'keepCopy'>;

interface Places extends Row {
  loop: Loop;
  renderItem: ListRenderItem<ResourceRecord>;
  /** From one place to the next, the gap between them included. */
  step: number;
  separator: number;
  snaps: boolean;
  /** Where the row stands, if the banners beside the current one fade. */
  fadesWith?: Animated.Value;
}

/** Draws what stands at a place of the row: a banner, a copy of one, or the room that it will take. */
export function usePlaceRenderer(places: Places): ListRenderItem<ResourceRecord> {
  const { loop, renderItem, step, separator, snaps, fadesWith, isDrawn, keepCopy } = places;
  const fades = useMemo(
    () =>
      Array.from({ length: fadesWith && step > 0 ? loop.length : 0 }, (_, place) => ({
        opacity: fadesWith?.interpolate({
          inputRange: [(place - 1) * step, place * step, (place + 1) * step],
          outputRange: [ASIDE_OPACITY, 1, ASIDE_OPACITY],
          extrapolate: 'clamp',
        }),
      })),
    [fadesWith, loop, step],
  );
  return useCallback(
    (cell) => {
      const { index } = cell;
      if (!isDrawn(index)) return <View style={{ width: step }} />;
      const card = renderItem(cell) as ReactElement<KsResourceCardProps>;
      const fade = fades[index] as unknown as KsResourceCardProps['animatedOpacityStyle'];
      // On television the focus goes round over the copy.
      const isCopy = !device.isTV && loop.originalOf(index) !== undefined;
      return (
        <View
          ref={isCopy ? keepCopy(index) : undefined}
          aria-hidden={isCopy}
          style={[{ marginRight: index < loop.length - 1 ? separator : 0 }, snaps && horizontalSnap.item]}
        >
          {fade ? cloneElement(card, { animatedOpacityStyle: fade }) : card}
        </View>
      );
    },
    [renderItem, fades, loop, separator, snaps, keepCopy, isDrawn, step],
  );
}

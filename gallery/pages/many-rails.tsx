/*
 * Repeats the suitable local containers until there are forty rails and renders them in a FlatList
 * that adds one row per batch. The records are memoized on the home array, so a change of width
 * alone does not rebuild them.
 */
import { useMemo } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import type { ContainerRecord } from '../../src/api';
import { KsList, useTheme } from '../../src/components';
import { useLocalContainers } from '../local-catalogue';

const RAILS = 40;
const CARDS = 20;
const INSETS = [16];

/** Forty rails of twenty cards, to measure how they scroll. */
export default function ManyRailsPage() {
  const { width } = useWindowDimensions();
  const { spacings } = useTheme();
  const home = useLocalContainers();
  const rails = useMemo(() => {
    const kinds = home.filter(({ resources, layout }) => resources.length > 5 && layout !== 'banner');
    // Without this, rail % 0 would be NaN and container undefined.
    if (kinds.length === 0) return [];
    return Array.from({ length: RAILS }, (_, rail): ContainerRecord => {
      const container = kinds[rail % kinds.length];
      const films = container.resources.filter(({ id }) => id !== 'viewAll');
      // Shifts each rail by its number: with 12 films, rail 3 starts at film 3 and its card 9
      // wraps to film 0.
      const resources = Array.from({ length: CARDS }, (__, card) => films[(card + rail) % films.length]);
      // Copies of one container need different ids, as keyExtractor relies on them.
      return { ...container, id: `${container.id}-${rail}`, resources, hasSeeAll: false };
    });
  }, [home]);
  return (
    <FlatList<ContainerRecord>
      testID="page"
      data={rails}
      keyExtractor={({ id }) => id}
      initialNumToRender={6}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={7}
      contentContainerStyle={{ gap: spacings.ml }}
      renderItem={({ item, index }) => (
        <KsList data={item} listWidth={width} containerIndex={index} listHorizontalPaddingOffset={INSETS} />
      )}
    />
  );
}

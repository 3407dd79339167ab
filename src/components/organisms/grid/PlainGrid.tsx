import { useCallback, useMemo } from 'react';
import { FlatList, type ListRenderItem, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { device } from '../../../platform/device';
import { GridCell } from './GridCell';
import type { GridListProps } from './grid-cards';

const keyOf = ({ id }: ResourceRecord, index: number) => `ks-grid-item-${id}-${index}`;

/** A grid on the runtime's own list view. */
export function PlainGrid({
  grid,
  data,
  cards,
  columns,
  separator,
  rowSeparator,
  insets,
  onEndReached,
}: GridListProps) {
  const count = data.length;
  const renderItem = useCallback<ListRenderItem<ResourceRecord>>(
    ({ item, index }) => {
      const isLast = index === count - 1;
      const missing = isLast ? (columns - (count % columns)) % columns : 0;
      return (
        <GridCell
          resource={item}
          index={index}
          cards={cards}
          marginRight={isLast || (index + 1) % columns === 0 ? 0 : separator}
          fillsRow={columns === 1}
          emptyWidth={missing * (cards.width + separator)}
        />
      );
    },
    [count, columns, cards, separator],
  );
  const Separator = useMemo(() => () => <View style={{ height: rowSeparator }} />, [rowSeparator]);
  const hasColumns = columns > 1;
  return (
    <FlatList<ResourceRecord>
      key={`ks-grid-${columns}-${grid.cardTemplate}`}
      ref={grid.setFlatlistRef}
      data={data}
      renderItem={renderItem}
      keyExtractor={keyOf}
      numColumns={columns}
      columnWrapperStyle={hasColumns && [insets, grid.centerUnevenRows && { justifyContent: 'center' }]}
      contentContainerStyle={[grid.contentContainerStyle, !hasColumns && insets]}
      ItemSeparatorComponent={Separator}
      showsVerticalScrollIndicator={false}
      scrollEnabled={grid.scrollEnabled}
      onScroll={grid.onScroll}
      scrollEventThrottle={grid.scrollEventThrottle ?? 16}
      keyboardShouldPersistTaps={grid.keyboardShouldPersistTaps}
      maxToRenderPerBatch={grid.maxToRenderPerBatch ?? 4}
      windowSize={grid.windowSize ?? 5}
      initialNumToRender={grid.initialNumToRender ?? 6}
      updateCellsBatchingPeriod={grid.updateCellsBatchingPeriod ?? 50}
      removeClippedSubviews={grid.removeClippedSubviews ?? device.system === 'android'}
      onEndReached={onEndReached}
      onEndReachedThreshold={grid.onEndReachedThreshold ?? 0.5}
    />
  );
}

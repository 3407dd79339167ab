import { useCallback, useMemo } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { device } from '../../../platform/device';
import { toRows } from '../../../utils';
import { GridCell } from './GridCell';
import type { GridListProps } from './grid-cards';

type Row = ResourceRecord[];

const keyOf = (row: Row, index: number) => `${index} ${row.map(({ id }) => id).join(' ')}`;

/** A grid on the runtime's own list view. That would begin anew with other columns: it gets rows. */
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
  const rows = useMemo(() => toRows(data, columns), [data, columns]);
  const { centerUnevenRows } = grid;
  const renderItem = useCallback<ListRenderItem<Row>>(
    ({ item: row, index: place }) => (
      <View style={[columns > 1 && styles.row, insets, centerUnevenRows && styles.centred]}>
        {row.map((resource, column) => {
          const isLast = column === row.length - 1;
          return (
            <GridCell
              key={column}
              resource={resource}
              index={place * columns + column}
              cards={cards}
              marginRight={isLast ? 0 : separator}
              fillsRow={columns === 1}
              emptyWidth={isLast ? (columns - row.length) * (cards.width + separator) : 0}
            />
          );
        })}
      </View>
    ),
    [columns, cards, separator, insets, centerUnevenRows],
  );
  const Separator = useMemo(() => () => <View style={{ height: rowSeparator }} />, [rowSeparator]);
  return (
    <FlatList<Row>
      key={grid.cardTemplate}
      data={rows}
      renderItem={renderItem}
      keyExtractor={keyOf}
      contentContainerStyle={grid.contentContainerStyle}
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

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, centred: { justifyContent: 'center' } });

import { type Ref, useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CellRows, type CellRowsHandle } from './CellRows';
import { layOutGrid } from './row-layout';
import type { NativeCatalogItem, NativeEvent } from './types';

export interface NativeGridProps {
  data: readonly NativeCatalogItem[];
  columns: number;
  cardSpacing: number;
  margin: number;
  topPadding: number;
  previewHeight: number;
  onFocused: (event: NativeEvent<{ resource: { id: string }; itemIndex: number }>) => void;
  onItemPress: (event: NativeEvent<{ item: { id: string }; itemIndex: number }>) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CellRowsHandle>;
}

/** The browser's "RNGridView": cards in columns. */
export function GridView({ data, columns, cardSpacing, margin, topPadding, ...grid }: NativeGridProps) {
  const { onFocused, onItemPress, style, ref } = grid;
  const layOut = useCallback(
    (width: number) => layOutGrid(data, width, { columns, cardSpacing, margin, topPadding }),
    [data, columns, cardSpacing, margin, topPadding],
  );
  return (
    <CellRows
      ref={ref}
      isGrid
      layOut={layOut}
      onFocused={(_, row, resource, card) => onFocused({ nativeEvent: { resource, itemIndex: row * columns + card } })}
      onPress={(_, row, item, card) => onItemPress({ nativeEvent: { item, itemIndex: row * columns + card } })}
      style={style}
    />
  );
}

/*
 * Lays a flat list of items out in rows for CellRows, and turns the row and card that come back
 * into a place in that list: with 3 columns, card 1 of row 2 is item 2 * 3 + 1 = 7.
 */
import { type Ref, useCallback } from 'react';
import type { NativeViewProps } from '../types';
import { CellRows, type CellRowsHandle } from './CellRows';
import { layOutGrid } from './row-layout';

type Props = NativeViewProps<'RNGridView'> & { ref?: Ref<CellRowsHandle> };

/** The browser's "RNGridView": cards in columns. */
export function GridView({ data, columns, cardSpacing, margin, topPadding, ...grid }: Props) {
  const { onFocused, onItemPress, style, ref } = grid;
  // Its identity changes with the list or a measure, not with each render.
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

import { Children, type ReactElement } from 'react';
import { FlatList, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toRows } from '../utils';

export interface ProfileGridProps {
  /** Without a number the tiles stand in one row that scrolls. */
  columns?: number;
  /** Space between columns, and between rows. */
  columnSpacing?: number;
  itemSpacing?: number;
  /** Space at the left and at the right. */
  listHorizontalPaddingOffset?: readonly [number, number] | readonly number[];
  centerContent?: boolean;
  centerGrid?: boolean;
  /** Centres a last row that isn't full. */
  centerUnevenRows?: boolean;
  /** A grid that fills its page scrolls by itself, and draws only what shows. */
  scrollEnabled?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Lays tiles out in rows. */
export function ProfileGrid({
  columns,
  columnSpacing = 0,
  itemSpacing = 0,
  listHorizontalPaddingOffset: [paddingLeft = 0, paddingRight = 0] = [],
  centerContent = false,
  centerGrid = false,
  centerUnevenRows = true,
  scrollEnabled = false,
  contentContainerStyle,
  children,
}: ProfileGridProps & { children: ReactElement[] }) {
  const tiles = Children.toArray(children);
  const padding = { paddingLeft, paddingRight };

  if (!columns) {
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, padding, { gap: columnSpacing }, contentContainerStyle]}
      >
        {tiles}
      </ScrollView>
    );
  }

  const drawRow = (row: typeof tiles, index: number) => (
    <View key={index} style={[styles.row, { gap: columnSpacing }, centerUnevenRows && styles.centeredRow]}>
      {row}
    </View>
  );
  const rows = toRows(tiles, columns);
  const layout = [padding, { gap: itemSpacing }, centerContent && styles.centeredContent, contentContainerStyle];
  return scrollEnabled ? (
    <FlatList
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => drawRow(item, index)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={layout}
    />
  ) : (
    <View style={[layout, centerGrid && styles.centeredGrid]}>{rows.map(drawRow)}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  centeredRow: { justifyContent: 'center' },
  centeredContent: { alignItems: 'center' },
  centeredGrid: { alignSelf: 'center' },
});

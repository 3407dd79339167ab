import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { type RecyclingItem, RecyclingList } from '../../../platform/recycling-list';
import { aspectRatioFromString } from '../../../utils';
import { useTheme } from '../../theme';
import { GridCell } from './GridCell';
import type { GridListProps } from './KsGrid';

const keyOf = ({ id }: ResourceRecord, index: number) => `ks-grid-item-${id}-${index}`;
const FOOTER_HEIGHT = 60;

/** The expected height of a row, a little generous. */
export const estimateRowHeight = (
  cardWidth: number,
  imageAspectRatio: string,
  rowSeparator: number,
  footerHeight = FOOTER_HEIGHT,
): number => Math.ceil((cardWidth / aspectRatioFromString(imageAspectRatio) + footerHeight + rowSeparator) * 1.05);

/** A grid on a list that uses its cells again. */
export function RecyclingGrid({
  grid,
  data,
  cards,
  columns,
  separator,
  rowSeparator,
  insets,
  onEndReached,
}: GridListProps) {
  const { molecules } = useTheme();
  const window = useWindowDimensions();
  const footer = cards.preComputedStyle?.baseCardStyle.cardFooterTemplate;
  const footerHeight = footer ? molecules.cardFooter?.[footer]?.footerCalculatedHeight : undefined;

  // Cells cut off what reaches beyond them, such as the frame of a premium card: half a gap on each side has room for it.
  const sideGap = separator / 2;
  const renderItem = useCallback(
    ({ item, index }: RecyclingItem<ResourceRecord>) => (
      <GridCell
        resource={item}
        index={index}
        cards={cards}
        marginLeft={sideGap}
        marginRight={sideGap}
        marginBottom={rowSeparator}
      />
    ),
    [cards, sideGap, rowSeparator],
  );
  return (
    <RecyclingList<ResourceRecord>
      key={`ks-grid-${columns}-${grid.cardTemplate}`}
      data={data}
      renderItem={renderItem}
      keyExtractor={keyOf}
      numColumns={columns}
      recycleItems
      estimatedItemSize={estimateRowHeight(cards.width, cards.imageAspectRatio, rowSeparator, footerHeight)}
      estimatedListSize={{ height: window.height * 1.25, width: cards.width * columns + separator * (columns - 1) }}
      drawDistance={window.height > 0 ? Math.round(window.height * 0.6) : 600}
      style={[styles.list, { marginHorizontal: -sideGap }]}
      contentContainerStyle={StyleSheet.flatten([
        insets,
        grid.contentContainerStyle,
        grid.listPaddingBottom !== undefined && { paddingBottom: grid.listPaddingBottom },
      ])}
      showsVerticalScrollIndicator={false}
      onScroll={grid.onScroll}
      keyboardShouldPersistTaps={grid.keyboardShouldPersistTaps}
      onEndReached={onEndReached}
      onEndReachedThreshold={grid.onEndReachedThreshold ?? 0.5}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });

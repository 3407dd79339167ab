import { useCallback } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { type RecyclingItem, RecyclingList } from '../../../platform/recycling-list';
import { aspectRatioFromString } from '../../../utils';
import { useTheme } from '../../theme';
import { GridCell } from './GridCell';
import type { GridListProps } from './grid-cards';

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

  // Cells cut off what reaches beyond them, such as the frame of a premium card. The gap has room for it, also in the
  // last column, whose gap lies beyond the grid.
  const renderItem = useCallback(
    ({ item, index }: RecyclingItem<ResourceRecord>) => (
      <GridCell
        resource={item}
        index={index}
        cards={cards}
        marginRight={separator}
        marginBottom={rowSeparator}
        fillsRow={columns === 1}
      />
    ),
    [cards, columns, separator, rowSeparator],
  );
  return (
    <RecyclingList<ResourceRecord>
      key={`ks-grid-${grid.cardTemplate}`}
      data={data}
      renderItem={renderItem}
      // The list keeps its cells as they are, even when the window has turned, unless this changes.
      extraData={renderItem}
      keyExtractor={keyOf}
      numColumns={columns}
      recycleItems
      estimatedItemSize={estimateRowHeight(cards.width, cards.imageAspectRatio, rowSeparator, footerHeight)}
      estimatedListSize={{ height: window.height * 1.25, width: cards.width * columns + separator * (columns - 1) }}
      drawDistance={window.height > 0 ? Math.round(window.height * 0.6) : 600}
      style={[styles.list, { marginRight: -separator }]}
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

import { useCallback, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { device } from '../../../platform/device';
import { FocusGuide } from '../../../platform/focus';
import { KsSectionHeader } from '../../molecules/section-header/KsSectionHeader';
import { useTheme } from '../../theme';
import { calculateResourceWidth } from '../rail/rail-measures';
import { useGridCards } from './grid-cards';
import { LargeGrid } from './LargeGrid';
import { PlainGrid } from './PlainGrid';
import type { KsGridProps } from './types';

const NO_RECORDS: readonly ResourceRecord[] = [];

/** Records in rows and columns, asking for more when the end comes near. */
export function KsGrid(props: KsGridProps) {
  const { data = NO_RECORDS, numColumns = 1, noOfCardsVisible = 1, onEndReached, hasNextPage, isLoading } = props;
  const { showSectionHeader = true, headerTitle = '', headerTemplate = 'sectionHeaderTemplate1' } = props;
  const { spacings } = useTheme();
  const separator = props.resourceSeparatorWidth ?? spacings.xxs ?? 0;
  const [left, right] = props.listHorizontalPaddingOffset ?? [];

  const [outerWidth, setOuterWidth] = useState(0);
  const measure = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Below another page it has no width for a while. The cards stay, and with them the place that was scrolled to.
    if (layout.width > 0) setOuterWidth(layout.width);
  }, []);
  const width = outerWidth - (left ?? 0) - (right ?? 0);
  const cardWidth = calculateResourceWidth(width, noOfCardsVisible, separator);
  const cards = useGridCards(props, cardWidth);
  const insets = useMemo(
    () => (left === undefined ? undefined : { paddingLeft: left, paddingRight: right }),
    [left, right],
  );

  // Cells can only be used again by a list that scrolls by itself. They'd cut off a television's frame.
  const List = props.enableFlashList && props.scrollEnabled !== false && !device.isTV ? LargeGrid : PlainGrid;
  const Outer = device.isTV ? FocusGuide : View;
  return (
    <>
      {showSectionHeader ? (
        <KsSectionHeader title={headerTitle} sectionHeaderTemplate={headerTemplate} style={insets} />
      ) : null}
      <Outer {...(device.isTV && { autoFocus: true })} style={[styles.outer, props.wrapperStyle]} onLayout={measure}>
        {width > 0 && cardWidth > 0 ? (
          <List
            grid={props}
            data={data}
            cards={cards}
            columns={numColumns}
            separator={separator}
            rowSeparator={props.rowSeparatorWidth ?? separator}
            insets={insets}
            onEndReached={() => {
              if (hasNextPage && !isLoading) onEndReached?.();
            }}
          />
        ) : null}
      </Outer>
    </>
  );
}

const styles = StyleSheet.create({ outer: { flex: 1 } });

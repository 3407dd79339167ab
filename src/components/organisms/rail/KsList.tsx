import { memo, type Ref, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  FlatList,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import type { ResourceRecord } from '../../../api';
import { device } from '../../../platform/device';
import { FOCUS_FRAME_WIDTH } from '../../../platform/focus';
import { whenIdle } from '../../../platform/line';
import { horizontalSnap } from '../../../platform/snapping';
import { useTheme } from '../../theme';
import { PaginationDots } from './PaginationDots';
import { RailFrame } from './RailFrame';
import { haveSameRecords } from './same-records';
import type { RailHandle, RailProps } from './types';
import { useResourceListHelper } from './use-resource-list-helper';

export interface KsListProps extends RailProps {
  /** In place of the container's title. */
  headerTitle?: string;
  onEndReached?: () => void;
  /** In visible lengths of the row. */
  onEndReachedThreshold?: number;
  ref?: Ref<RailHandle>;
}

/** How far the numbers of a ranking reach below their cards; a row cuts off what lies beyond it. */
const OVERHANG = 12;

/** The cards beyond a rail's edge come when nothing else is left to do. */
function useIsAtRest(): boolean {
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => whenIdle(() => setIsAtRest(true)), []);
  return isAtRest;
}

const keyOf = (resource: ResourceRecord, index: number) => `${resource.id}-${index}`;

function Rail({
  headerTitle,
  isHorizontal = true,
  hideSectionHeader = false,
  flatListContentContainerStyle,
  flatListProps,
  onEndReached,
  onEndReachedThreshold = 0.4,
  ref,
  ...props
}: KsListProps) {
  // Most rails are only passed by. One that is scrolled itself, or has the focus, keeps more cards ready.
  const [isUsed, setIsUsed] = useState(false);
  const [takeFocus] = useState(() => () => setIsUsed(true));
  const isAtRest = useIsAtRest();
  const list = useResourceListHelper(props, { ref, onCardFocus: takeFocus });
  const { look, resources, renderItem } = list;
  const { cardsVisible, resourceWidth, resourceSeparatorWidth: separator, listHorizontalPaddingStyle } = list.measures;
  const { baseCardStyle, interCardSpacing = 0 } = look;
  const { paginationDotsStyle } = baseCardStyle;
  const { scale } = useTheme();
  const overhang = baseCardStyle.overflow === 'visible' && { paddingBottom: scale(OVERHANG) };
  const hasDots = !!paginationDotsStyle?.showPaginationDots && resources.length > 1;
  const snaps = !!(props.enableSnapToInterval || baseCardStyle.enableSnapToInterval) && resourceWidth > 0;
  const cellWidth = resourceWidth + interCardSpacing;
  const pitch = cellWidth + separator;

  const [offset] = useState(() => new Animated.Value(0));
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);
  const followRow = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      setIsUsed(true);
      if (!hasDots) return;
      const { x } = nativeEvent.contentOffset;
      cancelAnimationFrame(frame.current);
      frame.current = requestAnimationFrame(() => offset.setValue(x));
    },
    [offset, hasDots],
  );

  const count = resources.length;
  // The gap belongs to the cells: as a gap of the row it would also stand around what takes the place of far cards.
  const renderCell = useCallback<ListRenderItem<ResourceRecord>>(
    (cell) => {
      const gap = cell.index < count - 1 ? separator : 0;
      return (
        <View style={[isHorizontal ? { marginRight: gap } : { marginBottom: gap }, snaps && horizontalSnap.item]}>
          {renderItem(cell)}
        </View>
      );
    },
    [renderItem, count, separator, isHorizontal, snaps],
  );
  const getItemLayout = useMemo(
    () =>
      isHorizontal
        ? (_: unknown, index: number) => ({
            length: index < count - 1 ? pitch : cellWidth,
            offset: pitch * index,
            index,
          })
        : undefined,
    [isHorizontal, count, cellWidth, pitch],
  );

  return (
    <RailFrame
      list={list}
      isReady={resourceWidth > 0}
      title={headerTitle}
      isColumn={!isHorizontal}
      hideSectionHeader={hideSectionHeader}
      headerStyle={props.sectionHeaderContainerStyle}
      onPressSeeAll={props.onPressResource}
    >
      <FlatList
        ref={(row) => {
          if (row) props.getFlatListRef?.(row);
        }}
        data={resources}
        renderItem={renderCell}
        keyExtractor={keyOf}
        horizontal={isHorizontal}
        style={snaps && isHorizontal && horizontalSnap.list(listHorizontalPaddingStyle.paddingLeft)}
        contentContainerStyle={[
          device.isTV && styles.framed,
          listHorizontalPaddingStyle,
          overhang,
          flatListContentContainerStyle,
        ]}
        // What can be seen, and one more.
        initialNumToRender={isHorizontal ? Math.ceil(cardsVisible) + 1 : 4}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={30}
        windowSize={isUsed || !isHorizontal ? 5 : isAtRest ? 2 : 1}
        removeClippedSubviews={device.system === 'android'}
        showsHorizontalScrollIndicator={false}
        onEndReached={onEndReached}
        onEndReachedThreshold={onEndReachedThreshold}
        onScroll={followRow}
        scrollEventThrottle={16}
        {...(snaps && { snapToInterval: pitch })}
        {...(snaps && !device.isTV && { disableIntervalMomentum: true, decelerationRate: 'fast', bounces: false })}
        getItemLayout={getItemLayout}
        {...flatListProps}
      />
      {hasDots ? (
        <PaginationDots
          dotsCount={count}
          dotConfig={look.paginationDotConfig}
          scrollOffset={offset}
          scrollWidth={resourceWidth * count}
          padding={paginationDotsStyle?.padding}
          margin={paginationDotsStyle?.margin}
        />
      ) : null}
    </RailFrame>
  );
}

/** A row cuts off what reaches beyond it, such as the frame around a focused card. */
const styles = StyleSheet.create({ framed: { paddingVertical: FOCUS_FRAME_WIDTH } });

const DRAWN_FOR = [
  'containerIndex',
  'listWidth',
  'resSeparatorWidth',
  'isHorizontal',
  'hideSectionHeader',
  'enableSeeAllCardAsTile',
  'didFinishPlayback',
] as const satisfies readonly (keyof KsListProps)[];

/** One container's records as a row of cards under its title. Drawn again only when that would look different. */
export const KsList = memo(
  Rail,
  (before, after) =>
    DRAWN_FOR.every((name) => before[name] === after[name]) && haveSameRecords(before.data, after.data),
);
KsList.displayName = 'KsList';

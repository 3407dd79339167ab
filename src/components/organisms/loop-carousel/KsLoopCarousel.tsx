/*
 * Draws a row of banners that can go round endlessly and move on by itself. The list helper turns
 * the props into records and measures, createLoop lays the records out as places, with copies at
 * the ends, and useBannerRow keeps the position that scrolling, touches, focus and autoplay
 * change. Its answers go back to the FlatList and the dots. Refs, keys and offsets count places,
 * whereas the dots count records, so the two numbers must not be mixed.
 */
import { memo, type Ref, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, FlatList, type View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { useAttention, withoutSelection } from '../../../platform/attention';
import { device } from '../../../platform/device';
import { turnsToFocus } from '../../../platform/focus';
import { horizontalSnap } from '../../../platform/snapping';
import { DeviceType } from '../../../types';
import { useDimensionsStore } from '../../../utils';
import { PaginationDots } from '../rail/PaginationDots';
import { RailFrame } from '../rail/RailFrame';
import { isInsetBanner } from '../rail/rail-measures';
import { haveSameRecords } from '../rail/same-records';
import type { RailHandle, RailProps } from '../rail/types';
import { useResourceListHelper } from '../rail/use-resource-list-helper';
import { createLoop } from './loop-indices';
import { useBannerRow } from './use-banner-row';
import { usePlaceRenderer } from './use-place-renderer';

const DEFAULT_PERIOD_MS = 3000;

export interface KsLoopCarouselProps extends RailProps {
  /** Whether the first banner follows the last one. */
  loop?: boolean;
  autoPlay?: boolean;
  /** Milliseconds. */
  autoPlayInterval?: number;
  /**
   * When left out, autoplay takes it as true on a handset but as false on a television.
   */
  isHeroVisible?: boolean;
  isPreviewBannerActive?: boolean;
  /** Fades the banners beside the current one. */
  enableOpacityHeroBanner?: boolean;
  ref?: Ref<RailHandle>;
}

/**
 * A copy has the id of its banner, so the place keeps the keys apart: records a and b on a phone
 * give b-0, a-1, b-2 and a-3.
 */
const keyOf = (resource: ResourceRecord, place: number) => `${resource.id}-${place}`;
const roundToCents = (points: number) => Math.round(points * 100) / 100;

function LoopCarousel({
  loop: isEndless = true,
  autoPlay = false,
  autoPlayInterval = DEFAULT_PERIOD_MS,
  isHeroVisible,
  isPreviewBannerActive = true,
  enableOpacityHeroBanner = false,
  ref,
  ...props
}: KsLoopCarouselProps) {
  const { listWidth, listHorizontalPaddingOffset: insets, isHorizontal = true } = props;
  const flatListRef = useRef<FlatList<ResourceRecord>>(null);
  // Kept by place, not by record, because a copy and its banner are two views. Autoplay and the
  // way round request a television's focus through this map, so a card that unmounts has to leave
  // it.
  const resourceCardRefs = useRef(new Map<number, View>());
  const keepCard = useCallback((place: number, card: View | null) => {
    if (card) resourceCardRefs.current.set(place, card);
    else resourceCardRefs.current.delete(place);
  }, []);
  // The list helper wants its focus callback before useBannerRow can run, which itself needs the
  // helper's measures. This ref closes the circle, and the layout effect below fills it.
  const focusPlace = useRef<(place: number) => void>(undefined);
  const list = useResourceListHelper(props, {
    ref,
    onCardRef: keepCard,
    onCardFocus: useCallback((place: number) => focusPlace.current?.(place), []),
    fadesNeighbours: enableOpacityHeroBanner,
  });
  const { data, look, resources } = list;
  const { cardsVisible, resourceWidth, resourceSeparatorWidth: separator, listHorizontalPaddingStyle } = list.measures;
  const { baseCardStyle } = look;
  const count = resources.length;
  const step = resourceWidth + separator;
  const isReady = resourceWidth > 0 && count > 0;
  const snaps = !!(props.enableSnapToInterval || baseCardStyle.enableSnapToInterval) && step > 0;

  // useBannerRow goes back to the start whenever it gets another loop object. Without the memo
  // each render would do that; with it, new records of the same count keep the place.
  const loop = useMemo(() => createLoop(count, isEndless), [count, isEndless]);
  // Three records give the items 2, 0, 1, 2, 0 on a phone and 0, 1, 2, 0 on a television.
  const places = useMemo(
    () => Array.from({ length: loop.length }, (_, place) => resources[loop.itemAt(place)]),
    [loop, resources],
  );
  const { isHeld, focusEvents } = useAttention(list.listFocusRef);
  const [scrollPosition] = useState(() => new Animated.Value(0));
  const row = useBannerRow({
    loop,
    step,
    isReady,
    cardsVisible,
    flatListRef,
    resourceCardRefs,
    scrollPosition,
    resourceWidth,
    autoPlay,
    autoPlayInterval,
    isHeroVisible,
    isPreviewBannerActive,
    isHeld,
  });
  const { onFocus } = row;
  useLayoutEffect(() => {
    focusPlace.current = (place) => onFocus(place, snaps);
  }, [onFocus, snaps]);

  const renderPlace = usePlaceRenderer({
    loop,
    renderItem: list.renderItem,
    step,
    separator,
    snaps,
    fadesWith: enableOpacityHeroBanner ? scrollPosition : undefined,
    isDrawn: row.isDrawn,
    keepCopy: row.keepCopy,
  });
  // On an endless phone row place 0 is a copy of the last banner, so the row begins one step in:
  // at 310 for a width of 300 and a gap of 10.
  const beginning = useMemo(() => ({ x: loop.start * step, y: 0 }), [loop, step]);
  const getItemLayout = useMemo(() => {
    // Lets the list scroll to places that it hasn't measured. A width of 133.333 and a gap of 8
    // give a length of 141.33, and place 3 begins at 423.99.
    const length = roundToCents(roundToCents(resourceWidth) + roundToCents(separator));
    return (_: unknown, index: number) => ({ length, offset: roundToCents(length * index), index });
  }, [resourceWidth, separator]);

  const isTablet = useDimensionsStore((state) => state.deviceType === DeviceType.Tablet);
  const fillsWidth = isTablet && isInsetBanner({ insets, containerLayout: data.containerLayout });
  const { paginationDotsStyle } = baseCardStyle;
  // In the list below, flatListProps can replace the settings before them, but not the touch
  // handlers after them: hold stops autoplay and the jump from a copy, and only release starts
  // them again.
  return (
    <RailFrame
      list={list}
      isReady={isReady}
      width={(fillsWidth && listWidth) || list.measures.width}
      hideSectionHeader={props.hideSectionHeader}
      // Banners that stand in the middle leave their title at the side, above the others.
      headerStyle={[props.sectionHeaderContainerStyle, !fillsWidth && listHorizontalPaddingStyle]}
      onPressSeeAll={props.onPressResource}
    >
      <FlatList
        ref={(flatList) => {
          // An inline ref is called again with null and the list when a render brings a new
          // function, so getFlatListRef may get the same list repeatedly, but never null.
          flatListRef.current = flatList;
          if (flatList) props.getFlatListRef?.(flatList);
        }}
        data={places}
        renderItem={renderPlace}
        keyExtractor={keyOf}
        getItemLayout={getItemLayout}
        horizontal={isHorizontal}
        style={[withoutSelection, snaps && horizontalSnap.list(listHorizontalPaddingStyle.paddingLeft)]}
        contentContainerStyle={[
          listHorizontalPaddingStyle,
          // The last place needs as much room beside it as the first, or the row couldn't go round from there.
          fillsWidth &&
            device.fillsWindow && { paddingRight: (listHorizontalPaddingStyle.paddingLeft ?? 0) + separator },
          props.flatListContentContainerStyle,
        ]}
        showsHorizontalScrollIndicator={false}
        contentOffset={beginning}
        snapToAlignment="start"
        snapToInterval={snaps ? step : undefined}
        bounces={false}
        decelerationRate={autoPlay ? 'fast' : 'normal'}
        disableIntervalMomentum={!device.isTV}
        windowSize={device.isTV ? 7 : 21}
        initialNumToRender={device.isTV ? 3 : Math.min(places.length, 7)}
        maxToRenderPerBatch={device.isTV ? 5 : 7}
        updateCellsBatchingPeriod={50}
        removeClippedSubviews={false}
        scrollEventThrottle={16}
        onScroll={row.follow}
        scrollEnabled={!row.isStepping}
        {...turnsToFocus}
        {...props.flatListProps}
        {...(!device.isTV && {
          ...focusEvents,
          onTouchStart: row.hold,
          onScrollBeginDrag: row.hold,
          onTouchEnd: row.release,
          onTouchCancel: row.release,
          onScrollEndDrag: row.release,
        })}
      />
      {paginationDotsStyle?.showPaginationDots && count > 1 ? (
        <PaginationDots
          key={`pagination-${count}-${resourceWidth}`}
          dotsCount={count}
          dotConfig={look.paginationDotConfig}
          currentIndex={row.shownItem}
          padding={paginationDotsStyle.padding}
          margin={paginationDotsStyle.margin}
        />
      ) : null}
    </RailFrame>
  );
}

/**
 * Besides the records, only a change in these props draws the carousel again. With any other new
 * prop alone, such as a handler, it goes on with the one from its last render.
 */
const DRAWN_FOR = [
  'containerIndex',
  'listWidth',
  'isHeroVisible',
  'autoPlay',
  'autoPlayInterval',
  'isPreviewBannerActive',
] as const satisfies readonly (keyof KsLoopCarouselProps)[];

/** The endless row of banners: snaps from banner to banner, goes round in both directions and can move by itself. */
export const KsLoopCarousel = memo(
  LoopCarousel,
  (before, after) =>
    DRAWN_FOR.every((name) => before[name] === after[name]) && haveSameRecords(before.data, after.data),
);
KsLoopCarousel.displayName = 'KsLoopCarousel';

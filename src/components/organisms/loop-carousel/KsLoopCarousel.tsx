import {
  cloneElement,
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  FlatList,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';
import type { ResourceRecord } from '../../../api';
import { useAttention } from '../../../platform/attention';
import { device } from '../../../platform/device';
import { horizontalSnap } from '../../../platform/snapping';
import { DeviceType } from '../../../types';
import { useDimensionsStore } from '../../../utils';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import { PaginationDots } from '../rail/PaginationDots';
import { RailFrame } from '../rail/RailFrame';
import { isInsetBanner } from '../rail/rail-measures';
import { haveSameRecords } from '../rail/same-records';
import type { RailHandle, RailProps } from '../rail/types';
import { useResourceListHelper } from '../rail/use-resource-list-helper';
import { createLoop } from './loop-indices';
import { useAutoPlayCarouselHelper } from './use-autoplay';
import { useCopies } from './use-copies';
import { useFirstPlaces } from './use-first-places';
import { useWrap } from './use-wrap';

const DEFAULT_PERIOD_MS = 3000;
const ASIDE_OPACITY = 0.3;

export interface KsLoopCarouselProps extends RailProps {
  /** Whether the first banner follows the last one. */
  loop?: boolean;
  autoPlay?: boolean;
  /** Milliseconds. */
  autoPlayInterval?: number;
  isHeroVisible?: boolean;
  isPreviewBannerActive?: boolean;
  /** Fades the banners beside the current one. */
  enableOpacityHeroBanner?: boolean;
  ref?: Ref<RailHandle>;
}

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
  const resourceCardRefs = useRef(new Map<number, View>());
  const keepCard = useCallback((place: number, card: View | null) => {
    if (card) resourceCardRefs.current.set(place, card);
    else resourceCardRefs.current.delete(place);
  }, []);

  const focusPlace = useRef<(place: number) => void>(undefined);
  const reportFocus = useCallback((place: number) => focusPlace.current?.(place), []);
  const list = useResourceListHelper(props, {
    ref,
    onCardRef: keepCard,
    onCardFocus: reportFocus,
    fadesNeighbours: enableOpacityHeroBanner,
  });
  const { data, look, resources, renderItem } = list;
  const { resourceWidth, resourceSeparatorWidth: separator, listHorizontalPaddingStyle } = list.measures;
  const { baseCardStyle } = look;
  const count = resources.length;
  const loop = useMemo(() => createLoop(count, isEndless), [count, isEndless]);
  const places = useMemo(
    () => Array.from({ length: loop.length }, (_, place) => resources[loop.itemAt(place)]),
    [loop, resources],
  );
  const step = resourceWidth + separator;
  const isReady = resourceWidth > 0 && count > 0;

  // The place at the start edge, and the item there, which the dots show.
  const currentIndexRef = useRef(loop.start);
  const [shownItem, setShownItem] = useState(0);
  const copies = useCopies(currentIndexRef);
  const { isDrawn, drawAll } = useFirstPlaces(loop, look.cardStyle.noOfCardsVisible);
  const [scrollPosition] = useState(() => new Animated.Value(0));
  const wrap = useWrap({ loop, flatListRef, currentIndexRef, resourceCardRefs });
  const snaps = !!(props.enableSnapToInterval || baseCardStyle.enableSnapToInterval) && step > 0;
  useLayoutEffect(() => {
    focusPlace.current = (place) => wrap.onFocus(place, snaps);
  }, [wrap, snaps]);

  // Other banners begin at the first one; a new width keeps the banner that stands there.
  const drawnLoop = useRef(loop);
  useLayoutEffect(() => {
    if (drawnLoop.current !== loop) currentIndexRef.current = loop.start;
    drawnLoop.current = loop;
    const place = currentIndexRef.current;
    setShownItem(loop.itemAt(place));
    scrollPosition.setValue(place * step);
    if (isReady) flatListRef.current?.scrollToOffset({ offset: place * step, animated: false });
  }, [loop, step, isReady, scrollPosition]);

  const { isHeld, focusEvents } = useAttention(list.listFocusRef);
  const { isStepping, handleUserInteraction, resumeAutoplay } = useAutoPlayCarouselHelper({
    autoPlay,
    autoPlayInterval,
    loop,
    flatListRef,
    currentIndexRef,
    resourceCardRefs,
    isHeroVisible,
    resourceWidth,
    isPreviewBannerActive,
    isHeld,
  });

  const hold = () => {
    drawAll();
    handleUserInteraction();
    wrap.hold();
  };
  const release = () => {
    resumeAutoplay();
    wrap.release();
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isReady || loop.length === 1) return;
    const x = Math.max(0, nativeEvent.contentOffset.x);
    const place = Math.min(Math.round(x / step), loop.length - 1);
    if (place !== loop.start) drawAll();
    currentIndexRef.current = place;
    setShownItem(loop.itemAt(place));
    copies.follow(place);
    if (enableOpacityHeroBanner) scrollPosition.setValue(x);
    wrap.onScroll(place);
  };

  const fades = useMemo(
    () =>
      Array.from({ length: enableOpacityHeroBanner && step > 0 ? loop.length : 0 }, (_, place) => ({
        opacity: scrollPosition.interpolate({
          inputRange: [(place - 1) * step, place * step, (place + 1) * step],
          outputRange: [ASIDE_OPACITY, 1, ASIDE_OPACITY],
          extrapolate: 'clamp',
        }),
      })),
    [enableOpacityHeroBanner, loop, step, scrollPosition],
  );
  const beginning = useMemo(() => ({ x: loop.start * step, y: 0 }), [loop, step]);
  const renderPlace = useCallback<ListRenderItem<ResourceRecord>>(
    (cell) => {
      if (!isDrawn(cell.index)) return <View style={{ width: step }} />;
      const card = renderItem(cell) as ReactElement<KsResourceCardProps>;
      const fade = fades[cell.index] as unknown as KsResourceCardProps['animatedOpacityStyle'];
      const marginRight = cell.index < loop.length - 1 ? separator : 0;
      // On television the focus goes round over the copy.
      const isCopy = !device.isTV && loop.originalOf(cell.index) !== undefined;
      return (
        <View
          ref={isCopy ? copies.keep(cell.index) : undefined}
          aria-hidden={isCopy}
          style={[{ marginRight }, snaps && horizontalSnap.item]}
        >
          {fade ? cloneElement(card, { animatedOpacityStyle: fade }) : card}
        </View>
      );
    },
    [renderItem, fades, loop, separator, snaps, copies, isDrawn, step],
  );
  const getItemLayout = useMemo(() => {
    const length = roundToCents(roundToCents(resourceWidth) + roundToCents(separator));
    return (_: unknown, index: number) => ({ length, offset: roundToCents(length * index), index });
  }, [resourceWidth, separator]);

  const isTablet = useDimensionsStore((state) => state.deviceType === DeviceType.Tablet);
  const fillsWidth = isTablet && isInsetBanner({ insets, containerLayout: data.containerLayout });
  const { paginationDotsStyle } = baseCardStyle;
  return (
    <RailFrame
      list={list}
      isReady={isReady}
      width={(fillsWidth && listWidth) || list.measures.width}
      hideSectionHeader={props.hideSectionHeader}
      headerStyle={[props.sectionHeaderContainerStyle, listHorizontalPaddingStyle]}
      onPressSeeAll={props.onPressResource}
    >
      <FlatList
        ref={(row) => {
          flatListRef.current = row;
          if (row) props.getFlatListRef?.(row);
        }}
        data={places}
        renderItem={renderPlace}
        keyExtractor={keyOf}
        getItemLayout={getItemLayout}
        horizontal={isHorizontal}
        style={snaps && horizontalSnap.list(listHorizontalPaddingStyle.paddingLeft)}
        contentContainerStyle={[listHorizontalPaddingStyle, props.flatListContentContainerStyle]}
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
        onScroll={follow}
        scrollEnabled={!isStepping}
        {...props.flatListProps}
        {...(!device.isTV && {
          ...focusEvents,
          onTouchStart: hold,
          onScrollBeginDrag: hold,
          onTouchEnd: release,
          onTouchCancel: release,
          onScrollEndDrag: release,
        })}
      />
      {paginationDotsStyle?.showPaginationDots && count > 1 ? (
        <PaginationDots
          key={`pagination-${count}-${resourceWidth}`}
          dotsCount={count}
          dotConfig={look.paginationDotConfig}
          currentIndex={shownItem}
          padding={paginationDotsStyle.padding}
          margin={paginationDotsStyle.margin}
        />
      ) : null}
    </RailFrame>
  );
}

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

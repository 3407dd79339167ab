/*
 * Draws a page's containers as one vertical FlatList and hands each to a CatalogRow. Hooks supply
 * what the rows share: press routes, the refresh registration, the visible banners and the page
 * width. Rows are memoized, so much here serves to keep their props identical between drawings:
 * options are compared by contents, and callbacks read the newest handler from latest. More data
 * is asked for in two ways, by the list's own end event and by useAskAgainAtRest, so loadMore must
 * bear repeated calls.
 */
import { memo, useCallback, useMemo } from 'react';
import {
  FlatList,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import type { ContainerRecord } from '../../api';
import { type KsListProps, useLatest, useTheme } from '../../components';
import { device } from '../../platform/device';
import { useSameContents } from '../../utils';
import { useContainersRefresh } from '../refresh/use-containers-refresh';
import { CatalogRow } from './CatalogRow';
import type { BannerMotion, CatalogProps, RowLayout } from './types';
import { useAskAgainAtRest } from './use-ask-again-at-rest';
import { usePageWidth } from './use-page-width';
import { usePressRoutes } from './use-press-routes';
import { INITIAL_ROWS, isBanner, useVisibleBanners } from './use-visible-banners';

/**
 * One array for all drawings without data. A literal as the default would be new each time and
 * look like changed containers to the hooks and the list.
 */
const NO_CONTAINERS: ContainerRecord[] = [];
/** A row is seen when half of it is. */
const VIEWABILITY = { itemVisiblePercentThreshold: 50 };

/**
 * Ids must be unique within a page: they are the list's keys, and visibleBanners is looked up by
 * them too.
 */
const keyOf = ({ id }: ContainerRecord) => id;

/** The containers of one page below each other: rails, grids, banner carousels, personal and live rails. */
export const Catalog = memo(function Catalog({
  data: containers = NO_CONTAINERS,
  style,
  catalogContentContainerStyle,
  onFocused,
  renderResourceMeta,
  onCustomResourcePress,
  context,
  loadMore,
  endThreshold = 0.8,
  onScroll,
  HeaderComponent,
  CatalogLoaderComponent,
  useFocusEffect,
  ref,
  ...props
}: CatalogProps) {
  const { spacings } = useTheme();
  const width = usePageWidth();

  const press = usePressRoutes(onCustomResourcePress, context);
  const { registerRefreshContainer } = useContainersRefresh({ containers, useFocusEffect });
  // FlatList doesn't support exchanging onViewableItemsChanged after mounting, so this function
  // has to stay the same between drawings.
  const { visibleBanners, onViewableItemsChanged } = useVisibleBanners(containers);

  // Pages write these anew at each drawing. A row is drawn again only when one of them says something else.
  const layout = useSameContents<RowLayout>({
    cardsItemSeparatorWidth: props.cardsItemSeparatorWidth,
    listHorizontalPaddingOffset: props.listHorizontalPaddingOffset,
    gridHorizontalPaddingOffset: props.gridHorizontalPaddingOffset,
    gridRowSeparatorWidth: props.gridRowSeparatorWidth,
    gridImageAspectRatio: props.gridImageAspectRatio,
    gridSectionHeaderTemplate: props.gridSectionHeaderTemplate,
    enableSeeAllCardAsTile: props.enableSeeAllCardAsTile,
    customScrollHandling: props.customScrollHandling,
    itemSeparatorHeight: props.itemSeparatorHeight,
    refreshContainersConfig: props.refreshContainersConfig,
  });
  const motion = useSameContents<BannerMotion>({
    autoPlay: props.autoPlay,
    autoPlayInterval: props.autoPlayInterval,
    loop: props.loop,
    enableOpacityHeroBanner: props.enableOpacityHeroBanner,
  });
  const latest = useLatest({ onFocused, renderResourceMeta });
  const hasMeta = !!renderResourceMeta;
  // Changes only when the page's handler appears or goes, so that rows get undefined if there is
  // none; a merely new handler is read from latest.
  const drawMeta = useMemo<KsListProps['renderResourceMeta']>(
    () => (hasMeta ? (...details) => latest.current.renderResourceMeta?.(...details) : undefined),
    [hasMeta, latest],
  );
  const reportFocus = useCallback<NonNullable<CatalogProps['onFocused']>>(
    (...details) => latest.current.onFocused?.(...details),
    [latest],
  );

  // A changed dependency makes the list go through its rows again, but CatalogRow's memo stops
  // those whose props are equal. When other banners come into view, isVisibleBanner differs only
  // for those that came or went.
  const drawRow = useCallback<ListRenderItem<ContainerRecord>>(
    ({ item, index }) => (
      <CatalogRow
        container={item}
        index={index}
        width={width}
        layout={layout}
        motion={isBanner(item) ? motion : undefined}
        isVisibleBanner={visibleBanners.has(item.id)}
        press={press}
        onFocused={reportFocus}
        renderResourceMeta={drawMeta}
        registerRefreshContainer={registerRefreshContainer}
      />
    ),
    [width, layout, motion, visibleBanners, press, reportFocus, drawMeta, registerRefreshContainer],
  );

  const askAgainAtRest = useAskAgainAtRest(loadMore, endThreshold);
  const followScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      // The page hears of each scroll event at once, while the check for the end is debounced and
      // waits for 150 ms without one.
      onScroll?.(event);
      askAgainAtRest(event.nativeEvent);
    },
    [onScroll, askAgainAtRest],
  );

  const gap = spacings[layout.itemSeparatorHeight ?? 'zero'];
  // Kept between drawings, as a new component type would make React mount the separators anew. A
  // gap of 0 gives no separator at all.
  const Separator = useMemo(() => (gap ? () => <View style={{ height: gap }} /> : undefined), [gap]);

  return (
    <FlatList
      ref={ref}
      data={containers}
      renderItem={drawRow}
      keyExtractor={keyOf}
      style={style}
      contentContainerStyle={[styles.content, catalogContentContainerStyle]}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={HeaderComponent}
      ListFooterComponent={CatalogLoaderComponent}
      initialNumToRender={INITIAL_ROWS}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={30}
      windowSize={device.isTV ? 7 : 4} // a held key runs further ahead than a finger
      onEndReached={() => loadMore?.()}
      onEndReachedThreshold={endThreshold}
      onScroll={followScroll}
      scrollEventThrottle={16}
      onViewableItemsChanged={onViewableItemsChanged}
      viewabilityConfig={VIEWABILITY}
      scrollEnabled={!layout.customScrollHandling}
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
    />
  );
});

/**
 * Lets the content of a short page fill the visible height, while a long one still grows beyond
 * it.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });

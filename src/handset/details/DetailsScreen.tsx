import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import type { ResourceRecord } from '../../api';
import type { ScreenProps } from '../../application';
import { AppBackground, DetailsTopBar, FloatingTopBar, type FloatingTopBarHandle } from '../../application';
import { themedStyles, useFadeIn, useKsSafeAreaInsets, useLatest } from '../../components';
import { BOOKMARK_DELAY_MS, getPageTitle, type PageTitle, usePageTitle, useSeasonsAndEpisodes } from '../../details';
import { useFocusEffect } from '../../navigation';
import { PlayerGlobalEventsType, PlayerSDKInstance } from '../../player';
import { NoContentFound, useTitleKind } from '../../screens';
import { setActiveScreen, useAppDispatch } from '../../store';
import { ActiveScreen } from '../../types';
import { isEpisode, isSeries } from '../../utils';
import { Actions } from './Actions';
import { Description } from './Description';
import { DetailsShimmer } from './DetailsShimmer';
import { Episodes } from './Episodes';
import { Hero } from './Hero';
import { ItemList, ItemListShimmer } from './ItemList';
import { PlayButtons } from './PlayButtons';
import { playItem } from './play-item';
import { Recommendations } from './Recommendations';
import { type DetailsTab, Tabs } from './Tabs';
import { useExtras } from './use-extras';

/** The title comes first, the lists below it a moment later. */
const LISTS_DELAY_MS = 100;

/** One title: what it is, and what a viewer can do with it. */
export function DetailsScreen(props: ScreenProps<'DetailsScreen'>) {
  const title = getPageTitle(props.route.params);
  const { isMissing } = useTitleKind(props);
  return (
    <AppBackground variant="image" drawing="details_background" isSafeArea={false}>
      {title ? <Details key={`${title.type} ${title.id}`} {...title} /> : isMissing ? <NoContentFound /> : <Awaited />}
    </AppBackground>
  );
}

const Awaited = () => (
  <>
    <DetailsShimmer />
    <DetailsTopBar iconBackgroundColor="backgroundAlpha30" />
  </>
);

function Details(title: PageTitle) {
  const dispatch = useAppDispatch();
  const { details, isMissing, refreshBookmarkWithDelay } = usePageTitle(title);
  const { detailsResource: resource } = details;
  const hasEpisodes = isSeries(resource) || isEpisode(resource);
  const series = useSeasonsAndEpisodes({
    resource: hasEpisodes ? resource : undefined,
    shouldMakeInitialApiCall: hasEpisodes,
  });

  const refresh = useLatest(() => {
    void refreshBookmarkWithDelay(BOOKMARK_DELAY_MS);
    void series.refreshSeriesBookmark(BOOKMARK_DELAY_MS);
  });
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      dispatch(setActiveScreen(ActiveScreen.Details));
      if (wasLeft.current) refresh.current();
      return () => {
        wasLeft.current = true;
      };
    }, [dispatch, refresh]),
  );
  useEffect(
    () =>
      PlayerSDKInstance.getEventEmitter()?.on(PlayerGlobalEventsType.CAST_PLAYBACK_DISCONNECTED, () =>
        refresh.current(),
      ),
    [refresh],
  );

  if (isMissing) return <NoContentFound />;
  if (!resource) return <Awaited />;
  return (
    <Page
      resource={resource}
      playable={details.playableResource}
      seriesDetails={details.seriesDetails}
      series={series}
      container={title.container}
    />
  );
}

interface PageProps extends Pick<PageTitle, 'container'> {
  resource: ResourceRecord;
  playable?: ResourceRecord;
  seriesDetails?: ResourceRecord;
  series: ReturnType<typeof useSeasonsAndEpisodes>;
}

function Page({ resource, playable, seriesDetails, series, container }: PageProps) {
  const { insets } = useKsSafeAreaInsets();
  const styles = useStyles();
  const listsFade = useFadeIn(LISTS_DELAY_MS);
  const topBar = useRef<FloatingTopBarHandle>(null);
  const seenHeight = useRef(0);
  const followScroll = useCallback((event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    seenHeight.current = contentOffset.y + layoutMeasurement.height;
    topBar.current?.followScroll(event);
  }, []);
  // What a list leaves behind stays free until the next one fills it, so that the page stays where it was scrolled to.
  const [minHeight, setMinHeight] = useState(0);
  const keepPlace = () => setMinHeight(seenHeight.current);

  const { items: extras, isAwaited, ...furtherExtras } = useExtras(resource);
  const awaitedTrailer = isAwaited && resource.trailerIds?.length ? resource : undefined;
  const trailer = extras.find(({ contentType }) => contentType === 'trailer') ?? awaitedTrailer;
  const tabs: DetailsTab[] = [
    ...(isSeries(resource) || isEpisode(resource) ? (['episodes'] as const) : []),
    ...(extras.length > 0 ? (['extras'] as const) : []),
    'recommendations',
  ];
  const [chosen, setChosen] = useState<DetailsTab>();
  const selected = chosen && tabs.includes(chosen) ? chosen : tabs[0];

  const drawTab = (tab: DetailsTab) => {
    if (tab === 'episodes') return <Episodes series={series} onChange={keepPlace} />;
    if (isAwaited) return <ItemListShimmer />;
    if (tab === 'extras') {
      const { hasMore, isLoading, loadMore } = furtherExtras;
      return (
        <ItemList
          items={extras}
          hasMore={hasMore}
          isLoading={isLoading}
          onEndReached={loadMore}
          onPress={(item) => playItem(item)}
        />
      );
    }
    return <Recommendations resource={resource} />;
  };
  return (
    <>
      <FloatingTopBar ref={topBar} title={resource.getTitle()} />
      {/* One list for the whole page, so that the lists in it draw only what is near. */}
      <FlatList
        data={[selected]}
        keyExtractor={(tab) => tab}
        renderItem={({ item }) => <Animated.View style={[styles.tab, listsFade]}>{drawTab(item)}</Animated.View>}
        ListHeaderComponent={
          <>
            <Hero resource={resource} series={seriesDetails}>
              <PlayButtons resource={resource} playable={playable} container={container} />
              <Actions resource={resource} trailer={trailer} />
              <Description resource={resource} />
            </Hero>
            {/* All tabs at once: one that came later would push the others aside. */}
            <Animated.View style={isAwaited ? styles.awaited : listsFade}>
              <Tabs
                tabs={tabs}
                selected={selected}
                onSelect={(tab) => {
                  keepPlace();
                  setChosen(tab);
                }}
              />
            </Animated.View>
          </>
        }
        onScroll={followScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ minHeight, paddingBottom: insets.bottom }}
      />
    </>
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }) => ({
  awaited: { opacity: 0, pointerEvents: 'none' },
  tab: { paddingHorizontal: selectDeviceType({ Small: spacings.msm }, spacings.space40), paddingBottom: spacings.xxl },
}));

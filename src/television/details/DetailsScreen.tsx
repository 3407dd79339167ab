import { useCallback, useRef, useState } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { LoadingSpinner, type ScreenProps } from '../../application';
import { KsAlert, KsTVResourceInfoView, useLatest, useTheme } from '../../components';
import {
  BOOKMARK_DELAY_MS,
  followTitle,
  getPageTitle,
  type PageTitle,
  TVBrowseFocusInfoViewWidget,
  useDetailsStore,
  usePageTitle,
  useSeasonsAndEpisodes,
  VideoPreview,
} from '../../details';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { NoContentFound, useHeroMeatDataMap, useTitleKind } from '../../screens';
import {
  setActiveScreen,
  setSelectedResource,
  store,
  updateVideoPreviewProps,
  useAppDispatch,
  useAppSelector,
} from '../../store';
import { ActiveScreen } from '../../types';
import { isEpisode, isSeries } from '../../utils';
import { PageGround } from '../PageGround';
import { ActionButtons } from './ActionButtons';
import { TabSection } from './TabSection';
import { useOpenSection } from './use-open-section';

/** One title on a television: what it is over its picture, and a column of buttons. */
export function DetailsScreen(props: ScreenProps<'DetailsScreen'>) {
  const { route, navigation } = props;
  const title = getPageTitle(route.params);
  const { isMissing } = useTitleKind(props);
  // Among the main pages the film of the title goes on behind them all.
  const isMainPage = (navigation.getState().routeNames as string[]).includes('HomeScreen');
  return (
    <PageGround variant={isMainPage ? 'transparent' : 'image'}>
      {title ? (
        <Details key={`${title.type} ${title.id}`} hasOwnFilm={!isMainPage} {...title} />
      ) : isMissing ? (
        <NoContentFound />
      ) : (
        <Awaited />
      )}
    </PageGround>
  );
}

const Awaited = () => <LoadingSpinner isLoading backgroundColor="transparent" />;

function Details({ hasOwnFilm, ...title }: PageTitle & { hasOwnFilm: boolean }) {
  const dispatch = useAppDispatch();
  const { details, isMissing, refreshBookmarkWithDelay } = usePageTitle(title);
  const { detailsResource: resource, playableResource } = details;

  const latest = useLatest({ resource, refreshBookmarkWithDelay });
  const wasLeft = useRef(false);
  const resourceId = resource?.id;
  // What lies on the page reads the selected title from the store. Another page may have changed it meanwhile.
  useFocusEffect(
    useCallback(() => {
      const { current } = latest;
      if (!resourceId || !current.resource) return;
      const isOther = store.getState().resources.selectedResource?.id !== resourceId;
      if (wasLeft.current && isOther) followTitle(current.resource);
      dispatch(setSelectedResource(current.resource));
      dispatch(updateVideoPreviewProps({ previewWidthFraction: 1 }));
      dispatch(setActiveScreen(ActiveScreen.Details));
      if (wasLeft.current) void current.refreshBookmarkWithDelay(BOOKMARK_DELAY_MS);
      return () => {
        wasLeft.current = true;
      };
    }, [dispatch, latest, resourceId]),
  );

  // From then on the page stays, also below that of another title.
  const isSelected = useAppSelector(({ resources }) => !!resourceId && resources.selectedResource?.id === resourceId);
  const [isReady, setIsReady] = useState(isSelected);
  if (isSelected && !isReady) setIsReady(true);
  if (isMissing) return <NoContentFound />;
  if (!resource || !isReady) return <Awaited />;
  return (
    <>
      {hasOwnFilm && isSelected && <VideoPreview />}
      <Page resource={resource} playable={playableResource ?? resource} container={title.container} />
    </>
  );
}

type FocusTaker = View & { requestTVFocus?(): void };

interface PageProps extends Pick<PageTitle, 'container'> {
  resource: ResourceRecord;
  playable: ResourceRecord;
}

function Page({ resource, playable, container }: PageProps) {
  const { templates } = useTheme();
  const isBannerActive = useAppSelector(({ playerPreview }) => playerPreview.isBannerActive);
  const hasEpisodes = isSeries(resource) || isEpisode(resource);
  // What is on the air doesn't lead to its series.
  const part = isEpisode(playable) ? playable : resource;
  const series = useSeasonsAndEpisodes({
    resource: hasEpisodes ? part : undefined,
    shouldMakeInitialApiCall: hasEpisodes,
    loadsWholeSeason: true,
  });
  // Below an episode the list that it was opened from stays.
  const refreshPlaces = useLatest(() => void series.refreshSeriesBookmark(BOOKMARK_DELAY_MS));
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) refreshPlaces.current();
      return () => {
        wasLeft.current = true;
      };
    }, [refreshPlaces]),
  );
  const alertProperties = useDetailsStore((state) => state.alertProperties);
  const { isEpisodesOpen, selectedTabId } = useOpenSection();
  const [buttons, setButtons] = useState<FocusTaker | null>(null);
  const [lastTab, setLastTab] = useState<FocusTaker | null>(null);

  const closeSection = useCallback(() => {
    // The focus goes first. If what has it were taken away, the system would look for another place by itself.
    (lastTab ?? buttons)?.requestTVFocus?.();
    setTimeout(() => useDetailsStore.getState().setIsEpisodesOpen(false));
  }, [buttons, lastTab]);
  useFocusEffect(
    useCallback(() => {
      const backPresses = BackHandler.addEventListener('hardwareBackPress', () => {
        const { isEpisodesOpen: isOpen } = useDetailsStore.getState();
        if (isOpen) closeSection();
        return isOpen;
      });
      return () => backPresses.remove();
    }, [closeSection]),
  );

  useFocusEffect(
    useCallback(() => {
      const { setOnSubscribePress } = useDetailsStore.getState();
      setOnSubscribePress(() => navigationSDK.navigate('EventAccess', { resource }));
      return () => setOnSubscribePress(undefined);
    }, [resource]),
  );

  const caption = useHeroMeatDataMap({ resource }).getMetadata();
  const { show, onBackButtonPress, type: _, ...alert } = alertProperties;
  return (
    <View style={styles.fill}>
      <KsTVResourceInfoView
        resource={resource}
        showPreviewImage={isBannerActive !== false}
        imagePreviewWidthFraction={1}
        overlayGradientWidthFraction={1}
        previewImageType="Banner"
        overlayGradientToken={templates.details?.gradientOverlay ?? 'gradients9'}
        style={styles.picture}
      />
      <TVBrowseFocusInfoViewWidget
        resource={resource}
        styleKey="browseFocusInfoViewStyle2"
        style={styles.texts}
        captionMetadataAdapter={() => (caption ? [caption] : [])}
        actionButtonsWidget={
          <ActionButtons
            ref={setButtons}
            lastSection={{ id: selectedTabId, ref: setLastTab }}
            resource={resource}
            playable={playable}
            container={container}
          />
        }
      />
      {isEpisodesOpen ? <TabSection selectedTabId={selectedTabId} resource={resource} series={series} /> : null}
      <KsAlert {...alert} alertStyle="default" modalProps={{ visible: show, onRequestClose: onBackButtonPress }} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { ...StyleSheet.absoluteFill },
  texts: { flex: 1, paddingLeft: 96 },
});

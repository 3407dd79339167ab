import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { AppInitSDKInstance } from '../../app-init';
import { type ScreenProps, useHeroInterval, useLiveRailsRefresh } from '../../application';
import { BrowseSDKInstance, type TvPressHandler } from '../../browse';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import { navigationSDK, useFocusEffect } from '../../navigation';
import { NoContentFound, useCollectionReports } from '../../screens';
import { setActiveScreen, setIsBannerActive, useAppDispatch } from '../../store';
import { ActiveScreen, type ResourceRecord } from '../../types';
import { renderFocusedResource, USUAL_TEMPLATE, useHeroStyles, useHomeScreenProps } from '../home/looks';
import { PagePlaceholder } from '../PagePlaceholder';

const Rails = BrowseSDKInstance.getTvCollectionsComponent();
const Grid = BrowseSDKInstance.getTvCollectionsGridComponent();

/** What the pages of collections have in common. */
function useCollectionPage(resource: ResourceRecord) {
  const text = useText();
  const dispatch = useAppDispatch();
  const [config] = useState(() => AppInitSDKInstance.getHomeScreenConfig());
  const report = useCollectionReports(resource);
  const onResourcePress = useCallback<TvPressHandler>((press) => report(press), [report]);
  useFocusEffect(
    useCallback(() => {
      dispatch(setActiveScreen(ActiveScreen.Others));
      dispatch(setIsBannerActive(true)); // no film takes the place of the pictures here, as it may have on the page before
    }, [dispatch]),
  );
  return {
    config,
    page: {
      resource,
      getCardStyle: config.getCardStyle,
      onResourcePress,
      onBackPress: navigationSDK.goBack,
      useFocusEffect,
      renderResourceMeta: renderFocusedResource,
      ShimmerPlaceholder: PagePlaceholder,
      defaultErrorText: text('common.noContentAvailable'),
    },
  };
}

export function CollectionRails({ resource }: { resource: ResourceRecord }) {
  const { background } = useTheme().colors;
  const { page } = useCollectionPage(resource);
  const homeScreenProps = useHomeScreenProps();
  const getHeroStyle = useHeroStyles();
  const autoPlayInterval = useHeroInterval();
  const refreshContainersConfig = useLiveRailsRefresh();
  return (
    <View style={{ flex: 1, backgroundColor: background }}>
      <Rails
        {...page}
        defaultHomeScreenProps={homeScreenProps}
        heroCardStyleMapping={getHeroStyle}
        refreshContainersConfig={refreshContainersConfig}
        autoPlay
        autoPlayInterval={autoPlayInterval}
      />
    </View>
  );
}

export function CollectionGrid({ resource }: { resource: ResourceRecord }) {
  const { background } = useTheme().colors;
  const { config, page } = useCollectionPage(resource);
  return (
    <View style={{ flex: 1, backgroundColor: background }}>
      <Grid templateId={USUAL_TEMPLATE} {...config.gridCollectionsScreenProps} {...page} />
    </View>
  );
}

/** A collection as a storefront of its own. */
export function CollectionScreen({ route }: { route: Pick<ScreenProps<'StorefrontCollection'>['route'], 'params'> }) {
  const { resource } = route.params;
  return resource ? <CollectionRails resource={resource} /> : <NoContentFound />;
}

/** A collection, or the full list behind a rail, as one grid. */
export const CollectionGridScreen = ({ route }: ScreenProps<'CollectionsGrid'>) => (
  <CollectionGrid resource={route.params.resource} />
);

import { useState } from 'react';
import { StatusBar, View } from 'react-native';
import { AppInitSDKInstance } from '../../app-init';
import type { ScreenProps } from '../../application';
import {
  AppBackground,
  CollectionsScreenShimmer,
  DetailsTopBar,
  useGridColumns,
  useShimmerDelay,
} from '../../application';
import { BrowseSDKInstance } from '../../browse';
import { useKsSafeAreaInsets, useTheme } from '../../components';
import { getCollectionTitle, useCollectionReports } from '../../screens';

const Grid = BrowseSDKInstance.getCollectionsGridComponent();
const TOP_SPACE = 28;
const BOTTOM_SPACE = 120;

export const CollectionsGridScreenShimmerWithDelay = () =>
  useShimmerDelay(true) ? <CollectionsScreenShimmer /> : null;

/** A collection, or the full list behind a rail, as one grid of cards. */
export function CollectionGridScreen({ route }: { route: Pick<ScreenProps<'CollectionsGrid'>['route'], 'params'> }) {
  const { resource } = route.params;
  const { colors, scale, selectDeviceType, spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const [{ getCardStyle }] = useState(() => AppInitSDKInstance.getHomeScreenConfig());
  const press = useCollectionReports(resource);

  const columns = useGridColumns();
  const { msm = 0, space40 = 0, xs = 0, xxs = 0 } = spacings;
  const side = selectDeviceType({ Medium: space40, Large: space40 }, msm);
  return (
    <AppBackground variant="image" drawing="storefront_background" isSafeArea={false}>
      <StatusBar barStyle="light-content" backgroundColor={colors.pageHeaderBackground} />
      <DetailsTopBar title={getCollectionTitle(resource)} backgroundColor="pageHeaderBackground" />
      <View style={{ flex: 1 }}>
        <Grid
          resource={resource}
          getCardStyle={getCardStyle}
          LoaderComponent={CollectionsGridScreenShimmerWithDelay}
          onResourcePress={press}
          cardTemplate="cardTemplate1"
          numColumns={columns}
          noOfCardsVisible={columns}
          showSectionHeader={false}
          listHorizontalPaddingOffset={[side, side]}
          resourceSeparatorWidth={selectDeviceType({ Medium: xxs, Large: xxs }, xs)}
          rowSeparatorWidth={selectDeviceType({ Medium: xxs, Large: xxs }, msm)}
          contentContainerStyle={{ paddingTop: scale(TOP_SPACE), paddingBottom: scale(BOTTOM_SPACE) + insets.bottom }}
        />
      </View>
    </AppBackground>
  );
}

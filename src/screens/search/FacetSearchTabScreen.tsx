import { memo } from 'react';
import type { ResourceRecord } from '../../api';
import { getPageSide, PAGE_SIZE } from '../../application';
import { KsGrid, useKsSafeAreaInsets, useTheme } from '../../components';
import { device } from '../../platform/device';
import { FOCUS_FRAME_WIDTH } from '../../platform/focus';
import { type AdaptedSearchFacet, type SearchResultsResponse, useSearchV2 } from '../../search';
import { useCategoryDisplayConfig } from './facets';
import { NoResultsFacetTabScreenComponent, type TrendingList } from './NoResults';
import { SearchResultResourceCard } from './SearchResultResourceCard';
import { GridFacetShimmer, VerticalListFacetShimmer } from './shimmers';

export type SearchResultPress = (resource: ResourceRecord, index?: number, facetTerm?: string) => void;

export interface FacetSearchTabScreenProps extends TrendingList {
  facet: AdaptedSearchFacet;
  searchTerm: string;
  /** The first page, where it's here already. */
  initialData?: SearchResultsResponse;
  tabName: string;
  onScroll: () => void;
  isSearchActive: boolean;
  isOverallSearchLoading: boolean;
  onResourcePress: SearchResultPress;
}

/** All results of one kind. */
export const FacetSearchTabScreen = memo(function FacetSearchTabScreen({
  facet,
  searchTerm,
  initialData,
  tabName,
  onScroll,
  isSearchActive,
  isOverallSearchLoading,
  onResourcePress,
  ...trending
}: FacetSearchTabScreenProps) {
  const theme = useTheme();
  const { selectDeviceType, spacings } = theme;
  const { insets } = useKsSafeAreaInsets();
  const { numColumns, noOfCardsVisible } = useCategoryDisplayConfig(facet.term);
  const { resources, searchResults, isSearchLoading, hasMore, loadMore, pageNumber } = useSearchV2({
    searchTerm,
    isSearchActive: searchTerm !== '',
    pageSize: PAGE_SIZE,
    facet,
    initialData,
    shouldMakeRequest: isSearchActive && !initialData && !isOverallSearchLoading,
  });

  if (isSearchLoading && !resources.length) {
    return numColumns === 1 ? <VerticalListFacetShimmer /> : <GridFacetShimmer />;
  }
  const isEmptyReply = !Array.isArray(searchResults) && !resources.length;
  if (isEmptyReply) {
    return <NoResultsFacetTabScreenComponent searchTerm={searchTerm} tabName={tabName} {...trending} />;
  }
  const { lg = 0, md = 0, msm = 0, sm = 0 } = spacings;
  const side = getPageSide(theme);
  // a television's frame stands around the focused card
  const gap = selectDeviceType({ Medium: sm, Large: md }, msm);
  return (
    <KsGrid
      data={resources}
      CustomRenderItem={SearchResultResourceCard}
      numColumns={numColumns}
      noOfCardsVisible={noOfCardsVisible}
      resourceSeparatorWidth={gap}
      rowSeparatorWidth={gap}
      listHorizontalPaddingOffset={[side, side]}
      contentContainerStyle={{ paddingTop: device.isTV ? FOCUS_FRAME_WIDTH : 0, paddingBottom: insets.bottom + lg }}
      showSectionHeader={false}
      enableFlashList
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={onScroll}
      hasNextPage={hasMore}
      isLoading={isSearchLoading}
      onEndReached={() => void loadMore(pageNumber || 1)}
      onResourcePress={(resource, index) => onResourcePress(resource, index, facet.term)}
    />
  );
});

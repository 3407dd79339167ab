import { useEffect, useMemo } from 'react';
import { getPageSide } from '../../application';
import { KsTopTabsWithContainer, useTheme } from '../../components';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import type { AdaptedSearchFacet, SearchResultsResponse } from '../../search';
import { FacetSearchTabScreen, type SearchResultPress } from './FacetSearchTabScreen';
import { getFacetName, SearchFacetType, useSearchStore } from './facets';
import type { TrendingList } from './NoResults';

const MOST_COUNTED = 99;
const countText = (count = 0) => (count > MOST_COUNTED ? `${MOST_COUNTED}+` : String(count));

interface Props extends TrendingList {
  /** In the service's order. */
  facets: readonly AdaptedSearchFacet[];
  searchTerm: string;
  /** What the search for all kinds has brought. */
  initialData: SearchResultsResponse;
  onScroll: () => void;
  onResourcePress: SearchResultPress;
  isSearchActive: boolean;
  lastFacetTermRequest: string;
  isOverallSearchLoading: boolean;
}

/** The results by kind, with how many there are of each. */
export function SearchTabsWithContent({ facets, searchTerm, initialData, lastFacetTermRequest, ...page }: Props) {
  const text = useText();
  const theme = useTheme();
  const setCurrentFacet = useSearchStore((store) => store.setCurrentFacet);

  const total = initialData.header?.count ?? 0;
  const all = useMemo(
    () => [{ term: SearchFacetType.All as string, count: total, payload: {} }, ...facets].filter(({ term }) => term),
    [facets, total],
  );
  const routes = useMemo(
    () =>
      all.map(({ term, count }) => ({ key: term, title: getFacetName(term, text), secondaryText: countText(count) })),
    [all, text],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another term begins with all kinds again
  useEffect(() => setCurrentFacet(SearchFacetType.All), [setCurrentFacet, searchTerm]);

  return (
    <KsTopTabsWithContainer
      routes={routes}
      scrollable
      handleAutoTabWidth={false}
      swipeEnabled={false}
      // Results come while the viewer is still typing.
      keyboardDismissMode="none"
      styleConfig={theme.templates.search?.tabsConfiguration}
      tabContainerStyle={device.isTV && { paddingHorizontal: getPageSide(theme) }}
      onIndexChange={(index) => setCurrentFacet(all[index]?.term ?? SearchFacetType.All)}
      renderScene={({ route }) => {
        const facet = all.find(({ term }) => term === route.key);
        if (!facet) return null;
        const isSearched = (lastFacetTermRequest || SearchFacetType.All) === facet.term;
        return (
          <FacetSearchTabScreen
            key={`${facet.term} ${facet.count}`}
            {...page}
            facet={facet}
            searchTerm={searchTerm}
            tabName={route.title}
            initialData={isSearched ? initialData : undefined}
          />
        );
      }}
    />
  );
}

import { StyleSheet, View } from 'react-native';
import type { RecentSearchEntry, VoiceErrorState } from '../../search';
import { DefaultSearchScreen } from './DefaultSearchScreen';
import type { SearchResultPress } from './FacetSearchTabScreen';
import { SearchFacetType } from './facets';
import { NoResultsFacetTabScreenComponent } from './NoResults';
import { SearchTabsWithContent } from './SearchTabsWithContent';
import { SearchScreenShimmer } from './shimmers';
import { useSearchTemplateState } from './use-search-template-state';
import { VoiceSearch } from './VoiceSearch';

interface Props {
  debouncedSearchText: string;
  isListening: boolean;
  /** As the bar shows it. */
  searchText: string;
  onScroll: () => void;
  onResourcePress: SearchResultPress;
  voiceErrorState?: VoiceErrorState;
  onStopVoiceSearch: () => void;
  onRetryVoiceSearch: () => void;
  recentSearches?: readonly RecentSearchEntry[];
  onSearchSelect: (entry: RecentSearchEntry) => void;
  onRemoveSearch: (entry: RecentSearchEntry) => void;
  onClearAll: () => void;
}

/** Everything below the search bar. */
export function SearchTemplateLayoutComponent(props: Props) {
  const { debouncedSearchText, isListening, searchText, onScroll } = props;
  const state = useSearchTemplateState(props);
  const { isSearchActive, reply } = state;

  if (state.showShimmer) return <SearchScreenShimmer currentFacet={SearchFacetType.All} />;
  if (state.showNoResults) {
    return <NoResultsFacetTabScreenComponent searchTerm={debouncedSearchText} {...state.trending} />;
  }
  return (
    <View style={styles.fill}>
      {reply && state.facetsToRender.length && isSearchActive ? (
        <SearchTabsWithContent
          {...state.trending}
          facets={state.facetsToRender}
          searchTerm={debouncedSearchText}
          initialData={reply}
          onScroll={onScroll}
          onResourcePress={state.onPress}
          isSearchActive={isSearchActive}
          lastFacetTermRequest={state.lastFacetTermRequest}
          isOverallSearchLoading={state.isSearchLoading}
        />
      ) : null}
      {isListening ? (
        <VoiceSearch
          voiceErrorState={props.voiceErrorState}
          searchText={searchText}
          onClose={props.onStopVoiceSearch}
          onRetry={props.onRetryVoiceSearch}
        />
      ) : null}
      {!isListening && !isSearchActive ? (
        <DefaultSearchScreen
          {...state.popular}
          recentSearches={props.recentSearches}
          onSearchSelect={props.onSearchSelect}
          onRemoveSearch={props.onRemoveSearch}
          onClearAll={props.onClearAll}
          onScroll={onScroll}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

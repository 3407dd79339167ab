import { memo } from 'react';
import { isMissing, type ResourceRecord } from '../../api';
import { EndlessScrollView } from '../../application';
import { useTheme } from '../../components';
import { useText } from '../../localization';
import type { RecentSearchEntry } from '../../search';
import { History } from './RecentSearches';
import { RecommendationsGrid } from './RecommendationsGrid';
import { DefaultSearchShimmer } from './shimmers';

interface Props {
  recentSearches?: readonly RecentSearchEntry[];
  onSearchSelect: (entry: RecentSearchEntry) => void;
  onRemoveSearch: (entry: RecentSearchEntry) => void;
  onClearAll: () => void;
  /** The viewer begins to drag the page. */
  onScroll: () => void;
  recommendations?: readonly ResourceRecord[] | null;
  recommendationsError?: unknown;
  onRecommendationsLoadMore: () => void;
  recommendationsHasMore?: boolean;
}

/** Before a search: the last ones, and what many search for. */
export const DefaultSearchScreen = memo(function DefaultSearchScreen({
  recentSearches,
  onSearchSelect,
  onRemoveSearch,
  onClearAll,
  onScroll,
  recommendations,
  recommendationsError,
  onRecommendationsLoadMore,
  recommendationsHasMore = false,
}: Props) {
  const text = useText();
  const { spacings } = useTheme();
  const isAwaited = !recommendations && !isMissing(recommendationsError);
  // The first list comes soon. After a failure it may take long, and the last searches are of use meanwhile.
  if (isAwaited && !recommendationsError) return <DefaultSearchShimmer />;
  return (
    <EndlessScrollView
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onScrollBeginDrag={onScroll}
      onNearEnd={recommendationsHasMore && recommendations?.length ? onRecommendationsLoadMore : undefined}
      contentContainerStyle={{ gap: spacings.sm, paddingTop: spacings.sm }}
    >
      {recentSearches?.length ? (
        <History
          recentSearches={recentSearches}
          onSearchSelect={onSearchSelect}
          onRemoveSearch={onRemoveSearch}
          onClearAll={onClearAll}
        />
      ) : null}
      {isAwaited ? (
        <DefaultSearchShimmer />
      ) : (
        <RecommendationsGrid headerTitle={text('search.popularSearch')} data={recommendations ?? undefined} />
      )}
    </EndlessScrollView>
  );
});

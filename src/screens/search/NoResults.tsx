import { memo } from 'react';
import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { EndlessScrollView, useAlert } from '../../application';
import { Text, themedStyles } from '../../components';
import { useText } from '../../localization';
import { RecommendationsGrid } from './RecommendationsGrid';
import { DefaultSearchShimmer } from './shimmers';

const QUERY = '“{query}”';
const GAP = 40;
const TOP_ON_LARGE_SCREENS = 140;

interface Searched {
  searchTerm: string;
  /** The name of the kind in which nothing was found. */
  tabName?: string;
}

function NoResults({ searchTerm, tabName }: Searched) {
  const text = useText();
  const styles = useStyles();
  const template = tabName
    ? text('search.noResultsOnCategorySubtitles').replace('{category}', () => tabName)
    : text('search.noResultsSubtitles');
  const parts = template.split(QUERY);
  const [before, after] = parts.length === 2 ? parts : [template, ''];
  return (
    <View style={styles.message}>
      <Text
        {...useAlert(text('search.noResults'))}
        typographyToken="display.small"
        textColorToken="text1"
        textAlign="center"
      >
        {text('search.noResults')}
      </Text>
      <Text typographyToken="body.medium" textAlign="center" style={styles.subtitle}>
        {before}
        <Text typographyToken="display.xSmall" textSizeToken="sm">{`“${searchTerm}”`}</Text>
        {after}
      </Text>
    </View>
  );
}

/** Titles that many watch now, for a search that finds nothing. */
export interface TrendingList {
  trendingContent: readonly ResourceRecord[] | null;
  trendingLoading: boolean;
  trendingError?: unknown;
  onTrendingLoadMore?: () => void;
  trendingHasMore?: boolean;
}

export const NoResultsFacetTabScreenComponent = memo(function NoResultsFacetTabScreen({
  searchTerm,
  tabName,
  trendingContent,
  trendingLoading,
  trendingError,
  onTrendingLoadMore,
  trendingHasMore = false,
}: Searched & TrendingList) {
  const text = useText();
  const styles = useStyles();
  const hasTrending = !!trendingContent?.length;
  return (
    <EndlessScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      onNearEnd={hasTrending && trendingHasMore ? onTrendingLoadMore : undefined}
    >
      <NoResults searchTerm={searchTerm} tabName={tabName} />
      {trendingLoading && !trendingError && !hasTrending ? <DefaultSearchShimmer /> : null}
      {hasTrending ? <RecommendationsGrid headerTitle={text('search.trending')} data={trendingContent} /> : null}
    </EndlessScrollView>
  );
});

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  page: { gap: scale(GAP) },
  message: {
    width: '100%',
    alignItems: 'center',
    gap: spacings.xs,
    paddingHorizontal: spacings.msm,
    paddingTop: selectDeviceType(
      { Medium: scale(TOP_ON_LARGE_SCREENS), Large: scale(TOP_ON_LARGE_SCREENS) },
      spacings.xs,
    ),
  },
  subtitle: { opacity: 0.7 },
}));

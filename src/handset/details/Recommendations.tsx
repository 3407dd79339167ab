import { View } from 'react-native';
import { isMissing, type ResourceRecord, useMoreLikeThis } from '../../api';
import { CardGrid, CardGridShimmer } from '../../application';
import { Text, themedStyles } from '../../components';
import { appController } from '../../controller';
import { useText } from '../../localization';

const PAGE_SIZE = 24;
const PLACEHOLDER_ROWS = 3;

/** Titles for whoever likes this one. A press opens them on a page of their own. */
export function Recommendations({ resource }: { resource: ResourceRecord }) {
  const text = useText();
  const styles = useStyles();
  const id = resource.externalId || resource.id;
  const { data, loading, hasMore, error, loadMore } = useMoreLikeThis({ id, pageSize: PAGE_SIZE });
  const title = resource.seriesInfo?.getSeriesTitle() || resource.getTitle();
  const heading = [text('details.youMightLike1'), title, text('details.youMightLike2')].join(' ');
  const isAwaited = !data && !isMissing(error);
  return (
    <View style={styles.section}>
      <Text typographyToken="headline.large" textColorToken="text1">
        {isAwaited || data?.length ? heading : text('uiLibrary.contentNotFound')}
      </Text>
      {isAwaited && <CardGridShimmer rows={PLACEHOLDER_ROWS} />}
      <CardGrid
        data={data ?? []}
        scrollEnabled={false}
        hasNextPage={hasMore}
        isLoading={loading}
        onEndReached={loadMore}
        onResourcePress={(similar) =>
          appController.getBrowseController().onResourcePress({ resource: similar, context: 'recommendations' })
        }
      />
    </View>
  );
}

const useStyles = themedStyles(({ spacings }) => ({ section: { gap: spacings.msm } }));

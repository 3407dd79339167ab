import { View } from 'react-native';
import { isMissing, type ResourceRecord, useMoreLikeThis } from '../../../api';
import { KsGrid, Text, themedStyles, useTheme } from '../../../components';
import { appController } from '../../../controller';
import { useText } from '../../../localization';
import { selectEnhancedDeviceType } from '../../components/details';
import { GridListShimmer } from '../../components/shimmers/grid';

const PAGE_SIZE = 24;

/** Titles for whoever likes this one. A press opens them on a page of their own. */
export function Recommendations({ resource }: { resource: ResourceRecord }) {
  const text = useText();
  const { spacings } = useTheme();
  const styles = useStyles();
  const id = resource.externalId || resource.id;
  const { data, loading, hasMore, error, loadMore } = useMoreLikeThis({ id, pageSize: PAGE_SIZE });
  const columns = selectEnhancedDeviceType({ Small: 2, Medium: 3, Large: 4 }, 2);
  const title = resource.seriesInfo?.getSeriesTitle() || resource.getTitle();
  const heading = [text('details.youMightLike1'), title, text('details.youMightLike2')].join(' ');
  if (!data && !isMissing(error)) return <GridListShimmer />;
  return (
    <View style={styles.section}>
      <Text typographyToken="headline.large" textColorToken="text1">
        {data?.length ? heading : text('uiLibrary.contentNotFound')}
      </Text>
      <KsGrid
        data={data ?? []}
        cardTemplate="cardTemplate1"
        numColumns={columns}
        noOfCardsVisible={columns}
        showSectionHeader={false}
        resourceSeparatorWidth={spacings.xs}
        rowSeparatorWidth={spacings.msm}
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

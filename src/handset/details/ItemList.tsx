import { View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { Shimmer, ShimmerBox, useIsWide } from '../../application';
import { KsGrid, KsResourceCard, type KsResourceCardProps, themedStyles, useTheme } from '../../components';
import { getColumnWidth } from '../../utils';

/** Says what an episode is called, because the card itself names it by its numbers. */
function ItemCard(props: KsResourceCardProps) {
  const { seriesInfo, getTitle, getSubtitle } = props;
  return (
    <KsResourceCard {...props} getSubtitle={seriesInfo ? () => getSubtitle?.() || getTitle?.() || '' : getSubtitle} />
  );
}

interface Props {
  items: readonly ResourceRecord[];
  onPress: (item: ResourceRecord) => void;
  hasMore?: boolean;
  isLoading?: boolean;
  onEndReached?: () => void;
}

/** Episodes and extras below each other, each with its picture, title and description. */
export function ItemList({ items, onPress, hasMore, isLoading, onEndReached }: Props) {
  const { scale, spacings } = useTheme();
  return (
    <KsGrid
      wrapperStyle={{ maxWidth: getColumnWidth(scale) }}
      data={items}
      cardTemplate="episodesCardTemplate"
      CustomRenderItem={ItemCard}
      showSectionHeader={false}
      rowSeparatorWidth={useIsWide() ? spacings.md : spacings.xs}
      scrollEnabled={false}
      onResourcePress={onPress}
      hasNextPage={hasMore}
      isLoading={isLoading}
      onEndReached={onEndReached}
    />
  );
}

const ROWS = [0, 1, 2, 3];

/** A list that's still to come. */
export function ItemListShimmer() {
  const styles = useStyles();
  const { scale } = useTheme();
  return (
    <Shimmer style={[styles.list, { maxWidth: getColumnWidth(scale) }]}>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <ShimmerBox style={styles.picture} />
          <View style={styles.texts}>
            <ShimmerBox style={styles.title} />
            <ShimmerBox style={styles.line} />
          </View>
        </View>
      ))}
    </Shimmer>
  );
}

const useStyles = themedStyles(({ molecules, radius, scale, spacings }) => ({
  list: { gap: spacings.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.msm },
  picture: {
    width: `${100 * (molecules.cards?.episodesCardTemplate?.magnifyResourceImage ?? 1)}%`,
    aspectRatio: 16 / 9,
    borderRadius: radius.xs,
  },
  texts: { flex: 1, gap: spacings.xs },
  title: { width: '70%', height: scale(16), borderRadius: radius.xs },
  line: { width: '40%', height: scale(12), borderRadius: radius.xs },
}));

import type { DimensionValue } from 'react-native';
import { View } from 'react-native';
import { themedStyles } from '../../../components';
import { ShimmerBox } from '../Shimmer';

const CARDS = [0, 1, 2, 3, 4, 5];
const TABS = [0, 1, 2, 3, 4];

/** A rail that's still to come. */
export function HomeListShimmer() {
  const styles = useStyles();
  return (
    <View style={styles.rail}>
      <ShimmerBox style={styles.title} />
      <View style={styles.cards}>
        {CARDS.map((card) => (
          <ShimmerBox key={card} style={styles.card} />
        ))}
      </View>
    </View>
  );
}

/** The hero of a storefront. */
export const HeroBannerShimmer = () => <ShimmerBox style={useStyles().hero} />;

/** The tabs above it. */
export function ShimmerHomeTab() {
  const styles = useStyles();
  return (
    <View style={styles.tabs}>
      {TABS.map((tab) => (
        <ShimmerBox key={tab} style={styles.tab} />
      ))}
    </View>
  );
}

const useStyles = themedStyles(({ radius, scale, selectDeviceType, spacings }) => {
  const isLarge = selectDeviceType({ Medium: true, Large: true }, false);
  return {
    rail: { width: '100%', paddingLeft: spacings.msm, overflow: 'hidden' },
    title: { width: '40%', height: scale(16), marginBottom: spacings.sm },
    cards: { flexDirection: 'row', gap: spacings.xs, marginBottom: spacings.md },
    card: {
      width: selectDeviceType<DimensionValue>({ Small: '41%', Medium: '30%', Large: '30%' }, '41%'),
      flexShrink: 0,
      aspectRatio: 16 / 9,
      borderRadius: radius.sm,
    },
    hero: { width: '100%', aspectRatio: isLarge ? 7 / 3 : 1, borderRadius: radius.xxl },
    tabs: {
      flexDirection: 'row',
      justifyContent: isLarge ? 'center' : 'space-between',
      gap: spacings.sm,
      width: '100%',
      overflow: 'hidden',
    },
    tab: { width: scale(isLarge ? 100 : 70), height: scale(40), flexShrink: 0, borderRadius: radius.sm },
  };
});

import { useWindowDimensions, View } from 'react-native';
import { themedStyles, useTheme } from '../../../components';
import { getCardsAcross, getHeightLimit } from '../../../utils';
import { ShimmerBox } from '../Shimmer';

const CARDS = [0, 1, 2, 3, 4, 5];
const TABS = [0, 1, 2, 3, 4];
/** Cards that a tablet shows side by side. */
const TABLET_CARDS = 3;
const HERO_RATIO = 7 / 3;

/** A rail that's still to come. */
export function HomeListShimmer() {
  const styles = useStyles();
  const { selectDeviceType } = useTheme();
  const { width } = useWindowDimensions();
  const cardPercent = selectDeviceType({ Small: 41 }, 90 / getCardsAcross(width, TABLET_CARDS));
  return (
    <View style={styles.rail}>
      <ShimmerBox style={styles.title} />
      <View style={styles.cards}>
        {CARDS.map((card) => (
          <ShimmerBox key={card} style={[styles.card, { width: `${cardPercent}%` }]} />
        ))}
      </View>
    </View>
  );
}

/** The hero of a storefront. */
export function HeroBannerShimmer() {
  const highest = getHeightLimit(useWindowDimensions().height, 'banner');
  return <ShimmerBox style={[useStyles().hero, !!highest && { maxWidth: highest * HERO_RATIO }]} />;
}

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
    card: { flexShrink: 0, aspectRatio: 16 / 9, borderRadius: radius.sm },
    hero: { width: '100%', aspectRatio: isLarge ? HERO_RATIO : 1, borderRadius: radius.xxl },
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

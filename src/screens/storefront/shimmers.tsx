import { View } from 'react-native';
import { HeroBannerShimmer, HomeListShimmer, Shimmer, ShimmerBox, ShimmerHomeTab } from '../../application';
import { themedStyles, useKsSafeAreaInsets } from '../../components';

const RAILS = [0, 1, 2, 3];
/**
 * Built once as the module loads and reused by both page placeholders.
 */
const rails = RAILS.map((rail) => <HomeListShimmer key={rail} />);

/** The home page before it has a storefront. */
export const HomeTemplateShimmer = () => (
  <Shimmer style={useStyles().page}>
    <ShimmerHomeTab />
    <HeroBannerShimmer />
    {rails}
  </Shimmer>
);

interface StorefrontShimmerProps {
  hideHeroShimmer?: boolean;
  /** Where the content will begin. */
  topSpacing: number;
}

/** A storefront whose first page is on its way. */
export function StorefrontScreenShimmer({ hideHeroShimmer, topSpacing }: StorefrontShimmerProps) {
  // The inset is added to topSpacing: 60 with an inset of 44 gives a padding of 104.
  const { insets } = useKsSafeAreaInsets();
  return (
    <Shimmer style={[useStyles().page, { paddingTop: topSpacing + insets.top }]}>
      {!hideHeroShimmer && <HeroBannerShimmer />}
      {rails}
    </Shimmer>
  );
}

interface PaginatingShimmerProps {
  loading: boolean;
  hasMore: boolean;
  containersLength: number;
}

/** Ends a storefront that has more: as tall as a rail, and a rail's placeholder while the next page takes its time. */
export function CatalogPaginatingShimmer({ loading, hasMore, containersLength }: PaginatingShimmerProps) {
  const styles = useStyles();
  // An empty storefront gets no strip, even if hasMore is set.
  if (!hasMore || containersLength === 0) return null;
  // The outer View stays whether or not a page is loading, so the end of the list doesn't jump
  // when the placeholder comes and goes.
  return (
    <View aria-hidden style={styles.footer}>
      {loading && (
        <Shimmer style={styles.footerRail}>
          <ShimmerBox style={styles.footerTitle} />
          <View style={styles.footerCards}>
            {[0, 1, 2, 3, 4].map((card) => (
              <ShimmerBox key={card} style={styles.footerCard} />
            ))}
          </View>
        </Shimmer>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ radius, scale, selectDeviceType, spacings }) => {
  // Also decides the strip's height, which adds up the title, its margin, a 16:9 card and xs. A
  // scaled width of 320 makes the card 180 tall.
  const cardWidth = scale(selectDeviceType({ Small: 185 }, 300));
  // A missing spacing counts as 0, as undefined would turn the height into NaN.
  const { md = 0, sm = 0, xs = 0 } = spacings;
  return {
    page: { flex: 1, alignItems: 'center', overflow: 'hidden', gap: spacings.msm, marginTop: xs },
    footer: { width: '100%', height: md + sm + (cardWidth * 9) / 16 + xs, pointerEvents: 'none', overflow: 'hidden' },
    footerRail: { paddingLeft: selectDeviceType({ Small: spacings.msm }, spacings.space40) },
    footerTitle: { width: '35%', height: md, marginBottom: sm },
    footerCards: { flexDirection: 'row', gap: xs },
    footerCard: { width: cardWidth, flexShrink: 0, aspectRatio: 16 / 9, borderRadius: radius.sm },
  };
});

import { View } from 'react-native';
import {
  AppBackground,
  detailsShimmerStyles,
  HomeListShimmer,
  Shimmer,
  ShimmerText,
  useShimmerDelay,
} from '../../application';
import { themedStyles, useTheme } from '../../components';

const { Wrapper, LinearGradientContainer, DescriptionContainer } = detailsShimmerStyles;
const RAILS = [0, 1, 2, 3];

/** A collection with its hero, before anything of it is there. */
export function StorefrontCollectionShimmer() {
  const { iconSizes, selectDeviceType, spacings } = useTheme();
  const styles = useStyles();
  const isCentred = selectDeviceType({ Medium: false, Large: false }, true);
  return (
    <Wrapper style={styles.page}>
      <Shimmer style={styles.fill}>
        <LinearGradientContainer style={styles.hero}>
          <View style={styles.title}>
            <ShimmerText width="50%" height={iconSizes.lg} borderRadius={spacings.xs} alignItems={isCentred} />
            <ShimmerText width="70%" height={iconSizes.xs} borderRadius={spacings.xs} alignItems={isCentred} />
          </View>
        </LinearGradientContainer>
        <DescriptionContainer style={styles.description}>
          <ShimmerText height={iconSizes.xxs} alignItems={isCentred} />
          <ShimmerText height={iconSizes.xxs} alignItems={isCentred} />
          <ShimmerText width="80%" height={iconSizes.xxs} alignItems={isCentred} />
        </DescriptionContainer>
        <View style={styles.rails}>
          {RAILS.map((rail) => (
            <HomeListShimmer key={rail} />
          ))}
        </View>
      </Shimmer>
    </Wrapper>
  );
}

export const StorefrontCollectionLoaderWithDelay = () =>
  useShimmerDelay(true) ? (
    <AppBackground variant="image" drawing="details_background" isSafeArea={false}>
      <StorefrontCollectionShimmer />
    </AppBackground>
  ) : null;

const useStyles = themedStyles(({ spacings }) => ({
  page: { overflow: 'hidden' },
  fill: { flex: 1, alignItems: 'center' },
  hero: { alignItems: 'center', justifyContent: 'center' },
  title: { width: '100%', gap: spacings.md, paddingHorizontal: spacings.msm },
  description: { gap: spacings.sm, paddingVertical: spacings.msm, paddingHorizontal: spacings.msm },
  rails: { width: '100%', gap: spacings.msm, marginTop: spacings.xs },
}));

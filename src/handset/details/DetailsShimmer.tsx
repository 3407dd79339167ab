import { View } from 'react-native';
import { detailsShimmerStyles, Shimmer, ShimmerBox, ShimmerText, useIsWide } from '../../application';
import { themedStyles, useTheme } from '../../components';
import { getColumnWidth } from '../../utils';
import { ItemListShimmer } from './ItemList';

const { Wrapper, LinearGradientContainer } = detailsShimmerStyles;

/** The page before anything of it is there. */
export function DetailsShimmer() {
  const { iconSizes, scale } = useTheme();
  const styles = useStyles();
  const isCentred = !useIsWide();
  return (
    <Wrapper style={styles.page}>
      <Shimmer>
        <LinearGradientContainer style={styles.hero}>
          <ShimmerText width="60%" height={iconSizes.lg} alignItems={isCentred} />
          <ShimmerText width="45%" alignItems={isCentred} />
        </LinearGradientContainer>
        <View style={styles.below}>
          <ShimmerBox style={styles.button} />
          <ShimmerText width="50%" height={scale(44)} alignItems={isCentred} />
          <View style={styles.lines}>
            <ShimmerText alignItems={false} />
            <ShimmerText alignItems={false} />
            <ShimmerText width="80%" alignItems={false} />
          </View>
          <ItemListShimmer />
        </View>
      </Shimmer>
    </Wrapper>
  );
}

const useStyles = themedStyles(({ radius, scale, selectDeviceType, spacings }) => {
  const side = selectDeviceType({ Small: spacings.msm }, spacings.space40);
  return {
    page: { overflow: 'hidden' },
    hero: { borderRadius: 0, justifyContent: 'flex-end', gap: spacings.xs, paddingHorizontal: side },
    below: { gap: spacings.md, paddingTop: spacings.md, paddingHorizontal: side },
    button: {
      width: selectDeviceType<'100%' | number>({ Small: '100%' }, scale(260)),
      height: scale(46),
      borderRadius: radius.sm,
    },
    lines: { gap: spacings.xs, maxWidth: getColumnWidth(scale) },
  };
});

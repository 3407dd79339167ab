import { View } from 'react-native';
import type { ResourceRecord } from '../../../api';
import { KsLinearGradients, themedStyles, useTheme } from '../../../components';
import { DescriptionWidget, HeroCard, TitleWidget } from '../../../details';
import { AspectRatio, ImageType } from '../../../types';

/** The hero of a collection: its picture with the title, and what it's about. */
export function HeaderComponent({ resource }: { resource: ResourceRecord }) {
  const { scale, selectDeviceType } = useTheme();
  const styles = useStyles();
  const isWide = selectDeviceType({ Medium: true, Large: true }, false);
  return (
    <View style={styles.header}>
      <View>
        <HeroCard
          resource={resource}
          heroAspectRatio={isWide ? AspectRatio._16by9 : AspectRatio._1by1}
          overlayGradientToken="detailsImageOverlayGradient"
          imageType={ImageType.Banner}
        />
        <View style={styles.title}>
          <TitleWidget
            resource={resource}
            imageHeight={isWide ? 150 : scale(100)}
            imageWidth={isWide ? 300 : scale(200)}
            titleImageAspectRatio={isWide ? AspectRatio._2by1 : undefined}
            typography="display.xLarge"
            textColor="highlight4"
          />
        </View>
      </View>
      <KsLinearGradients gradientToken="collectionDescriptionGradient" style={styles.description}>
        <DescriptionWidget
          resource={resource}
          readMore={false}
          showFullDescription
          typography="title.xLarge"
          textColor="highlight4"
          textStyle={{ textAlign: 'center', lineHeight: isWide ? 22 : 19 }}
        />
      </KsLinearGradients>
    </View>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  header: { marginBottom: selectDeviceType({ Small: spacings.md }, spacings.space40) },
  title: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: spacings.md,
    zIndex: 2,
    alignItems: 'center',
    paddingHorizontal: spacings.msm,
  },
  description: { alignItems: 'center', paddingHorizontal: selectDeviceType({ Small: spacings.msm }, scale(150)) },
}));

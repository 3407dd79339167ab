import type { ResourceRecord } from '../../api';
import { HeroDescription, HeroFrame, useIsWide } from '../../application';
import { KsLinearGradients, themedStyles, useTheme } from '../../components';
import { TitleWidget } from '../../details';
import { AspectRatio } from '../../types';

/** The hero of a collection: its picture with the title, and what it's about. */
export function HeaderComponent({ resource }: { resource: ResourceRecord }) {
  const { scale } = useTheme();
  const styles = useStyles();
  const isWide = useIsWide();
  const title = (
    <TitleWidget
      resource={resource}
      imageHeight={isWide ? 150 : scale(100)}
      imageWidth={isWide ? 300 : scale(200)}
      titleImageAspectRatio={isWide ? AspectRatio._2by1 : undefined}
      typography="display.xLarge"
      textColor="highlight4"
    />
  );
  return (
    <HeroFrame
      resource={resource}
      overlayGradientToken="detailsImageOverlayGradient"
      title={title}
      titleStyle={styles.title}
    >
      <KsLinearGradients gradientToken="collectionDescriptionGradient" style={styles.description}>
        <HeroDescription resource={resource} textAlign="center" />
      </KsLinearGradients>
    </HeroFrame>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings }) => ({
  title: { bottom: spacings.md, alignItems: 'center', paddingHorizontal: spacings.msm },
  description: { alignItems: 'center', paddingHorizontal: selectDeviceType({ Small: spacings.msm }, scale(150)) },
}));

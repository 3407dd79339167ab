import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { type GradientToken, KsLinearGradients, KsResourceImage } from '../../components';
import type { ImageResizeMode } from '../../platform/image';
import { useAppSelector } from '../../store';
import { AspectRatio, ImageType } from '../../types';
import { AspectRatioUtil, getAspectRatioByImageType, getHeightLimit } from '../../utils';

interface Props {
  resource: ResourceRecord;
  heroAspectRatio?: AspectRatio;
  /** Drawn over the picture. */
  overlayGradientToken?: GradientToken;
  resizeMode?: ImageResizeMode;
  /** A record without such a picture shows its poster. */
  imageType?: ImageType;
  /** Shows the picture that the storefront's preview has already fetched. */
  preloadFromStorefront?: boolean;
}

/** The key picture of a page about one record, as wide as the window. A low one shows its middle. */
export function HeroCard({
  resource,
  heroAspectRatio = AspectRatio._16by9,
  overlayGradientToken,
  resizeMode = 'contain',
  imageType = ImageType.PosterV2,
  preloadFromStorefront = false,
}: Props) {
  const { width, height } = useWindowDimensions();
  const previewUrl = useAppSelector(({ playerPreview }) => playerPreview.previewImageUrl);
  const size = { width, aspectRatio: heroAspectRatio, maxHeight: getHeightLimit(height, 'title') };
  return (
    <View style={[styles.picture, size]}>
      <KsResourceImage
        id={resource.id}
        imageType={getAspectRatioByImageType(resource, imageType) ? imageType : ImageType.Poster}
        imageAspectRatio={AspectRatioUtil.asString(heroAspectRatio)}
        imageWidth={width}
        resizeMode={resizeMode}
        overrideImageSource={preloadFromStorefront ? previewUrl : undefined}
        resourceUpdatedTime={resource.updatedTime}
        showPlaceholder
        priority="high"
      />
      <KsLinearGradients gradientToken={overlayGradientToken} style={styles.gradient} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { justifyContent: 'center', overflow: 'hidden' },
  gradient: { ...StyleSheet.absoluteFill, zIndex: 1 },
});

import { useWindowDimensions, View } from 'react-native';
import type { ResourceRecord } from '../../api';
import { type GradientToken, KsLinearGradients, KsResourceImage } from '../../components';
import type { ImageResizeMode } from '../../platform/image';
import { useAppSelector } from '../../store';
import { AspectRatio, ImageType } from '../../types';
import { AspectRatioUtil, getAspectRatioByImageType } from '../../utils';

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

/** The key picture of a page about one record, as wide as the window. */
export function HeroCard({
  resource,
  heroAspectRatio = AspectRatio._16by9,
  overlayGradientToken,
  resizeMode = 'contain',
  imageType = ImageType.PosterV2,
  preloadFromStorefront = false,
}: Props) {
  const { width } = useWindowDimensions();
  const previewUrl = useAppSelector(({ playerPreview }) => playerPreview.previewImageUrl);
  const size = { width, aspectRatio: heroAspectRatio };
  return (
    <View style={size}>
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
      <KsLinearGradients gradientToken={overlayGradientToken} style={[size, { position: 'absolute', zIndex: 1 }]} />
    </View>
  );
}

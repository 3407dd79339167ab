import type { ResourceRecord } from '../../api';
import { AspectRatio, ImageType } from '../../types';
import { aspectRatioAsString, getAspectRatioByImageType, imageResizerUri, utilsPreferenceStore } from '../../utils';
import { playerContext } from '../context';

const DEFAULT_WIDTH = 600;

/** The picture that the receiver shows. */
export function constructCastImageUrl(resource: ResourceRecord, width = DEFAULT_WIDTH): string {
  const { imagePath, imageResizerEndpoint } = utilsPreferenceStore.getState();
  const image = playerContext.config?.getCastImageProps?.(resource);
  if (image?.imageUrl !== undefined) return image.imageUrl;
  return imageResizerUri(
    imageResizerEndpoint,
    imagePath,
    image?.imageId || resource.id,
    image?.aspectRatio ||
      getAspectRatioByImageType(resource, ImageType.Poster) ||
      aspectRatioAsString(AspectRatio._2by3),
    image?.imageType ?? ImageType.Poster,
    image?.width || width,
    undefined,
    resource.updatedTime,
  );
}

import type { ResourceRecord } from '../../api';
import { type ColorToken, KsImage, Text, type TypographyToken } from '../../components';
import { device } from '../../platform/device';
import { type AspectRatio, ImageType } from '../../types';
import { AspectRatioUtil, getAspectRatioByImageType, isAspectRatioSupportedByImageType, useUtils } from '../../utils';

interface Props {
  resource: ResourceRecord;
  /** Whether the title may be a picture. */
  enableTitleImage?: boolean;
  imageHeight?: number;
  /** Follows from the height when absent. */
  imageWidth?: number;
  titleImageType?: ImageType;
  /** In place of the record's own. */
  titleImageAspectRatio?: AspectRatio;
  typography?: TypographyToken;
  textColor?: ColorToken;
  noOfLines?: number;
}

/** The title of a record: its lettering if there is one, otherwise a text. */
export function TitleWidget({
  resource,
  enableTitleImage = true,
  imageHeight = 0,
  imageWidth = 0,
  titleImageType = ImageType.Title,
  titleImageAspectRatio,
  typography,
  textColor,
  noOfLines,
}: Props) {
  const { imageURIPath } = useUtils();
  const ownRatio = getAspectRatioByImageType(resource, titleImageType);
  const ratio = titleImageAspectRatio ?? (ownRatio ? AspectRatioUtil.fromString(ownRatio) : undefined);
  if (enableTitleImage && ratio && isAspectRatioSupportedByImageType(resource, titleImageType, ratio)) {
    const width = imageWidth || ratio * imageHeight;
    const address = imageURIPath(
      resource.id,
      AspectRatioUtil.asString(ratio),
      width,
      titleImageType,
      null,
      null,
      resource.updatedTime,
    );
    return (
      <KsImage source={address} width={width} aspectRatio={ratio} resizeMode="contain" altText={resource.getTitle()} />
    );
  }
  return (
    <Text
      typographyToken={typography}
      textColorToken={textColor}
      numberOfLines={noOfLines}
      textAlign={device.isTV ? 'left' : 'center'}
    >
      {resource.getTitle?.() ?? ''}
    </Text>
  );
}

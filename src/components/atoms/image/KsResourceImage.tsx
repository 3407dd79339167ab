/*
 * Works out two addresses for a record's picture, the one wanted and one to fall back on, and
 * hands both to `KsImage` along with the layout properties. The wanted address comes from the
 * first source that has one: the override, then for an airing its program's picture or its linked
 * program, and last the given `id`. Both addresses are computed in one memo, because the second
 * depends on whether it equals the first.
 */
import { type ReactNode, useMemo, useState } from 'react';
import type { ResourceRecord } from '../../../api';
import type { ImagePriority, ImageResizeMode } from '../../../platform/image';
import { ImageType, ResourceType } from '../../../types';
import { AspectRatioUtil, isLinear, useUtils } from '../../../utils';
import { getProgramImage } from '../../functions';
import { getBorderRadiusStyle, type RadiusToken, type TokenShorthand, themedStyles } from '../../theme';
import { KsImage } from './KsImage';

export interface KsResourceImageProps {
  /** The owner of the picture: a content record or a container. */
  id?: string;
  resource?: Partial<ResourceRecord>;
  /** "16x9" */
  imageAspectRatio?: string;
  /**
   * Stands in for `imageWidth` when that is left out, and has no other use here.
   */
  resourceWidth?: number;
  imageWidth?: number;
  borderRadius?: TokenShorthand<RadiusToken>;
  /** Wins over `borderRadius`. */
  imageBorderRadius?: TokenShorthand<RadiusToken>;
  resizeMode?: ImageResizeMode;
  imageType?: ImageType;
  fallbackImageType?: ImageType;
  showPlaceholder?: boolean;
  animateResize?: boolean;
  animationDuration?: number;
  overrideImageSource?: string;
  /**
   * Goes into each address that `imageURIPath` builds; an override or a picture from
   * `getProgramImage` is used without it.
   */
  resourceUpdatedTime?: ResourceRecord['updatedTime'];
  priority?: ImagePriority;
  /** Laid over the picture, also while there is none. */
  children?: ReactNode;
}

const useStyles = themedStyles((theme, radius?: TokenShorthand<RadiusToken>) => ({
  corners: getBorderRadiusStyle(radius, theme),
}));

/** The picture of a content record, with its poster (or its channel's) to fall back on. */
export function KsResourceImage({
  id,
  resource,
  imageAspectRatio = '',
  resourceWidth,
  imageWidth = resourceWidth,
  borderRadius,
  imageBorderRadius = borderRadius,
  resizeMode = 'contain',
  imageType,
  fallbackImageType = ImageType.Poster,
  showPlaceholder = false,
  animateResize = false,
  animationDuration = 300,
  overrideImageSource,
  resourceUpdatedTime,
  priority,
  children,
}: KsResourceImageProps) {
  const { imageURIPath } = useUtils();
  // State keeps the width of the first render: an animated card mounted at 200 and grown to 300
  // goes on asking for the picture at 200, while `KsImage` is laid out at 300.
  const [firstWidth] = useState(imageWidth);
  // A card that grows or shrinks keeps its picture's address.
  const addressWidth = animateResize ? firstWidth : imageWidth;

  const { source, fallbackSource } = useMemo(() => {
    const address = (owner: string | undefined, kind?: ImageType) =>
      imageURIPath(owner, imageAspectRatio, addressWidth, kind, undefined, undefined, resourceUpdatedTime);

    const programInfo = resource?.programInfo;
    // A linear record falls back on a poster of its channel, so `fallbackImageType` has no effect
    // on it; `id` serves only when neither the record nor its program info names a channel.
    const fallback = isLinear(resource)
      ? address(resource?.channelId ?? programInfo?.channelId ?? id, ImageType.Poster)
      : address(id, fallbackImageType);

    const main = () => {
      if (overrideImageSource) return overrideImageSource;
      if (resource?.contentType === ResourceType.Airing) {
        // Without a ratio there is nothing to choose a program picture by, so the search goes
        // straight on to the linked program.
        const ofProgram = imageAspectRatio && getProgramImage(resource, AspectRatioUtil.fromString(imageAspectRatio));
        if (ofProgram) return ofProgram;
        if (programInfo?.linkedIdentifier) return address(programInfo.linkedIdentifier, imageType);
      }
      return address(id, imageType);
    };
    // An empty address gives way to the fallback too, not just a missing one. The two are then
    // equal, so the second gets the mark; if both are empty, no mark is added and nothing is asked
    // for.
    const source = main() || fallback;
    // Most records have but one picture. The mark, which no service sees, lets it be asked for once more.
    return { source, fallbackSource: source && source === fallback ? `${source}#again` : fallback };
  }, [
    imageURIPath,
    id,
    resource,
    imageAspectRatio,
    addressWidth,
    imageType,
    fallbackImageType,
    overrideImageSource,
    resourceUpdatedTime,
  ]);

  const { corners } = useStyles(imageBorderRadius);

  return (
    <KsImage
      source={source}
      fallbackSource={fallbackSource}
      aspectRatio={AspectRatioUtil.fromString(imageAspectRatio)}
      width={imageWidth}
      style={corners}
      showPlaceholder={showPlaceholder}
      resizeMode={resizeMode}
      animateResize={animateResize}
      animationDuration={animationDuration}
      priority={priority}
    >
      {children}
    </KsImage>
  );
}

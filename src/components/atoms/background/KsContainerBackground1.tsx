/*
 * Draws a rail's children over the sponsor's banner if all the data for its address is there, and
 * otherwise in a themed container.
 */
import { ImageBackground } from 'react-native';
import { ContentDecoratorType, ImageType } from '../../../types';
import { useUtils } from '../../../utils';
import { getMarginStyle, getPaddingStyle, KsContainer, useTheme } from '../../theme';
import type { ResolvedRailBackgroundProps } from './types';

const BANNER_PREFIX = `${ImageType.Banner}-`;
const NONE = ['zero'] as const;

/** A sponsored rail over its sponsor's banner; a plain box where there is no banner. */
export function KsContainerBackground1({
  cardStyle,
  containerId,
  width,
  containerSponsor,
  containerDecors,
  containerUpdatedTime,
  style,
  children,
}: ResolvedRailBackgroundProps) {
  const theme = useTheme();
  const { imageURIPath } = useUtils();
  // `containerStyle` and `imageResizeMode` are split off so that they don't reach `KsContainer`
  // with the rest of the record.
  const {
    containerStyle: _,
    imageResizeMode = 'cover',
    ...box
  } = (cardStyle.containerTemplate && theme.atoms.containerStyle?.[cardStyle.containerTemplate]) || {};

  // Of `3-1x1` and `2-16x9` the second has the banner prefix, which leaves `16x9` once it is cut
  // off.
  const bannerRatio = containerSponsor?.supportedImageAspectRatios
    ?.find((ratio) => ratio.startsWith(BANNER_PREFIX))
    ?.slice(BANNER_PREFIX.length);
  // One missing part, or a width of 0, means no banner. The sponsor's `imageAspectRatio` must be
  // present although the address is built from `bannerRatio`.
  const banner =
    containerDecors?.includes(ContentDecoratorType.SponsoredRail) &&
    containerSponsor?.imageAspectRatio &&
    width &&
    containerId &&
    bannerRatio
      ? imageURIPath(containerId, bannerRatio, width, ImageType.Banner, undefined, undefined, containerUpdatedTime)
      : undefined;

  if (!banner)
    return (
      <KsContainer {...box} style={style}>
        {children}
      </KsContainer>
    );
  return (
    <ImageBackground
      source={{ uri: banner }}
      resizeMode={imageResizeMode}
      style={[getMarginStyle(box.margin ?? NONE, theme), getPaddingStyle(box.padding ?? NONE, theme), style]}
    >
      {children}
    </ImageBackground>
  );
}
